/*
 * Builds a waiting room for each generation.
 */
import { byName, cheerWindow, cupRoom, GENERATIONS } from '../../kit/tournament';

/**
 * The cheer window carries no suffix, so there is only one.
 */
export const prefabs = byName(
  ...GENERATIONS.map(suffix => cupRoom(`prefab_spcup_prepare${suffix}`, `SPCupPrepare${suffix}`, 'purple')),
  cheerWindow('prefab_spcup_cup_guwu_window', 'purple'),
);
