/*
 * Builds a schedule dialog and its row for each suffix, flattened into one argument list.
 */
import { byName, GENERATIONS, scheduleDialog, scheduleRow } from '../../kit/tournament';

export const prefabs = byName(
  ...GENERATIONS.flatMap(suffix => [
    scheduleDialog(`prefab_saicheng${suffix}`, `SaiCheng${suffix}`, 'blue'),
    scheduleRow(`prefab_lineNode${suffix}`),
  ]),
);
