/*
 * Runs two activities whose rewards follow what the player has built up. In the first he collects
 * national kits, by paying or with one free pick, and the number he owns opens milestones. In the
 * second the stars of his lineup open levels, each with a free reward and a pack for money beside
 * it. Progress is read from the account each time rather than stored; what is stored here is
 * whether the free pick is used.
 */
import { kitNations } from '../../../../content/catalogue/kits';
import { nationalKitReward } from '../../../../content/catalogue/looks';
import type { Reward } from '../../../../content/catalogue/rewards';
import { ActivityId } from '../../../../src/names/activities/ActivityId';
import { demand, refuse } from '../../../net/Refusal';
import {
  defineActivity,
  defineRunState,
  Goals,
  PackShelf,
  type Run,
  sell,
  shown,
  steps,
  things,
} from '../../../world/activities';
import { countHeld, give } from '../../../world/rewards';
import { lineupOf } from '../../../world/squad/lineups';
import { cardOf } from '../../../world/squad/roster';

const KIT_PRICE = 30;
const KIT_OWNED = '已经拥有这套队服了';

const ownsKit = (run: Run, kit: Reward) => countHeld(run.account, kit) > 0;

/**
 * `id` is the place in the list, starting at 1, by which the window picks a kit. The sale itself
 * goes by the nation's code.
 */
const nationalKits = kitNations.map(({ code }, index) => {
  const kit = nationalKitReward(code);
  const check = (run: Run) => demand(!ownsKit(run, kit), KIT_OWNED);
  const grant = (run: Run) => give(run.account, [kit]);
  const payInfo = sell(ActivityId.BaQiangRongYao, code, { name: kit.name, price: KIT_PRICE, check, grant });
  return { id: index + 1, kit, payInfo };
});

/**
 * Counts the kits held, whichever way they came, so the free pick moves the milestones on just as
 * a purchase does.
 */
const kitsOwned = (run: Run) => nationalKits.filter(({ kit }) => ownsKit(run, kit)).length;
const freePick = defineRunState('pick', () => ({ isTaken: false }));
/**
 * With every kit owned there is nothing left to pick, so the pick lapses even if it wasn't used.
 */
const hasFreePick = (run: Run) => !freePick(run).isTaken && kitsOwned(run) < nationalKits.length;

const kitMilestones = new Goals(
  'milestones',
  steps(kitsOwned, [
    [1, things({ icon_diam: 100 })],
    [2, things({ icon_draw: 5 })],
    [4, things({ icon_greatdraw: 3 })],
    [6, things({ box_gold: 2 })],
    [8, things({ piece_any5: 20 })],
  ]),
);

/**
 * The demands come before the flag is set, so choosing a kit that is already owned doesn't use up
 * the free pick.
 */
function pickKit(run: Run, packId: number) {
  const { kit } = nationalKits[packId - 1] ?? refuse('该礼包不存在');
  demand(hasFreePick(run), '免费机会已经用过了');
  demand(!ownsKit(run, kit), KIT_OWNED);
  freePick(run).isTaken = true;
  return give(run.account, [kit]);
}

defineActivity(ActivityId.BaQiangRongYao, {
  // `state` is 0 while the free pick is open and 1 afterwards.
  info: run => ({
    state: Number(!hasFreePick(run)),
    processTaskList: kitMilestones.list(run),
    packList: nationalKits.map(({ id, kit, payInfo }) => ({
      id,
      payInfo,
      reward: shown(run, [kit]),
      cost: KIT_PRICE,
      max: 1,
      buyTimes: Number(ownsKit(run, kit)),
    })),
  }),
  hasTip: run => hasFreePick(run) || kitMilestones.hasClaimable(run),
  leavesDotToList: true,
  // One request serves two purposes: a number other than 0 picks that kit, while 0, nothing or
  // text that is no number claims the milestones.
  getReward: (run, param) => (Number(param) ? pickKit(run, Number(param)) : kitMilestones.claimAll(run)),
  owed: kitMilestones.settleDue,
});

/**
 * Belongs to STAR_PRICES by index. A step added to one list needs its price in the other.
 */
const STAR_STEPS = [5, 10, 15, 20, 25, 30, 35, 40, 48, 55];
const STAR_PRICES = [6, 6, 18, 18, 30, 30, 68, 68, 128, 128];

/**
 * Empty places in the lineup have no card and add 0.
 */
const teamStars = ({ account }: Run) =>
  lineupOf(account).ids.reduce((sum, id) => sum + (id ? cardOf(account, id).star : 0), 0);

/**
 * Four diamonds for each star of the step: the step at 48 stars gives 192.
 */
const starLevels = new Goals(
  'stars',
  steps(
    teamStars,
    STAR_STEPS.map(stars => [stars, things({ icon_diam: stars * 4 })]),
  ),
);

/**
 * Draws are a third of the price, rounded up, and the pieces equal the price: for 68 that is 23
 * draws and 68 pieces.
 */
const starPacks = new PackShelf(
  ActivityId.QiuDuiChongXin,
  STAR_STEPS.map((stars, index) => ({
    id: index + 1,
    name: `${stars}星礼包`,
    price: { money: STAR_PRICES[index]! },
    reward: things({ icon_draw: Math.ceil(STAR_PRICES[index]! / 3), piece_any4: STAR_PRICES[index]! }),
    // Stars can fall when the lineup changes. A level that has been claimed keeps its pack open;
    // the claimed ids start at 1, hence `index + 1`.
    opens: run => teamStars(run) >= stars || starLevels.claimed(run).includes(index + 1),
  })),
);

defineActivity(ActivityId.QiuDuiChongXin, {
  info(run) {
    // Packs and levels are both made from STAR_STEPS in the same order, so the index joins them.
    const packs = starPacks.list(run);
    const orderList = starLevels.list(run).map(({ state, reward, request }, index) => {
      const { reward: packReward, max, buyTimes, cost, payInfo } = packs[index]!;
      return {
        star: request.target,
        lock: state + 1,
        baseReward: reward,
        packReward,
        max,
        buyTimes,
        cost,
        payInfo: payInfo!,
      };
    });
    return { totalStar: teamStars(run), orderList };
  },
  hasTip: starLevels.hasClaimable,
  leavesDotToList: true,
  getReward: starLevels.claimAll,
  owed: starLevels.settleDue,
});
