import type { Platform } from './Platform';

let current: Platform | undefined;

/** The platform the client runs on. Set once, before anything else starts. */
export function platform(): Platform {
  if (!current) throw new Error('No platform is set: call setPlatform first.');
  return current;
}

export function setPlatform(value: Platform): void {
  current = value;
}

/** For what may run before the start, such as the log. */
export function hasPlatform(): boolean {
  return current !== undefined;
}
