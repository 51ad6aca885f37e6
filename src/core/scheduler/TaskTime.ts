import { platform } from '../../engine/platform/current';

/** The frame clock. The scheduler writes it, anyone reads it. */
export class TaskTime {
  /** Seconds of the current frame. */
  static deltaTime = 0;
  /** Seconds of a logic step; 0 before the first. */
  static logicDeltaTime = 0;
  static frameNum = 0;
  static logicFrameNum = 0;

  private static date: Date | null = null;

  /** Wall-clock time, the same for the whole frame. */
  static get now(): Date {
    TaskTime.date ??= new Date(platform().clock.now());
    return TaskTime.date;
  }

  static reset(): void {
    TaskTime.date = null;
  }
}
