import type { AttrKey } from '../../../src/names/squad/attrs';
import type { Slot } from '../../../src/names/squad/member';

/** A way to place eleven players. */
export interface Formation {
  id: number;
  /** Players of the lines 1 to 4, joined by "-". */
  name: string;
  /** Columns by line, from the goal to the attack. */
  columns: readonly (readonly number[])[];
  /** The team level that opens it. */
  unlockLv: number;
  /** What its levels raise. */
  favours: readonly [AttrKey, AttrKey];
}

/** Columns of a line by the number of its players. Wide lines are defence and attacking midfield. */
const wide = [[], [9], [5, 12], [3, 9, 14], [2, 6, 11, 15], [1, 5, 9, 12, 16]];
const narrow = [[], [9], [6, 11], [4, 9, 13]];

const rows: [name: string, unlockLv: number, ...favours: [AttrKey, AttrKey]][] = [
  ['4-2-3-1', 1, 'pass', 'def'],
  ['4-2-2-2', 1, 'kick', 'hp'],
  ['4-1-3-2', 12, 'att', 'resist'],
  ['4-1-2-3', 16, 'kick', 'att'],
  ['3-2-3-2', 20, 'pass', 'att'],
  ['5-2-2-1', 25, 'intercept', 'keep'],
  ['4-3-2-1', 30, 'def', 'hp'],
  ['3-1-3-3', 36, 'kick', 'resist'],
  ['3-2-4-1', 44, 'pass', 'hp'],
  ['5-1-2-2', 52, 'intercept', 'resist'],
];

/** The first one is what every club begins with. */
export const formations: readonly Formation[] = rows.map(([name, unlockLv, ...favours], i) => ({
  id: i + 1,
  name,
  columns: [[9], ...name.split('-').map((count, line) => (line % 2 === 0 ? wide : narrow)[Number(count)]!)],
  unlockLv,
  favours,
}));

export const formationById = (id: number): Formation | undefined => formations[id - 1];

/** The eleven slots, from the goal to the attack. */
export const slotsOf = ({ columns }: Formation): Slot[] => columns.flatMap((xs, line) => xs.map(x => ({ line, x })));
