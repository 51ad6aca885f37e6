import { makeAttrs } from '../../../content/catalogue/attributes';
import { BALL, type Collectible, collectibles, TREASURES } from '../../../content/catalogue/collectibles';
import { itemReward } from '../../../content/catalogue/rewards';
import { DropTypes } from '../../../src/names/DropTypes';
import { defineSlice, type Owner } from '../Owner';
import { defineHolding } from '../rewards';
import { defineBonus } from './strength';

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

defineBonus('attrCollection', (owner, _card, own) => {
  const { ids } = cabinet(owner);
  if (ids.length === 0) return undefined;
  const held = collectibles.filter(({ id }) => ids.includes(id));
  const ofSet = TREASURES.pieces.every(piece => held.includes(piece)) ? TREASURES.percent : 0;
  return makeAttrs(key =>
    held.reduce(
      (sum, { points, passive }) => sum + (points[key] ?? 0) + (passive[0] === key ? (own[key] * passive[1]) / 100 : 0),
      (own[key] * ofSet) / 100,
    ),
  );
});
