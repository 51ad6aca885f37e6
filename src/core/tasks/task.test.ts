import { expect, it, vi } from 'vitest';
import type { Next, Step } from './TaskHandle';
import { task } from './task';

/** A step that reports when the test says so. */
function held(): { step: Step; next: Next; end: Next } {
  const handle = { step: (next: Next, _: unknown, end: Next) => Object.assign(handle, { next, end }) } as never;
  return handle;
}
const give =
  (value: unknown): Step =>
  next =>
    next(value);

it('runs a sequence in order and collects the results', () => {
  const done = vi.fn();
  task.createSync().add(give(0)).add(give(1)).add(give(2)).start(done);
  expect(done).toHaveBeenCalledExactlyOnceWith([0, 1, 2], true);
});

it('ends a sequence early, and ignores a step that reports again', () => {
  const done = vi.fn();
  const third = vi.fn();
  const second = held();
  const first = held();
  task.createSync().add(first.step).add(second.step).add(third).start(done);
  first.next(1);
  first.next(9);
  second.end(2);
  second.next(3);
  expect(third).not.toHaveBeenCalled();
  expect(done).toHaveBeenCalledExactlyOnceWith([1, 2, undefined], true);
});

it('completes a group when every member has reported once', () => {
  const done = vi.fn();
  const [a, b] = [held(), held()];
  task.createASync().add(a.step).add(b.step).start(done);
  a.next(1);
  a.next(2);
  a.end(3);
  expect(done).not.toHaveBeenCalled();
  b.next();
  expect(done).toHaveBeenCalledExactlyOnceWith([1, null], true);
});

it('ends a group at once when a member says so', () => {
  const done = vi.fn();
  const [a, b] = [held(), held()];
  task.createASync().add(a.step).add(b.step).start(done);
  b.end('b');
  a.next('a');
  expect(done).toHaveBeenCalledExactlyOnceWith([undefined, 'b'], true);
});

it('stops, and a late report of the stopped run does not touch the next one', () => {
  const done = vi.fn();
  const step = held();
  const sequence = task.createSync().add(step.step);
  sequence.start(done);
  const lateNext = step.next;
  expect(sequence.stop()).toBe(true);
  expect(sequence.stop()).toBe(false);
  expect(done).toHaveBeenCalledExactlyOnceWith([undefined], false);
  sequence.start(done);
  lateNext('late');
  expect(sequence.isStop()).toBe(false);
});

it('runs a list of steps as one group of a sequence', () => {
  const done = vi.fn();
  task
    .createAny()
    .add(give('a'))
    .add([give('b'), give('c')])
    .start(done);
  expect(done).toHaveBeenCalledExactlyOnceWith(['a', ['b', 'c']], true);
});

it('runs a group anew, although its last run was stopped halfway', () => {
  const done = vi.fn();
  const member = held();
  const steps = task.createAny().add([member.step]);
  steps.start(done);
  steps.stop();
  steps.start(done);
  member.next(1);
  expect(done.mock.lastCall).toEqual([[[1]], true]);
});

it.each([task.createSync, task.createASync, task.createAny])('completes at once when empty (%#)', create => {
  const done = vi.fn();
  create().start(done);
  expect(done).toHaveBeenCalledExactlyOnceWith([], true);
});

it('retries as often as told, then gives up once', () => {
  const fn = vi.fn((retry: () => void) => retry());
  const giveUp = vi.fn();
  task.execute(fn, 2, giveUp);
  expect(fn).toHaveBeenCalledTimes(3);
  expect(giveUp).toHaveBeenCalledTimes(1);
});
