import { Component } from '../../engine/scene/Component';
import { registerComponent } from '../../engine/scene/registry';
import { DelayTask } from './DelayTask';
import { FrameTask } from './FrameTask';
import { IntervalTask } from './IntervalTask';
import { SmoothUtil } from './SmoothUtil';
import { TaskList } from './TaskList';
import { TaskPool } from './TaskPool';
import type { TaskCallback, TaskRecord } from './TaskRecord';
import { TaskTime } from './TaskTime';

const LOGIC_INTERVAL = 1 / 30;
const MAX_LOGIC_STEPS = 3;

/**
 * Drives all game time. A frame runs the render tasks, then up to three logic steps of 1/30 s; the late tasks follow
 * in the engine's late phase. Tasks belong to no scene: whoever makes one removes it.
 */
export class TaskScheduler extends Component {
  /** Before every other component: a frame's tasks come first. */
  override readonly updateOrder = -1000;

  /** Time that no logic step has used yet, in seconds. */
  logicDeltaTime = 0;
  readonly logicInterval = LOGIC_INTERVAL;

  private readonly framePool = new TaskPool(FrameTask);
  private readonly intervalPool = new TaskPool(IntervalTask);
  private readonly delayPool = new TaskPool(DelayTask);

  private readonly renderUpdateTaskList = new TaskList(task => this.release(task));
  private readonly logicUpdateTaskList = new TaskList(task => this.release(task));
  private readonly lateUpdateTaskList = new TaskList(task => this.release(task));
  private readonly taskMap = new Map<number, TaskRecord>();

  /** The last id handed out. Ids are never used again. */
  private id = 0;

  /** Calls back at every logic step, 30 times a second. */
  frameTask(callback: TaskCallback, target: unknown = null): number {
    return this.add(this.framePool.get(), this.logicUpdateTaskList, callback, target);
  }

  /** Calls back once a frame, before the logic steps. */
  renderUpdateTask(callback: TaskCallback, target: unknown = null): number {
    return this.add(this.framePool.get(), this.renderUpdateTaskList, callback, target);
  }

  /** Calls back once a frame, after components, tweens and skeletons have moved. */
  lateUpdateTask(callback: TaskCallback, target: unknown = null): number {
    return this.add(this.framePool.get(), this.lateUpdateTaskList, callback, target);
  }

  /** Calls back every `interval` seconds. */
  intervalTask(callback: TaskCallback, interval: number, target: unknown = null): number {
    const task = this.intervalPool.get();
    task.interval = interval;
    task.cd = interval;
    return this.add(task, this.logicUpdateTaskList, callback, target);
  }

  /** Calls back once, after `delay` seconds. */
  delayTask(callback: TaskCallback, delay: number, target: unknown = null): number {
    const task = this.delayPool.get();
    task.cd = delay;
    return this.add(task, this.logicUpdateTaskList, callback, target);
  }

  /** Calls back once, at the beginning of the next frame. */
  nextFrameTask(callback: TaskCallback, target: unknown = null): number {
    const task = this.delayPool.get();
    task.currFrameNum = TaskTime.frameNum;
    return this.add(task, this.renderUpdateTaskList, callback, target);
  }

  /** Cancels a task. The id of none, of a finished or of a removed one is ignored. */
  removeTask(id: number | null | undefined): void {
    const task = this.taskMap.get(id ?? 0);
    if (!task) return;
    this.taskMap.delete(task.id);
    task.list?.remove(task);
  }

  override update(dt: number): void {
    TaskTime.reset();
    TaskTime.deltaTime = dt;
    TaskTime.frameNum++;
    SmoothUtil.sampleDt(dt);
    this.renderUpdateTaskList.run(dt);
    this.logicDeltaTime += dt;
    for (let steps = 0; steps < MAX_LOGIC_STEPS && this.logicDeltaTime >= LOGIC_INTERVAL; steps++) this.logicStep();
    // After a stall, logic time falls behind instead of catching up in a burst.
    this.logicDeltaTime = Math.min(this.logicDeltaTime, LOGIC_INTERVAL);
  }

  override lateUpdate(dt: number): void {
    this.lateUpdateTaskList.run(dt);
  }

  /** Called at the start and when the application comes to the front. */
  load(): void {}

  /** Called when the application goes to the back. */
  save(): void {}

  clearAll(): void {
    for (const list of [this.logicUpdateTaskList, this.renderUpdateTaskList, this.lateUpdateTaskList]) list.clear();
    for (const pool of [this.framePool, this.intervalPool, this.delayPool]) pool.clear();
    this.taskMap.clear();
  }

  override onDestroy(): void {
    this.clearAll();
  }

  private logicStep(): void {
    this.logicDeltaTime -= LOGIC_INTERVAL;
    TaskTime.logicFrameNum++;
    TaskTime.logicDeltaTime = LOGIC_INTERVAL;
    this.logicUpdateTaskList.run(LOGIC_INTERVAL);
  }

  private add(task: TaskRecord, list: TaskList, callback: TaskCallback, target: unknown): number {
    task.id = ++this.id;
    task.func = callback;
    task.obj = target;
    list.add(task);
    this.taskMap.set(task.id, task);
    return task.id;
  }

  private release(task: TaskRecord): void {
    this.taskMap.delete(task.id);
    if (task instanceof FrameTask) this.framePool.put(task);
    else if (task instanceof IntervalTask) this.intervalPool.put(task);
    else if (task instanceof DelayTask) this.delayPool.put(task);
  }
}

registerComponent('TaskScheduler', TaskScheduler);
