import { nthPlayer, playersOf } from './players';

const star = (quality: number, type: number, place: number) => playersOf(quality, type).at(-place)!;

/** The players with whom activities advertise, and whom they give. */
export const featured = {
  /** By the season. */
  sign: [star(4, 3, 1), star(4, 2, 1), star(4, 0, 1)],
  moren: star(5, 4, 2),
  /** Of the first two tiers, and of the other two. */
  firstCharge: [star(4, 4, 1), star(5, 3, 1)],
  /** Of the star-up tasks, by the number of the picture. */
  starUp: [nthPlayer(5, 1, 0), nthPlayer(5, 4, 1), nthPlayer(5, 3, 0)],
} as const;
