import type { Track, TrackState } from '../../../names/activities/activity';
import type { PayInfo } from '../money/PayInfo';
import type { RewardRecord } from '../RewardRecord';
import type { TaskRecord } from '../TaskRecord';
import type { Timed } from './ActivityRows';

/** One level of a pass; only some passes have the middle track. */
export interface PassLevel {
  level: number;
  /** From the level below. */
  needExp: number;
  lowLock: TrackState;
  midLock?: TrackState;
  highLock: TrackState;
  lowReward: RewardRecord[];
  midReward?: RewardRecord[];
  highReward: RewardRecord[];
}

/** The short form of a level: its number, `needExp`, the state of each track, then each track's place in its reward table. */
export type PackedLevel = number[];

/** The tables into which packed levels point. */
export type RewardTables = { [T in Track as `${T}RewardList`]?: Pick<Partial<PassLevel>, `${Track}Reward`>[] };

/** Its `type` is a `PassTaskKind`. */
export type PassTask = Omit<TaskRecord, 'id'>;

export interface PassDetail extends Timed, RewardTables {
  lv: number;
  /** Towards the next level. */
  exp: number;
  orderList: PassLevel[] | PackedLevel[];
  taskList?: PassTask[] | null;
  round?: number;
  /** With one paid track. 1: it is bought. */
  open?: number;
  payInfo?: PayInfo;
  highAllReward?: RewardRecord[];
  /** With two: the middle one is the small one. */
  openSmall?: number;
  smallPayInfo?: PayInfo;
  smallReward?: RewardRecord[];
  midAllReward?: RewardRecord[];
  openBig?: number;
  bigPayInfo?: PayInfo;
  bigReward?: RewardRecord[];
}
