import type { Browser, Page } from 'playwright-core';

interface TraceEvent {
  name: string;
  /** Microseconds for which its thread had been at work by then. */
  tts: number;
}

/**
 * The milliseconds for which a page works between each of its marks "begin" and the following "end". The clock on the wall
 * would also count what it waits for: other processes, and the software that stands in for a graphics card.
 */
export async function busyTimes(browser: Browser, page: Page, work: () => Promise<unknown>): Promise<number[]> {
  await browser.startTracing(page, { categories: ['blink.user_timing'] });
  await work();
  const events: TraceEvent[] = JSON.parse((await browser.stopTracing()).toString()).traceEvents;
  const marks = (name: string) =>
    events
      .filter(event => event.name === name)
      .map(({ tts }) => tts / 1000)
      .sort((a, b) => a - b);
  const ends = marks('end');
  return marks('begin').map((begin, i) => ends[i] - begin);
}
