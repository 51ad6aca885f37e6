/*
 * Sells four packs a day, the first of them free, and a bundle that opens the four of them for
 * three days of the run. What a player may do with a pack is worked out anew on each call from two
 * run states: the ids taken today and the day on which the bundle ends. Single purchases and
 * claims both end in `takePacks`, while buying the bundle gives just its bonus and leaves the
 * packs to be claimed day by day. The same rules are set up twice, for two activities with
 * different rewards.
 */
import type { Reward } from '../../../../content/catalogue/rewards';
import { ActivityId } from '../../../../src/names/activities/ActivityId';
import { BundleState } from '../../../../src/names/activities/dailyGift';
import { PayType } from '../../../../src/names/hosts/PayType';
import { TaskState } from '../../../../src/names/TaskState';
import { demand } from '../../../net/Refusal';
import { defineActivity, defineRunState, type Run, sell, shown, things } from '../../../world/activities';
import { dayStart } from '../../../world/days';
import { give, heaped } from '../../../world/rewards';
import { DAY } from '../../../world/time/periods';

/** The first pack is free. */
const PRICES = [0, 6, 12, 30];
/**
 * Runs parallel to PRICES by index.
 */
const DISCOUNTS = [10, 5, 4, 3];
/**
 * The packs take the ids 1 to 4 from the length of PRICES, so the bundle's id has to stay beyond
 * them.
 */
const BUNDLE = { id: 5, price: 45, days: 3 };

/**
 * Kept by the day, so a pack taken yesterday can be taken again today.
 */
const takenToday = defineRunState('taken', () => ({ ids: [] as number[] }), 'day');
/** The first day of the run that the bundle no longer covers. */
const bundleState = defineRunState('bundle', () => ({ until: 0 }));

/**
 * `until` is exclusive: bought on day 2 it becomes 5, and the bundle covers days 2, 3 and 4.
 */
const hasBundle = (run: Run) => run.day < bundleState(run).until;

/**
 * The taken ids are looked at first, or a covered pack could be claimed again and again. Of the
 * others, `done` means free to claim now and `running` means that it has to be paid for.
 */
function stateOf(run: Run, packId: number): TaskState {
  if (takenToday(run).ids.includes(packId)) return TaskState.claimed;
  return PRICES[packId - 1] === 0 || hasBundle(run) ? TaskState.done : TaskState.running;
}

/** Who has paid for a single pack today is not offered the bundle, which would hold it again. */
function bundleStateOf(run: Run): BundleState {
  if (hasBundle(run)) return BundleState.running;
  // The free pack has price 0 and doesn't count here, so taking it leaves the bundle for sale.
  return takenToday(run).ids.some(packId => PRICES[packId - 1]! > 0) ? BundleState.hidden : BundleState.forSale;
}

/**
 * `rewards` needs one entry for each price, in the same order, because `packId - 1` is the index
 * into both.
 */
function defineDailyGifts(id: ActivityId, name: string, rewards: Reward[][], bonus: Reward[]): void {
  const packIds = PRICES.map((_, index) => index + 1);
  const claimable = (run: Run) => packIds.filter(packId => stateOf(run, packId) === TaskState.done);
  const takePacks = (run: Run, ids: number[]) => {
    takenToday(run).ids.push(...ids);
    return give(run.account, heaped(ids.flatMap(packId => rewards[packId - 1]!)));
  };
  const offers = PRICES.map((price, index) => {
    // A pack that the bundle covers is `done`, not `running`, so it can't be paid for on top.
    const check = (run: Run) => demand(stateOf(run, index + 1) === TaskState.running, '今天已经买过了');
    return price
      ? sell(id, index + 1, { name: `${price}元${name}`, price, check, grant: run => takePacks(run, [index + 1]) })
      : null;
  });
  const bundle = sell(id, BUNDLE.id, {
    name: `${name}打包`,
    price: BUNDLE.price,
    check: run => demand(bundleStateOf(run) === BundleState.forSale, '现在不能打包购买'),
    grant(run) {
      // Counts from the day of the grant, which is itself the first of the three days.
      bundleState(run).until = run.day + BUNDLE.days;
      return give(run.account, bonus);
    },
  });

  defineActivity(id, {
    // `cd` is the time left until the bundle's last day ends. Ten hours into day 3 with `until` at
    // 5 it is two days less ten hours, or 38 hours. Without a bundle the sum is negative and
    // becomes 0.
    info: run => ({
      list: [
        ...packIds.map((packId, index) => ({
          id: packId,
          reward: shown(run, rewards[index]!),
          cost: PRICES[index],
          state: stateOf(run, packId),
          payType: offers[index] ? PayType.money : PayType.diamonds,
          payInfo: offers[index],
          discount: DISCOUNTS[index],
        })),
        {
          id: BUNDLE.id,
          reward: shown(run, bonus),
          cost: BUNDLE.price,
          state: bundleStateOf(run),
          payType: PayType.money,
          payInfo: bundle,
          discount: 0,
          cd: Math.max(0, dayStart(run.now) + (bundleState(run).until - run.day) * DAY - run.now),
        },
      ],
    }),
    hasTip: run => claimable(run).length > 0,
    getReward(run, param) {
      // '0' asks for every claimable pack at once. A missing or non-numeric param turns into NaN,
      // equals no id and ends in the refusal below.
      const ids = claimable(run).filter(packId => param === '0' || packId === Number(param));
      demand(ids.length > 0, '没有可领取的奖励');
      return takePacks(run, ids);
    },
  });
}

defineDailyGifts(
  ActivityId.DailyGift,
  '每日礼包',
  [
    things({ icon_diam: 20, icon_money: 20_000 }),
    things({ icon_diam: 60, icon_draw: 2 }),
    things({ icon_diam: 120, icon_draw: 5 }),
    things({ icon_diam: 300, icon_greatdraw: 3 }),
  ],
  things({ icon_greatdraw: 2 }),
);

defineDailyGifts(
  ActivityId.EquipSupply,
  '装备补给',
  [
    things({ item_polish: 10, icon_equipdraw01: 1 }),
    things({ icon_diam: 60, icon_equipdraw02: 1 }),
    things({ icon_diam: 120, icon_equipdraw02: 3 }),
    things({ icon_diam: 300, icon_equipdraw03: 2 }),
  ],
  things({ icon_equipdraw03: 2 }),
);
