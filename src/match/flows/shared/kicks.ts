/** When the ball leaves the foot, as the shoot state reads it. */
export const Kick = {
  short: 'sleep=0.25|shoot=0|sleep=0.5',
  normal: 'sleep=0.35|shoot=0|sleep=0.5',
  long: 'sleep=0.4|shoot=0|sleep=0.5',
} as const;

/** How fast a ball turns that nobody has kicked hard, in degrees a second. */
export const Spin = { bounced: 500, rolling: 100 } as const;

/** How many times as fast as the match a trail runs that is a blur. */
export const BLUR = 999;

/** A place on the grid of the pitch. */
export type Cell = [column: number, row: number];

/** The cell in which somebody stands now. */
export const cellOf = (actor: { getLogicX(): number; getLogicY(): number }): Cell => [
  actor.getLogicX(),
  actor.getLogicY(),
];

/** The first line of a table that holds a row of the pitch; beyond the pitch it is the last. */
export const byRow = <T extends { upTo: number }>(table: readonly T[], row: number): T =>
  table.find(({ upTo }) => row <= upTo) ?? table[table.length - 1];
