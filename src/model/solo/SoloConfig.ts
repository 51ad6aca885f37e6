import { DropTypes } from '../../names/DropTypes';
import type { PlayerInfo } from '../records/PlayerInfo';
import type { PlayerUpdate } from '../records/PlayerUpdate';
import type { RewardRecord } from '../records/RewardRecord';
import { type TaskClaim, type TaskData, TaskState } from '../records/TaskRecord';
import { soloPlayer } from './soloPlayer';

const EXPERIENCE = 10;
const MONEY = 10000;
const LEVEL_EXPERIENCE = 100;

/** The jobs of the first scene in the town. */
const JOBS = ['割掉球场的杂草', '修好左边的球门', '修好右边的球门', '敲掉废墙取砖'];

/**
 * What a server would answer a new player. With it the first minutes can be played offline. Each call answers a record of
 * its own, or nothing for a task that is not among the offline ones.
 */
export class SoloConfig {
  static readonly firstTask = 1001;

  static getPlayerInfo(): PlayerInfo {
    return soloPlayer();
  }

  static getTaskInfo(id: number): TaskData | undefined {
    const intro = JOBS[id - SoloConfig.firstTask];
    if (intro === undefined) return undefined;
    const task = {
      id,
      state: TaskState.running,
      name: '第一章 破旧的球场',
      intro,
      type: 1,
      gotoStr: null,
      gotoType: 1,
      pic: null,
      request: { curr: 0, target: 1 },
      reward: rewards(id - SoloConfig.firstTask),
    };
    return { taskList: [task] };
  }

  static getNextTask(id: number): TaskData | undefined {
    return SoloConfig.getTaskInfo(id) && SoloConfig.getTaskInfo(id + 1);
  }

  static getDownTask(id: number): TaskClaim | undefined {
    return SoloConfig.getTaskInfo(id) && { id, state: TaskState.claimed, reward: rewards(0) };
  }

  static getPushUpdate(id: number): { data: { update: PlayerUpdate } } | undefined {
    if (!SoloConfig.getTaskInfo(id)) return undefined;
    const claims = id - SoloConfig.firstTask + 1;
    const update = {
      playerExp: claims * EXPERIENCE,
      playerLimitExp: LEVEL_EXPERIENCE,
      playerNextExp: LEVEL_EXPERIENCE,
      gold: claims * MONEY,
    };
    return { data: { update } };
  }
}

/** What each task gives, with what the player holds after so many claims. */
const rewards = (claims: number): RewardRecord[] => [
  {
    dropType: 1,
    num: EXPERIENCE,
    currNum: claims * EXPERIENCE,
    name: '球队经验',
    pic: 'icon_exp',
    gotoType: '2;2;2',
    gotostr: 'Army;Match;Arena:1',
    quality: 4,
    mustDrop: true,
  },
  {
    dropType: DropTypes.Gold,
    num: MONEY,
    currNum: claims * MONEY,
    name: '现金',
    pic: 'icon_money',
    gotoType: '2',
    gotostr: 'Match',
    quality: 4,
    mustDrop: true,
  },
];
