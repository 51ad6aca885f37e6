/** Tabs of the bottom navigation bar. */
export enum TopNavModule {
  Union = 1,
  Qiuyuan = 2,
  /** The community: the town itself. */
  Shequ = 3,
  Liansai = 4,
  Shop = 5,
  /** The campaign. */
  Fuben = 6,
  Kuaidi = 7,
}
