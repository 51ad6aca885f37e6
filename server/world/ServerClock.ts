import type { Clock } from '../../src/engine/platform/Platform';

interface Job {
  at: number;
  run: () => void;
}

const MINUTE = 60_000;

/** The longest wait handed to the platform's timers; a later job is looked at again by then. */
const LONGEST_WAIT = 3_600_000;

/** The game world's time. It can be moved forward, and whatever falls due on the way happens in its order. */
export class ServerClock {
  private readonly jobs: Job[] = [];
  private readonly beats = new Set<number>();
  private timer?: number;
  private minutes?: number;
  /** While the clock is being moved: the moment it has reached. */
  private moment?: number;

  constructor(
    private readonly base: Clock,
    /** Milliseconds that the world is ahead of the machine. */
    public offset = 0,
    /** Called every minute, and once after each move, however far: for what only has to be up to date. */
    private readonly onMinute = () => {},
  ) {
    this.minutes = base.setInterval(() => runSafely(this.onMinute), MINUTE);
  }

  now(): number {
    return this.moment ?? this.base.now() + this.offset;
  }

  /** Runs `run` once at a moment of the world's time. Answers how to call it off. */
  at(time: number, run: () => void): () => void {
    const job = { at: time, run };
    const later = this.jobs.findIndex(other => other.at > time);
    this.jobs.splice(later < 0 ? this.jobs.length : later, 0, job);
    this.arm();
    return () => {
      const index = this.jobs.indexOf(job);
      if (index >= 0) this.jobs.splice(index, 1);
    };
  }

  /** Runs `run` again and again by the machine's time, so that moving the clock repeats nothing. Answers how to stop it. */
  every(ms: number, run: () => void): () => void {
    const beat = this.base.setInterval(() => runSafely(run), ms);
    this.beats.add(beat);
    return () => {
      if (this.beats.delete(beat)) this.base.clearInterval(beat);
    };
  }

  moveBy(ms: number): void {
    const target = this.now() + Math.max(0, ms);
    this.runUntil(target);
    this.offset += Math.max(0, ms);
    this.arm();
    runSafely(this.onMinute);
  }

  stop(): void {
    this.jobs.length = 0;
    for (const beat of this.beats) this.base.clearInterval(beat);
    this.beats.clear();
    this.disarm();
    if (this.minutes !== undefined) this.base.clearInterval(this.minutes);
    this.minutes = undefined;
  }

  private runUntil(target: number): void {
    const outer = this.moment;
    try {
      while (this.jobs.length > 0 && this.jobs[0].at <= target) {
        const job = this.jobs.shift()!;
        this.moment = Math.max(job.at, outer ?? 0);
        runSafely(job.run);
      }
    } finally {
      this.moment = outer;
    }
  }

  private arm(): void {
    this.disarm();
    if (this.jobs.length === 0) return;
    const wait = Math.min(Math.max(0, this.jobs[0].at - this.now()), LONGEST_WAIT);
    this.timer = this.base.setTimeout(() => {
      this.timer = undefined;
      this.runUntil(this.now());
      this.arm();
    }, wait);
  }

  private disarm(): void {
    if (this.timer !== undefined) this.base.clearTimeout(this.timer);
    this.timer = undefined;
  }
}

function runSafely(run: () => void): void {
  try {
    run();
  } catch (error) {
    console.error('A timed job failed:', error);
  }
}
