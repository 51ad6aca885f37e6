/*
 * Runs tweens through the director's frames and compares the targets' values and the order of
 * callbacks with what the written steps promise. Targets are nodes outside the scene or plain
 * objects, as a tween needs no more than an object. All running tweens sit in the shared `tweens`,
 * which is emptied before each test. The last test checks the easing curves by themselves.
 */
import { beforeEach, expect, it } from 'vitest';
import { director } from '../../scene/Director';
import { Node } from '../../scene/Node';
import { type EasingName, easing } from './easing';
import { tween } from './Tween';
import { tweens } from './tweens';

/** Lets game time pass in frames of a hundredth of a second; the first frame shows the start. */
function pass(seconds: number) {
  // One frame more than the time needs, because a tween's first frame advances by zero: 0.15
  // seconds take 16 steps. A tween already under way gets a hundredth extra.
  for (let i = 0; i <= Math.round(seconds * 100); i++) director.step(0.01);
}

beforeEach(() => tweens.stopAll());

it('moves a node that is neither active nor in the scene, step by step', () => {
  const node = new Node();
  node.active = false;
  node.x = 5;
  const log: string[] = [];
  const run = tween(node)
    .delay(0.1)
    .to(0.1, { x: 10, scale: 2, position: { y: -20 } })
    .call(() => log.push(`${node.x} ${node.y} ${node.scaleX} ${node.scaleY}`))
    .by(0.1, { x: 10, angle: 90 })
    .call(() => log.push(`${node.x} ${Math.round(node.angle)}`));
  expect(run.running).toBe(false);
  run.start();
  pass(0.15);
  // After the delay of 0.1, half of the step is done: 5 + (10 - 5) / 2 = 7.5.
  expect(node.x).toBeCloseTo(7.5);
  expect(log).toEqual([]);
  pass(0.2);
  // `by` counts from where the step before ended, so x goes from 10 to 20.
  expect(log).toEqual(['10 -20 2 2', '20 90']);
  expect(run.running).toBe(false);
  expect(tweens.count).toBe(0);
});

it('changes numbers, nested values and colours of plain objects', () => {
  const target = { value: 0, place: { x: 0, y: 0, z: 8 }, color: 0xff0000 };
  const place = target.place;
  const ratios: number[] = [];
  tween(target)
    .to(0.1, { value: 1, place: { x: 2, z: 0 }, color: 0x0000ff }, { easing: 'quadIn', onUpdate: r => ratios.push(r) })
    .start();
  // The first frame only shows the start, whatever its length. At half time 'quadIn' gives 0.5 *
  // 0.5 = 0.25: z falls from 8 to 6, red from 255 to 191 (bf), and blue rises to 64 (40).
  for (const dt of [0, 0.05]) director.step(dt);
  expect(target).toEqual({ value: 0.25, place: { x: 0.5, y: 0, z: 6 }, color: 0xbf0040 });
  // Goes 0.01 past the end; the values must stop at their goals and the last ratio must be exactly
  // 1.
  director.step(0.06);
  expect(target).toEqual({ value: 1, place: { x: 2, y: 0, z: 0 }, color: 0x0000ff });
  // Nested objects are changed in place, so others may hold on to them.
  expect(target.place).toBe(place);
  expect(ratios).toEqual([0, 0.25, 1]);
});

it('repeats, runs together and puts tweens of other targets in line', () => {
  const log: string[] = [];
  const other = { n: 0 };
  const main = { n: 0 };
  tween(main)
    .parallel(tween(main).to(0.02, { n: 1 }), tween(other).to(0.05, { n: 1 }))
    .call(() => log.push(`${main.n}${other.n}`))
    .sequence(tween(other).set({ n: 0 }).delay(0.02), tween(main).set({ n: 0 }))
    .repeat(2)
    .call(() => log.push('end'))
    .start();
  pass(0.3);
  // Each '11' comes after the longer of the two parallel tweens, at 0.05 seconds. 'end' was
  // written after `repeat` and is not repeated.
  expect(log).toEqual(['11', '11', 'end']);
});

it('gives an endless repetition without length one turn a frame', () => {
  let turns = 0;
  tween({})
    .call(() => turns++)
    .repeat()
    .start();
  for (let i = 0; i < 5; i++) director.step(0.01);
  // The pass takes no time, so time alone would never end the turns within a frame. The first
  // frame counts, too, though it advances by zero.
  expect(turns).toBe(5);
});

it('ends silently with its node', () => {
  const node = new Node();
  const other = new Node();
  let called = 0;
  const run = tween(node)
    .delay(0.02)
    .call(() => called++)
    .start();
  const mixed = tween({})
    .sequence(tween(other).to(0.02, { x: 5 }))
    .call(() => called++)
    .start();
  director.step(0.01);
  node.destroy();
  other.destroy();
  pass(0.1);
  expect(run.running).toBe(false);
  expect(mixed.running).toBe(false);
  // `run` loses its own target and never reaches its callback. `mixed` loses only the target of a
  // step inside it: that step ends and the next one follows, which makes the single call.
  expect(called).toBe(1);
});

it('can be stopped, paused, slowed and started anew', () => {
  const targets = [{ n: 0 }, { n: 0 }, { n: 0 }, { n: 0 }];
  const runs = targets.map((target, i) => tween(target).to(0.1, { n: 10 }).tag(i).start());
  // At half speed the 0.1 seconds take 0.2, which the three passes together exceed.
  runs[3]!.speed = 0.5;
  pass(0.02);
  tweens.stopByTag(0);
  tweens.stopByTarget(targets[1]!);
  runs[2]!.pause();
  expect(runs.map(run => run.running)).toEqual([false, false, true, true]);
  pass(0.05);
  // Paused after 0.02 of 0.1 seconds, a fifth of the way to 10.
  expect(targets[2]!.n).toBeCloseTo(2);
  runs[2]!.resume();
  runs[0]!.start();
  pass(0.2);
  expect(targets.map(target => Math.round(target.n))).toEqual([10, 2, 10, 10]);
});

it('lets its own callback stop it or start it anew', () => {
  const log: string[] = [];
  // The callback can name the constant it helps to define, since nothing runs before `start`.
  const stopped = tween({})
    .call(() => stopped.stop())
    .call(() => log.push('never'));
  stopped.start();
  // Starting anew from inside replaces the run that is under way; the end of the old one must not
  // stop the new one. The third entry ends the chain.
  const again = tween({})
    .delay(0.01)
    .call(() => log.push('pass'))
    .call(() => log.length < 3 && again.start());
  again.start();
  pass(0.2);
  expect(log).toEqual(['pass', 'pass', 'pass']);
});

// Name, time and expected value. The 'back' and 'elastic' curves leave the range from 0 to 1 on
// purpose; 'quartIn' at 0.5 is 0.5 to the fourth power, 0.0625.
it.each<[EasingName, number, number]>([
  ['linear', 0.25, 0.25],
  ['smooth', 0.25, 0.15625],
  ['backOut', 0.5, 1.0876975],
  ['backIn', 0.5, -0.0876975],
  ['quartIn', 0.5, 0.0625],
  ['quintOut', 0.5, 0.96875],
  ['cubicInOut', 0.25, 0.0625],
  ['expoOutIn', 0.25, 0.484375],
  ['elasticOut', 0.2, 1.25],
  ['sineInOut', 0.5, 0.5],
])('eases with %s', (name, time, way) => {
  const ease = easing(name);
  expect(ease(time)).toBeCloseTo(way, 5);
  // Compared exactly, not closely: a curve that missed 1 by a little would leave values beside
  // their goals.
  expect([ease(0), ease(1)]).toEqual([0, 1]);
});
