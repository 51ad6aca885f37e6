import { beforeEach, expect, it, vi } from 'vitest';
import { core } from '../core';
import { TaskScheduler } from '../scheduler/TaskScheduler';
import type { EventName } from './EventArguments';
import { MessageManager } from './MessageManager';

const [E, A, B, NONE] = ['E', 'A', 'B', ''] as string[] as EventName[];

vi.spyOn(console, 'log').mockImplementation(() => {});
vi.spyOn(console, 'error').mockImplementation(() => {});

let bus: MessageManager;
let calls: unknown[];
const note = (name: string) => (event: string, arg: unknown) => void calls.push(`${name}:${event}:${arg}`);

beforeEach(() => {
  bus = new MessageManager();
  calls = [];
});

it('knows a listener by callback and target, with one count of ids for both lifetimes', () => {
  const fn = note('a');
  expect(bus.on(E, fn, 1)).toBe(1);
  expect(bus.on(E, fn, 1)).toBeUndefined();
  expect(bus.on(E, fn, 2)).toBe(2);
  expect(bus.keepOn(E, fn, 1)).toBe(3);
  expect(bus.on(NONE, fn)).toBeUndefined();
  bus.off(E, fn, 1);
  bus.dispatchEvent(E, 7);
  expect(calls).toEqual(['a:E:7']);
});

it('calls scene listeners first and drops them with the scene', () => {
  bus.keepOn(E, note('kept'));
  bus.on(E, note('scene'));
  bus.dispatchEvent(E);
  bus.clear();
  bus.dispatchEvent(E);
  expect(calls).toEqual(['scene:E:null', 'kept:E:null', 'kept:E:null']);
});

it('calls neither what was added nor what was removed during the dispatch', () => {
  const later = note('later');
  bus.on(E, () => {
    bus.on(E, note('added'));
    bus.keepOn(E, note('added too'));
    bus.off(E, later);
  });
  bus.on(E, later);
  bus.dispatchEvent(E);
  expect(calls).toEqual([]);
});

it('goes on after a listener that throws, and calls a one-time listener once even then', () => {
  const broken = vi.fn(() => {
    throw new Error('bad');
  });
  bus.once(E, broken);
  bus.on(E, note('next'));
  bus.dispatchEvent(E);
  bus.dispatchEvent(E);
  expect(broken).toHaveBeenCalledTimes(1);
  expect(calls).toHaveLength(2);
});

it('calls a one-time listener once, though it causes the event again', () => {
  bus.once(E, () => {
    calls.push('once');
    bus.dispatchEvent(E);
  });
  bus.dispatchEvent(E);
  expect(calls).toEqual(['once']);
});

it('brings a burst of requests together, in order of the first', () => {
  core.scheduler = new TaskScheduler();
  const steps = (count: number) => {
    for (let i = 0; i < count; i++) core.scheduler.update(1 / 30);
  };
  bus.on(A, () => {
    calls.push('A');
    if (calls.length === 1) bus.dispatchEventDelay(B);
  });
  bus.on(B, note('b'));
  for (const event of [A, B, A] as EventName[]) bus.dispatchEventDelay(event);
  steps(6);
  expect(calls).toEqual([]);
  steps(1);
  expect(calls).toEqual(['A', 'b:B:null']);
  steps(7);
  expect(calls).toEqual(['A', 'b:B:null', 'b:B:null']);
});
