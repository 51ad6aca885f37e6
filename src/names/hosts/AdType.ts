/** Kinds of adverts, by what watching them earns. */
export enum AdType {
  Draw = 1,
  Power_army_num = 2,
  Equip_shop_huang = 3,
  Week_power_num = 4,
  League_num = 5,
  Chest_num = 6,
  Shop_refresh = 7,
  Activity_DianQiu = 8,
  Activity_HaoLi = 9,
  Activity_HaoLi2 = 10,
  Activity_MagicMan = 11,
  Mingrentang_shop = 12,
  Activity_DLSlianhuangou = 13,
  Activity_Gongfangduijue = 14,
  Activity_JinXueJiuShu = 15,
  Activity_ChannelServerBigGift = 16,
}

/** As `maxSkipTimes`: adverts are skipped without a question. */
export const ALWAYS_SKIPPED = -1;
