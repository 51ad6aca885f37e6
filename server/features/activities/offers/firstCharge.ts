/*
 * Runs three activities around a player's first payments: four tiers of three-day offers, a gift
 * for having paid once, and a pack for 1 yuan that is open to those who have paid. The tiers form
 * a chain in which each looks at the one before it to decide whether it is on sale. The gift and
 * the cheap pack read the account's `paid` counter instead and don't depend on the tiers.
 */
import { featured } from '../../../../content/catalogue/featured';
import { playerReward, type Reward } from '../../../../content/catalogue/rewards';
import { BALL, collectibleReward } from '../../../../content/catalogue/squad/collectibles';
import { ActivityId } from '../../../../src/names/activities/ActivityId';
import { atPlace } from '../../../net/Arguments';
import { demand } from '../../../net/Refusal';
import { defineActivity, defineRunState, Goals, type Run, sell, shown, task, things } from '../../../world/activities';
import { counted } from '../../../world/progress/counters';
import { give } from '../../../world/rewards';
import { ThreeDayOffer } from './ThreeDayOffer';

/**
 * Each player is wrapped in a list, since a day's reward is a list. At least two featured entries
 * are needed here.
 */
const [striker, playmaker] = featured.firstCharge.map(({ memberId }) => [playerReward(memberId)]);

/**
 * The price comes first, then one reward list for each day. The first list is handed out with the
 * purchase itself.
 */
const TIERS: [price: number, ...days: Reward[][]][] = [
  [6, striker!, things({ icon_draw: 10 }), things({ icon_diam: 300 })],
  [30, striker!, things({ icon_greatdraw: 5 }), things({ icon_diam: 800 })],
  [68, playmaker!, things({ item_cup: 10 }), things({ icon_diam: 1500 })],
  [128, playmaker!, things({ box_gold: 5 }), things({ icon_diam: 3000 })],
];

/** Each is offered once the one before is bought. */
const isOffered = (run: Run, index: number): boolean => index === 0 || tiers[index - 1]!.today(run) > 0;

/**
 * The number in the key keeps the purchase and the claimed days of each tier apart.
 */
const tiers = TIERS.map(
  ([price, ...rewards], index) =>
    new ThreeDayOffer(ActivityId.FirstCharge, `tier${index + 1}`, {
      name: `${price}元首充礼包`,
      price,
      rewards,
      // `isOffered` reads `tiers`, which is still being built here. That works because the
      // callback runs later, when a purchase is checked.
      isOffered: run => isOffered(run, index),
      // Its window hears of a purchase by this push alone.
      onBought: ({ account }, reward) => account.world.push(account, 'push@activities', { payReward: { reward } }),
    }),
);

defineActivity(ActivityId.FirstCharge, {
  info(run) {
    // The first tier's fields lie at the top level of the answer, and the other three are nested
    // under their own names. A fifth tier would need a name here too.
    const [first, secondCharge, threeCharge, fourCharge] = tiers.map((tier, index) => ({
      today: tier.today(run),
      dayReward: tier.dayReward(run),
      payInfo: tier.payInfo,
      canShow: Number(isOffered(run, index)),
    }));
    return { ...first!, secondCharge: secondCharge!, threeCharge: threeCharge!, fourCharge: fourCharge! };
  },
  hasTip: run => tiers.some(({ days }) => days.hasClaimable(run)),
  isFinish: run => tiers.every(({ days }) => days.isAllClaimed(run)),
  // The param names a tier, not a day: the days of that tier that are due go out together.
  getReward: (run, tier) => atPlace(tiers, tier).days.claimAll(run),
});

/**
 * A single goal, reached when the counter `paid` stands at 1. That is why `info` below can answer
 * with the first entry of the list.
 */
const gift = new Goals('gift', [task('paid', 1, things({ icon_diam: 100, icon_draw: 3, icon_energy: 60 }))]);

defineActivity(ActivityId.FirstChargeGift, {
  info: run => gift.list(run)[0]!,
  hasTip: gift.hasClaimable,
  isFinish: gift.isAllClaimed,
  getReward: gift.claimAll,
});

/**
 * An account that started as 'veteran' counts as having paid, even with its counter at 0.
 */
const hasPaid = ({ account }: Run) => account.start === 'veteran' || counted(account, 'paid') > 0;
const bargainState = defineRunState('bargain', () => ({ isBought: false }));
const BARGAIN = [collectibleReward(BALL), ...things({ icon_diam: 180, icon_draw: 5 })];

const bargain = sell(ActivityId.YiYuanTeHui, 1, {
  name: '一元特惠',
  price: 1,
  // The order decides which refusal is heard: without a first payment the player is told of that
  // one.
  check(run) {
    demand(hasPaid(run), '完成首充后才能购买');
    demand(!bargainState(run).isBought, '该礼包已经购买过了');
  },
  grant(run) {
    bargainState(run).isBought = true;
    return give(run.account, BARGAIN);
  },
});

defineActivity(ActivityId.YiYuanTeHui, {
  // Its window tells how many matches of the league the club has behind it.
  isOffered: account => counted(account, 'leaguePlayed') > 0,
  // The window gets the price a second time as `num`. The reward comes from the same BARGAIN list
  // that the grant gives, so the two can't drift apart.
  info: run => ({
    packList: [{ payInfo: { ...bargain, num: bargain.costNum }, reward: shown(run, BARGAIN) }],
    totalLeagueBattleTimes: counted(run.account, 'leaguePlayed'),
    buyFirstPack: hasPaid(run),
  }),
  // One purchase ends the activity for this run.
  isFinish: run => bargainState(run).isBought,
});
