import { buildForRun } from '../scripts/builds.mjs';
import { launchChromium } from '../scripts/chromium.mjs';
import { openGame } from '../scripts/GamePage.mjs';
import { serveForRun } from '../scripts/serve.mjs';
import { TestPlayer, testServer } from '../server/testing/TestPlayer';
import { seeded } from '../server/world/chance';
import { friendlyReplay } from '../server/world/match';
import type { Replay } from '../src/model/records/match/MatchRecord';
import { MatchForm } from '../src/names/battle';
import { dealSkills } from '../tests/play/harness/dealSkills';
import { busyTimes } from './busyTimes';
import { countGraphics, type Frames, playFrames, takeOverFrames, texturesHeld } from './page/matchFrames';

/** Few pixels: without a graphics card, filling them would hide all else. */
const viewport = { width: 150, height: 267 };
const FRAMES = { opening: 150, standing: 600, playing: 2400, glimpse: 150 };
const MATCHES = 20;
/** Seconds of each that are played without drawing, which takes most of the time. */
const UNSEEN = 40;
/** They outlast the frames that are measured. */
const ATTACKS = 8;
/** By then everything that is made once is there. */
const SETTLED = 10;

const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;
const slowestOf99 = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length * 0.99)]!;

/** What matches cost in a browser: the time and the draw calls of their frames, and what they leave behind. */
export async function run() {
  const recorder = testServer();
  await TestPlayer.enter(recorder, 'veteran');
  const account = recorder.world.accountNamed('veteran')!;
  const replayOf = (seed: number) =>
    friendlyReplay(account, {
      seed,
      form: MatchForm.attacks,
      attacks: ATTACKS,
      script: { grants: dealSkills(seeded(seed)) },
    });
  const server = await serveForRun(await buildForRun(false));
  const browser = await launchChromium();
  try {
    const game = await openGame(browser, `${server.address}/`, {
      viewport,
      drawsEveryFrame: true,
      prepare: countGraphics,
    });
    const { page } = game;
    const tools = await page.context().newCDPSession(page);
    const play = (count: number): Promise<Frames> => page.evaluate(playFrames, count);
    const measure = async (count: number): Promise<Frames> => {
      const drawCalls: number[] = [];
      const times = await busyTimes(browser, page, async () => drawCalls.push(...(await play(count)).drawCalls));
      return { times, drawCalls };
    };
    const watch = async <T>(replay: Replay, look: () => Promise<T>) => {
      await game.open('battle', 'battle', replay);
      while (!(await game.call('find', 'prefab_battle_canvas/actors'))) await play(1);
      await game.rest();
      await play(FRAMES.opening);
      const seen = await look();
      await game.call('closeAll');
      await play(FRAMES.opening);
      return seen;
    };
    const heldAfter = async (from: number, to: number) => {
      for (let seed = from; seed < to; seed++)
        await watch(replayOf(seed + 1), async () => {
          await game.call('playUnseen', UNSEEN);
          await play(FRAMES.glimpse);
        });
      await tools.send('HeapProfiler.collectGarbage');
      return {
        memory: (await tools.send('Runtime.getHeapUsage')).usedSize,
        textures: await page.evaluate(texturesHeld),
      };
    };

    await game.enter('veteran', 'veteran');
    await page.evaluate(takeOverFrames);
    const before = await heldAfter(0, SETTLED);
    const after = await heldAfter(SETTLED, MATCHES);
    const standing = await watch({ ...replayOf(0), events: [] }, () => measure(FRAMES.standing));
    const { times, drawCalls } = await watch(replayOf(0), () => measure(FRAMES.playing));
    return [
      { name: 'frame of a match, against its figures standing', ratio: mean(times) / mean(standing.times), limit: 2 },
      { name: '99 in 100 of its frames, against the mean', ratio: slowestOf99(times) / mean(times), limit: 3 },
      { name: 'most draw calls in one of its frames', ratio: Math.max(...drawCalls), limit: 30 },
      { name: 'memory after 20 matches, against 10', ratio: after.memory / before.memory, limit: 1.05 },
      { name: 'textures after 20 matches, against 10', ratio: after.textures / before.textures, limit: 1.05 },
    ];
  } finally {
    await browser.close();
    server.stop();
  }
}
