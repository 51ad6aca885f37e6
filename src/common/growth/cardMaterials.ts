import type { CardRecord } from '../../model/records/squad/CardRecord';
import { ANY_PLAYER, paysFor, type StarCost } from '../../names/squad/growth';
import { CardState } from '../../names/squad/member';
import { copiesOf, type Material, type MaterialChoice } from './MaterialChoice';

/** Whom a step concerns. A card of this `playerMemberId` is the one that grows, and cannot pay for itself. */
interface Concerned {
  memberId: number;
  playerMemberId?: number;
}

/** From this quality on, only cards that cannot grow themselves are chosen without the player. */
const CAREFUL_QUALITY = 4;

function stateOf({ group, appointType }: CardRecord): CardState {
  if (group === 1) return CardState.hasOn;
  return appointType > 0 ? CardState.appoint : CardState.empty;
}

/** The roster's cards that fit a cost: first those that the player will miss least, last those that are in use. */
export function cardMaterials(
  roster: readonly CardRecord[],
  costs: readonly StarCost[],
  { memberId, playerMemberId }: Concerned,
): Material<CardRecord>[] {
  const worth = (card: CardRecord) =>
    [card.group === 1, card.appointType > 0, card.memberId === memberId, card.sp === 1, card.maxStar > 0].reduce(
      (rank, isSo) => 2 * rank + Number(isSo),
      0,
    );
  return roster
    .filter(card => costs.some(cost => paysFor(card, cost, memberId)))
    .sort((a, b) => worth(a) - worth(b) || a.battlePoint - b.battlePoint)
    .flatMap(info => {
      const fits = costs.map(cost => paysFor(info, cost, memberId));
      const copies = info.overlapNum - Number(info.playerMemberId === playerMemberId);
      return copiesOf({ info, id: info.playerMemberId, state: stateOf(info), fits }, copies);
    });
}

/** Fills the slots of a card of this quality with the cheapest that fits. Special cards are left to the player. */
export function chooseCheapest(choice: MaterialChoice<CardRecord>, costs: readonly StarCost[], quality: number): void {
  // A copy of the player goes first to the slot that nobody else can fill.
  const isOpenToAll = ([, { memberType }]: [number, StarCost]) => Number(memberType === ANY_PLAYER);
  const slots = [...costs.entries()].sort((a, b) => isOpenToAll(a) - isOpenToAll(b));
  for (const entry of choice.costInfoObjArray) {
    const { sp, maxStar, numberSkill, greatMember } = entry.info;
    if (sp === 1 || numberSkill || greatMember) continue;
    for (const [slot, { memberType }] of slots)
      if (quality < CAREFUL_QUALITY || (maxStar === 0 && memberType === ANY_PLAYER)) choice.choose(entry, slot);
  }
}
