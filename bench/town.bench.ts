import { onStage, type Stage } from './onStage';
import { mean, typical } from './page/timing';

const ROUNDS = 8;
/** The opening is half a minute: until then, the compiler still gets to know the town. */
const FRAMES = { opening: 1800, round: 40 };
const MEGABYTE = 1_000_000;

/** Runs in the page: bytes that have come over the line. */
function loadedBytes(): number {
  const entries = ['navigation', 'resource'].flatMap(type => performance.getEntriesByType(type));
  return (entries as PerformanceResourceTiming[]).reduce((sum, { transferSize }) => sum + transferSize, 0);
}

/** Living and still frames take turns, so that whatever slows the machine slows both. */
async function compare({ measure }: Stage) {
  const [living, still, drawCalls]: number[][] = [[], [], []];
  for (let round = 0; round < ROUNDS; round++) {
    const frames = await measure(FRAMES.round);
    drawCalls.push(...frames.drawCalls);
    living.push(mean(frames.times));
    still.push(mean((await measure(FRAMES.round, true)).times));
  }
  return { living: typical(living), still: typical(still), drawCalls: Math.max(...drawCalls) };
}

/** What the veteran's town costs in a browser: to load, to be seen, and to wait behind a panel. */
export const run = () =>
  onStage(async stage => {
    const { game, play } = stage;
    const loaded = await game.page.evaluate(loadedBytes);
    await game.rest();
    await play(FRAMES.opening);
    const seen = await compare(stage);
    await game.call('coverTown');
    await play(FRAMES.opening);
    const hidden = await compare(stage);
    return [
      { name: 'frame of the town, against its pictures standing', ratio: seen.living / seen.still, limit: 2 },
      {
        name: 'hidden town besides drawing, against one seen',
        ratio: (hidden.living - hidden.still) / seen.living,
        limit: 0.25,
      },
      { name: 'most draw calls in one of its frames', ratio: seen.drawCalls, limit: 30 },
      { name: 'megabytes from the address to the town', ratio: loaded / MEGABYTE, limit: 3 },
    ];
  });
