/*
 * Sells looks and skins through two kinds of offer. Six activities share a chain of nine packs,
 * built by `linksOf` from one item and a list of looks; two others have a plain shelf of packs for
 * money. The chains and shelves keep track of purchases, and the definitions here mostly turn
 * their lists into what the windows read.
 */
import { avatarReward } from '../../../../content/catalogue/looks';
import { type Reward, skinReward } from '../../../../content/catalogue/rewards';
import { skinByPic } from '../../../../content/catalogue/squad/skins';
import { ActivityId } from '../../../../src/names/activities/ActivityId';
import { AdType } from '../../../../src/names/hosts/AdType';
import { defineActivity, type Link, PackChain, PackShelf, type Run, things } from '../../../world/activities';
import { dayNumber } from '../../../world/days';

/**
 * The picture has to be a known skin; with an unknown one the module would fail while loading.
 */
const skin = (pic: string) => skinReward(skinByPic(pic)!.id);

/** Nine packs with more and more of one item. The looks lie in those for money, the last look in the last of them. */
function linksOf(pic: string, looks: Reward[]): Link[] {
  // `fromEnd` counts the paid packs backwards: 3, 2, 1. Of the four summer looks, pack 3 gets the
  // second, pack 2 the first and third, and pack 1 the last. The final slice keeps three rewards
  // at most, so pack 2 holds two looks and the diamonds, without the item. A single look lies in
  // pack 1 alone.
  const paid = (price: number, fromEnd: number): Link => ({
    price,
    reward: [
      ...(fromEnd === 1 ? looks.slice(-1) : looks.slice(0, -1).filter((_, index) => index % 2 === fromEnd % 2)),
      ...things({ icon_diam: price * 10, [pic]: Math.ceil(price / 6) }),
    ].slice(0, 3),
  });
  // The paid packs hold a sixth of their price in items, rounded up: 1, 5 and 12.
  return [
    { price: 'free', reward: things({ icon_diam: 30, icon_money: 30_000 }) },
    { price: 'advert', reward: things({ [pic]: 1, icon_energy: 30 }) },
    paid(6, 3),
    { price: 'free', reward: things({ [pic]: 2, icon_memberexp: 20_000 }) },
    { price: 'advert', reward: things({ [pic]: 2, icon_diam: 50 }) },
    paid(30, 2),
    { price: 'free', reward: things({ [pic]: 3, box_silver: 1 }) },
    paid(68, 1),
    { price: 'free', reward: things({ [pic]: 5, box_gold: 1, item_star: 5 }) },
  ];
}

/**
 * The order matters: the last entry becomes the prize of the final paid pack.
 */
const SUMMER_OUTFIT = ['hair_shijiebei', 'face_shijiebei', 'pants_shijiebei_s', 'clothes_shijiebei_s'];

for (const [id, adType, pic, looks] of [
  [ActivityId.HaoLi, AdType.Activity_HaoLi, 'icon_draw', [skin('goldenboot')]],
  [ActivityId.HaoLi2, AdType.Activity_HaoLi2, 'icon_equipdraw02', [skin('comet')]],
  [ActivityId.MagicMan, AdType.Activity_MagicMan, 'icon_draw', [skin('magician')]],
  [
    ActivityId.DLS_lianhuangou,
    AdType.Activity_DLSlianhuangou,
    'icon_draw',
    SUMMER_OUTFIT.map(part => avatarReward(part)),
  ],
  [ActivityId.GongFangDuiJue, AdType.Activity_Gongfangduijue, 'item_star', [skin('fjms')]],
  [ActivityId.JinXueJiuShu, AdType.Activity_JinXueJiuShu, 'icon_greatdraw', [skin('jxjs')]],
] as const) {
  // `as const` makes some of the lists readonly, so the looks are spread into a new array for
  // `linksOf`.
  const chain = new PackChain(id, linksOf(pic, [...looks]), adType);
  // The chain's methods are handed over without the chain itself, so they must not depend on how
  // they are called.
  defineActivity(id, {
    info: run => ({ packList: chain.list(run) }),
    hasTip: chain.hasFree,
    leavesDotToList: true,
    getReward: chain.claim,
  });
}

/** Packs that are bought once, as their windows read them. */
const singlePacks = (shelf: PackShelf, run: Run) =>
  shelf
    .list(run)
    .map(({ buyTimes, cost, payInfo, reward }) => ({ state: buyTimes, payNum: cost, payInfo: payInfo!, reward }));

/**
 * The type is written out because `opens` refers to `stages` inside its own initialiser.
 */
const stages: PackShelf = new PackShelf(ActivityId.SaiYaRen, [
  {
    id: 1,
    name: '金焰发型礼包',
    price: { money: 6 },
    reward: [avatarReward('hair_saiyaren'), ...things({ icon_diam: 60, icon_draw: 2 })],
  },
  {
    id: 2,
    name: '金焰套装礼包',
    price: { money: 30 },
    reward: [
      avatarReward('clothes_saiyaren_s'),
      avatarReward('pants_saiyaren_l'),
      ...things({ icon_diam: 300, icon_draw: 5 }),
    ],
    // The second pack stays shut until the first has been bought.
    opens: run => stages.bought(run, 1) > 0,
  },
]);

const DAYS_A_STYLE = 42;

// The style switches between '0' and '1' every 42 days: a run that starts on day 100 has 100 / 42
// rounded down, 2, and so '0'; one on day 130 has 3 and so '1'. It goes by the start of the run,
// so it can't change in the middle of one.
defineActivity(ActivityId.SaiYaRen, {
  info: run => ({
    packList: singlePacks(stages, run),
    style: String(Math.floor(dayNumber(run.span.start) / DAYS_A_STYLE) % 2),
  }),
  // Gives the number of purchases of the first pack, not a flag.
  entry: run => ({ pack1State: stages.bought(run, 1) }),
});

const starSkin = new PackShelf(ActivityId.WordQiuWang, [
  {
    id: 1,
    name: '全场明星礼包',
    price: { money: 68 },
    reward: [skin('mx'), ...things({ icon_diam: 680, icon_greatdraw: 5 })],
  },
]);

defineActivity(ActivityId.WordQiuWang, { info: run => ({ packList: singlePacks(starSkin, run) }) });
