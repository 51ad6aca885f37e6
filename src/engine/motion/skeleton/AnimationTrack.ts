interface Play {
  name: string;
  loop: boolean;
}

/** What a skeleton plays, and what comes after it. */
export class AnimationTrack {
  current: Play | null = null;
  /** Seconds since the start of the pass. */
  time = 0;
  private waiting: Play[] = [];
  private running = false;

  play(name: string, loop: boolean): void {
    this.current = { name, loop };
    this.waiting = [];
    this.time = 0;
    this.running = true;
  }

  queue(name: string, loop: boolean): void {
    if (this.running) this.waiting.push({ name, loop });
    else this.play(name, loop);
  }

  stop(): void {
    this.running = false;
    this.waiting = [];
  }

  /** `ended` names the animation whose pass is over: at most one a frame, however fast it runs. */
  advance(seconds: number, length: number): { ended: string | null; moved: boolean } {
    if (!this.running) return { ended: null, moved: false };
    this.time += seconds;
    if (this.time < length) return { ended: null, moved: true };
    const { name, loop } = this.current!;
    const next = this.waiting.shift();
    if (next) this.current = next;
    this.running = !!next || loop;
    this.time = this.running ? this.time % length : length;
    return { ended: name, moved: true };
  }
}
