import { format } from 'node:util';
import { maskSecrets } from '../src/net/maskSecrets';

const LONGEST_ENTRY = 4000;

/** A text without secrets, and without characters that a terminal would obey. */
export const harmless = (text: string): string =>
  maskSecrets(text.slice(0, LONGEST_ENTRY)).replace(/[^\P{C}\n]/gu, '?');

/** Errors and warnings quote what clients have sent. From now on they are made harmless on their way out. */
export function guardLog(): void {
  for (const level of ['error', 'warn'] as const) {
    const write = console[level];
    console[level] = (...values) => write('%s', harmless(format(...values)));
  }
}
