import { vi } from 'vitest';
import type { GameOptions } from '../harness/Game';

/** A whole client lives in its modules: each start on a host gets them anew. The caller surrounds the game, then starts it. */
export async function gameOnHost(options: GameOptions) {
  vi.resetModules();
  const [{ Game }, { StandInHost }] = await Promise.all([import('../harness/Game'), import('./StandInHost')]);
  const game = new Game(options);
  const host = new StandInHost(answer => game.platform.clock.setTimeout(answer, 50));
  const errors: string[] = [];
  vi.spyOn(console, 'error').mockImplementation((...texts) => void errors.push(texts.join(' ')));
  return { game, host, errors };
}
