/** How one of a day's three supplies of energy stands. */
export enum SupplyState {
  early = 0,
  claimable = 1,
  claimed = 2,
  missed = 3,
  /** It needs the month card. */
  locked = 4,
}

/** What a claim of the supply begins with; the slot follows after "_". */
export enum SupplyClaim {
  inTime = 1,
  late = 2,
  buyBack = 3,
}
