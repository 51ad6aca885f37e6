/*
 * Keeps the collectibles that a player owns and turns them into a bonus for the whole team. In the
 * holding, `settle` swaps one already owned for diamonds, while `change` stores a new one and
 * notes its tab as news.
 */
import { itemReward } from '../../../content/catalogue/rewards';
import { makeAttrs } from '../../../content/catalogue/squad/attributes';
import { BALL, type Collectible, collectibles, TREASURES } from '../../../content/catalogue/squad/collectibles';
import { DropTypes } from '../../../src/names/DropTypes';
import { defineSlice, type Owner } from '../Owner';
import { defineHolding } from '../rewards';
import { defineTeamBonus } from './strength';

const IN_PLACE_OF_A_SECOND = itemReward('icon_diam', 300);

/** `news` is the tab of one that has not been looked at; 0 for none. */
export const cabinet = defineSlice('collectibles', ({ start }) => ({
  ids: start === 'veteran' ? [BALL.id] : [],
  news: 0,
}));

export const hasCollectible = (owner: Owner, { id }: Pick<Collectible, 'id'>): boolean =>
  cabinet(owner).ids.includes(id);

defineHolding(DropTypes.collection, {
  count: (owner, thing) => Number(hasCollectible(owner, thing)),
  settle: (owner, thing) => (hasCollectible(owner, thing) ? IN_PLACE_OF_A_SECOND : thing),
  change(owner, { id, tab }, by) {
    if (by < 0) throw new Error('Collectibles cannot be spent.');
    cabinet(owner).ids.push(id);
    cabinet(owner).news = Number(tab);
  },
});

defineTeamBonus('attrCollection', owner => {
  const { ids } = cabinet(owner);
  if (ids.length === 0) return undefined;
  const held = collectibles.filter(({ id }) => ids.includes(id));
  // The set's percent counts only with all pieces held, and then starts the sum for each attribute
  // below. `includes` compares objects, so the pieces must be the very entries of `collectibles`.
  const ofSet = TREASURES.pieces.every(piece => held.includes(piece)) ? TREASURES.percent : 0;
  const points = makeAttrs(key => held.reduce((sum, one) => sum + (one.points[key] ?? 0), 0));
  const percent = makeAttrs(key =>
    held.reduce((sum, { passive }) => sum + (passive[0] === key ? passive[1] : 0), ofSet),
  );
  // With 200 of his own, 10 points and 5 percent, the gain is 10 + 200 * 5 / 100 = 20; the
  // percentage leaves the points out.
  return (_card, own) => makeAttrs(key => points[key] + (own[key] * percent[key]) / 100);
});
