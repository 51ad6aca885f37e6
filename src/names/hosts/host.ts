/** Kinds of messages that a player can subscribe to on a mini-game host. */
export enum SubscribeType {
  Energy = 1,
  LeagueTimes = 2,
  EquipCoinHangUp = 3,
  CoffeeAndCarTime = 4,
  EnergyActivity = 5,
  LaurensOpen = 6,
  Activity = 7,
}

/** The player record's switch for everything that costs money. */
export enum PayState {
  disable = 0,
  enable = 1,
}

/** Content ids that the Douyin console assigns to the game's feed notices. A deployment fills them in; an empty one matches none. */
export const DouyinFeedContentId = {
  HefanMax: '',
  MangheMax: '',
  DayBattleNumMax: '',
  FreeDrawNumMax: '',
  LimitPowerArrive: '',
  CoffeeHouseOpen: '',
  CoachFree: '',
};
