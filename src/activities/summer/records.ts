import type { NumberedDay, Timed } from '../../model/records/activities/ActivityRows';
import type { Article } from '../../model/records/money/ShopGoods';
import type { RewardRecord } from '../../model/records/RewardRecord';
import type { TaskRecord } from '../../model/records/TaskRecord';
import { ActivityId } from '../../names/activities/ActivityId';
import type { FocusResult, QuizState, TeamState } from '../../names/activities/summer';
import type { arenaConst } from '../../names/competitions/arenaConst';

/** Its text says what to reach. */
export type SpotTask = Pick<TaskRecord, 'intro' | 'reward' | 'state'>;

export interface SpotInfo extends Timed {
  leftTime: number;
  /** Levels that are passed, and levels that are open. */
  passed: number;
  max: number;
  taskList: SpotTask[];
  /** 1 once the top prize is reached. */
  state: number;
}

/** For each level its days, and what must be paid on a day to gain one. */
export interface SummerGiftInfo extends Timed {
  oneDetailInfo: NumberedDay[];
  twoDetailInfo: NumberedDay[];
  threeDetailInfo: NumberedDay[];
  one: number;
  two: number;
  three: number;
}

export interface GuessTeam {
  teamId: number;
  name: string;
  pic: string;
  continent: arenaConst;
  /** The stage that it has reached. */
  round: number;
  state: TeamState;
  /** 1 when it may be picked. */
  chooseState: number;
  /** Negative when it has no match to come. */
  leftMatchTime: number;
  supportRate: number;
}

/** Its `leftTime` is that of the present stage. */
export interface GuessInfo extends Timed {
  leftTime: number;
  round: number;
  myTeamInfo?: Pick<GuessTeam, 'teamId' | 'pic' | 'round' | 'state'> | null;
  teamInfo: GuessTeam[];
  reward: RewardRecord[];
  /** From the lowest tier to the champion's. */
  rewardList: { reward: RewardRecord[] }[];
}

export interface FocusMatch {
  title: string;
  host: string;
  guest: string;
  hostPic: string;
  guestPic: string;
  /** Until the kickoff. */
  cd: number;
  matchTime: number;
  result: FocusResult;
  myResult: FocusResult;
}

export interface SupportInfo extends Timed, Omit<FocusMatch, 'title'> {
  /** Absent or 0 while there is no match. */
  id?: number | null;
  reward: RewardRecord[];
  winSupportRate: number;
  loseSupportRate: number;
  recordList?: FocusMatch[] | null;
}

export interface QuizInfo extends Timed {
  state: QuizState;
  /** From 1. */
  currentNum: number;
  maxNum: number;
  title: string;
  options: string[];
  correctNum: number;
  baseReward: number;
  correctReward: number;
  processReward: number;
  star: number;
  /** The stars, each with the share of right answers that it takes. */
  process: { accuracy: number; reward: number }[];
}

export interface QuizAnswer {
  correctAnswer: number;
  storyContext: string;
}

export interface QuizHistory {
  startDate: number;
  record: { day: number; totalReward: number; complete: number; accuracy: number }[];
}

/** `nextRefreshTime` is -1 for what never comes back. */
export type SummerGoods = Article & { nextRefreshTime?: number | null };

export interface SummerShopInfo extends Timed {
  /** The currency. */
  item: RewardRecord[];
  shopList: SummerGoods[];
  now: number;
}

declare module '../../net/Replies' {
  interface ActivityInfos {
    [ActivityId.DLS_ZhaoCha]: SpotInfo;
    [ActivityId.DLS_SummerGift]: SummerGiftInfo;
    [ActivityId.DLS_Guess]: GuessInfo;
    [ActivityId.DLS_JDSS]: SupportInfo;
    [ActivityId.DLS_ZSWD]: QuizInfo;
    [ActivityId.DLS_Shop]: SummerShopInfo;
  }
}
