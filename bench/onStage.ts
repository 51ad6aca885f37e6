import { buildForRun } from '../scripts/builds.mjs';
import { launchChromium } from '../scripts/chromium.mjs';
import { type GamePage, openGame } from '../scripts/GamePage.mjs';
import { serveForRun } from '../scripts/serve.mjs';
import { busyTimes } from './busyTimes';
import { countGraphics, playFrames, takeOverFrames } from './page/gameFrames';

/** Few pixels: without a graphics card, filling them would hide all else. */
const viewport = { width: 150, height: 267 };

/** A game whose frames come only when they are asked for. */
export interface Stage {
  game: GamePage;
  play(count: number): Promise<unknown>;
  /** Of each frame: the milliseconds of its own work, and its draw calls. In still frames nothing moves. */
  measure(count: number, isStill?: boolean): Promise<{ times: number[]; drawCalls: number[] }>;
}

/** Takes the veteran into his town in a browser, and hands the game over. */
export async function onStage<T>(work: (stage: Stage) => Promise<T>): Promise<T> {
  const server = await serveForRun(await buildForRun(false));
  const browser = await launchChromium();
  try {
    const game = await openGame(browser, `${server.address}/`, {
      viewport,
      drawsEveryFrame: true,
      prepare: countGraphics,
    });
    const { page } = game;
    const play = (count: number, isStill = false): Promise<number[]> => page.evaluate(playFrames, { count, isStill });
    const measure = async (count: number, isStill = false) => {
      const drawCalls: number[] = [];
      const times = await busyTimes(browser, page, async () => drawCalls.push(...(await play(count, isStill))));
      return { times, drawCalls };
    };
    await page.evaluate(() => performance.setResourceTimingBufferSize(10_000));
    await game.enter('veteran', 'veteran');
    await page.evaluate(takeOverFrames);
    return await work({ game, play, measure });
  } finally {
    await browser.close();
    server.stop();
  }
}
