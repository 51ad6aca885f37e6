import type { ShopGoods } from '../../model/records/money/ShopGoods';
import type { RewardRecord } from '../../model/records/RewardRecord';

export interface ArenaClub {
  playerId: string;
  teamName: string;
  lv: number;
  badge: string;
  star: number;
  battlePoint: number;
}

export interface Opponent extends ArenaClub {
  arenaId: number;
  rank: number;
  /** Of that rank. */
  reward: RewardRecord[];
}

export interface ArenaInfo {
  times: number;
  /** Purchases of fight times: made, and allowed. */
  buyTimes: number;
  maxTimes: number;
  buyFightCost: RewardRecord[];
  rank: number;
  /** Milliseconds until the rank's reward is paid. */
  rewardCD: number;
  reward: RewardRecord[];
  opponents: Opponent[];
}

export interface ArenaFight extends ArenaClub {
  /** The user was the challenger. */
  isHost: boolean;
  /** Places gained. */
  rankDiff: number;
  /** The challenger's goals first. */
  result: string;
}

export interface ArenaShop {
  now: number;
  refreshShopCost: RewardRecord[];
  refreshShopMaxTimes: number;
  dailyRefreshTimes: number;
  playerArenaShopInfo: { shopType: number; nextRefreshTime: number; items: ShopGoods[] }[];
}

declare module '../../net/Replies' {
  interface Replies {
    'arena@getInfo': ArenaInfo;
    'arena@previewBuyFightTimes': { reward: RewardRecord[] };
    'arena@rankInfo': { ranks: (ArenaClub & { rank: number; rankReward: RewardRecord[] })[] };
    'arena@fightRecord': { records: ArenaFight[] };
    'arena@shopInfo': ArenaShop;
    'arena@refreshShop': ArenaShop;
  }
}
