import { type Card, playerOn } from '../../../server/world/squad/cards/Card';
import { ScrollView } from '../../../src/engine/widgets/ScrollView';
import { shows } from '../harness/findNode';
import type { Game } from '../harness/Game';
import { BESIDE } from '../harness/windows';

export const SQUAD = 'prefab_topnav/btn_qiuyuan';
export const CARD = 'prefab_commonRoleDetail/window';

/** Waits until a screen of results has come in, and taps it away. */
export async function closeResult(game: Game, name: string): Promise<void> {
  await game.waitFor(name);
  await game.advance(1);
  game.finger.tap(BESIDE);
  await game.waitFor(() => !shows(name));
}

/** Goes to the squad, scrolls to the best card of a player, and opens it. */
export async function openCard(game: Game, card: Card): Promise<void> {
  const { pic, type } = playerOn(card);
  await game.tap(SQUAD);
  await game.tap(`prefab_role/ToggleGroup/Toggle${6 - type}`);
  await game.advance(0.5);
  const list = await game.waitFor('prefab_role/table_view');
  const cell = () => list.find('view/content')!.children.find(({ name, active }) => active && name === pic);
  for (let offset = 0; !cell() || Math.abs(cell()!.worldPosition.y - list.worldPosition.y) > 350; offset += 200) {
    if (offset > 10_000) throw new Error(`The list has no ${pic}.`);
    list.get(ScrollView)!.scrollToOffset(0, offset);
    await game.advance(0.1);
  }
  game.finger.tap(cell()!);
  await game.waitFor(CARD);
  await game.advance(0.5);
}
