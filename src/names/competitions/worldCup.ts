/** The stages of one edition of the world event. */
export enum WorldStep {
  closed = 0,
  signUp = 1,
  selection = 2,
  cup = 3,
  ended = 4,
}

/** How far one of its selection rounds has come. */
export enum SelectionStep {
  ahead = 0,
  signUp = 1,
  listed = 2,
  playing = 3,
  finished = 4,
}

/** How the user stands in his country's ladder. */
export enum LadderState {
  in = 0,
  out = 2,
}

/** Whether the user has a group in its cup. */
export enum WorldTeamType {
  player = 1,
  spectator = 2,
}

export const WORLD_ROUNDS = 4;
export const WORLD_GROUPS = 12;
/** The placing of those who have signed up, and have not reached the cup. */
export const TOOK_PART = 999;
