/** What a purchase is paid with. */
export enum BuyType {
  Diam = 1,
  Item = 2,
  Paypoint = 3,
}
