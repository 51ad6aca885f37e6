/*
 * Offers draws for pieces of great members in two kinds, a featured one inside an activity and a
 * custom one behind the greatCardShop commands. Both use the same ticket, odds and daily limit,
 * but each has its own pool key, draw count and reward track, made by drawsOf. The featured member
 * follows from the start of the run, while the custom one must be chosen before drawing and is
 * kept on the account. The custom side and the shop build a Run of their own, so they can use the
 * activity helpers while no activity is open.
 */
import { greatPieceReward, itemReward } from '../../../../content/catalogue/rewards';
import { type GreatMember, greatMembers } from '../../../../content/catalogue/squad/greatMembers';
import type { MemberDraw } from '../../../../src/activities/fame/records';
import { ActivityId } from '../../../../src/names/activities/ActivityId';
import { FuncId } from '../../../../src/names/FuncId';
import { AdType } from '../../../../src/names/hosts/AdType';
import { NOT_OWNED } from '../../../../src/names/squad/growth';
import { demand } from '../../../net/Refusal';
import { register } from '../../../net/registry';
import type { Account } from '../../../world/Account';
import {
  defineActivity,
  defineRunState,
  drawForTickets,
  oddsOf,
  PackShelf,
  pointTrack,
  Run,
  runOf,
  type Step,
  things,
} from '../../../world/activities';
import { dayNumber } from '../../../world/days';
import { demandOpen, isFunctionOpen } from '../../../world/functions';
import { defineSlice } from '../../../world/Owner';
import { type Limit, use, used } from '../../../world/progress/limits';
import { countHeld, showReward } from '../../../world/rewards';
import { legendOf, MAX_LEGEND_STAR, piecesAt, progressWith } from '../../../world/squad/greatMembers';
import { type Period, spanOf } from '../../../world/time/periods';
import { defineTip } from '../../../world/tips';
import { type Pool, untilPity } from '../../../world/trade/draws';

const TICKET = itemReward('icon_greatdraw', 1);
const MATERIALS = things({ icon_greatrefine: 2, icon_refinelock: 1, icon_greatempower: 2, icon_memberexp: 20_000 });
/** The first three classes of results; the fourth are materials. */
const PIECES = [
  { num: 30, quality: 6, percent: 1.5 },
  { num: 5, quality: 5, percent: 8.5 },
  { num: 1, quality: 4, percent: 40 },
];
/**
 * Together with the 1.5, 8.5 and 40 of the pieces this makes 100, and the odds shown to players
 * use the same numbers.
 */
const MATERIALS_PERCENT = 50;
const PITY = { every: 60, quality: 6 };
const DRAWS_A_DAY = 200;
/**
 * Both kinds of draw use up this one limit, so the 200 draws a day are shared between them.
 */
const DAILY: Limit = { key: 'legendDraws', period: 'day', max: DRAWS_A_DAY, refusal: '今日的招募次数已用完' };

/**
 * The values become part of the pool keys and of the names of run states, so renaming one would
 * point at different state.
 */
type Kind = 'featured' | 'custom';

/**
 * The key names the kind but not the member, so whatever is kept under it carries over when the
 * member changes. The quality is written onto each piece reward, since the pity is stated in terms
 * of quality. The materials split their 50 percent evenly, 12.5 for each of four.
 */
const poolOf = (kind: Kind, { id }: GreatMember): Pool => ({
  key: `legends ${kind}`,
  deed: 'legendDrawn',
  pities: [PITY],
  prizes: [
    ...PIECES.map(({ num, quality, percent }) => ({
      reward: { ...greatPieceReward(id, num), quality },
      weight: percent,
    })),
    ...MATERIALS.map(reward => ({ reward, weight: MATERIALS_PERCENT / MATERIALS.length })),
  ],
});

function memberDraw(account: Account, kind: Kind, legend: GreatMember): MemberDraw {
  const { id, name, pic, type } = legend;
  const { star, pieces } = progressWith(account, id);
  // A member not owned is shown with no stars, and have tells the two cases apart. The pieces
  // needed are looked up with the unclamped star, so that not owned stays distinct from owned at
  // star 0.
  const own = { star: Math.max(0, star), have: star > NOT_OWNED, bagItemNum: pieces, piece: piecesAt(star) };
  return {
    superCard: { greatMemberId: id, name, pic, type, maxStar: MAX_LEGEND_STAR, ...own },
    dayDrawTimes: used(account, DAILY),
    maxDayDrawTimes: DRAWS_A_DAY,
    yellowLeftTimes: untilPity(account, poolOf(kind, legend), PITY),
  };
}

function drawsOf(kind: Kind) {
  const made = defineRunState(`${kind} draws`, () => ({ times: 0 }));
  // Rewards alternate by position. The steps at 10, 40, 90 and 160 draws give 5, 7, 9 and 11
  // refining items, and those at 20, 60, 120 and 200 give 2, 4, 6 and 8 tickets.
  const rows = [10, 20, 40, 60, 90, 120, 160, 200].map(
    (target, index): Step => [
      target,
      things(index % 2 ? { icon_greatdraw: 1 + index } : { icon_greatrefine: 5 + index }),
    ],
  );
  const call = (run: Run, legend: GreatMember, times: number) => {
    const reward = drawForTickets(run, poolOf(kind, legend), TICKET, times);
    use(run.account, DAILY, times);
    // The track needs a count of its own, because both kinds name the same deed in their pools and
    // the deed could not tell them apart.
    made(run).times += times;
    return reward;
  };
  return { made, call, track: pointTrack(`${kind} steps`, run => made(run).times, rows) };
}

const [featured, custom] = [drawsOf('featured'), drawsOf('custom')];
/**
 * Moves on by one member for every seven days and wraps around at the end of the list. It depends
 * on the start of the run and not on the current time, so the member cannot change in the middle
 * of a run.
 */
const featuredMember = ({ span }: Run) => greatMembers[Math.floor(dayNumber(span.start) / 7) % greatMembers.length];

defineActivity(ActivityId.mrt_card, {
  info: run => ({
    ...memberDraw(run.account, 'featured', featuredMember(run)),
    taskList: featured.track.list(run),
    drawTimes: featured.made(run).times,
  }),
  hasTip: featured.track.hasClaimable,
  leavesDotToList: true,
  // The text '0' claims the steps, and any other value is taken as a number of draws.
  getReward: (run, times) =>
    times === '0' ? featured.track.claimAll(run) : featured.call(run, featuredMember(run), Number(times)),
  owed: featured.track.settleDue,
});

/**
 * Kept on the account instead of a run, so the choice survives from one season's round to the
 * next.
 */
const choice = defineSlice('legendChoice', () => ({ id: 0, hasLooked: false }));

/** The custom draw and the shop go on without the activity, in rounds of their own. */
function roundOf(account: Account, period: Period): Run {
  demandOpen(account, FuncId.MingRenTang);
  // The span is that of the season or week around the current time, so the round changes by itself
  // when the period does.
  return new Run(ActivityId.mrt_card, account, spanOf(period, account.world.clock.now()));
}
const customRound = (account: Account) => roundOf(account, 'season');
/**
 * While the activity is open the shop uses its run, and otherwise a round of one week. Packs with
 * a maximum are therefore counted against whichever of the two applies.
 */
const shopRound = (account: Account) => runOf(account, ActivityId.mrt_card) ?? roundOf(account, 'week');

const shop = new PackShelf(
  ActivityId.mrt_card,
  [
    { id: 1, name: '每日赠礼', price: 'free', per: 'day', reward: things({ icon_greatrefine: 1 }) },
    { id: 2, name: '观赛赠礼', price: 'advert', per: 'day', reward: [TICKET] },
    { id: 3, name: '特惠卷轴', price: { diam: 150 }, per: 'day', discount: 50, reward: [TICKET] },
    { id: 4, name: '十连卷轴', price: { diam: 2700 }, max: 5, discount: 90, reward: things({ icon_greatdraw: 10 }) },
  ],
  { adType: AdType.Mingrentang_shop },
);

register('greatCardShop@getInfo', ({ account }) => ({
  itemOneCost: showReward(account, TICKET),
  typeInfo: greatMembers.map(legend => ({
    ...memberDraw(account, 'custom', legend),
    choose: legend.id === choice(account).id,
  })),
  taskList: custom.track.list(customRound(account)),
  taskLeftTime: customRound(account).leftTime,
}));

register('greatCardShop@call', ({ account, args }) => {
  const legend = legendOf(args.int('type'));
  // The member sent along must match the stored choice, so a window that still shows an earlier
  // choice cannot draw for the wrong member.
  demand(legend.id === choice(account).id, '请先选择名宿');
  return { reward: custom.call(customRound(account), legend, args.int('times')) };
});

register('greatCardShop@doneTask', ({ account, args }) => ({
  reward: custom.track.claim(customRound(account), args.int('id')),
}));

register('greatCardShop@getProp', () => ({
  collections: oddsOf([...PIECES.map(({ percent }) => percent), MATERIALS_PERCENT]),
}));

register('greatCardShop@chooseGreatMember', ({ account, args }) => {
  choice(account).id = legendOf(args.int('type')).id;
  return {};
});

register('greatCardShop@viewGreatMember', ({ account }) => {
  // Nothing here sets this back, so the call tip goes out for good after the first look.
  choice(account).hasLooked = true;
  return {};
});

register('greatCardShop@getShopInfo', ({ account }) => ({ shopInfo: shop.list(shopRound(account)) }));

register('greatCardShop@buy', ({ account, args }) => {
  // Called only for its check, as the value is not used: a purchase is always of exactly one pack.
  args.int('num', { min: 1, max: 1 });
  return { reward: shop.buy(shopRound(account), args.int('id')) };
});

defineTip('greatCardShop', account => {
  // This must be tested before shopRound, which can reach demandOpen and would then refuse instead
  // of giving a tip.
  const isOpen = isFunctionOpen(account, FuncId.MingRenTang);
  return {
    hasShopTips: isOpen && shop.hasFree(shopRound(account)),
    hasCallTips: isOpen && !choice(account).hasLooked,
    ticket: countHeld(account, TICKET),
  };
});
