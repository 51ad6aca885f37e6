import { guarded } from '../errors';

interface Timer {
  owner: unknown;
  fn: () => void;
  left: number;
  /** How many frames had ended when it was made. */
  madeAfter: number;
}

/**
 * One-shot timers on game time. They stand still while the game is paused. A whole frame ends before a timer is due,
 * however short: what its maker has changed was started, updated and laid out by then.
 */
class Timers {
  private list: Timer[] = [];
  private frames = 0;

  add(owner: unknown, fn: () => void, delay: number): void {
    this.list.push({ owner, fn, left: delay, madeAfter: this.frames });
  }

  removeOwner(owner: unknown): void {
    if (this.list.some(timer => timer.owner === owner)) this.list = this.list.filter(timer => timer.owner !== owner);
  }

  frameEnds(): void {
    this.frames++;
  }

  step(dt: number): void {
    if (!this.list.length) return;
    const due: Timer[] = [];
    for (const timer of this.list) {
      timer.left -= dt;
      if (timer.left <= 0 && timer.madeAfter < this.frames) due.push(timer);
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
