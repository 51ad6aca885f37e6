import { getText } from '../../core/text/LanguageMgr';
import type { BaseView } from '../../core/view/BaseView';
import { setLabel } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { Node } from '../../engine/scene/Node';
import type { PlayerRecord } from '../../model/records/PlayerRecord';
import { ANY_PLAYER, type StarCost } from '../../names/squad/growth';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { placeFirst } from '../../widgets/cards/newCard';

const CARD = 'prefab_commonRoleCard';
const SLOTS = 3;

/** The counter and the bar of a `costSlot`. */
export function updateUpStarCost(slot: Node, chosen: number, needed: number): void {
  setLabel(slot.find('txt_num'), getText('text00217', chosen, needed));
  const bar = slot.find('progress')?.get(Sprite);
  if (bar) bar.fillRange = chosen / needed;
}

/** Puts a card into a `costSlot`, in place of the one that was there. */
export function placeCostCard(view: BaseView, slot: Node, card: Node | null, onTap: () => void): void {
  slot.find(CARD)?.destroy();
  if (!card) return;
  card.name = CARD;
  card.setScale(slot.height / card.height);
  placeFirst(card, slot);
  view.onClickNode(card, onTap);
}

/** Shows in the slots `cost1` to `cost3` what a step of this player costs, and hides those that it doesn't need. */
export function showCostSlots(
  view: BaseView,
  group: Node,
  costs: readonly StarCost[],
  { sp, name, pic }: PlayerRecord,
  onTap: (cost: StarCost, node: Node, slot: number) => void,
): void {
  const cards = CardFactory.Instance;
  for (let slot = 0; slot < SLOTS; slot++) {
    const node = group.find(`cost${slot + 1}`)!;
    const cost = costs[slot];
    node.active = !!cost;
    if (!cost) continue;
    const card =
      cost.memberType === ANY_PLAYER
        ? cards.createNormalRoleCard(cost, true)
        : cards.createCommonRoleCard({ ...cost, sp, name, pic }, false, true);
    placeCostCard(view, node, card, () => onTap(cost, node, slot));
  }
}
