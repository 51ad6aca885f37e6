/*
 * Checks the queue of self-opening windows with a scheduler that is stepped by hand. Requests go
 * in through `add`, whose opener notes its type and values in `opened`; `run` lets the gathering
 * delay pass, and `closePopup` hands on the turn. An opener is called inside the scheduler's
 * update, but its answer is taken up only in a later microtask, so tests that depend on the answer
 * must await something first.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { Node } from '../../../engine/scene/Node';
import { popType, popWeight } from '../../../names/screens/popups';
import { core } from '../../core';
import { Logger } from '../../log/Logger';
import { slots } from '../../slots';
import { startAssets } from '../../testing/startAssets';
import { popMgr } from './popMgr';

vi.spyOn(Logger, 'info').mockImplementation(() => {});
vi.spyOn(Logger, 'tag').mockImplementation(() => {});
vi.spyOn(Logger, 'error').mockImplementation(() => {});

let queue: popMgr;
let opened: unknown[][];
const run = (seconds: number) => {
  for (let left = seconds; left > 0; left -= 0.05) core.scheduler.update(0.05);
};
/**
 * The opener answers undefined, not null, so the queue counts the window as open and keeps its
 * turn until `closePopup`.
 */
const add = (type: popType, weight: popWeight, ...args: unknown[]) =>
  queue.addPopup(type, weight, (...values) => void opened.push([type, ...values]), args);

beforeEach(() => {
  startAssets({});
  queue = new popMgr();
  opened = [];
  slots.inBattle = () => false;
});

it('opens one window after another, the highest weight first', () => {
  add(popType.VipLevel, popWeight.vipLevel, 1);
  add(popType.upBattle, popWeight.upBattle, 100, 5);
  add(popType.dropCommnReward, popWeight.dropCommnReward);
  add(popType.dropCommnReward, popWeight.dropCommnReward);
  add(popType.VipLevel, popWeight.vipLevel, 2);
  // Joins the rise that waits already: the value before stays 100, and the gains 5 + 7 make 12.
  add(popType.upBattle, popWeight.upBattle, 105, 7);
  expect(opened).toEqual([]);
  run(0.5);
  expect(opened).toEqual([[popType.dropCommnReward]]);
  // Three calls open the three that still wait; the other two find an empty queue and must do no
  // harm.
  for (let i = 0; i < 5; i++) queue.closePopup();
  expect(opened.slice(1)).toEqual([[popType.dropCommnReward], [popType.VipLevel, 1], [popType.upBattle, 100, 12]]);
});

it.each([
  ['has no prefab', async () => null],
  [
    'throws',
    () => {
      throw new Error('broken');
    },
  ],
])('goes on after a window that %s', async (_what, open) => {
  queue.addPopup(popType.VipLevel, popWeight.vipLevel, open);
  add(popType.tanlian, popWeight.normalActivity);
  run(0.5);
  await vi.waitFor(() => expect(opened).toEqual([[popType.tanlian]]));
});

it('goes on when a window says so, and not once more when its node ends', async () => {
  const window = new Node();
  queue.addPopup(popType.VipLevel, popWeight.vipLevel, async () => window);
  add(popType.tanlian, popWeight.normalActivity);
  add(popType.showOpenFunc, popWeight.showFuncOpen);
  run(0.5);
  // Gives the queue the microtask in which it stores the node of the open window.
  await Promise.resolve();
  queue.closePopup();
  expect(opened).toEqual([[popType.tanlian]]);
  window.destroy();
  expect(opened).toHaveLength(1);
});

it('waits for the end of a match, also when the scene has changed meanwhile', () => {
  slots.inBattle = () => true;
  add(popType.VipLevel, popWeight.vipLevel);
  run(0.5);
  // The queue listens for the end of the match with `keepOn`, so this clearing must not remove its
  // handler.
  core.message.clear();
  slots.inBattle = () => false;
  expect(opened).toEqual([]);
  core.message.dispatchEvent('Event_Battle_End');
  run(0.5);
  expect(opened).toHaveLength(1);
});

it('rests during a tutorial, and goes on after it although a window closed meanwhile', () => {
  add(popType.VipLevel, popWeight.vipLevel);
  run(0.5);
  queue.disable();
  add(popType.tanlian, popWeight.normalActivity);
  queue.closePopup();
  // The gathering delay of the second window runs out in here without effect. Only the 1 second
  // that `enable` starts brings it up, hence the 1.2 below.
  run(2);
  expect(opened).toHaveLength(1);
  queue.enable();
  run(1.2);
  expect(opened).toHaveLength(2);
});

it('forgets all windows when all dialogs are closed, also one that is loading', async () => {
  core.message.clear();
  const window = new Node();
  queue.addPopup(popType.tanlian, popWeight.normalActivity, async () => window);
  // The opener has been called, but nothing was awaited, so the queue has no node yet. The
  // clearing can only mark the entry as dropped, and the node is destroyed when it arrives.
  run(0.5);
  add(popType.VipLevel, popWeight.vipLevel);
  core.message.dispatchEvent('PopMgrClear');
  run(0.5);
  expect(opened).toEqual([]);
  await vi.waitFor(() => expect(window.isValid).toBe(false));
});
