/** A fraction as a whole percentage, rounded down. 0.29 is 29, though a hundred times it falls just short. */
export const percent = (fraction: number): number => Math.floor(fraction * 100 + 1e-9);

/** How much of a bar a value fills, from 0 to 1. */
export const share = (value: number, full: number): number => (full > 0 ? Math.min(1, Math.max(0, value / full)) : 0);

/** The sides of the screen, as prefabs name their halves. */
export const SIDES = ['left', 'right'] as const;
export type Side = (typeof SIDES)[number];
