import { type Completion, type Step, TaskHandle } from './TaskHandle';

/** What a sequence and a parallel group share: their steps, one result slot a step, and an end that comes once. */
export abstract class Combinator {
  /** One slot a step; a slot is undefined until its step reports a result. */
  results: unknown[] = [];
  protected running = false;
  protected readonly list: TaskHandle[] = [];
  /** Counts the starts, so that a late callback of an earlier run can't touch the present one. */
  protected run = 0;
  private finish: Completion | undefined;

  add(step: Step): this {
    this.list.push(new TaskHandle(step));
    this.results.push(undefined);
    return this;
  }

  /** Ignored while it is running. */
  start(finish?: Completion): this {
    if (this.running) return this;
    this.running = true;
    this.run++;
    this.finish = finish;
    this.results = this.list.map(() => undefined);
    this.begin();
    return this;
  }

  /** Ends early: the completion gets the results so far and false. */
  stop(): boolean {
    return this.complete(false);
  }

  isStop(): boolean {
    return !this.running;
  }

  size(): number {
    return this.list.length;
  }

  protected abstract begin(): void;

  protected complete(completed: boolean): boolean {
    if (!this.running) return false;
    this.running = false;
    this.finish?.(this.results, completed);
    return true;
  }
}
