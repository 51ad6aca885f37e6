import { inChromium } from './inChromium';

/** Milliseconds of script that a frame may cost while a table flies past. */
const MOST = 4;
/** Eleven rows of five fill the screen. */
const PAGE = 55;

export async function run() {
  const page = await inChromium<{ long: number; short: number; cards: number }>('bench/page/tableFrames.ts');
  return [
    { name: 'frame of a flying table of 10,000, against 4 ms', ratio: page.long / MOST, limit: 1 },
    { name: 'frame of a flying table of 10,000, against 100', ratio: page.long / page.short, limit: 1.2 },
    { name: 'cards of a first page, against those of a frame', ratio: PAGE / page.cards, limit: 1 },
  ];
}
