import type { Design } from '../scene';
import { ballTrails } from './ballTrails';
import { skills } from './skills';

/** Every effect of a match, by the name of its asset. */
export const effectDesigns: ReadonlyMap<string, Design> = new Map(Object.entries({ ...ballTrails, ...skills }));
