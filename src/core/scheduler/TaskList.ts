import type { TaskRecord } from './TaskRecord';

/**
 * Tasks that run together, in the order in which they were made. The list may change while it runs: what is added
 * waits for the next pass, what is removed leaves a hole that is passed over and closed afterwards.
 */
export class TaskList {
  private readonly slots: (TaskRecord | null)[] = [];
  private running = false;
  private hasHoles = false;
  private current: TaskRecord | null = null;

  /** `release` takes each record that has left the list, once no callback of it runs any more. */
  constructor(private readonly release: (task: TaskRecord) => void) {}

  get length(): number {
    return this.slots.length;
  }

  add(task: TaskRecord): void {
    task.list = this;
    this.slots.push(task);
  }

  remove(task: TaskRecord): void {
    this.empty(this.slots.indexOf(task));
    if (!this.running) this.compact();
    // A task that removes itself is still in its callback: its turn releases it.
    if (task !== this.current) this.release(task);
  }

  run(dt: number): void {
    const { slots } = this;
    const count = slots.length;
    if (!count) return;
    this.running = true;
    for (let slot = 0; slot < count; slot++) {
      const task = slots[slot];
      if (!task) continue;
      this.current = task;
      const finished = task.turn(dt);
      this.current = null;
      const wasRemoved = slots[slot] !== task;
      if (finished && !wasRemoved) this.empty(slot);
      if (finished || wasRemoved) this.release(task);
    }
    this.running = false;
    this.compact();
  }

  clear(): void {
    if (!this.running) this.slots.length = 0;
    this.slots.fill(null);
    this.hasHoles = this.running;
  }

  private empty(slot: number): void {
    this.slots[slot] = null;
    this.hasHoles = true;
  }

  private compact(): void {
    if (!this.hasHoles) return;
    let kept = 0;
    for (const task of this.slots) if (task) this.slots[kept++] = task;
    this.slots.length = kept;
    this.hasHoles = false;
  }
}
