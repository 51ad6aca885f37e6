/** What a pack is paid with. */
export enum PayType {
  /** Free when it costs none. */
  diamonds = 1,
  money = 3,
  bricks = 4,
}
