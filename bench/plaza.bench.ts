/*
 * Compares the frame time of a plaza with 50 walkers to one with 10, and the heap after 50 further
 * visits to that after the first 50. It plays the real game through the harness. The memory part
 * comes first, so the crowds of the walking part cannot weigh on it.
 */
import { bots } from '../server/world/bots/bots';
import { gcore } from '../src/core/gcore';
import { director } from '../src/engine/scene/Director';
import type { UnionField } from '../src/features/plaza/street/UnionField';
import { PresenceType } from '../src/names/society/plaza';
import { Game } from '../tests/play/harness/Game';
import { enterPlaza } from '../tests/play/harness/plaza';
import { typical } from './page/timing';

const VISITS = 50;
const ROUNDS = 7;
const FRAMES = 120;

/** Milliseconds of some frames in which so many others walk before the camera. Nothing is drawn. */
async function walking(game: Game, field: UnionField, count: number): Promise<number> {
  // Spreads the crowd over heights from 0 to 199: number 6 stands at 222 % 200, which is 22.
  const crowd = (x: number) =>
    bots
      .slice(0, count)
      .map(({ playerId, name, avatar }, i) => ({ playerId, playerName: name, avatar, x, y: (i * 37) % 200 }));
  const tell = (x: number) => field.takePresence({ eventType: PresenceType.role_refresh, entities: crowd(x) });
  tell(0);
  // Two seconds, untimed, for the crowd to change its size and settle at 0.
  await game.advance(2);
  // The last target is the starting point again, so the next round begins alike.
  for (const x of [300, -300, 0]) tell(x);
  const start = performance.now();
  for (let frame = 0; frame < FRAMES; frame++) director.step(1 / 60);
  return performance.now() - start;
}

async function bytesAfterVisits(game: Game): Promise<number> {
  for (let visit = 0; visit < VISITS; visit++) {
    await enterPlaza(game);
    gcore.uiMgr.topNav!.clickShequ();
    await game.advance(0.5);
  }
  // Needs a runtime that exposes gc, or this throws. Without it, garbage would count as memory
  // kept.
  globalThis.gc!();
  return process.memoryUsage().heapUsed;
}

/** What a full plaza costs, and what visits to it leave behind. */
export async function run() {
  const game = new Game();
  if (!(await game.start())) throw new Error('the game did not start');
  await game.enter();
  const before = await bytesAfterVisits(game);
  const after = await bytesAfterVisits(game);
  const field = await enterPlaza(game);
  const [few, many]: number[][] = [[], []];
  for (let round = 0; round < ROUNDS; round++) {
    few.push(await walking(game, field, 10));
    many.push(await walking(game, field, 50));
  }
  game.stop();
  return [
    { name: 'frame of a plaza with 50 walkers, against 10', ratio: typical(many) / typical(few), limit: 5 },
    { name: 'memory after 50 more visits to the plaza, against before', ratio: after / before, limit: 1.05 },
  ];
}
