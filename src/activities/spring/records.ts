import type { DayRowInfo, RechargeLadder, Timed } from '../../model/records/activities/ActivityRows';
import type { FestivalPack, PackRecord } from '../../model/records/money/PackRecord';
import type { RewardRecord } from '../../model/records/RewardRecord';
import { ActivityId } from '../../names/activities/ActivityId';
import type { SlotKind } from '../../names/activities/activity';

export interface BoardSlot {
  /** From 1, through both kinds. */
  index: number;
  type: SlotKind;
  /** 1 once it is drawn. */
  state: number;
  reward: RewardRecord[];
}

export interface FirecrackerInfo extends Timed {
  rewardList: BoardSlot[];
  /** The price of the next draw, with what the player holds. */
  costItem: RewardRecord[];
  exploreTimes: number;
  maxExploreTimes: number;
  packList: FestivalPack[];
}

/** The reply to a draw. */
export type DrawnSlot = Omit<BoardSlot, 'state'>;

export interface RedBagRank {
  /** -1 for whoever is not ranked. */
  rank: number;
  playerId: string;
  playerName: string;
  avatar: string;
  rankValue: number;
}

export interface GreetingsInfo extends Timed {
  rankInfo: RedBagRank[];
  myRank: RedBagRank;
  /** The places that are greeted, joined by ",". */
  hasGreetingsRank?: string | null;
  cost: RewardRecord[];
  carReward: RewardRecord[];
}

export interface SpringShopInfo extends Omit<RechargeLadder, 'eventRechargeList'> {
  eventRechargeList: Omit<RechargeLadder['eventRechargeList'][number], 'intro'>[];
  packList: PackRecord[];
}

declare module '../../net/Replies' {
  interface ActivityInfos {
    [ActivityId.CNYbianPao]: FirecrackerInfo;
    [ActivityId.CNYSign]: DayRowInfo;
    [ActivityId.CNYbaiNian]: GreetingsInfo;
    [ActivityId.CNYshop]: SpringShopInfo;
  }
}
