/** What the text of a goto entry names. */
export enum GotoType {
  tour = 1,
  screen = 2,
  place = 3,
}
