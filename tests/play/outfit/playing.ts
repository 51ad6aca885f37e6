import type { Account } from '../../../server/world/Account';
import { findNode } from '../harness/findNode';
import type { Game } from '../harness/Game';

export const veteranOf = (game: Game): Account => game.server.world.accountNamed('veteran')!;

export const shows = (path: string): boolean => !!findNode(path)?.activeInHierarchy;

/** Taps a table's cell, or a part of it, by its place in the order of reading. */
export async function tapCell(game: Game, table: string, place: number, part = ''): Promise<void> {
  await game.advance(0.6);
  const cells = (await game.waitFor(`${table}/view/content`)).children.filter(cell => cell.active);
  game.finger.tap(cells.sort((a, b) => b.y - a.y || a.x - b.x)[place]!.find(part)!);
  await game.advance(0.3);
}

/** Waits until a screen of results has come in, and taps it away. */
export async function closeResult(game: Game, name: string): Promise<void> {
  await game.waitFor(name);
  await game.advance(1);
  game.finger.tap({ x: 20, y: 180 });
  await game.waitFor(() => !shows(name));
}
