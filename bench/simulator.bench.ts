import { usualStrength } from '../server/world/bots/bots';
import { botTeam } from '../server/world/bots/botTeam';
import type { Fixture } from '../server/world/match/Fixture';
import { simulate } from '../server/world/match/simulate';
import { BattleType } from '../src/names/match/battle';

const MATCHES = 200;
const ROUNDS = 20;
/** Teams of this level are rich in skills. */
const LEVEL = 100;

/** Milliseconds for doing it with each. */
function timeOf<T>(list: T[], act: (one: T) => unknown): number {
  const start = performance.now();
  for (const one of list) act(one);
  return performance.now() - start;
}

/** Simulating full matches against writing their frames as JSON. The best round of each counts. */
export async function run(): Promise<{ name: string; ratio: number; limit: number }[]> {
  const team = (seed: number) => botTeam(seed, usualStrength(LEVEL));
  const fixtures = Array.from(
    { length: MATCHES },
    (_, seed): Fixture => ({ id: seed, type: BattleType.arena, seed, host: team(seed), guest: team(MATCHES + seed) }),
  );
  // Copies: were the frames themselves kept, the engine would take all later ones for long-lived, which none is.
  const frames = fixtures.map(fixture =>
    simulate(fixture).plays.flatMap(play => ('frame' in play ? [structuredClone(play.frame)] : [])),
  );
  const best = { text: Number.POSITIVE_INFINITY, match: Number.POSITIVE_INFINITY };
  for (let round = 0; round < ROUNDS; round++) {
    best.text = Math.min(
      best.text,
      timeOf(frames, list => JSON.stringify(list)),
    );
    best.match = Math.min(
      best.match,
      timeOf(fixtures, fixture => simulate(fixture)),
    );
  }
  return [{ name: 'simulating a match, against the JSON text of its frames', ratio: best.match / best.text, limit: 3 }];
}
