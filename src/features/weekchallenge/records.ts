import type { RewardRecord } from '../../model/records/RewardRecord';

export interface Challenge {
  powerId: number;
  /** Its days of the week, from 1. */
  open: number[];
  /** Its picture may say it already. */
  name?: string;
  dropIntro: string;
}

export interface WeekInfo {
  powerWeekList: Challenge[];
  dayWeek: number;
  /** -1 when nothing is left to unlock. */
  nextUnlockLv: number;
  /** Milliseconds until the times come back. */
  cd: number;
  freeTimes: number;
  maxTimes: number;
  buyTimes: number;
  buyLimit: number;
  buyCost: RewardRecord[];
}

export interface Difficulty {
  armyId: number;
  difficulty: number;
  /** The key of a flag. */
  teamName: string;
  commReward: RewardRecord[];
  equipReward: RewardRecord[];
  firstReward: RewardRecord[];
  /** It has not been won yet. */
  isFirstPass: boolean;
  /** 1 when it can be played now. */
  state: number;
}

export interface ChallengeDetail {
  /** The mission, "|", and the rule about skills. */
  info: string;
  armyWeekList: Difficulty[];
  banSkillList: { name: string }[];
  banNumberSkillList: { name: string }[];
  freeTimes: number;
}

declare module '../../net/Replies' {
  interface Replies {
    'power@getWeekPowerInfo': WeekInfo;
    'power@getWeekPower': ChallengeDetail;
    'power@previewBuyTimes': { reward: RewardRecord[] };
  }
}
