import type { Article } from '../../model/records/money/ShopGoods';
import type { RewardRecord } from '../../model/records/RewardRecord';
import type { SharedPick } from '../../model/records/society/ChatShares';
import type { MatchReward, Refresh, TicketStatus } from '../../names/competitions/quiz';

/** What lists, tickets and shares all tell of a match. */
export type Fixture = Omit<SharedPick, 'bwinId' | 'correctBwinId'>;

/** A match whose outcome can be picked. */
export interface Pickable extends Fixture {
  id: number;
  /** The client's own: the pick on screen, which is its outcome plus 1. */
  choose?: number;
}

export interface QuizMatch extends Pickable {
  rewardState: MatchReward;
}

export interface QuizInfo {
  quiz: QuizMatch[];
  /** Tickets, which are staked first, and points, which are won and spent in the shop. */
  quizPoints1: number;
  quizPoints2: number;
  /** Staked today. */
  dailyQuizPoints: number;
  dailyQuizPointsLimit: number;
}

export interface Ticket {
  id: number;
  status: TicketStatus;
  /** The stake, and what it brings if all picks come true. */
  points: number;
  rewardPoints: number;
  info: (Pickable & SharedPick)[];
}

export interface QuizGoods extends Article {
  refreshType: Refresh;
  nextRefreshTime: number;
}

export interface QuizShop {
  shopList: QuizGoods[];
  now: number;
}

declare module '../../net/Replies' {
  interface Replies {
    'quiz@getInfo': QuizInfo;
    'quiz@getRecord': { quizRecords: Ticket[] };
    'quiz@getReward': { reward: RewardRecord[] };
    'quiz@getShopInfo': QuizShop;
    'quiz@buyShop': { reward: RewardRecord[] };
  }
}
