import type { GuideStepRecord } from '../../common/guide/records';
import type { PointData } from '../../engine/pixi';
import { GameConst } from '../../model/const/GameConst';
import { type StepPart, withParts } from '../engine/stepParts';

/** Runs as soon as it is set, without a mask, and lasts until its action completes it. */
export const step = (name: string, action: string, actionArg: unknown, ...parts: StepPart[]): GuideStepRecord =>
  withParts({ name, action, actionArg, autoExcute: true, finishCondition: {} }, ...parts);

export const backToTown = (...parts: StepPart[]) => step('返回主城', GameConst.Guide_Func_BackMain, null, ...parts);

export const closeWindows = (...parts: StepPart[]) =>
  step('关闭弹窗', GameConst.Guide_Func_Close_AllWindow, {}, ...parts);

export const wait = (name: string, time: number, ...parts: StepPart[]) =>
  step(name, GameConst.Guide_Func_Wait, { time }, ...parts);

/** Highlights a node that is to be pressed: by its path, or by the highlight's whole argument. */
export function press(name: string, target: string | object, ...parts: StepPart[]): GuideStepRecord {
  const arg = typeof target === 'string' ? { ui: target } : target;
  return step(name, GameConst.Guide_Func_HighLight, { func: 'show', finishCurrStep: true, ...arg }, ...parts);
}

/** Somebody speaks, until a tap. */
export const say = (content: string, head: string, pos: PointData, ...parts: StepPart[]) =>
  step(`对话${content}`, GameConst.Guide_Func_Dialog, { content, head, pos, finishCurrStep: true }, ...parts);

/** Sends an event, and ends after so many seconds; with 0 at once. */
export function dispatch(name: string, event: string, arg: unknown, seconds: number, ...parts: StepPart[]) {
  const ending = seconds ? { finishTime: seconds } : { finishCurrStep: true };
  return step(name, GameConst.Guide_Func_DispatchEvent, { event, arg, ...ending }, ...parts);
}
