import { Logger } from '../../core/log/Logger';
import { toError } from '../../core/log/stackText';
import { Component } from '../../engine/scene/Component';
import { registerComponent } from '../../engine/scene/registry';

interface Task {
  id: number;
  func: () => void;
  /** Seconds of match time until it is due. */
  cd: number;
  /** Absent: it runs once. 0: on every tick. */
  interval?: number;
  errors: number;
  isOver: boolean;
}

/** What the clock needs of its match. */
interface Paced {
  readonly currTimeScale: number;
}

const MAX_ERRORS = 3;
/** Sums of ticks miss a whole second by this much at most. */
const ROUNDING = 1e-9;

/** The match clock. Every wait of a match runs on it, so that pause, speed and slow motion reach them all. */
export class BattleTask extends Component {
  readonly logicInterval = 1 / 30;
  /** How many waits have run out. While it grows, the match is getting on. */
  waitsDone = 0;
  private battle!: Paced;
  private id = 1;
  private taskList: Task[] = [];
  private taskListChanged = false;
  private logicDeltaTime = 0;

  init(battle: Paced): void {
    this.battle = battle;
  }

  /** On every tick, also while the match is paused. */
  frameTask(func: () => void): number {
    return this.add(func, 0, 0);
  }

  /** Once, after `seconds` of match time. Without any it comes on the next tick, also in a pause. */
  delayTask(func: () => void, seconds: number): number {
    return this.add(func, seconds);
  }

  intervalTask(func: () => void, seconds: number): number {
    return this.add(func, seconds, seconds);
  }

  cancelTask(id: number | null | undefined): void {
    const task = this.taskList.find(other => other.id === id);
    if (!task) return;
    Logger.debug('task#remove#{}', id);
    this.drop(task);
  }

  clear(): void {
    for (const task of this.taskList) this.drop(task);
  }

  override update(dt: number): void {
    this.logicDeltaTime += dt;
    while (this.logicDeltaTime >= this.logicInterval - ROUNDING) {
      this.logicDeltaTime -= this.logicInterval;
      this.tick(this.logicInterval * this.battle.currTimeScale);
    }
  }

  override onDestroy(): void {
    this.clear();
  }

  private add(func: () => void, cd: number, interval?: number): number {
    this.taskList.push({ id: ++this.id, func, cd, interval, errors: 0, isOver: false });
    return this.id;
  }

  private drop(task: Task): void {
    task.isOver = true;
    this.taskListChanged = true;
  }

  private tick(step: number): void {
    // What is added meanwhile waits for the next tick.
    for (let i = 0, count = this.taskList.length; i < count; i++) {
      const task = this.taskList[i];
      task.cd -= step;
      if (!task.isOver && !(task.cd > ROUNDING)) this.run(task);
    }
    if (this.taskListChanged) this.taskList = this.taskList.filter(task => !task.isOver);
    this.taskListChanged = false;
  }

  private run(task: Task): void {
    if (task.interval === undefined) {
      this.drop(task);
      this.waitsDone++;
    } else task.cd += task.interval;
    try {
      task.func();
    } catch (error) {
      Logger.error(toError(error), 'tick task error. taskId:{}, name:{}', task.id, task.func.name);
      if (++task.errors === MAX_ERRORS) this.drop(task);
    }
  }
}

registerComponent('BattleTask', BattleTask);
