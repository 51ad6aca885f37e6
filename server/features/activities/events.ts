import { avatarReward } from '../../../content/catalogue/looks';
import { nthPlayer } from '../../../content/catalogue/players';
import { playerReward, type Reward } from '../../../content/catalogue/rewards';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { ScoreClaim } from '../../../src/names/activities/activity';
import {
  defineActivity,
  Goals,
  PackShelf,
  Pass,
  pointTrack,
  type Run,
  type ScoredTask,
  scoredTasks,
  settleDueIn,
  shown,
  steps,
  task,
  things,
  trackOf,
} from '../../world/activities';
import { linkedShelf } from './offers/packs';

const tasksFor = (measure: string, rows: ScoredTask[]) => new Goals('tasks', scoredTasks(measure, 200, rows));

/** Tasks raise a score, whose levels give more and more of one item, and in the end a prize. */
function defineScoreEvent(
  id: ActivityId.CQZX | ActivityId.EquipGo,
  pic: string,
  prize: Reward,
  rows: ScoredTask[],
): void {
  const tasks = tasksFor('积分', rows);
  const lower = [1, 2, 3, 4, 5, 6, 7].map(n => things({ [pic]: n, icon_diam: 30 * n }));
  const rewards = [...lower, [prize, ...things({ icon_diam: 500 })]];
  const levels = pointTrack(
    'levels',
    tasks.points,
    rewards.map((reward, index) => [100 * (index + 1), reward]),
  );
  const shelf = linkedShelf(id, pic, things({ piece_any5: 20 }));
  defineActivity(id, {
    info: run => ({
      ...shelf.linked(run),
      taskList: tasks.list(run),
      processTaskList: levels.list(run),
    }),
    hasTip: run => tasks.hasClaimable(run) || levels.hasClaimable(run),
    getReward: (run, param) => (Number(param) === ScoreClaim.levels ? levels : tasks).claimAll(run),
    owed: settleDueIn(tasks, levels),
    buyDiamGift: shelf.buy,
  });
}

defineScoreEvent(ActivityId.CQZX, 'icon_draw', avatarReward('ride_ufo'), [
  ['matchWon', 10, 100],
  ['matchWon', 40, 150],
  ['goalScored', 60, 100],
  ['playerDrawn', 30, 150],
  ['playerStarUp', 3, 100],
  ['arenaPlayed', 15, 100],
  ['login', 5, 100],
  ['spent:diam', 2000, 100],
]);

defineScoreEvent(ActivityId.EquipGo, 'icon_equipdraw02', things({ icon_equipdraw03: 10 })[0]!, [
  ['equipmentDrawn', 10, 100],
  ['equipmentDrawn', 30, 150],
  ['equipmentDrawn', 60, 150],
  ['equipmentDrawn', 100, 200],
  ['equipmentLevelUp', 20, 100],
  ['equipmentLevelUp', 60, 100],
  ['login', 5, 100],
]);

const DRAWS_A_ROUND = [10, 20, 30];

const roundRewards = [
  things({ icon_draw: 5, icon_diam: 100 }),
  things({ icon_draw: 5, piece_any4: 10, icon_diam: 150 }),
  things({ icon_greatdraw: 2, item_star: 5, icon_diam: 200 }),
  things({ icon_greatdraw: 3, box_gold: 1, icon_diam: 300 }),
  things({ piece_any5: 20, item_cup: 2, icon_diam: 500 }),
];

const roundTasks = roundRewards.map((_, index) => {
  const progress = (run: Run) => Math.max(0, run.counted('playerDrawn') - index * DRAWS_A_ROUND.at(-1)!);
  const goals = DRAWS_A_ROUND.map(draws => ({
    ...task('playerDrawn', draws, things({ icon_diam: draws * 2 })),
    progress,
  }));
  return new Goals(`round${index + 1}`, goals);
});

const rounds = new Goals(
  'rounds',
  steps(
    run => roundTasks.filter(tasks => tasks.isAllClaimed(run)).length,
    roundRewards.map((reward, index) => [index + 1, reward]),
  ),
);

const tasksOfRound = (run: Run) => roundTasks[rounds.current(run) - 1]!;

const rushPacks = new PackShelf(ActivityId.droprush, [
  { id: 1, name: '每日冲刺礼', price: 'free', per: 'day', reward: things({ icon_draw: 1 }) },
  { id: 2, name: '钻石卷轴包', price: { diam: 600 }, max: 3, discount: 60, reward: things({ icon_draw: 5 }) },
  { id: 3, name: '金砖卷轴包', price: { brick: 120 }, max: 3, reward: things({ icon_greatdraw: 2, icon_draw: 2 }) },
  {
    id: 4,
    name: '冲刺加速包',
    price: { money: 30 },
    max: 2,
    discount: 40,
    reward: things({ icon_draw: 10, icon_diam: 300 }),
  },
  {
    id: 5,
    name: '冲刺豪华包',
    price: { money: 128 },
    discount: 50,
    reward: things({ icon_draw: 30, icon_greatdraw: 5, icon_diam: 1280 }),
  },
]);

defineActivity(ActivityId.droprush, {
  info: run => ({
    round: rounds.current(run),
    maxRound: roundRewards.length,
    rewardState: Number(rounds.isAllClaimed(run)),
    roundReward: roundRewards.map((reward, index) => ({ round: index + 1, reward: shown(run, reward) })),
    taskList: tasksOfRound(run).list(run),
    packList: rushPacks.list(run),
  }),
  hasTip: run => tasksOfRound(run).hasClaimable(run) || rushPacks.hasFree(run),
  getReward: (run, param) =>
    Number(param) ? tasksOfRound(run).claim(run, Number(param)) : { bigReward: rounds.claim(run, rounds.current(run)) },
  buyDiamGift: rushPacks.buy,
  owed: run => [...tasksOfRound(run).settleDue(run), ...rounds.settleDue(run)],
});

const EMPRESS_LEVELS = 20;

defineActivity(
  ActivityId.Empress,
  new Pass(ActivityId.Empress, {
    name: '女王战令',
    levels: EMPRESS_LEVELS,
    needExp: 100,
    exp: run => 5 * run.counted('matchPlayed'),
    low: trackOf({ icon_money: 40_000, icon_energy: 30, icon_draw: 1, icon_diam: 40 }, { 10: avatarReward('face_6') }),
    mid: {
      price: 30,
      reward: trackOf(
        { icon_diam: 60, icon_draw: 2, item_star: 2 },
        { 5: avatarReward('hair_12'), 12: avatarReward('pants_12_l'), [EMPRESS_LEVELS]: avatarReward('clothes_12_l') },
      ),
    },
    high: {
      price: 98,
      reward: trackOf(
        { icon_diam: 150, icon_greatdraw: 1, piece_any5: 5 },
        { [EMPRESS_LEVELS]: playerReward(nthPlayer(5, 2, 0).memberId) },
      ),
    },
    tasks: tasksFor('经验', [
      ['login', 2, 200],
      ['login', 5, 300],
      ['matchWon', 25, 300],
      ['playerDrawn', 20, 300],
      ['spent:energy', 500, 300],
      ['arenaPlayed', 15, 300],
    ]),
  }),
);
