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
