/*
 * Builds the red room for preparing a match and the cheering window.
 */
import { byName, cheerWindow, cupRoom } from '../../kit/tournament';

export const prefabs = byName(
  cupRoom('prefab_worldcup_prepare', 'WorldCupPrepare', 'red'),
  cheerWindow('prefab_worldcup_cup_guwu_window', 'red'),
);
