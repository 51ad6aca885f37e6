/** What a player says when he is asked to rate the game. */
export enum ReviewAnswer {
  now = 1,
  later = 2,
}
