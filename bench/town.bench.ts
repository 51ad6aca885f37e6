import { buildForRun } from '../scripts/builds.mjs';
import { launchChromium } from '../scripts/chromium.mjs';
import { openGame } from '../scripts/GamePage.mjs';
import { serveForRun } from '../scripts/serve.mjs';
import { countGraphics, playFrames, takeOverFrames } from './page/matchFrames';
import { typical } from './page/timing';

/** Few pixels: without a graphics card, filling them would hide all else. */
const viewport = { width: 150, height: 267 };
const ROUNDS = 12;
const FRAMES = 60;
const MEGABYTE = 1_000_000;

const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;

/** Runs in the page: milliseconds of a frame in which nothing moves. */
async function drawStill(count: number): Promise<number> {
  const { __game } = window as unknown as { __game: { draw(): void } };
  let sum = 0;
  for (let frame = 0; frame < count; frame++) {
    const start = performance.now();
    __game.draw();
    sum += performance.now() - start;
    await new Promise(done => setTimeout(done));
  }
  return sum / count;
}

/** Runs in the page: bytes that have come over the line. */
function loadedBytes(): number {
  const entries = ['navigation', 'resource'].flatMap(type => performance.getEntriesByType(type));
  return (entries as PerformanceResourceTiming[]).reduce((sum, { transferSize }) => sum + transferSize, 0);
}

/** What the veteran's town costs in a browser: to load, to be seen, and to wait behind a panel. */
export async function run() {
  const server = await serveForRun(await buildForRun(false));
  const browser = await launchChromium();
  try {
    const game = await openGame(browser, `${server.address}/`, {
      viewport,
      drawsEveryFrame: true,
      prepare: countGraphics,
    });
    const { page } = game;
    const drawCalls: number[] = [];
    /** Living and still frames take turns, so that whatever disturbs the machine disturbs both. */
    const measure = async () => {
      const [living, still]: number[][] = [[], []];
      for (let round = 0; round < ROUNDS; round++) {
        const frames = await page.evaluate(playFrames, FRAMES);
        drawCalls.push(...frames.drawCalls);
        living.push(mean(frames.times));
        still.push(await page.evaluate(drawStill, FRAMES));
      }
      return { living: typical(living), still: typical(still) };
    };

    await page.evaluate(() => performance.setResourceTimingBufferSize(10_000));
    await game.enter('veteran', 'veteran');
    const loaded = await page.evaluate(loadedBytes);
    await page.evaluate(takeOverFrames);
    const seen = await measure();
    await game.call('coverTown');
    const hidden = await measure();
    return [
      { name: 'frame of the town, against its pictures standing', ratio: seen.living / seen.still, limit: 2 },
      {
        name: 'hidden town besides drawing, against one seen',
        ratio: (hidden.living - hidden.still) / seen.living,
        limit: 0.25,
      },
      { name: 'most draw calls in one of its frames', ratio: Math.max(...drawCalls), limit: 30 },
      { name: 'megabytes from the address to the town', ratio: loaded / MEGABYTE, limit: 3 },
    ];
  } finally {
    await browser.close();
    server.stop();
  }
}
