import { inChromium } from './inChromium';

/** Milliseconds of script that a frame may cost while a table flies past. */
const MOST = 4;

export async function run() {
  const page = await inChromium<{ long: number; short: number }>('bench/page/tableFrames.ts');
  return [
    { name: 'frame of a flying table of 10,000, against 4 ms', ratio: page.long / MOST, limit: 1 },
    { name: 'frame of a flying table of 10,000, against 100', ratio: page.long / page.short, limit: 1.2 },
  ];
}
