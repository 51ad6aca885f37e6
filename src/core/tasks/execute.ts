import { later } from './later';
import type { Retry } from './TaskHandle';

/**
 * Runs `fn` and runs it again each time it calls retry, up to `retries` times; a negative number never runs out.
 * A function that never calls retry has succeeded.
 */
export function execute(fn: (retry: Retry) => void, retries = 0, onGiveUp?: () => void): void {
  fn((delay = 0) => {
    if (retries === 0) onGiveUp?.();
    else later(() => execute(fn, retries > 0 ? retries - 1 : retries, onGiveUp), delay);
  });
}
