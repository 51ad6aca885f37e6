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
