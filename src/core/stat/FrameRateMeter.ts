const WINDOW = 1;
const REPORT_SAMPLES = 10;

/** Counts frames by the second, and gathers samples for a report. */
export class FrameRateMeter {
  /** Frames in the last full window. */
  fps = 0;
  private frames = 0;
  private time = 0;
  private samples: number[] = [];

  /** One frame of `dt` seconds. True when it ends a window. */
  count(dt: number): boolean {
    this.frames++;
    this.time += dt;
    if (this.time < WINDOW) return false;
    this.fps = this.frames;
    this.frames = 0;
    this.time = 0;
    return true;
  }

  /** Takes a sample; every tenth time it gives their mean and their lowest value. */
  sample(): { mean: number; lowest: number } | undefined {
    if (this.fps > 0) this.samples.push(this.fps);
    if (this.samples.length < REPORT_SAMPLES) return undefined;
    const samples = this.samples;
    this.samples = [];
    return { mean: samples.reduce((sum, fps) => sum + fps, 0) / samples.length, lowest: Math.min(...samples) };
  }
}
