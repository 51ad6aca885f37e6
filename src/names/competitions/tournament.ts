export enum MatchState {
  pending = 0,
  played = 1,
}

/** The side of a bet, or of a winner. */
export enum Side {
  none = 0,
  host = 1,
  guest = 2,
}

export enum Stage {
  groups = 1,
  knockout = 2,
}

/** The rounds of a knockout of thirty-two. */
export enum KnockoutRound {
  last32 = 1,
  last16 = 2,
  quarterFinal = 3,
  semiFinal = 4,
  thirdPlace = 5,
  final = 6,
}

/** The pages of its bracket. */
export enum BracketPageNo {
  upperHalf = 1,
  lowerHalf = 2,
  last8 = 3,
  final = 4,
}

/** Milliseconds before a kickoff in which the line-up is closed, and the room joins the match. */
export const FINAL_CALL = 300_000;

export enum GuessStep {
  none = 0,
  announced = 1,
  open = 2,
  playing = 3,
  over = 4,
}

export enum GuessReward {
  none = 0,
  waiting = 1,
  claimed = 2,
}

export enum RoomEvent {
  cheered = 1,
  kickoff = 2,
  finished = 3,
}
