import { Combinator } from './Combinator';
import { later } from './later';

/** Runs its steps one after another. */
export class SyncTask extends Combinator {
  private index = -1;

  protected override begin(): void {
    this.index = -1;
    this.advance(-1, this.run);
  }

  /** A step that reports twice, or after it was left behind, is ignored. */
  private isCurrent(step: number, run: number): boolean {
    return this.running && run === this.run && step === this.index;
  }

  private advance(from: number, run: number, result?: unknown): void {
    if (!this.isCurrent(from, run)) return;
    if (result !== undefined) this.results[from] = result;
    this.index++;
    if (this.index < this.list.length) this.runStep(this.index, run);
    else this.complete(true);
  }

  private runStep(step: number, run: number): void {
    if (!this.isCurrent(step, run)) return;
    this.list[step].run(
      result => this.advance(step, run, result),
      (delay = 0) => later(() => this.runStep(step, run), delay),
      result => this.end(run, result),
    );
  }

  private end(run: number, result?: unknown): void {
    if (!this.running || run !== this.run) return;
    if (result !== undefined) this.results[this.index] = result;
    this.complete(true);
  }
}
