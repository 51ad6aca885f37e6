import { runTask } from './runTask';
import { TaskRecord } from './TaskRecord';
import { TaskTime } from './TaskTime';

/** Runs once, when its countdown has passed. */
export class DelayTask extends TaskRecord {
  cd = 0;
  /** The frame in which a next-frame task was made: it waits that one out. 0 for the others. */
  currFrameNum = 0;

  turn(dt: number): boolean {
    if (this.currFrameNum !== 0 && this.currFrameNum === TaskTime.frameNum) return false;
    this.cd -= dt;
    if (this.cd > 0) return false;
    runTask(this, dt);
    return true;
  }

  override reset(): void {
    super.reset();
    this.cd = 0;
    this.currFrameNum = 0;
  }
}
