/** Calls once a frame of the browser, or less often when fewer frames are wanted. */
export class FrameLoop {
  /** Frames a second at most. */
  frameRate = 60;
  private request = 0;
  private last = 0;
  /** When the next frame is due. Kept apart from `last`, so that the rate holds on screens of any other. */
  private due = 0;

  /** `frame` gets the seconds since its last call. */
  constructor(private readonly frame: (seconds: number) => void) {}

  start(): void {
    if (this.request) return;
    this.last = this.due = performance.now();
    this.request = requestAnimationFrame(this.tick);
  }

  stop(): void {
    cancelAnimationFrame(this.request);
    this.request = 0;
  }

  private readonly tick = (): void => {
    this.request = requestAnimationFrame(this.tick);
    const now = performance.now();
    const interval = 1000 / this.frameRate;
    // Browser frames come a little early or late: a quarter of a frame of tolerance keeps an even rhythm.
    if (now < this.due - interval / 4) return;
    this.due = Math.max(this.due, now - interval / 2) + interval;
    const passed = now - this.last;
    this.last = now;
    this.frame(passed / 1000);
  };
}
