import { playerReward, type Reward } from '../../../../content/catalogue/rewards';
import { ANY_PLAYER, ITEM_MATERIAL, paysFor, type StarCost } from '../../../../src/names/squad/growth';
import { demand } from '../../../net/Refusal';
import { defineSlice, type Owner } from '../../Owner';
import { count } from '../../progress/counters';
import { heaped } from '../../rewards';
import { cardOf, cardsOf, consume, defineCardTie, shedAboveLevel, singleCard, tiesOf } from '../roster';
import { type Card, playerOn } from './Card';
import { breakCost, levelCost } from './cardLevels';

/** A card that was spent, as it is given back. */
export type SpentCard = Pick<Card, 'memberId' | 'quality'>;

/** By card: what he was before his first star-up, and what all of them took. */
const ledger = defineSlice<Record<number, Pick<Card, 'quality' | 'star'> & { spent: SpentCard[] }>>(
  'starUps',
  () => ({}),
);

defineCardTie({
  holds: (owner, { id }) => id in ledger(owner),
  release: (owner, { id }) => void delete ledger(owner)[id],
});

/** Cards that only serve as material advance no further. */
export const BEST_MATERIAL = 4;
/** The stars from which the next one takes a copy of himself. */
const COPY_AT = [2, 4];

/** So many cards without stars of a player's position. */
export const anyCards = (memberId: number, quality: number, num: number, sp = 0): StarCost => ({
  type: playerOn({ memberId }).type,
  quality,
  star: 0,
  num,
  memberType: ANY_PLAYER,
  sp,
});

/** One copy of the player himself. It stands before all other costs: whoever fills them in turn must not spend it on those. */
export const ownCopy = (memberId: number): StarCost => ({
  ...anyCards(memberId, playerOn({ memberId }).quality, 1),
  memberType: memberId,
});

/** What his next step takes, and what he is afterwards. With all stars, he advances and begins them anew. */
export function nextStep(card: Card): (Pick<Card, 'quality' | 'star'> & { costs: StarCost[] }) | undefined {
  const { memberId, quality, star } = card;
  const { maxStar, maxQuality } = playerOn(card);
  if (star < maxStar) {
    const material = anyCards(memberId, Math.min(quality - 1, BEST_MATERIAL), 1 + Math.floor(star / 2));
    return { quality, star: star + 1, costs: COPY_AT.includes(star) ? [ownCopy(memberId), material] : [material] };
  }
  if (quality >= maxQuality) return undefined;
  const costs = [ownCopy(memberId), anyCards(memberId, Math.min(quality, BEST_MATERIAL), 2)];
  return { quality: quality + 1, star: 0, costs };
}

function fits(card: Card, cost: StarCost, memberId: number): boolean {
  const { quality, star } = card;
  const { type, sp } = playerOn(card);
  return paysFor({ memberId: card.memberId, memberType: type, quality, star, sp }, cost, memberId);
}

/** Whether the roster has enough free cards for a step of this player. `ownId` is the card that would take it. */
export function canPay(owner: Owner, costs: readonly StarCost[], memberId: number, ownId = 0): boolean {
  const isFree = (card: Card) => !tiesOf(owner, card).some(tie => tie.refusal?.(owner, card));
  const left = new Map<Card, number>();
  return costs.every(cost => {
    let missing = cost.num;
    for (const card of cardsOf(owner)) {
      if (missing === 0) break;
      if (!fits(card, cost, memberId) || !isFree(card)) continue;
      const copies = left.get(card) ?? card.copies - Number(card.id === ownId);
      left.set(card, Math.max(0, copies - missing));
      missing = Math.max(0, missing - copies);
    }
    return missing === 0;
  });
}

/** The ids of "11,12;13", by cost. Refuses unless each cost has its number of them. */
export function readMaterials(text: string, costs: readonly StarCost[]): number[][] {
  const groups = text.split(';').map(group => group.split(',').filter(Boolean).map(Number));
  demand(groups.length === costs.length && costs.every(({ num }, k) => groups[k].length === num), '请先选好材料');
  return groups;
}

/** Spends the cards of a step of this player. Items among the ids are the caller's to take. */
export function spendCards(owner: Owner, groups: number[][], costs: readonly StarCost[], memberId: number): Card[] {
  return groups.flatMap((ids, k) =>
    ids.flatMap(id => {
      if (id === ITEM_MATERIAL && costs[k].sp === 1) return [];
      demand(fits(cardOf(owner, id), costs[k], memberId), '所选材料不符合要求');
      return consume(owner, [id]);
    }),
  );
}

/** What the levels and breaks of cards have taken. */
export const levelRefund = (cards: readonly Card[]): Reward[] =>
  heaped(
    cards.flatMap(card => [
      levelCost(1, card.lv),
      ...Array.from({ length: card.breakNum }, (_, breakNum) => breakCost({ ...card, breakNum })),
    ]),
  ).filter(({ num }) => num > 0);

/** Like cards come back as a stack, and none of them is welcomed as the first of his kind. */
export const cardRefund = (spent: readonly SpentCard[]): Reward[] =>
  heaped(
    spent.map(({ memberId, quality }) => ({ ...playerReward(memberId), quality, handbook: 1 })),
    { stacksCards: true },
  );

/** Takes a card's next step. Answers the cards that it took. */
export function starUp(owner: Owner, id: number, consumerIds: string): Card[] {
  const step = nextStep(cardOf(owner, id));
  demand(step, '已达到最高星级');
  const groups = readMaterials(consumerIds, step.costs);
  const ownCopies = groups.flat().filter(other => other === id).length;
  demand(ownCopies < cardOf(owner, id).copies, '球员不能作为自己的材料');
  const spent = spendCards(owner, groups, step.costs, cardOf(owner, id).memberId);
  const card = singleCard(owner, id);
  ledger(owner)[id] ??= { quality: card.quality, star: card.star, spent: [] };
  ledger(owner)[id].spent.push(...spent.map(({ memberId, quality }) => ({ memberId, quality })));
  Object.assign(card, { quality: step.quality, star: step.star });
  count(owner, 'playerStarUp');
  return spent;
}

/** What a reset of a card gives back. */
export const refundOf = (owner: Owner, card: Card): Reward[] => [
  ...levelRefund([card]),
  ...cardRefund(ledger(owner)[card.id]?.spent ?? []),
];

/** Takes a card back to what he was when he came. He takes off what needs a higher level. */
export function resetCard(owner: Owner, id: number): void {
  const card = singleCard(owner, id);
  const { quality, star } = ledger(owner)[id] ?? card;
  delete ledger(owner)[id];
  Object.assign(card, { quality, star, lv: 1, breakNum: 0 });
  shedAboveLevel(owner, card);
}
