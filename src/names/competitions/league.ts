export const ROUNDS = 14;

export enum SeasonState {
  toBegin = 0,
  running = 1,
  over = 2,
}

/** How far a choice before the next match is. */
export enum ChoiceStage {
  none = 0,
  toChoose = 1,
  chosen = 2,
}
