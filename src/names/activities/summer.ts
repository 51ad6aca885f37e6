/** The levels of the daily gift. */
export enum heliLv {
  putong = 1,
  gaoji = 2,
  haohua = 3,
}

export enum QuizState {
  open = 1,
  finished = 2,
  ended = 3,
}

/** How a team stands in the present stage of the tournament. */
export enum TeamState {
  out = 0,
  playing = 1,
  through = 2,
}

/** The `round` of a tournament that is over, and of its champion. */
export const CHAMPION = 7;

/** The outcome of a focus match; the first three are also a player's pick. */
export enum FocusResult {
  none = 0,
  host = 1,
  guest = 2,
  draw = 3,
}

/** The `param` that claims all tasks of the picture game. */
export const SPOT_TASKS = -1;
