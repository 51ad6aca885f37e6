/*
 * Sells gold bricks for money, takes them as payment in a weekly shop, and runs three growth funds
 * that pay bricks for campaign progress. Each fund has eight steps with a low and a high reward.
 * Its tracks are built anew at each request from the stages won and the claims stored in the run,
 * so winning stages needs no bookkeeping here. Buying a fund marks those claims as bought, and
 * `TwoTracks` works out what is due.
 */
import { itemReward as item } from '../../../content/catalogue/rewards';
import { stageIds } from '../../../content/catalogue/stages';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { FuncId } from '../../../src/names/FuncId';
import { atPlace } from '../../net/Arguments';
import { demand } from '../../net/Refusal';
import { register } from '../../net/registry';
import { defineActivity, defineRunState, type Run, sell, shown } from '../../world/activities';
import { demandOpen, isFunctionOpen } from '../../world/functions';
import { defineProduct, payInfo } from '../../world/money/orders';
import { playerOf } from '../../world/player';
import { give, heaped } from '../../world/rewards';
import { spanOf } from '../../world/time/periods';
import { defineTip } from '../../world/tips';
import { buy, goodsOf, hasFreeGoods, type Shop } from '../../world/trade/shops';
import { soldFor } from './article';
import { noClaims, TwoTracks } from './twoTracks';

const bricks = (num: number) => item('icon_goldbrick', num);
const forBricks = soldFor('icon_goldbrick');

/**
 * The price 0 makes the first article free, which is what the tip of this shop looks for.
 */
const shop: Shop = {
  key: 'bricks',
  period: 'week',
  goods: [
    forBricks(1, item('icon_diam', 50), 0, 1),
    forBricks(2, item('icon_draw', 10), 680, 2, { discount: -1 }),
    forBricks(3, item('icon_greatdraw', 1), 120, 10, { discount: 80 }),
    forBricks(4, item('icon_equipdraw03', 1), 100, 10),
    forBricks(5, item('box_gold', 1), 300, 3, { discount: 70 }),
    forBricks(6, item('item_cup', 1), 180, 5),
    forBricks(7, item('item_crystal', 2), 150, 5),
    forBricks(8, item('item_medal', 5), 120, 5),
    forBricks(9, item('icon_greatrefine', 5), 90, 10),
  ],
};

/**
 * A price of 68 gives 680 bricks and 68 tickets. The product is defined while the list is built,
 * so `payInfo` can be asked for it on the next line.
 */
const products = [6, 30, 68, 128, 328, 648].map(price => {
  const [num, quizPoints] = [price * 10, price];
  const goodsId = `bricks_${price}`;
  defineProduct(goodsId, price, ({ account }) => give(account, [bricks(num), item('icon_lotteryticket1', quizPoints)]));
  return { ...payInfo(goodsId), num, quizPoints };
});

register('brickShop@getInfo', ({ account, world }) => {
  const now = world.clock.now();
  return { goods: products, shopInfo: goodsOf(account, shop), leftTime: spanOf(shop.period, now).end - now };
});

register('brickShop@buy', ({ account, args }) => {
  demandOpen(account, FuncId.GoldShop);
  return { reward: buy(account, [shop], args.int('id'), args.int('num')) };
});

defineTip('brickShop', account => ({
  hasTips: isFunctionOpen(account, FuncId.GoldShop) && hasFreeGoods(account, shop),
}));

const STEPS_A_PERIOD = 8;
const STAGES_A_STEP = 6;
/**
 * `armyId` is the stage the player has reached, not one already won, so it is left out of the
 * count.
 */
const stagesWon = (run: Run) => stageIds.filter(id => id < playerOf(run.account).armyId).length;

/**
 * The state key and the number of the offer come from the position, so the order of the prices has
 * to stay as it is.
 */
const periods = [68, 98, 128].map((price, index) => {
  const claimsOf = defineRunState(`fund${index + 1}`, noClaims);
  // The funds follow on from one another: the first asks for 6 to 48 stages, the second for 54 to
  // 96, the third for 102 to 144. A step of the first pays 20 bricks low and 340 high.
  const steps = Array.from({ length: STEPS_A_PERIOD }, (_, step) => ({
    needExp: (index * STEPS_A_PERIOD + step + 1) * STAGES_A_STEP,
    low: bricks(20 + 10 * index),
    high: bricks(price * 5),
  }));
  const tracksOf = (run: Run) => {
    const won = stagesWon(run);
    // With 60 stages won this counts 8 steps in the first fund, 2 in the second and none in the
    // third.
    return new TwoTracks(run.account, steps, steps.filter(({ needExp }) => needExp <= won).length, claimsOf(run));
  };
  const offer = sell(ActivityId.jinzhuanjijin, index + 1, {
    name: '金砖成长基金',
    price,
    check: run => demand(!claimsOf(run).isBought, '已经购买过本期基金'),
    grant(run) {
      // `check` refuses a fund that has this mark, so one can be bought once in a run. The price
      // comes back at once as the same number of bricks.
      claimsOf(run).isBought = true;
      return give(run.account, [bricks(price)]);
    },
  });
  return { steps, tracksOf, offer };
});

defineActivity(ActivityId.jinzhuanjijin, {
  info: run => ({
    roundInfo: periods.map(({ steps, tracksOf, offer }) => {
      const { claims, rows, due } = tracksOf(run);
      return {
        open: Number(claims.isBought),
        receiveState: Number(claims.low === steps.length && due.length === 0),
        payNum: offer.costNum,
        payInfo: offer,
        highAllReward: shown(run, heaped(steps.map(({ high }) => high))),
        orderList: rows.map((row, step) => ({ ...row, needExp: steps[step]!.needExp })),
      };
    }),
  }),
  hasTip: run => periods.some(({ tracksOf }) => tracksOf(run).due.length > 0),
  getReward: (run, period) => atPlace(periods, period).tracksOf(run).claim(),
});
