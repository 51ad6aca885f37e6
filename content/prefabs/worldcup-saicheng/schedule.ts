/*
 * Builds the red schedule dialog and the row for its lines.
 */
import { byName, scheduleDialog, scheduleRow } from '../../kit/tournament';

export const prefabs = byName(
  scheduleDialog('prefab_saicheng', 'WorldCupSaicheng', 'red'),
  scheduleRow('prefab_lineNode'),
);
