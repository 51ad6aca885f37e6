/** What a purchase is paid with. */
export enum BuyType {
  Diam = 1,
  Item = 2,
  Paypoint = 3,
}

/** The daily shop's bargain: the player is asked before a refresh passes it over. */
export const BARGAIN_ID = 1003;
/** The `type` of a shop in commands. */
export const ShopKind = { daily: 1, crossServer: 2 } as const;

export enum TransportState {
  bought = 0,
  current = 1,
  onSale = 2,
  locked = 3,
}

export enum MonthCard {
  normal = 1,
  luxury = 2,
  season = 3,
}

export enum MonthCardState {
  unreached = 0,
  inForce = 1,
  ready = 2,
}

/** How a reward of a fund's or a week card's track stands. */
export enum TrackLock {
  locked = 0,
  waiting = 1,
  claimable = 2,
  claimed = 3,
}

/** The lists of the special packs. */
export enum PackTab {
  season = 1,
  daily = 2,
  week = 3,
  timeLimited = 4,
}

/** How a player who is for sale stands. */
export enum SaleState {
  waiting = 0,
  offered = 1,
  waitingAgain = 3,
}

/** Only players without stars, up to this quality, can be sold. */
export const BEST_SOLD_QUALITY = 4;
