import { describe, expect, it, vi } from 'vitest';
import { Logger } from '../../core/log/Logger';
import { BattleSchedule } from './BattleSchedule';
import { BattleTask } from './BattleTask';
import { BattleTween } from './BattleTween';

const TICK = 1 / 30;

function clock(currTimeScale = 1) {
  const pace = { currTimeScale };
  const task = new BattleTask();
  task.init(pace);
  const run = (ticks: number) => {
    for (let i = 0; i < ticks; i++) task.update(TICK);
  };
  return { pace, task, run };
}

describe('the match clock', () => {
  it.each([
    [1, 30],
    [1.5, 20],
    [0.05, 600],
  ])('at speed %s lets a second pass in %i ticks', (speed, ticks) => {
    const { task, run } = clock(speed);
    const due = vi.fn();
    task.delayTask(due, 1);
    run(ticks - 1);
    expect(due).not.toHaveBeenCalled();
    run(1);
    expect(due).toHaveBeenCalledOnce();
  });

  it('holds every wait in a pause, but for those of no time', () => {
    const { pace, task, run } = clock(0);
    const heard: string[] = [];
    task.intervalTask(() => heard.push('second'), 1);
    task.delayTask(() => heard.push('at once'), 0);
    run(100);
    pace.currTimeScale = 1;
    run(60);
    expect(heard).toEqual(['at once', 'second', 'second']);
  });

  it('skips what is cancelled within a tick, and keeps what is added for the next', () => {
    const { task, run } = clock();
    const heard: string[] = [];
    task.delayTask(() => {
      task.cancelTask(cancelled);
      task.delayTask(() => heard.push('added'), 0);
    }, 0);
    const cancelled = task.delayTask(() => heard.push('cancelled'), 0);
    run(1);
    expect(heard).toEqual([]);
    run(1);
    expect(heard).toEqual(['added']);
  });

  it('drops a task at its third throw, however far apart they are', () => {
    const logged = vi.spyOn(Logger, 'error').mockImplementation(() => {});
    const { task, run } = clock();
    let runs = 0;
    task.frameTask(() => {
      if (++runs % 4 === 1) throw new Error('again');
    });
    run(20);
    expect([runs, logged.mock.calls.length]).toEqual([9, 3]);
    logged.mockRestore();
  });
});

describe('values in match time', () => {
  it('wait out their delay, and end on their target', () => {
    const tween = new BattleTween();
    const shown: (number | string)[] = [];
    const onEnd = () => shown.push('end');
    tween.doNum(200, 0, 0.5, value => shown.push(value), 0.5, onEnd);
    for (let i = 0; i < 8; i++) tween.update(0.25);
    expect(shown).toEqual([100, 0, 0, 'end']);
  });

  it('go on when one of them throws', () => {
    const logged = vi.spyOn(Logger, 'error').mockImplementation(() => {});
    const tween = new BattleTween();
    const show = vi.fn();
    tween.doNum(0, 1, 1, () => {
      throw new Error('its node has gone');
    });
    tween.doVec3({ x: 0, y: 10 }, { x: 4, y: 20 }, 1, show);
    tween.update(0.5);
    expect(show).toHaveBeenCalledWith({ x: 2, y: 15, z: 0 });
    logged.mockRestore();
  });
});

it('starts a job only when the one before it has finished', () => {
  const schedule = new BattleSchedule();
  const started: number[] = [];
  for (const job of [1, 2]) schedule.add(() => started.push(job));
  expect(started).toEqual([1]);
  schedule.excuteFinish();
  expect(started).toEqual([1, 2]);
});
