/*
 * Builds two activities for each festival, a coach draw paid in the festival's ticket and an event
 * that hands those tickets out. In the draw the player first marks coaches, the marks are kept for
 * the run, and the prize pool is rebuilt from them for each request. The event turns a counted
 * deed into points on a track and adds daily tasks and packs. The two halves share only the
 * festival's record, above all its ticket.
 */
import { coachReward, itemReward } from '../../../../content/catalogue/rewards';
import { coaches } from '../../../../content/catalogue/squad/coaches';
import type { Candidate } from '../../../../src/activities/coachfestival/records';
import { ActivityId } from '../../../../src/names/activities/ActivityId';
import { ScoreClaim } from '../../../../src/names/activities/activity';
import { demand, refuse } from '../../../net/Refusal';
import {
  defineActivity,
  defineRunState,
  drawForTickets,
  Goals,
  oddsOf,
  PackShelf,
  pointTrack,
  type Run,
  type Step,
  task,
  things,
} from '../../../world/activities';
import type { Deed } from '../../../world/progress/counters';
import { countHeld, showReward } from '../../../world/rewards';
import { type Pool, untilPity } from '../../../world/trade/draws';

interface Festival {
  drawId: ActivityId;
  eventId: ActivityId;
  name: string;
  ticket: string;
  /** What brings the points of its track. */
  deed: Deed;
  /**
   * Without it the festival has the normal pool alone, and that pool takes the full share of both.
   */
  hasSeniors?: boolean;
}

/**
 * The last step of 1000 points thus takes 100 deeds.
 */
const POINTS_EACH = 10;
const PITY = { every: 50, quality: 5 };
/**
 * Takes the first coaches of a quality in catalogue order, so reordering the catalogue changes who
 * is on offer. It returns fewer than asked when the catalogue runs short.
 */
const idsOf = (wanted: number, count: number) =>
  coaches
    .filter(({ quality }) => quality === wanted)
    .slice(0, count)
    .map(({ coachId }) => coachId);
/** The normal pool and the senior one. */
const POOLS = [
  { offered: idsOf(5, 12), most: 2, percent: 1.6 },
  { offered: idsOf(6, 6), most: 1, percent: 0.4 },
];
/** The classes below the marked coaches; the last takes what is left of a hundred percent. */
const OTHERS = [
  { percent: 6, rewards: idsOf(4, 12).map(coachReward) },
  { percent: 22, rewards: things({ item_license: 1, box_silver: 2, item_playbook: 5 }) },
  { percent: 70, rewards: things({ icon_coachexp: 1500, icon_money: 30_000 }) },
];
/**
 * Equals the 1.6 and 0.4 of the two pools and fills up the 98 percent of the other classes.
 * Changing one of these numbers means adjusting the rest.
 */
const COACHES_PERCENT = 2;

/**
 * There is one list for each entry of POOLS, even in a festival without seniors, where the second
 * list simply stays empty.
 */
const marks = defineRunState('marks', () => ({ byPool: POOLS.map((): number[] => []) }));

function defineDraw({ drawId, ticket: pic, hasSeniors }: Festival): void {
  const ticket = itemReward(pic, 1);
  const pools = hasSeniors ? POOLS : [{ ...POOLS[0], percent: COACHES_PERCENT }];
  // A class shares its percentage evenly among its rewards: two marked normal coaches at 1.6
  // percent weigh 0.8 each. A pool without marks adds no prizes at all, which is why getReward
  // insists on full marks before it draws.
  const poolOf = (run: Run): Pool => ({
    key: run.key('coaches'),
    deed: 'coachDrawn',
    pities: [PITY],
    prizes: [
      ...pools.map(({ percent }, kind) => ({ percent, rewards: marks(run).byPool[kind].map(coachReward) })),
      ...OTHERS,
    ].flatMap(({ percent, rewards }) => rewards.map(reward => ({ reward, weight: percent / rewards.length }))),
  });
  // Returns undefined for a pool the festival does not have, so seniorCoachList is then left
  // without a value.
  const listed = (run: Run, kind: number) =>
    pools[kind]?.offered.map(
      (id): Candidate => ({
        choose: marks(run).byPool[kind].includes(id),
        reward: [{ ...showReward(run.account, coachReward(id)), id }],
      }),
    );

  defineActivity(drawId, {
    info: run => ({
      itemOneCost: showReward(run.account, ticket),
      coachList: listed(run, 0),
      seniorCoachList: listed(run, 1),
      redLeftTimes: untilPity(run.account, poolOf(run), PITY),
    }),
    hasTip: run => countHeld(run.account, ticket) > 0,
    chooseCoach(run, kind, text) {
      const { offered, most } = pools[kind] ?? refuse('没有这个卡池');
      // Empty pieces are dropped, so an empty text clears the marks. The set removes repeats,
      // otherwise one coach named twice could fill both places of the normal pool. Text that is no
      // number becomes NaN, which is not among the offered ids and is refused below.
      const ids = [...new Set(text.split(',').filter(Boolean).map(Number))];
      // Fewer marks than the pool allows may be saved here. Only the draw itself asks for the
      // exact number.
      demand(ids.length <= most && ids.every(id => offered.includes(id)), '心愿教练的选择有误');
      marks(run).byPool[kind] = ids;
      return {};
    },
    getReward(run, times) {
      // Every pool must be full, the senior one included where there is one, so that each class
      // has prizes to carry its percentage.
      demand(
        pools.every(({ most }, kind) => marks(run).byPool[kind].length === most),
        '请先选满心愿教练',
      );
      return drawForTickets(run, poolOf(run), ticket, Number(times));
    },
    // Both coach pools appear as one class of 2 percent, so the answer has the same shape with or
    // without seniors.
    getProb: () => ({
      coachProbInfo: {
        collections: oddsOf([COACHES_PERCENT, ...OTHERS.map(({ percent }) => percent)]),
      },
    }),
  });
}

function defineEvent({ eventId, name, ticket, deed }: Festival): void {
  const tickets = (num: number, more: Record<string, number> = {}) => things({ [ticket]: num, ...more });
  // The first step gives 2 tickets and 1000 experience at 50 points, the sixth gives 7 tickets and
  // 14,000 experience at 700. The last step breaks the pattern and is written out.
  const track = pointTrack('points', run => POINTS_EACH * run.counted(deed), [
    ...[50, 100, 200, 350, 500, 700].map(
      (target, index): Step => [target, tickets(2 + index, { icon_coachexp: 20 * target })],
    ),
    [1000, things({ box_choose: 3, [ticket]: 10 })],
  ]);
  const tasks = new Goals(
    'tasks',
    [
      task('login', 1, tickets(1)),
      task('matchWon', 3, tickets(1)),
      task('spent:energy', 60, tickets(1)),
      task('playerDrawn', 5, tickets(2)),
    ],
    'day',
  );
  const shelf = new PackShelf(
    eventId,
    [
      { id: 1, name: `${name}赠礼`, price: 'free', per: 'day', reward: tickets(1) },
      { id: 2, name: `${name}特惠`, price: { diam: 500 }, per: 'day', discount: 50, reward: tickets(5) },
      {
        id: 3,
        name: `${name}礼包`,
        price: { money: 30 },
        max: 4,
        discount: 40,
        reward: tickets(10, { icon_diam: 300 }),
      },
      {
        id: 4,
        name: `${name}豪礼`,
        price: { money: 98 },
        max: 5,
        discount: 50,
        reward: tickets(30, { icon_diam: 980 }),
      },
    ],
    { grandPrize: { purchases: 7, reward: tickets(50) } },
  );

  defineActivity(eventId, {
    info: run => ({ ...shelf.linked(run), processTaskList: track.list(run), taskList: tasks.list(run) }),
    hasTip: run => track.hasClaimable(run) || tasks.hasClaimable(run),
    // One command serves two lists: the value for levels claims from the track, and any other
    // value claims from the daily tasks.
    getReward: (run, param) => (Number(param) === ScoreClaim.levels ? track : tasks).claimAll(run),
    owed: track.settleDue,
    buyDiamGift: shelf.buy,
  });
}

// The first festival scores the same deed that the draw pools name, coachDrawn, whereas the second
// scores equipment draws.
for (const festival of [
  {
    drawId: ActivityId.WuYiCoach,
    eventId: ActivityId.WuYi,
    name: '游学',
    ticket: 'icon_chuanpiao',
    deed: 'coachDrawn',
    hasSeniors: true,
  },
  {
    drawId: ActivityId.YuanxiaoDrop,
    eventId: ActivityId.Yuanxiao,
    name: '元宵',
    ticket: 'icon_tangyuan',
    deed: 'equipmentDrawn',
  },
] satisfies Festival[]) {
  defineDraw(festival);
  defineEvent(festival);
}
