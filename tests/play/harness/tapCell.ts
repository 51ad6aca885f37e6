import type { Game } from './Game';

/** Taps a table's cell, or a part of it, by its place in the order of reading. */
export async function tapCell(game: Game, table: string, place = 0, part = ''): Promise<void> {
  await game.advance(0.6);
  const cells = (await game.waitFor(`${table}/view/content`)).children.filter(cell => cell.active);
  game.finger.tap(cells.sort((a, b) => b.y - a.y || a.x - b.x)[place]!.find(part)!);
  await game.advance(0.3);
}
