/** The two cups of a season between servers. */
export enum CupType {
  champion = 1,
  /** The association cup, which has no groups. */
  union = 2,
}

/** How bets name the two cups. */
export const GUESS_TYPES: Record<CupType, number> = { [CupType.champion]: 4, [CupType.union]: 5 };

export enum CupStep {
  closed = 0,
  signUp = 1,
  ladder = 2,
  swaps = 3,
  cups = 4,
  rest = 5,
}

/** In the ladder the winner takes the better rank; a swap decides between the two cups. */
export enum QualifierKind {
  ladder = 1,
  swap = 2,
}

/** How the qualifiers stand for the user. */
export enum QualifierState {
  unpaired = 0,
  ladder = 1,
  swaps = 2,
  out = 3,
  ended = 4,
  absent = 5,
}

/** How far a club has come in a season. */
export enum ResultKind {
  none = 0,
  qualifiers = 1,
  union = 2,
  champion = 3,
}

/** The size of a ladder's groups, and the last ranks that go on to each cup. */
export interface CupSizes {
  fightNum: number;
  championNum: number;
  unionNum: number;
}

/** Of each of so many ladders that share the cups' places. */
export const cupSizes = (ladders: number): CupSizes => ({
  fightNum: 96 / ladders,
  championNum: 64 / ladders,
  unionNum: 96 / ladders,
});

export enum LeagueStep {
  signUp = 1,
  running = 2,
  rest = 3,
}

/** The match days of a season of the club league. */
export const LEAGUE_ROUNDS = 14;

/** In its second generation, so many levels make a tier. */
export const LEVELS_A_TIER = 11;

/** From this game season on, notices lead to the second generation. */
export const FIRST_NEW_SEASON = 3;

/** The stage of the first generation in which four servers meet. */
export const FINALS = 4;
