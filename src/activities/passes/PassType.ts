/** Which pass the match pass window shows. */
export enum PassType {
  challenge = 1,
  rank = 2,
  tili = 3,
}
