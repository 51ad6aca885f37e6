import { MAX_FAILURES, runTask } from './runTask';
import { TaskRecord } from './TaskRecord';

/** Runs at every step until it is removed or fails three times in a row. */
export class FrameTask extends TaskRecord {
  errorTimes = 0;

  turn(dt: number): boolean {
    this.errorTimes = runTask(this, dt) ? 0 : this.errorTimes + 1;
    return this.errorTimes >= MAX_FAILURES;
  }

  override reset(): void {
    super.reset();
    this.errorTimes = 0;
  }
}
