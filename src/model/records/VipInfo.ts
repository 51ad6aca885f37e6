export interface VipLevel {
  lv: number;
  /** What the level brings: texts that each end in ";". */
  intro: string;
}

/** The player's VIP level, and what each level brings. */
export interface VipInfo {
  vipInfo: { lv: number; currVipPoint: number; nextLvVipPoint: number; isMaxLv: boolean };
  /** By level. */
  vips: VipLevel[];
}

declare module '../../net/Replies' {
  interface Replies {
    'vip@getVipInfo': VipInfo;
  }
}
