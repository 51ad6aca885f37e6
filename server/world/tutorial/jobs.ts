/*
 * Makes the goals that the lists of main tasks are written with; a task's id, chapter and reward
 * are not part of them.
 */
import { stageLabel } from '../../../content/catalogue/stages';
import { GotoType } from '../../../src/names/GotoType';
import type { MainTask } from '../mainTask';

/** What a main task asks for. */
export type Job = Omit<MainTask, 'id' | 'chapter' | 'reward'>;

/**
 * The stage is part of the measure, so stage(101) is counted under `power_army:101` and done at 1.
 */
export const stage = (id: number): Job => ({
  intro: `通关征程${stageLabel(id)}`,
  key: `power_army:${id}`,
  target: 1,
  gotoStr: 'Army',
  stage: id,
});

/** `key` names its measure. */
export const job = (intro: string, key: string, gotoStr: string, target = 1): Job => ({ intro, key, target, gotoStr });
export const build = (intro: string, key: string, place: string): Job => ({
  ...job(intro, key, place),
  gotoType: GotoType.tour,
});
export const train = (position: string): Job => ({
  ...job(`给一名${position}升级`, 'playerLevelUp', 'Role'),
  isAnew: true,
});
