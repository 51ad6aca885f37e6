import { TestPlayer, testServer } from '../server/testing/TestPlayer';
import { seeded } from '../server/world/chance';
import { friendlyReplay } from '../server/world/match';
import type { Replay } from '../src/model/records/match/MatchRecord';
import { MatchForm } from '../src/names/match/battle';
import { dealSkills } from '../tests/play/harness/dealSkills';
import { onStage } from './onStage';
import { texturesHeld } from './page/gameFrames';
import { mean } from './page/timing';

const FRAMES = { opening: 150, standing: 600, playing: 2400, glimpse: 150 };
const MATCHES = 20;
/** Seconds of each that are played without drawing, which takes most of the time. */
const UNSEEN = 40;
/** So often each is measured. In every play, the compiler, the collector and other processes make other frames slow. */
const PLAYS = 3;
/** They outlast the frames that are measured. */
const ATTACKS = 8;
/** By then everything that is made once is there. */
const SETTLED = 10;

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
  return onStage(async ({ game, play, measure }) => {
    const { page } = game;
    const tools = await page.context().newCDPSession(page);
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

    const before = await heldAfter(0, SETTLED);
    const after = await heldAfter(SETTLED, MATCHES);
    /** What each frame takes by itself. */
    const measureOften = async (replay: Replay, count: number) => {
      const plays: Awaited<ReturnType<typeof measure>>[] = [];
      for (let play = 0; play < PLAYS; play++) plays.push(await watch(replay, () => measure(count)));
      return {
        times: plays[0].times.map((_, frame) => Math.min(...plays.map(({ times }) => times[frame]))),
        drawCalls: plays.flatMap(({ drawCalls }) => drawCalls),
      };
    };
    const standing = await measureOften({ ...replayOf(0), events: [] }, FRAMES.standing);
    const { times, drawCalls } = await measureOften(replayOf(0), FRAMES.playing);
    return [
      { name: 'frame of a match, against its figures standing', ratio: mean(times) / mean(standing.times), limit: 2 },
      { name: '99 in 100 of its frames, against the mean', ratio: slowestOf99(times) / mean(times), limit: 2.5 },
      { name: 'most draw calls in one of its frames', ratio: Math.max(...drawCalls), limit: 30 },
      { name: 'memory after 20 matches, against 10', ratio: after.memory / before.memory, limit: 1.05 },
      { name: 'textures after 20 matches, against 10', ratio: after.textures / before.textures, limit: 1.05 },
    ];
  });
}
