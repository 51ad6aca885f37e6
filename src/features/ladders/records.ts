import type { PipeiRecord, Replay } from '../../model/records/match/MatchRecord';
import type { ShopGoods } from '../../model/records/money/ShopGoods';
import type { RewardRecord } from '../../model/records/RewardRecord';
import type { TaskRecord, TaskState } from '../../model/records/TaskRecord';
import type { ChestState } from '../../names/competitions/ladders';
import type { Lacking } from '../../net/Replies';

/** The server modules of the matchmaking and of the ranked ladder. */
export type LadderModule = 'kfpvp' | 'fifaArena';

/** The art of a division, which only the ranked ladder has; a `rankPicNum` of 0 is none. */
export interface DivisionArt {
  rankPic: string;
  rankPicNum: number;
}

export interface DivisionReward extends Partial<DivisionArt> {
  rank: number;
  needPoint: number;
  rewardState: TaskState;
  reward: RewardRecord[];
}

/** The places after those of the band before, up to `rankNo`. */
export interface PlaceBand {
  rankNo: number;
  reward: RewardRecord[];
}

/** Opponents that the computer runs may come without a name and a role. */
export interface LadderPlayer {
  playerId: string;
  name?: string | null;
  lv: number;
  battlePoint: number;
  serverName: string;
  role?: string | null;
}

export interface LadderPlace extends LadderPlayer, Partial<DivisionArt> {
  /** -1: not ranked. */
  rank: number;
  point: number;
  /** The division of the matchmaking; below 1 for none. */
  rankLv?: number;
}

export interface LadderMatch {
  /** The one ladder names him by `playerId`, the other by `targetId`. */
  target: Lacking<LadderPlayer, 'playerId'> & { targetId?: string };
  /** Both with the host's goals first. */
  score: string;
  spotScore: string;
  isHost: boolean;
  diff: number;
  /** 1: the user has won, 2: he has not; of the matchmaking only. */
  winSide?: number;
  /** Of the ranked ladder only. */
  fightTime?: number;
}

export interface LadderGoods extends ShopGoods {
  /** -1 for goods that never come back, whose `refreshType` is 4. */
  nextRefreshTime: number;
  refreshType?: number;
}

export interface Chest {
  index: number;
  state: ChestState;
  /** Milliseconds that unlocking takes, or still takes. */
  cd: number;
  /** The first is the chest itself: its `pic` is "matchbox", its kind, "_" and its division. */
  reward: RewardRecord[];
  /** Diamonds for finishing it now. */
  cost: number;
  unlockCdCost: number;
  /** Of the last slot only. */
  isWeekActive?: boolean;
}

export interface PipeiInfo {
  /** 2 between seasons. */
  seasonState: number;
  matchTime: string;
  resetCd: number;
  /** A chest with no more time left than this can be finished for diamonds. */
  clearCdMinTime: number;
  rank: number;
  rankName: string;
  point: number;
  startPoint: number;
  needPoint: number;
  historyRankInfo: { rank: number };
  statInfo: { win_num: number; match_num: number; goal_num: number; loss_goal_num: number };
  chests: Chest[];
  kfPvpCoin: number;
}

export interface Chance {
  prob: number;
  reward: RewardRecord;
}

export interface RankedInfo extends DivisionArt {
  fifaArenaPoint: number;
  resetCd: number;
  seasonCd?: number | null;
  rankNo: number;
  rankName: string;
  point: number;
  /** Absent or 0 at the top. */
  needPoint?: number | null;
  matchTime: number;
}

/** What both ladders answer alike. */
interface SideReplies {
  getTaskInfo: { taskList: TaskRecord[] };
  getQualifyRankInfo: { rankList: DivisionReward[] };
  getRankRewardInfo: { rankReward: PlaceBand[] };
  getRankInfo: { rankInfo: LadderPlace[]; myRank?: LadderPlace | null };
  getRecordList: { records: LadderMatch[] };
  getShopInfo: { shopList: LadderGoods[]; now: number };
}

type BothLadders = { [Name in keyof SideReplies as `${LadderModule}@${Name}`]: SideReplies[Name] };

declare module '../../net/Replies' {
  interface Replies extends BothLadders {
    'kfpvp@getInfo': PipeiInfo;
    'kfpvp@queryClearCdCost': { cost: number };
    'kfpvp@clearChestCd': { reward: RewardRecord[] };
    'kfpvp@getChestReward': { reward: RewardRecord[] };
    'kfpvp@getProbInfo': { probInfo: Chance[] };
    'push@kfpvp': { schedule?: (PipeiRecord & { state: 1 }) | { state: 0; message: string } };
    'fifaArena@getInfo': RankedInfo;
    'fifaArena@startMatch': Replay;
  }
}
