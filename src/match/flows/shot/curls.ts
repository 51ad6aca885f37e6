import { Anim } from '../../../names/match/Anim';

/** How far a curled ball swings out, in pixels: at its start, and before its end. */
export type Bend = [first: number, second: number];

/** What depends on the row that a curled shot comes from. */
export interface Curl {
  upTo: number;
  aimRow: number;
  goal: Bend;
  save: Bend;
  keeperRow: number;
  dive: Anim;
  net: Anim;
}

const even = (pixels: number): Bend => [pixels, pixels];
const HIGH = { dive: Anim.block_newup, net: Anim.door_middle };
const LOW = { dive: Anim.block_newdown, net: Anim.door_up2 };

/** From the lower touchline to the upper one. */
export const CURLS: readonly Curl[] = [
  { upTo: 3, aimRow: 11, goal: even(360), save: even(360), keeperRow: 9.5, ...HIGH },
  { upTo: 6, aimRow: 11, goal: even(250), save: even(250), keeperRow: 9.5, ...HIGH },
  { upTo: 9, aimRow: 9.5, goal: even(-120), save: [-120, -60], keeperRow: 7, ...LOW },
  { upTo: 13, aimRow: 10, goal: even(-200), save: even(-200), keeperRow: 8, ...LOW },
  { upTo: 17, aimRow: 10.3, goal: even(-180), save: even(-180), keeperRow: 9.1, ...HIGH },
];

/** The same for one that misses the goal. */
export const MISSES: readonly { upTo: number; row: number; bend: Bend }[] = [
  { upTo: 3, row: 13, bend: even(550) },
  { upTo: 6, row: 13, bend: even(420) },
  { upTo: 9.5, row: 8.5, bend: even(-120) },
  { upTo: 13, row: 8, bend: even(-400) },
  { upTo: 17, row: 8, bend: even(-500) },
];
