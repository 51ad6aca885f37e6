import { MAX_FAILURES, runTask } from './runTask';
import { TaskRecord } from './TaskRecord';

/** Runs every `interval` seconds, at most once a step, until it is removed or fails three times in a row. */
export class IntervalTask extends TaskRecord {
  interval = 0;
  cd = 0;
  errorTimes = 0;

  turn(dt: number): boolean {
    this.cd -= dt;
    if (this.cd > 0) return false;
    this.cd += this.interval;
    this.errorTimes = runTask(this, this.interval) ? 0 : this.errorTimes + 1;
    return this.errorTimes >= MAX_FAILURES;
  }

  override reset(): void {
    super.reset();
    this.interval = 0;
    this.cd = 0;
    this.errorTimes = 0;
  }
}
