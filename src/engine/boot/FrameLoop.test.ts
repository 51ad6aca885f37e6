/*
 * Plays ten seconds of simulated browser frames through the loop at several screen rates and
 * checks the average number of frames drawn a second.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { FrameLoop } from './FrameLoop';

afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

it.each([
  [60, 60, 60],
  [90, 60, 60],
  [144, 60, 60],
  [60, 30, 30],
  [50, 60, 50],
])('on a screen of %i Hz, %i wanted frames are %i', (hertz, wanted, expected) => {
  let now = 0;
  let tick = () => {};
  let frames = 0;
  vi.spyOn(performance, 'now').mockImplementation(() => now);
  vi.stubGlobal('requestAnimationFrame', (next: () => void) => {
    tick = next;
    return 1;
  });
  const loop = new FrameLoop(() => frames++);
  loop.frameRate = wanted;
  loop.start();
  // `start` ran at time 0, so the first tick comes one screen frame later.
  for (now = 1000 / hertz; now <= 10_000; now += 1000 / hertz) tick();
  expect(Math.round(frames / 10)).toBe(expected);
});
