/** Regions whose teams players support in the summer event. */
export enum arenaConst {
  yatai = 1,
  feizhou = 2,
  meizhou = 3,
  ouzhou = 4,
}
