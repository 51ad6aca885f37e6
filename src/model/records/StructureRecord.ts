import type { RewardRecord } from './RewardRecord';

/** One of the club's buildings. */
export interface StructureRecord {
  type: number;
  /** 0 until it is built. */
  level: number;
  /** One of `StructureState`. */
  state: number;
  /** Milliseconds that its construction still takes. */
  cd: number;
  /** Seconds that a whole construction takes. */
  time: number;
  /** The first is the price of the next level. */
  cost?: RewardRecord[] | null;
  /** Key of its picture at this level. */
  pic: string;
  /** What waits at the ticket office. */
  homeReward?: RewardRecord[] | null;
  /** What waits at the fan shop; `fanFullState` is 1 when no more fits. */
  fanReward?: RewardRecord[] | null;
  fanFullState?: number;
  fanNum?: number | null;
}

/** What a finished construction has brought. */
export interface StructureEffect {
  pic: string;
  name: string;
  effectIntro: string;
}

/** What a structure has made while the player was away. */
export interface HangupRecord {
  output: number;
  /** Milliseconds for one production. */
  onceTime: number;
  canReceiveNum: number;
  /** The first is what one production yields. */
  reward: RewardRecord[];
  /** Milliseconds until the next; -1 while the store is full. */
  nextGetTime: number;
}

declare module '../../net/Replies' {
  interface Replies {
    'structure@getInfo': { structureList: StructureRecord[] };
    'player@getHandupInfo': { handupInfo: HangupRecord[]; cookingInfo?: { reward?: RewardRecord[] | null } | null };
    'player@getHandupReward': { reward: RewardRecord[] };
  }
}
