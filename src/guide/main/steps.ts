import type { GuideCheckArg, GuideCheckRecord, GuideStepRecord } from '../../common/guide/records';
import { GameConst as G } from '../../model/const/GameConst';
import { finishGuideAction } from '../../model/guideEvents';
import type { StepTimers } from '../engine/StepTimers';
import { COACH, masked, type StepPart, unmasked, vec, withParts } from '../engine/stepParts';
import type { Highlight } from './highlight';

/** It ends when the engine is told of this. */
export const until = (action: string, arg?: unknown): StepPart => ({ finishCondition: { action, arg } });

export const asks = (action: string, arg: GuideCheckArg): GuideCheckRecord => ({ action, arg });

/** Runs as soon as it is set, under the mask, and ends at once. */
export const step = (name: string, action: string, actionArg: unknown, ...parts: StepPart[]): GuideStepRecord =>
  withParts({ name, action, actionArg, autoExcute: true }, masked, ...parts);

/** A command to the town, with its fields. */
export const town = (name: string, action: string, fields: object = {}, ...parts: StepPart[]) =>
  step(name, G.Guide_Func_MainView, { action, ...fields }, ...parts);

/** A numbered scene of the town, which takes the controls by itself. */
export const scene = (name: string, number: number) =>
  town(
    name,
    G.Guide_Func_Execute_StepGuide,
    { step: number },
    unmasked,
    until(G.Guide_Func_Execute_StepGuide_Finish, number),
  );

/** Somebody in the street speaks, until a tap. */
export const says = (npc: string, content: string, anim = 'idle', more: object = {}) =>
  step(
    `${npc}对话`,
    G.Guide_Func_MainView_Dialog,
    { action: G.MainView_Func_NpcDialog, npc, content, anim, loop: true, ...more },
    until(G.MainView_NpcDialog_Finish),
  );

export const coachSays = (content: string, anim?: string, more?: object) => says(COACH, content, anim, more);

export const userSays = (content: string, anim = 'idle') =>
  step(
    '主角对话',
    G.Guide_Func_MainView_Dialog,
    { action: G.MainView_Func_UserDialog, content, anim, loop: true },
    until(G.MainView_UserDialog_Finish),
  );

/** The coach speaks over whatever screen shows, until a tap. */
export const explain = (content: string, ...parts: StepPart[]) =>
  step(
    '教练讲解',
    G.Guide_Func_Dialog,
    { content, head: COACH, pos: vec(0, -262), finishCurrStep: true },
    { finishCondition: {} },
    ...parts,
  );

const light = (name: string, arg: Highlight, parts: StepPart[]) =>
  step(
    name,
    G.Guide_Func_HighLight,
    { showLight: true, lightSize: vec(10, 10, 1), ...arg },
    until(G.Guide_Func_CloseHighLight),
    ...parts,
  );

/** Highlights a node until it is pressed. */
export const press = (name: string, ui: string, ...parts: StepPart[]) => light(name, { func: 'show1', ui }, parts);

/** The same for the first entry of a list. */
export const pressFirst = (name: string, list: string, ...parts: StepPart[]) =>
  light(name, { func: 'show1', ui: list, uiIndex: 0 }, parts);

/** Highlights a node while the coach speaks about it from the height `y`, until a tap anywhere. */
export const pointAt = (ui: string, content: string, y: number, lightSize = vec(10, 10, 1), ...parts: StepPart[]) =>
  light('讲解', { func: 'show3', ui, content, head: COACH, pos: vec(0, y), lightSize, lightPos: vec(0, 0) }, parts);

export const wait = (time: number, ...parts: StepPart[]) =>
  step('等待', G.Guide_Func_Wait, { time }, until(G.Guide_ActionFinsh), ...parts);

/** Does something that ends the step through `done`. */
export function doing(name: string, act: (done: () => void, timers: StepTimers) => void, ...parts: StepPart[]) {
  const action = (timers: StepTimers) => act(() => finishGuideAction(G.Guide_ActionFinsh), timers);
  return step(name, G.Guide_Func_Action, { action }, until(G.Guide_ActionFinsh), ...parts);
}

/** Does something, and is done. */
export const does = (name: string, act: () => void) =>
  doing(name, done => {
    act();
    done();
  });

/** Leaves the player alone until the engine is told of something. */
export const awaiting = (name: string, action: string) => step(name, G.Guide_Func_Action, {}, unmasked, until(action));
