/*
 * Rewards recruiting and refining great members with two separate point tracks over the same
 * targets, next to a shelf of packs. The points come from deeds counted during the run, so nothing
 * is stored here. A single getReward command serves both the tracks and the packs, told apart by
 * number.
 */
import { ActivityId } from '../../../../src/names/activities/ActivityId';
import { defineActivity, PackShelf, pointTrack, settleDueIn, things } from '../../../world/activities';

const POINTS_EACH = 10;
const TARGETS = [50, 100, 200, 400, 600, 900, 1200, 1600];

/**
 * The first step asks for 5 draws and gives 1 ticket and 10 diamonds. The last asks for 160 and
 * gives 8 tickets and 320 diamonds. Targets should stay multiples of five to keep the diamonds
 * whole.
 */
const recruiting = pointTrack(
  'recruit',
  run => POINTS_EACH * run.counted('legendDrawn'),
  TARGETS.map((target, index) => [target, things({ icon_greatdraw: 1 + index, icon_diam: target / 5 })]),
);
const refining = pointTrack(
  'refine',
  run => POINTS_EACH * run.counted('legendRefined'),
  TARGETS.map((target, index) => [target, things({ icon_greatrefine: 3 + 2 * index, icon_refinelock: 1 + index })]),
);

// The ids of packs lie above those of the tracks, which share a command with them.
const shelf = new PackShelf(
  ActivityId.MingRenTang_zhuli,
  [
    { id: 101, name: '每日助力', price: 'free', per: 'day', reward: things({ icon_greatrefine: 2 }) },
    {
      id: 102,
      name: '洗炼礼包',
      price: { money: 12 },
      max: 3,
      discount: 40,
      reward: things({ icon_diam: 120, icon_greatrefine: 15 }),
    },
    {
      id: 103,
      name: '名宿礼包',
      price: { money: 30 },
      max: 3,
      discount: 50,
      reward: things({ icon_diam: 300, icon_greatdraw: 4 }),
    },
    {
      id: 104,
      name: '殿堂礼包',
      price: { money: 98 },
      max: 5,
      discount: 60,
      reward: things({ icon_diam: 980, icon_greatdraw: 10, icon_refinelock: 10 }),
    },
  ],
  { grandPrize: { purchases: 7, reward: things({ icon_greatdraw: 30 }) } },
);

defineActivity(ActivityId.MingRenTang_zhuli, {
  info: run => ({ ...shelf.linked(run), recruitList: recruiting.list(run), refinedList: refining.list(run) }),
  hasTip: run => recruiting.hasClaimable(run) || refining.hasClaimable(run) || shelf.hasFree(run),
  // 1 claims recruiting and 2 claims refining. Any other number finds no track and falls through
  // to the packs, so 101 buys the free one. The order of the two tracks is therefore part of the
  // command.
  getReward: (run, param) => [recruiting, refining][Number(param) - 1]?.claimAll(run) ?? shelf.buy(run, Number(param)),
  buyDiamGift: shelf.buy,
  owed: settleDueIn(recruiting, refining),
});
