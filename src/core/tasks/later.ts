import { platform } from '../../engine/platform/current';

/** Runs at once, or after `delay` seconds on the platform's timer, which goes on while the game is paused. */
export function later(fn: () => void, delay: number): void {
  if (delay > 0) platform().clock.setTimeout(fn, delay * 1000);
  else fn();
}
