import type { RewardRecord } from '../../model/records/RewardRecord';
import type { CardRecord } from '../../model/records/squad/CardRecord';
import type { SaleState } from '../../names/shop';

/** A player on offer or, with `itemReward`, an item. */
export interface MarketEntry {
  index: number;
  marketShopId: number;
  memberId: number;
  name: string;
  pic: string;
  quality: number;
  sp: number;
  memberType: number;
  basePrice: number;
  /** The price against his value, as a signed fraction. */
  diffRate: number;
  isLowestPrice: boolean;
  buyMatchLv: number;
  /** 1 when he is signed. */
  succ: number;
  /** 1 when another card of his is a starter. */
  group: number;
  itemReward?: RewardRecord | null;
  /** What is left of plain attempts, of raises and of sky-high offers. */
  signTimesLimit: number;
  markUpLimit: number;
  skyPieLimit: number;
  /** What a raise adds to the chance, as a fraction. */
  signAddRate: number;
  skyPieCost: RewardRecord[];
}

export interface MarketInfo {
  marketMemberList: MarketEntry[];
  matchLv: number;
  fansLv: number;
  /** In percent; 100 is no bonus. */
  fansMarketBuff: number;
  refreshCost: RewardRecord[];
  refreshTimes: number;
  signProp: RewardRecord[];
}

export interface SignOutcome {
  succ: boolean;
  reward: RewardRecord[];
}

/** A special player, of whom a server has only so many. */
export interface SpecialMember extends RewardRecord {
  memberType: number;
  signed: boolean;
  maxNum: number;
  /** How many of them are gone. */
  currNum: number;
}

export interface Listing {
  playerSellId: number;
  state: SaleState;
  offerPrice: number;
  isHighestPrice: boolean;
  memberInfo: CardRecord & { price: number };
}

declare module '../../net/Replies' {
  interface Replies {
    'market@getMarketMemberList': MarketInfo;
    'market@getSignMemberInfo': { memberList: SpecialMember[] };
    'market@marketSign': SignOutcome;
    'market@markUp': SignOutcome;
    'market@skyPie': SignOutcome;
    'sell@getInfo': { sellInfo: Listing[] };
    'sell@agreeTransaction': { reward: RewardRecord[] };
  }
}
