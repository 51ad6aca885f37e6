import type { Assets } from './Assets';

let current: Assets | undefined;

/** The bundles and assets of the running game. Set once, before anything is loaded. */
export function assets(): Assets {
  if (!current) throw new Error('No assets are set: call setAssets first.');
  return current;
}

export function setAssets(value: Assets): void {
  current = value;
}
