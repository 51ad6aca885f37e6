import { beforeEach, expect, it, vi } from 'vitest';
import { setPlatform } from '../../engine/platform/current';
import { HeadlessPlatform } from '../../engine/platform/HeadlessPlatform';
import { VirtualClock } from '../../engine/platform/VirtualClock';
import { Node } from '../../engine/scene/Node';
import { core } from '../core';
import { TaskScheduler } from '../scheduler/TaskScheduler';
import { countDown } from './countDown';

let clock: VirtualClock;
let shown: number[];
const show = (left: number) => void shown.push(left);

beforeEach(() => {
  clock = new VirtualClock();
  setPlatform(new HeadlessPlatform({ clock }));
  core.scheduler = new TaskScheduler();
  shown = [];
});

/** Frames are never quite on time. */
function play(seconds: number): void {
  for (let i = 0; i < seconds * 30; i++) {
    clock.advance(1000 / 30 + (i % 2 ? 3 : -3));
    core.scheduler.update(1 / 30);
  }
}

it('counts down in whole seconds, and goes on while nobody looks', () => {
  const onEnd = vi.fn();
  countDown(new Node(), 9500, show, onEnd);
  play(2.1);
  clock.advance(5000);
  play(1);
  expect([shown, onEnd.mock.calls.length]).toEqual([[9500, 8500, 7500, 1500], 0]);
  play(5);
  expect([shown.slice(4), onEnd.mock.calls.length]).toEqual([[500, 0], 1]);
});

it('ends with its node, and for the next one on it', () => {
  const [node, never] = [new Node(), vi.fn()];
  countDown(node, 1000, never, never);
  countDown(node, 0, show, never);
  expect([shown, never.mock.calls.length]).toEqual([[0], 1]);
  countDown(node, 1000, show, never);
  node.destroy();
  play(3);
  expect([shown, never.mock.calls.length]).toEqual([[0, 1000], 1]);
});
