/** Position of a member of a club. */
export enum ClubConst {
  member = 1,
  vice = 10,
  cap = 11,
}

/** The two officers of a club. */
export enum ClubPos {
  vice = 10,
  cap = 11,
}

/** What the entries of a club's log tell. The names stand in their `param`, joined by commas. */
export enum ClubEvent {
  founded = 1,
  joined = 2,
  quit = 3,
  /** Who did it, and to whom; so also in the next four. */
  kicked = 4,
  /** The position follows. */
  appointed = 5,
  transferred = 6,
  demoted = 7,
  impeached = 8,
  /** With the new level. */
  grew = 10,
}

export enum ClubTaskType {
  personal = 1,
  club = 3,
}

/** Whom officers are offered to invite. */
export enum CandidateType {
  recommended = 1,
  friends = 2,
}

/** The least quality of a player who is lent. */
export const LEAST_RENT_QUALITY = 4;

const CONDITION = 'bp:';

/** The battle points that a `joinCondition` asks for. */
export const leastPowerOf = (condition: string | null | undefined): number =>
  Number(condition?.slice(CONDITION.length)) || 0;

export const conditionOf = (leastPower: number): string => `${CONDITION}${leastPower}`;
