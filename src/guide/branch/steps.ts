import type { GuideStepRecord } from '../../common/guide/records';
import type { PointData } from '../../engine/pixi';
import { GameConst as G } from '../../model/const/GameConst';
import { Events } from '../../names/Events';
import type { FuncId } from '../../names/FuncId';
import { atOnce, COACH, execMask, masked, on, type StepPart, vec, withParts } from '../engine/stepParts';
import { NAV, SQUAD_LIST } from '../paths';
import type { Highlight } from './highlight';

/** A guide's steps, in order. */
export interface BranchTable {
  steps: GuideStepRecord[];
}

/** A node by its path, or by the highlight's whole argument. */
type Target = string | Partial<Highlight>;

export const MIDDLE = vec(0, 0);
/** The node that the step's trigger brings. */
export const BROUGHT: Target = { useArgUI: true };

export const firstOf = (list: string): Partial<Highlight> => ({ ui: list, uiType: 'findChild', uiIndex: 0 });
export const late = (delay: number, target: Target): Partial<Highlight> => ({ ...asArg(target), delay });

/** It runs when the window of rewards has closed. */
export const afterRewards = on(Events.Event_Guide_Trigger_CloseDropCommon);
/** They run when the squad, a player's card, the line-up editor or the competitions' hub has opened. */
export const inSquad = on(Events.Event_Guide_Trigger_EnterRole);
export const inCard = on(Events.Event_Guide_Trigger_EnterCommonRoleDetail);
export const inEditor = on(Events.Event_Guide_Trigger_EnterEmbattle);
export const inHub = on(Events.Event_Guide_Trigger_EnterBisaiEnter);
/** It runs when what the step before has shown closes. */
export const afterThat: StepPart = { autoExcute: false };
export const endsOn = (event: string): StepPart => ({ endTrigger: { event } });

const asArg = (target: Target) => (typeof target === 'string' ? { ui: target } : target);
const withArg = (record: GuideStepRecord, more: object) =>
  withParts(record, { actionArg: { ...(record.actionArg as object), ...more } });

/** Runs as soon as it is set, without a mask, and lasts until its action completes it. */
export const step = (name: string, action: string, actionArg: unknown, ...parts: StepPart[]): GuideStepRecord =>
  withParts({ name, action, actionArg, autoExcute: true, finishCondition: {} }, ...parts);

/** The step is over at once, and the next one runs when its window, light or dialog closes. */
export const handsOn = (record: GuideStepRecord): GuideStepRecord =>
  withParts(withArg(record, { finishCurrStep: false, closeExcuteNextStep: true }), atOnce);

export const backToTown = (...parts: StepPart[]) => step('返回主城', G.Guide_Func_BackMain, null, ...parts);

export const closeWindows = (...parts: StepPart[]) => step('关闭弹窗', G.Guide_Func_Close_AllWindow, {}, ...parts);

export const wait = (name: string, time: number, ...parts: StepPart[]) =>
  step(name, G.Guide_Func_Wait, { time }, ...parts);

/** The last step of a guide that ends with something else. */
export const end = (...parts: StepPart[]) => wait('结束', 0.05, ...parts);
/** The same, for one that ends with a scene or a screen. */
export const endWith = (event: string) => end(on(event), execMask);

/** The banner of a function that has opened. */
export const announce = (funcId: FuncId, ...parts: StepPart[]) =>
  step('功能开放', G.Guide_Func_OpenFunc, { funcId, finishCurrStep: true }, ...parts);

/** Highlights a node that is to be pressed. */
export const press = (name: string, target: Target, ...parts: StepPart[]) =>
  step(name, G.Guide_Func_HighLight, { func: 'show', finishCurrStep: true, ...asArg(target) }, ...parts);

/** The ways that many guides take: tabs of the navigation bar, and the squad's first player. */
export const pressTown = (...parts: StepPart[]) => press('点击社区', `${NAV}/btn_shequ`, ...parts);
export const pressSquad = (...parts: StepPart[]) => press('点击球员', `${NAV}/btn_qiuyuan`, ...parts);
export const pressHub = (...parts: StepPart[]) => press('点击比赛', `${NAV}/btn_bisai`, masked, ...parts);
export const pressFirstPlayer = (...parts: StepPart[]) => press('点击第一名球员', firstOf(SQUAD_LIST), ...parts);

/** Highlights a node until a tap anywhere. */
export const look = (name: string, target: Target, ...parts: StepPart[]) =>
  press(name, { ...asArg(target), clickScreenClose: true, dontShowHand: true }, ...parts);

/** Highlights a node while the coach speaks about it from the height `y`, until a tap anywhere. */
export const explain = (target: Target, content: string, y: number, ...parts: StepPart[]) =>
  press(`讲解${content}`, { func: 'show3', content, head: COACH, pos: vec(0, y), ...asArg(target) }, ...parts);

/** As `explain`, until the node is pressed. */
export const urge = (target: Target, content: string, y: number, ...parts: StepPart[]) =>
  explain({ ...asArg(target), func: 'show4' }, content, y, ...parts);

/** A hand taps on a node until the player does. Nothing else is blocked. */
export const point = (name: string, ui: string, ...parts: StepPart[]) =>
  step(name, G.Guide_Func_Hand, { ui, pos: MIDDLE, finishCurrStep: true }, ...parts);

/** As `point`, from the left: for a node at whose right the hand would be hidden or cut off. */
export const pointFromLeft = (name: string, ui: string, ...parts: StepPart[]) =>
  withArg(point(name, ui, ...parts), { scale: vec(-1, 1) });

/** Somebody speaks, until a tap. */
export const say = (content: string, head: string, pos: PointData, ...parts: StepPart[]) =>
  step(`对话${content}`, G.Guide_Func_Dialog, { content, head, pos, finishCurrStep: true }, ...parts);

export const coachSays = (content: string, y: number, ...parts: StepPart[]) => say(content, COACH, vec(0, y), ...parts);
export const userSays = (content: string, y: number, ...parts: StepPart[]) => say(content, 'user', vec(0, y), ...parts);

/** A speech over a dimmed screen. */
export const dimmed = (speech: GuideStepRecord): GuideStepRecord => withArg(speech, { alpha: 200 });

/** Sends an event, and ends after so many seconds; with 0 at once. */
export function dispatch(name: string, event: string, arg: unknown, seconds: number, ...parts: StepPart[]) {
  const ending = seconds ? { finishTime: seconds } : { finishCurrStep: true };
  return step(name, G.Guide_Func_DispatchEvent, { event, arg, ...ending }, ...parts);
}
