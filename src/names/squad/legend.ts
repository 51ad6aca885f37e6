/** The steps by which a jersey number becomes a legend. */
export enum LegendState {
  closed = 0,
  questions = 1,
  tasks = 2,
  coronation = 3,
  refining = 4,
  empowering = 5,
}

export enum BranchState {
  locked = 0,
  open = 1,
  inUse = 2,
}

/** What a refine has brought about besides its points. */
export enum RefineState {
  goesOn = 0,
  roundEnded = 1,
  finished = 2,
}

/** The order in which legends show the attributes. */
export const LEGEND_ATTRS = ['hp', 'kick', 'pass', 'att', 'resist', 'intercept', 'def', 'keep'] as const;
