import { playersOf } from '../../../content/catalogue/players';
import type { AdvancePreview } from '../../../src/model/records/squad/GrowthRecord';
import { FuncId } from '../../../src/names/FuncId';
import { demand } from '../../net/Refusal';
import { register } from '../../net/registry';
import { onFirstVisit } from '../../world/accounts/visits';
import { demandOpen } from '../../world/functions';
import type { Owner } from '../../world/Owner';
import { give, showRewards } from '../../world/rewards';
import { type Card, playerOn } from '../../world/squad/cards/Card';
import { BEST_MATERIAL, cardRefund } from '../../world/squad/cards/cardStars';
import { addCard, cardsOf, consume, isUntouched } from '../../world/squad/roster';

/** So many cards of a position and quality become one of the next quality. */
const A_GROUP = 3;

/** The cards that would be spent, a copy each. Only those that cannot grow themselves, and that nothing is tied to. */
function groupsOf(owner: Owner): Card[][] {
  const piles = new Map<string, Card[]>();
  for (const card of cardsOf(owner)) {
    const { maxStar, type } = playerOn(card);
    if (maxStar > 0 || card.quality >= BEST_MATERIAL || !isUntouched(owner, card)) continue;
    const key = `${type} ${card.quality}`;
    piles.set(key, [...(piles.get(key) ?? []), ...Array<Card>(card.copies).fill(card)]);
  }
  return [...piles.values()].flatMap(pile =>
    Array.from({ length: Math.floor(pile.length / A_GROUP) }, (_, n) => pile.slice(n * A_GROUP, (n + 1) * A_GROUP)),
  );
}

/** The first card of each group comes back. */
const yieldOf = (groups: Card[][]) =>
  cardRefund(groups.map(([{ memberId, quality }]) => ({ memberId, quality: quality + 1 })));

/** Each card once, with its number of copies: the text stays short however large the stacks are. */
function idsOf(groups: Card[][]): Omit<AdvancePreview, 'rewards'> {
  const copies = new Map<number, number>();
  for (const { id } of groups.flat()) copies.set(id, (copies.get(id) ?? 0) + 1);
  return {
    consumerIds: [...copies].map(entry => entry.join(':')).join(),
    playerUnitIds: [...new Set(groups.map(([{ id }]) => id))].join(),
  };
}

register('member@previewAutoQuality', ({ account }) => {
  const groups = groupsOf(account);
  return { ...idsOf(groups), rewards: showRewards(account, yieldOf(groups)) };
});

register('member@autoUpMemberQuality', ({ account, args }) => {
  demandOpen(account, FuncId.AutoUp);
  const groups = groupsOf(account);
  demand(groups.length > 0, '没有可以进阶的球员');
  demand(args.text('consumerIds') === idsOf(groups).consumerIds, '球员已有变动，请重新打开');
  consume(
    account,
    groups.flat().map(({ id }) => id),
  );
  return { reward: give(account, yieldOf(groups)) };
});

// The veteran has advanced some before.
onFirstVisit('advancedCards', account => {
  if (account.start !== 'veteran') return;
  for (const position of [0, 1, 2, 3, 4]) {
    const [first, second] = playersOf(2, position).slice(-5);
    addCard(account, first.memberId, 5, BEST_MATERIAL - 1);
    addCard(account, second.memberId, 3, BEST_MATERIAL);
  }
});
