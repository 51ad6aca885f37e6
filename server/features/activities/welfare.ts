/*
 * Defines four welfare activities on top of the shared goals, shelves, offers and chains, which
 * keep the progress and do the claiming. The code here sets their contents and reshapes their
 * lists into what each window reads. Every payment record that goes out passes through forMoney
 * first. Several helper methods are handed over as bare values, so they must work without being
 * called on their object.
 */
import type { PayInfo } from '../../../src/model/records/money/PayInfo';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { AdType } from '../../../src/names/hosts/AdType';
import { PayType } from '../../../src/names/hosts/PayType';
import { TaskState } from '../../../src/names/TaskState';
import { defineActivity, Goals, PackChain, PackShelf, type Run, steps, things } from '../../world/activities';
import { DAY } from '../../world/time/periods';
import { ThreeDayOffer } from './offers/ThreeDayOffer';

/** The window pays only what says that it is for money. */
const forMoney = (offer: PayInfo) => ({ ...offer, costType: PayType.money });

/**
 * The progress is a constant 1 and the only step asks for 1, so the 60 diamonds need nothing to be
 * done for them.
 */
const daily = new Goals(
  'daily',
  steps(() => 1, [[1, things({ icon_diam: 60 })]]),
  'day',
);

defineActivity(ActivityId.ChannelServerDaily, {
  info: run => ({ reward: daily.list(run)[0]!.reward, received: Number(daily.isAllClaimed(run)) }),
  hasTip: daily.hasClaimable,
  getReward: daily.claimAll,
});

/** From the start of the welfare on. */
const LIMITED_FOR = 3 * DAY;
/**
 * Turns negative once the three days are over. The shelf and the window both read it, so the sale
 * and its display end at the same moment.
 */
const limitedLeft = ({ span, now }: Run) => span.start + LIMITED_FOR - now;

const limited = new PackShelf(ActivityId.ChannelServerLimit, [
  {
    id: 1,
    name: '限时钻石礼包',
    price: { money: 18 },
    reward: things({ icon_diam: 1080 }),
    opens: run => limitedLeft(run) > 0,
  },
]);

defineActivity(ActivityId.ChannelServerLimit, {
  info(run) {
    const leftTime = limitedLeft(run);
    // Without a state it is not on offer.
    if (leftTime <= 0) return {};
    // The shelf holds a single pack, hence the first entry. Once it can no longer be bought, it is
    // reported as claimed.
    const { canBuy, reward, payInfo: offer } = limited.list(run)[0]!;
    return {
      activityId: run.id,
      leftTime,
      state: canBuy ? TaskState.running : TaskState.claimed,
      reward,
      payInfo: forMoney(offer!),
    };
  },
});

const first = new ThreeDayOffer(ActivityId.ChannelServerFirst, 'first', {
  name: '首充福利礼包',
  price: 12,
  rewards: [
    things({ icon_diam: 240, icon_draw: 5 }),
    things({ icon_diam: 240, item_star: 5 }),
    things({ icon_diam: 240, icon_greatdraw: 3 }),
  ],
});

defineActivity(ActivityId.ChannelServerFirst, {
  info: run => ({
    state: first.today(run) ? TaskState.claimed : TaskState.running,
    payInfo: forMoney(first.payInfo),
    dayReward: first.dayReward(run),
  }),
  hasTip: first.days.hasClaimable,
  // The day arrives as text and is turned into a number for the claim.
  getReward: (run, day) => first.days.claim(run, Number(day)),
  owed: first.owed,
});

const ladder = new PackChain(
  ActivityId.ChannelServerBigGift,
  [
    { price: 'free', reward: things({ icon_diam: 30, icon_money: 30_000 }) },
    { price: 'advert', reward: things({ icon_draw: 2, icon_energy: 30 }) },
    { price: 6, reward: things({ icon_diam: 120, icon_draw: 5, box_silver: 1 }) },
    { price: 'free', reward: things({ item_star: 3, icon_memberexp: 20_000 }), day: 2 },
    { price: 'advert', reward: things({ icon_diam: 50, icon_energy: 60 }), day: 2 },
    { price: 30, reward: things({ icon_diam: 600, icon_greatdraw: 3, box_gold: 1 }), day: 3 },
    { price: 'free', reward: things({ piece_any5: 10, icon_diam: 100 }), day: 3 },
  ],
  AdType.Activity_ChannelServerBigGift,
);

// A pack without payment details keeps its empty value, so only those with an offer are marked as
// being for money.
defineActivity(ActivityId.ChannelServerBigGift, {
  info: run => ({
    packList: ladder.list(run).map(pack => ({ ...pack, payInfo: pack.payInfo && forMoney(pack.payInfo) })),
  }),
  hasTip: ladder.hasFree,
  getReward: ladder.claim,
});
