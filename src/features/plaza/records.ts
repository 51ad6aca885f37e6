import type { ShopGoods } from '../../model/records/money/ShopGoods';
import type { RewardRecord } from '../../model/records/RewardRecord';
import type { UnionRecord } from '../../model/records/society/UnionRecord';
import type { FLOAT_EVENT, PresenceType, TechReward } from '../../names/society/plaza';

/** Somebody who walks a shared field. */
export interface VisitorRecord {
  playerId: string;
  playerName: string;
  avatar: string;
  x: number;
  y: number;
  /** The role string, for the title. */
  role?: string;
}

export type PresenceEvent =
  | ({ eventType: PresenceType.role_enter } & VisitorRecord)
  | { eventType: PresenceType.role_leave | PresenceType.role_move; playerId: string; x: number; y: number }
  | { eventType: PresenceType.role_refresh; entities: VisitorRecord[] };

/** A parade float and the chests that it drops. */
export interface FloatRecord {
  playerName: string;
  carQuality: number;
  chestNum: number;
  chestQuality: number;
  /** Of each chest. */
  cost: number;
}

export type PlazaEvent = PresenceEvent | { eventType: typeof FLOAT_EVENT; carList: FloatRecord[] };

/** The player's own part in the association. */
export interface Membership {
  fifaPoint: number;
  fifaContribution: number;
  /** 0 while today's sign-in is open. */
  signFlag: number;
  /** Today's donations, their cap and their step, in gold. */
  donateGold: number;
  donateGoldLimit: number;
  donateGoldPerTimes: number;
  donateReward: RewardRecord[];
}

/** What pays for chests before the contribution does. */
export interface ChestPoints {
  leftAvatarChestPoint: number;
  maxAvatarChestPoint: number;
}

export interface Association extends UnionRecord, ChestPoints {
  id: number;
  isMaxLv: boolean;
  /** Milliseconds; none when absent or negative. */
  changeNameCd?: number | null;
  changePicCd?: number | null;
  topPlayers: { playerId: string; playerName: string; playerLv: number; battlePoint: number; avatar: string }[];
  topClubs: {
    clubId: number;
    name: string;
    pic: string;
    rank: number;
    lv: number;
    battlePoint: number;
    activePoint: number;
  }[];
  myInfo: Membership;
  coffeeTime: string;
  /** 1 while the stage show lets people in. */
  laurensOpen: number;
  serverOpenDay: number;
  /** Codes of the group chat: offered after a sign-in, and on the HUD. */
  qrCodeUrl?: string | null;
  qrCodeAppPath?: string | null;
}

export interface Emblem {
  id: number;
  pic: string;
  /** 0 for a new one. */
  clickFlag: number;
}

/** A level of the association with what it brings. */
export interface TechLevel {
  lv: number;
  /** 0 until it is reached. */
  state: number;
  rewardState: TechReward;
  techList: { pic: string; name: string; intro: string }[];
  reward: RewardRecord[];
}

export interface UnionGoods extends ShopGoods {
  unlockLv: number;
  /** 4 for goods that never come back. */
  refreshType: number;
  nextRefreshTime: number;
}

/** So many chests of one grade. */
export interface ChestLot {
  type: number;
  num: number;
  cost: number;
}

export interface FloatCard {
  id: number;
  type: number;
  quality: number;
  num: number;
  /** What its sender gets, and what it drops. */
  reward: RewardRecord[];
  boxReward: RewardRecord[];
}

/** A place in the ranking of floats or of coffee. */
export interface PlazaRank {
  rank: number;
  playerId: string;
  playerName?: string | null;
  avatar?: string | null;
  role?: string | null;
  vipLv?: number | null;
  rankValue: number;
  reward?: RewardRecord[] | null;
  serverName?: string | null;
}

declare module '../../net/Replies' {
  interface Replies {
    'push@fifa': { event?: { events?: PlazaEvent[] | null } | null };
    'fifa@getInfo': Association;
    'fifa@sign': { reward: RewardRecord[] };
    'fifa@donate': { myInfo: Membership };
    'fifa@getPicInfo': { list: Emblem[] };
    'fifa@getTechInfo': { list: TechLevel[] };
    'fifa@getTechReward': { reward: RewardRecord[] };
    'fifa@getShopInfo': { fifaLv: number; now: number; shopList: UnionGoods[] };
    'fifaCard@getChestInfo': { chestInfo?: ChestLot[] | null };
    'fifaCard@recvChest': ChestPoints & { reward: RewardRecord[] };
    'fifaCard@getInfo': { openTime: string; cardList: FloatCard[] };
    'fifaCard@send': { reward: RewardRecord[] };
    'fifaCard@getRankInfo': { rankInfo: PlazaRank[]; myRank?: PlazaRank | null };
  }
}
