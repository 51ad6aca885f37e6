import type { CardRecord } from '../../model/records/squad/CardRecord';
import { ANY_PLAYER, paysFor, type StarCost } from '../../names/squad/growth';
import { CardState } from '../../names/squad/member';
import { copiesOf, type Material, type MaterialChoice } from './MaterialChoice';

/** Whom a step concerns. A card of this `playerMemberId` is the one that grows, and cannot pay for itself. */
interface Concerned {
  memberId: number;
  playerMemberId?: number;
}

/** A card's place in a list: the lowest comes first. */
type Order = (card: CardRecord, state: CardState, isSamePlayer: boolean) => number;

/** From this quality on, only cards that cannot grow themselves are chosen without the player, and no copies of him. */
const CAREFUL_QUALITY = 4;

const sumOf = (weights: [weight: number, counts: boolean][]) =>
  weights.reduce((sum, [weight, counts]) => (counts ? sum + weight : sum), 0);

/** For a player's star: starters, then plain cards and those that cannot grow, each from the strongest down. */
export const forStar: Order = (card, state, isSamePlayer) =>
  -sumOf([
    [card.battlePoint, true],
    [1e7, state === CardState.hasOn],
    [1e6, card.maxStar === 0 && card.maxQuality === 0],
    [1e6, card.sp === 0],
    [1e5, state === CardState.appoint],
    [1e3, isSamePlayer],
  ]);

/** For a skill video: from the weakest up, then copies of its own player, players with a post, and starters. */
export const forVideo: Order = (card, state, isSamePlayer) =>
  sumOf([
    [card.battlePoint, true],
    [1e9, state === CardState.hasOn],
    [1e8, state === CardState.appoint],
    [1e7, isSamePlayer],
  ]);

function stateOf({ group, appointType }: CardRecord): CardState {
  if (group === 1) return CardState.hasOn;
  return appointType > 0 ? CardState.appoint : CardState.empty;
}

/** The roster's cards that fit a cost, those in use included. */
export function cardMaterials(
  roster: readonly CardRecord[],
  costs: readonly StarCost[],
  { memberId, playerMemberId }: Concerned,
  order: Order,
): Material<CardRecord>[] {
  const placeOf = (card: CardRecord) => order(card, stateOf(card), card.memberId === memberId);
  return roster
    .filter(card => costs.some(cost => paysFor(card, cost, memberId)))
    .sort((a, b) => placeOf(a) - placeOf(b))
    .flatMap(info => {
      const fits = costs.map(cost => paysFor(info, cost, memberId));
      const copies = info.overlapNum - Number(info.playerMemberId === playerMemberId);
      return copiesOf({ info, id: info.playerMemberId, state: stateOf(info), fits }, copies);
    });
}

/** Fills the slots of a card of this quality with the first free cards of the list that fit. */
export function chooseMaterials(choice: MaterialChoice<CardRecord>, costs: readonly StarCost[], quality: number): void {
  for (const entry of choice.costInfoObjArray)
    for (const [slot, { memberType }] of costs.entries())
      if (quality < CAREFUL_QUALITY || (entry.info.maxStar === 0 && memberType === ANY_PLAYER))
        choice.choose(entry, slot);
}
