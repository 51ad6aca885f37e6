/** What may be changed on a player for one round. `kicke` is the chance that a shot succeeds. */
export enum BattleAttr {
  att = 0,
  def = 1,
  kick = 2,
  kicke = 3,
  keep = 4,
  resist = 5,
  intercept = 6,
  shoot_dam = 7,
  shoot_dam_replace = 8,
}
