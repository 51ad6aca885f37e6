/** How the bundle of a day's packs stands. */
export enum BundleState {
  forSale = 0,
  bought = 1,
  /** Bought, and the day's packs are taken with one tap. */
  running = 2,
  hidden = 3,
}
