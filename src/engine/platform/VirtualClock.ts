import type { Clock } from './Platform';

interface Timer {
  fn: () => void;
  due: number;
  every: number;
}

/** A clock that stands still until it is moved. Timers run in the order in which they fall due. */
export class VirtualClock implements Clock {
  private readonly timers = new Map<number, Timer>();
  private lastId = 0;

  constructor(private time = new Date(2026, 0, 5, 12).getTime()) {}

  now(): number {
    return this.time;
  }

  elapsed(): number {
    return this.time;
  }

  setTimeout(fn: () => void, ms: number): number {
    return this.add(fn, ms, 0);
  }

  setInterval(fn: () => void, ms: number): number {
    return this.add(fn, ms, Math.max(1, ms));
  }

  clearTimeout(id: number): void {
    this.timers.delete(id);
  }

  clearInterval(id: number): void {
    this.timers.delete(id);
  }

  advance(ms: number): void {
    const end = this.time + ms;
    for (let next = this.nextDue(end); next; next = this.nextDue(end)) {
      const [id, timer] = next;
      this.time = Math.max(this.time, timer.due);
      if (timer.every) timer.due += timer.every;
      else this.timers.delete(id);
      timer.fn();
    }
    this.time = end;
  }

  private add(fn: () => void, ms: number, every: number): number {
    this.timers.set(++this.lastId, { fn, due: this.time + Math.max(0, ms || 0), every });
    return this.lastId;
  }

  private nextDue(end: number): [number, Timer] | undefined {
    let next: [number, Timer] | undefined;
    for (const entry of this.timers) if (entry[1].due <= end && (!next || entry[1].due < next[1].due)) next = entry;
    return next;
  }
}
