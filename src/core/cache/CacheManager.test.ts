/*
 * Runs CacheManager against a map that stands in for the host's files, and reads the outcome from
 * the paths left in it.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { slots } from '../slots';
import { CacheManager } from './CacheManager';

for (const kind of ['log', 'warn'] as const) vi.spyOn(console, kind).mockImplementation(() => {});

const MB = 1024 * 1024;
let files: Map<string, { size: number; modified: number }>;
let stuck: string;

beforeEach(() => {
  stuck = '';
  slots.host = {
    files: {
      userDataPath: 'user',
      list: async () => [...files.keys()].map(path => path.replace('user/gamecaches/', '')),
      info: async path => files.get(path)!,
      remove: async path => {
        // Every string ends with the empty string, so "?" takes its place when no file is meant to
        // be stuck.
        if (path.endsWith(stuck || '?')) throw new Error('locked');
        files.delete(path);
      },
    },
  };
});
afterEach(() => {
  slots.host = undefined;
});

const fill = (...sizes: number[]) => {
  // Falling times make f0 the newest, so the kept files are the first ones.
  files = new Map(sizes.map((size, i) => [`user/gamecaches/f${i}`, { size, modified: 100 - i }]));
};

// In the fourth row 100 and 60 MB pass the limit, so the last byte goes too, though it would fit
// beside the first file.
it.each([
  [[150 * MB], 1],
  [[150 * MB, 1], 1],
  [[100 * MB, 40 * MB, 30 * MB], 2],
  [[100 * MB, 60 * MB, 1], 1],
  [[], 0],
])('keeps the newest files that fit: %j', async (sizes, kept) => {
  fill(...sizes);
  await CacheManager.init();
  expect([...files.keys()]).toEqual(Array.from({ length: kept }, (_, i) => `user/gamecaches/f${i}`));
});

it('clears what it can', async () => {
  fill(1, 2, 3);
  stuck = 'f1';
  await CacheManager.clearAllAssets();
  expect([...files.keys()]).toEqual(['user/gamecaches/f1']);
});
