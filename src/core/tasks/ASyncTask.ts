import { Combinator } from './Combinator';
import { later } from './later';
import type { Step } from './TaskHandle';

/** Starts all its members at once and completes when each has reported; null stands for a report without a result. */
export class ASyncTask extends Combinator {
  private reported = new Set<number>();

  /** A member added while the group runs starts at once. */
  override add(step: Step): this {
    super.add(step);
    if (this.running) this.runMember(this.list.length - 1, this.run);
    return this;
  }

  protected override begin(): void {
    const { run } = this;
    this.reported = new Set();
    // Members added by a member are started by `add`.
    const count = this.list.length;
    if (!count) this.complete(true);
    for (let member = 0; member < count; member++) this.runMember(member, run);
  }

  private runMember(member: number, run: number): void {
    if (!this.running || run !== this.run) return;
    this.list[member].run(
      result => this.report(member, run, result) && this.reported.size === this.list.length && this.complete(true),
      (delay = 0) => later(() => this.runMember(member, run), delay),
      result => this.report(member, run, result) && this.complete(true),
    );
  }

  /** Counts a member's first report; false for any other. */
  private report(member: number, run: number, result: unknown): boolean {
    if (!this.running || run !== this.run || this.reported.has(member)) return false;
    this.reported.add(member);
    this.results[member] = result ?? null;
    return true;
  }
}
