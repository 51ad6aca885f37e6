import type { Account } from '../../../server/world/Account';
import { findNode } from '../harness/findNode';
import type { Game } from '../harness/Game';

export const veteranOf = (game: Game): Account => game.server.world.accountNamed('veteran')!;

export const shows = (path: string): boolean => !!findNode(path)?.activeInHierarchy;

/** Waits until a screen of results has come in, and taps it away. */
export async function closeResult(game: Game, name: string): Promise<void> {
  await game.waitFor(name);
  await game.advance(1);
  game.finger.tap({ x: 20, y: 180 });
  await game.waitFor(() => !shows(name));
}
