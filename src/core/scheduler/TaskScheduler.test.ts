/*
 * Drives the scheduler by hand, without an engine, and notes which callbacks ran in which order.
 * Each test has its own scheduler, but `TaskTime` and `SmoothUtil` are static and carry frame
 * numbers and samples from one test to the next.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { boxWorld } from '../../engine/physics/BoxWorld';
import { SmoothUtil } from './SmoothUtil';
import { TaskScheduler } from './TaskScheduler';
import { TaskTime } from './TaskTime';

vi.spyOn(console, 'log').mockImplementation(() => {});
vi.spyOn(console, 'error').mockImplementation(() => {});

const STEP = 1 / 30;
let scheduler: TaskScheduler;
let calls: string[];

const note = (name: string) => () => void calls.push(name);
const logicSteps = (count: number) => {
  // Exactly one logic step per update: the time added equals the interval, so nothing is left
  // over.
  for (let i = 0; i < count; i++) scheduler.update(STEP);
};

beforeEach(() => {
  scheduler = new TaskScheduler();
  calls = [];
});

it('runs at most three logic steps a frame and carries one over', () => {
  const steps: number[] = [];
  scheduler.frameTask(dt => steps.push(dt));
  // 15 steps are due, three run, and the remaining 0.4 s is cut to 1/30 s. With the next 1/60 s
  // that makes 0.05 s, enough for one more.
  scheduler.update(0.5);
  expect(steps).toEqual([STEP, STEP, STEP]);
  scheduler.update(1 / 60);
  expect(steps).toHaveLength(4);
});

// A delay of 0.1 s takes four steps, not three: subtracting 1/30 three times leaves a rounding
// remainder just above zero. At 2 s the rounding does no such harm.
it.each([
  [0, 1],
  [-1, 1],
  [0.1, 4],
  [0.2, 7],
  [2, 60],
])('runs a delay of %d s on logic step %d', (delay, step) => {
  scheduler.delayTask(note('x'), delay);
  logicSteps(step - 1);
  expect(calls).toEqual([]);
  logicSteps(5);
  expect(calls).toEqual(['x']);
});

it('repeats an interval, with the interval as argument', () => {
  const target = { seen: [] as number[] };
  scheduler.intervalTask(
    function (this: typeof target, dt) {
      this.seen.push(dt);
    },
    1,
    target,
  );
  logicSteps(30);
  expect(target.seen).toEqual([]);
  logicSteps(31);
  expect(target.seen).toEqual([1, 1]);
});

it('runs a next-frame task in the render pass of the next frame only', () => {
  scheduler.frameTask(note('logic'));
  // 'logic' is noted by the end of the first frame, so only that frame makes a next-frame task.
  scheduler.renderUpdateTask(() => {
    if (calls.length === 0) scheduler.nextFrameTask(note('next'));
  });
  scheduler.update(STEP);
  expect(calls).toEqual(['logic']);
  scheduler.update(STEP);
  scheduler.update(STEP);
  expect(calls).toEqual(['logic', 'next', 'logic', 'logic']);
});

it.each(['frameTask', 'intervalTask'] as const)('ends a %s at its third failure in a row', kind => {
  let turn = 0;
  // The success in third place sets the count back to 0, so the third failure in a row is turn 6
  // and the last entry is never read.
  const fails = [true, true, false, true, true, true, true];
  const task = () => {
    if (fails[turn++]) throw new Error('bad');
  };
  if (kind === 'frameTask') scheduler.frameTask(task);
  else scheduler.intervalTask(task, STEP);
  scheduler.frameTask(note('other'));
  logicSteps(8);
  expect(turn).toBe(6);
  expect(calls).toHaveLength(8);
});

it('passes over tasks removed and added during a pass', () => {
  scheduler.frameTask(() => {
    scheduler.removeTask(later);
    // Lands behind the slots counted at the start of the pass, so it first runs in the second one.
    if (calls.length === 0) scheduler.frameTask(note('added'));
    calls.push('first');
  });
  const later = scheduler.frameTask(note('later'));
  logicSteps(2);
  expect(calls).toEqual(['first', 'first', 'added']);
});

it('never shares the record of a task that removes itself with one it makes', () => {
  const id = scheduler.delayTask(() => {
    scheduler.removeTask(id);
    // The running record is not back in the pool yet, so this takes another one. Sharing it would
    // let the end of the old turn release the new task.
    scheduler.delayTask(note('new'), 0.05);
    calls.push('old');
  }, 0);
  logicSteps(1);
  expect(calls).toEqual(['old']);
  logicSteps(5);
  expect(calls).toEqual(['old', 'new']);
});

it('survives being cleared in the middle of a pass', () => {
  scheduler.frameTask(() => {
    scheduler.clearAll();
    // Made after the clearing, so it outlives it and runs in the next step.
    scheduler.delayTask(note('after'), 0);
  });
  scheduler.frameTask(note('gone'));
  logicSteps(3);
  expect(calls).toEqual(['after']);
});

it('chooses the physics step by the smoothed frame rate', () => {
  const setStep = vi.spyOn(boxWorld, 'setStep');
  SmoothUtil.setUp();
  const frames = (count: number, dt: number) => {
    for (let i = 0; i < count; i++) SmoothUtil.sampleDt(dt);
  };
  // 45 samples fill the window of 15 and reach a rate check, whatever earlier tests left in
  // either. 120 frames a second is above 70 and gives 1/90; 60 gives 1/60 again.
  frames(45, 1 / 120);
  frames(45, 1 / 60);
  expect(setStep.mock.calls).toEqual([
    [1 / 60, 1],
    [1 / 90, 1],
    [1 / 60, 1],
  ]);
  expect(SmoothUtil.getPhysicsSpeedScale()).toBe(1);
  // 1/40 s is 1.5 physics steps of 1/60 s, just the length from which a frame counts for two.
  frames(15, 1 / 40);
  expect(SmoothUtil.getPhysicsSpeedScale()).toBe(2);
  expect(SmoothUtil.smoothExp(0, 10, 0)).toBeCloseTo(10 * (1 - Math.exp(-8 / 40)));
});

it('counts frames', () => {
  const before = TaskTime.frameNum;
  scheduler.update(0.01);
  expect(TaskTime.frameNum).toBe(before + 1);
  expect(TaskTime.deltaTime).toBe(0.01);
});
