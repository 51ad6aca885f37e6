/*
 * Builds shelves of packs whose contents grow with their price. `moneyPacks` makes the five tiers
 * for money, and `linkedShelf` puts a free and a diamond pack before them and adds a grand prize.
 * Four activities use that full shelf; the two at the end use the money tiers directly, one with a
 * prize and one without.
 */
import { avatarReward } from '../../../../content/catalogue/looks';
import type { Reward } from '../../../../content/catalogue/rewards';
import { ActivityId } from '../../../../src/names/activities/ActivityId';
import { defineActivity, type Pack, PackShelf, things } from '../../../world/activities';

/**
 * Shared by every grand prize defined here, so a change moves them together.
 */
const LINKED_PURCHASES = 7;

/**
 * The limits add up to 13 purchases, so the seven for a grand prize can be reached with money
 * packs alone.
 */
const TIERS: [name: string, money: number, max: number, discount: number][] = [
  ['超值', 6, 2, 20],
  ['精选', 30, 3, 30],
  ['豪华', 68, 3, 40],
  ['尊享', 128, 3, 50],
  ['至尊', 328, 2, 60],
];

/** Packs for money with more and more of one item, of which `worth` units of money buy one. Their ids begin at 11. */
export const moneyPacks = (pic: string, worth: number): Pack[] =>
  TIERS.map(([name, money, max, discount], index) => ({
    id: 11 + index,
    name: `${name}礼包`,
    price: { money },
    max,
    discount,
    reward: things({ [pic]: Math.ceil(money / worth), icon_diam: money * 10, icon_money: money * 5000 }),
  }));

/**
 * Wraps the prize in the options that a shelf takes as its last argument.
 */
const grandPrize = (reward: readonly Reward[]) => ({ grandPrize: { purchases: LINKED_PURCHASES, reward } });

/** Those packs behind a free one and one for diamonds, with a grand prize. */
export const linkedShelf = (id: ActivityId, pic: string, prize: readonly Reward[], worth = 3): PackShelf =>
  new PackShelf(
    id,
    [
      { id: 1, name: '每日免费礼包', price: 'free', per: 'day', reward: things({ icon_diam: 20, icon_money: 20_000 }) },
      {
        id: 2,
        name: '钻石礼包',
        price: { diam: 80 * worth },
        max: 2,
        per: 'day',
        discount: 70,
        reward: things({ [pic]: 2 }),
      },
      ...moneyPacks(pic, worth),
    ],
    grandPrize(prize),
  );

// `worth` sets both the items and the diamond price. With 3, the pack for 68 holds 23 items and
// the diamond pack costs 240; with 6 it is 12 items and 480.
for (const [id, pic, prize, worth] of [
  [ActivityId.LianGou, 'icon_draw', { piece_any5: 20 }, 3],
  [ActivityId.BrazilLianGouGift, 'icon_draw', { icon_draw: 30 }, 3],
  [ActivityId.JustarLianGouGift, 'icon_draw', { box_gold: 5 }, 3],
  [ActivityId.mrt_gift, 'icon_greatdraw', { icon_greatdraw: 20 }, 6],
] as const) {
  const shelf = linkedShelf(id, pic, things(prize), worth);
  // These shelves have a free and a diamond pack, hence the dot and `buyDiamGift`, which the two
  // activities below do without.
  defineActivity(id, { info: shelf.linked, hasTip: shelf.hasFree, buyDiamGift: shelf.buy });
}

/** Of Valentine's two windows, the one with the stars. */
const WITH_STARS = { style: 1 };

const sweets = new PackShelf(
  ActivityId.ValentinePack,
  moneyPacks('icon_draw', 3),
  grandPrize([avatarReward('suit_3')]),
);

defineActivity(ActivityId.ValentinePack, {
  // The style is spread last, so it wins over a field of the same name from the shelf.
  info: run => ({ ...sweets.linked(run), ...WITH_STARS }),
  entry: () => WITH_STARS,
});

const flowers = new PackShelf(ActivityId.WomenCharge, moneyPacks('icon_greatdraw', 6));

// Without a grand prize the plain list is enough, so `linked` isn't used.
defineActivity(ActivityId.WomenCharge, { info: run => ({ packList: flowers.list(run) }) });
