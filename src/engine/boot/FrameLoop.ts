/** Calls once a frame of the browser, or less often when fewer frames are wanted. */
export class FrameLoop {
  /** Frames a second at most. */
  frameRate = 60;
  private request = 0;
  private last = 0;

  /** `frame` gets the seconds since its last call. */
  constructor(private readonly frame: (seconds: number) => void) {}

  start(): void {
    if (this.request) return;
    this.last = performance.now();
    this.request = requestAnimationFrame(this.tick);
  }

  stop(): void {
    cancelAnimationFrame(this.request);
    this.request = 0;
  }

  private readonly tick = (): void => {
    this.request = requestAnimationFrame(this.tick);
    const now = performance.now();
    const passed = now - this.last;
    // Browser frames come a little early or late: a quarter of a frame of tolerance keeps an even rhythm.
    if (passed < 750 / this.frameRate) return;
    this.last = now;
    this.frame(passed / 1000);
  };
}
