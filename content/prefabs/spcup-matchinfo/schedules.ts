/*
 * Builds one schedule dialog for each generation.
 */
import { byName, GENERATIONS, scheduleDialog } from '../../kit/tournament';

/**
 * The suffix goes into both the prefab's name and its view.
 */
export const prefabs = byName(
  ...GENERATIONS.map(suffix => scheduleDialog(`prefab_saicheng${suffix}`, `SpSaiCheng${suffix}`, 'purple')),
);
