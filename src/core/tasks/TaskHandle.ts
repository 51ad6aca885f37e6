/** How a step reports. It must use one of them, or what runs it never ends. */
export type Next = (result?: unknown) => void;
export type Retry = (delay?: number) => void;

/** One piece of work that completes through callbacks, at once or later. */
export type Step = (next: Next, retry: Retry, end: Next) => void;

/** Called with one slot a step, and whether the work ran to its end. */
export type Completion = (results: unknown[], completed: boolean) => void;

/** A step in a combinator. */
export class TaskHandle {
  constructor(private readonly step: Step) {}

  run(next: Next, retry: Retry, end: Next): void {
    this.step(next, retry, end);
  }
}
