import { guarded } from '../../engine/errors';

/** Gives what a promise brings to a callback of the game, once. What the callback throws is reported, not lost. */
export function deliver<T>(promise: Promise<T>, callback?: (value: T) => void): void {
  void promise.then(value => guarded('callback of a load', () => callback?.(value)));
}
