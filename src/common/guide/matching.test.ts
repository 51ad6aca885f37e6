/*
 * Checks the rules of `matching` on small hand-made records: which events release steps or start
 * guides, which reports end a step, and which argument of a check counts as failed.
 */
import { expect, it } from 'vitest';
import { failedCheck, finishesStep, releasesStep, startsGuide } from './matching';

// 305 and '305' match because plain values are compared as text; 306 fits only the trigger without
// a condition.
it('compares what a step waits for with the argument, and what a guide waits for with the condition', () => {
  const trigger = { event: 'enter', condition: 305 };
  const records = [{ arg: '305' }, { condition: '305' }, { arg: 306 }].map(record => ({ event: 'enter', ...record }));
  expect(records.map(record => releasesStep(trigger, record))).toEqual([true, false, false]);
  expect(records.map(record => startsGuide(trigger, record))).toEqual([false, true, false]);
  expect(releasesStep({ event: 'enter' }, records[2]!)).toBe(true);
});

// A wanted `arg` of 0 counts as absent, so the report of 19 ends that step.
it.each([
  [{ action: 'done', arg: 20 }, true, '20', true],
  [{ action: 'done', arg: 20 }, true, 19, false],
  [{ action: 'done', arg: 0 }, true, 19, true],
  [{ action: 'done' }, false, 19, false],
  [{ action: 'done', checkOnUnExecute: true }, false, 19, true],
  [null, true, 19, false],
])('ends a step with %j (executed: %s) at %j: %s', (condition, hasExecuted, arg, ends) => {
  expect(finishesStep(condition, hasExecuted, { action: 'done', arg })).toBe(ends);
});

// The null entry is skipped. Without init the `initOnly` argument is passed over too, and the
// third one fails because its yes is reverted.
it('finds the first argument of a check that fails', () => {
  const args = [{ ok: true }, { ok: false, initOnly: true }, { ok: true, revertCheck: true }, { ok: false }];
  const check = { action: 'check', conditions: [null, ...args.map(arg => ({ arg }))] };
  expect(failedCheck(check, ({ ok }) => ok, true)).toBe(args[1]);
  expect(failedCheck(check, ({ ok }) => ok, false)).toBe(args[2]);
  expect(failedCheck(check, undefined, true)).toBeUndefined();
});
