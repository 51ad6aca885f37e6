import { guarded } from '../errors';

interface Timer {
  owner: unknown;
  fn: () => void;
  left: number;
}

/** One-shot timers on game time. They stand still while the game is paused. */
class Timers {
  private list: Timer[] = [];

  add(owner: unknown, fn: () => void, delay: number): void {
    this.list.push({ owner, fn, left: delay });
  }

  removeOwner(owner: unknown): void {
    if (this.list.some(timer => timer.owner === owner)) this.list = this.list.filter(timer => timer.owner !== owner);
  }

  step(dt: number): void {
    if (!this.list.length) return;
    const due: Timer[] = [];
    for (const timer of this.list) {
      timer.left -= dt;
      if (timer.left <= 0) due.push(timer);
    }
    for (const timer of due) {
      const at = this.list.indexOf(timer);
      if (at < 0) continue;
      this.list.splice(at, 1);
      guarded('timer', timer.fn);
    }
  }
}

export const timers = new Timers();
