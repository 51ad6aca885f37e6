import { itemReward, type Reward } from '../../content/catalogue/rewards';
import type { TaskClaim, TaskRecord } from '../../src/model/records/TaskRecord';
import { GotoType } from '../../src/names/GotoType';
import { TaskState } from '../../src/names/TaskState';
import { BrazilTask } from '../../src/names/town';
import { demand } from '../net/Refusal';
import { defineSlice, type Owner } from './Owner';
import { starsAt } from './progress/campaign';
import { give, showRewards } from './rewards';
import { brazilTasks } from './tutorial/brazilTasks';
import { firstTasks } from './tutorial/firstTasks';
import type { Job } from './tutorial/jobs';

/** One job of the story that leads a player through the game. */
export interface MainTask {
  id: number;
  chapter: string;
  intro: string;
  /** What advances it: the key that its progress is reported under, or that of a measure. */
  key: string;
  target: number;
  /** The screen that the task bar leads to; without one it shows the task's place in the town. */
  gotoStr?: string;
  /** For a `gotoStr` that names a place of the town. */
  gotoType?: GotoType;
  /** What its measure shows when it begins does not count. */
  isAnew?: boolean;
  /** The stage that it asks for: only a win counts, and one from before counts too. */
  stage?: number;
  reward: Reward[];
}

/** Stands for the current task once there is none left. */
const FINISHED_ALL = 9999999;

const STORY_MATCHES = [1007, 2002, 2004, 3007];

const pocketMoney = (experience: number, gold: number): Reward[] => [
  itemReward('icon_exp', experience),
  itemReward('icon_money', gold),
];

/** From the first team on, tasks also pay for the players' levels. */
const wages = (training: number): Reward[] => [...pocketMoney(40, 20_000), itemReward('icon_memberexp', training)];

/** Jobs of the town that the story itself reports as done, by their ids. A won match also pays for training. */
const story = (chapter: string, intros: Record<number, string>): MainTask[] =>
  Object.entries(intros).map(([id, intro]) => ({
    id: Number(id),
    chapter,
    intro,
    key: 'army',
    target: 1,
    reward: [
      ...pocketMoney(10, 10_000),
      ...(STORY_MATCHES.includes(Number(id)) ? [itemReward('icon_memberexp', 200)] : []),
    ],
  }));

const jobs = (chapter: string, byId: Readonly<Record<number, Job>>, reward: Reward[]): MainTask[] =>
  Object.entries(byId).map(([id, job]) => ({ ...job, id: Number(id), chapter, reward }));

/** Only the journey leads to it. */
export const FIRST_BRAZIL_TASK = BrazilTask.chinatown;

const chain: MainTask[] = [
  ...story('第一章 破旧的球场', {
    1001: '割掉球场的杂草',
    1002: '修好左边的球门',
    1003: '修好右边的球门',
    1004: '敲掉废墙取砖',
    1005: '重建球迷商店',
    1006: '用喇叭招呼街坊',
    1007: '踢一场街头比赛',
  }),
  ...story('第二章 招兵买马', {
    2001: '去废墙那边看看',
    2002: '赢下两兄弟',
    2003: '再敲一堵废墙',
    2004: '战胜铁门队',
    2005: '建造餐厅',
    2008: '领取第一份盒饭',
  }),
  ...story('第三章 初露锋芒', {
    3001: '迎战麦田联队',
    3002: '捡起一个快递',
    3004: '敲掉西头的废墙',
    3005: '建造车站',
    3006: '购买第一辆车',
    3007: '赢下客场比赛',
  }),
  {
    id: 4001,
    chapter: '第四章 征程',
    intro: '清点球队人数',
    key: 'setup_team',
    target: 11,
    reward: wages(3000),
  },
  ...jobs('第四章 征程', firstTasks, wages(2000)),
  ...jobs('第五章 桑巴之旅', brazilTasks, wages(20_000)),
];

const taskData = defineSlice('mainTask', owner => ({
  id: owner.start === 'veteran' ? FINISHED_ALL : chain[0].id,
  progress: 0,
  /** Of its measure, when the task began. */
  base: 0,
}));

const measures = new Map<string, (owner: Owner) => number>();

/** Tasks with this key go by what the player has, and by no report. */
export function defineTaskMeasure(key: string, measure: (owner: Owner) => number): void {
  measures.set(key, measure);
}

const current = (owner: Owner): MainTask | undefined => chain.find(({ id }) => id === taskData(owner).id);

export const mainTaskId = (owner: Owner): number => taskData(owner).id;

function progressOf(owner: Owner): number {
  const task = current(owner);
  const { progress, base } = taskData(owner);
  const measure = task && measures.get(task.key);
  return measure ? Math.max(progress, Math.min(task.target, measure(owner) - (base ?? 0))) : progress;
}

/** What a player has reached counts, also when he undoes it: he has been told so. */
export function holdProgress(owner: Owner): void {
  taskData(owner).progress = progressOf(owner);
}

const followers: ((owner: Owner, id: number) => void)[] = [];

/** Does something whenever a main task begins. Those before it may have been passed over. */
export function onMainTask(follow: (owner: Owner, id: number) => void): void {
  followers.push(follow);
}

function begin(owner: Owner, id: number): void {
  const task = chain.find(task => task.id === id);
  const base = task?.isAnew ? measures.get(task.key)?.(owner) : 0;
  Object.assign(taskData(owner), { id, progress: 0, base });
  for (const follow of followers) follow(owner, id);
}

/** The current task as the client shows it; an empty list after the last one. */
export function mainTaskList(owner: Owner): TaskRecord[] {
  const task = current(owner);
  if (!task) return [];
  const { id, chapter, intro, target, gotoStr } = task;
  const progress = progressOf(owner);
  const reward = showRewards(owner, task.reward);
  const state = progress < target ? TaskState.running : TaskState.done;
  const gotoType = task.gotoType ?? (gotoStr ? GotoType.screen : GotoType.tour);
  return [{ id, state, name: chapter, intro, type: 1, gotoStr, gotoType, reward, request: { curr: progress, target } }];
}

/** Notes progress of the current task. What belongs to another one, or was noted before, changes nothing. */
export function advanceTask(owner: Owner, key: string, value: number): void {
  const task = current(owner);
  if (task?.key !== key || measures.has(key) || (task.stage && !starsAt(owner, task.stage))) return;
  const data = taskData(owner);
  data.progress = Math.min(task.target, Math.max(data.progress, value));
}

/** For developers: passes over the tasks before this one, without their rewards. */
export function skipToTask(owner: Owner, id: number): void {
  demand(
    chain.some(task => task.id === id),
    '没有这个任务',
  );
  if (id > mainTaskId(owner)) begin(owner, id);
}

/** Changes whenever the task bar has to be drawn anew. */
export const mainTaskStanding = (owner: Owner): { id: number; progress: number } => ({
  id: mainTaskId(owner),
  progress: progressOf(owner),
});

/** Makes a task the current one; without an id, completes the current one. */
export function setMainTask(owner: Owner, id?: number): void {
  demand(id === undefined || id === FINISHED_ALL || chain.some(task => task.id === id), '没有这个主线任务');
  if (id === undefined) taskData(owner).progress = current(owner)?.target ?? 0;
  else begin(owner, id);
}

/** Gives the reward of a task that is done, and sets the next one. */
export function claimTask(owner: Owner, id: number): TaskClaim {
  const task = current(owner);
  demand(task && task.id === id, '该任务奖励已领取');
  demand(progressOf(owner) >= task.target, '任务尚未完成');
  const reward = give(owner, task.reward);
  const following = chain[chain.indexOf(task) + 1]?.id ?? FINISHED_ALL;
  begin(owner, following === FIRST_BRAZIL_TASK ? FINISHED_ALL : following);
  const next = current(owner);
  if (next?.stage) advanceTask(owner, next.key, next.target);
  return { id, state: TaskState.claimed, reward };
}
