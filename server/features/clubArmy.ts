/*
 * Runs a ladder of 24 teams in four regions, to be beaten one after another. createMatch checks
 * that the army is open and starts a match with its id as context; when the match ends, the
 * armyMatch handler takes that id, gives the reward for a first win and records the best points.
 * Those records decide which army opens next, and the points count towards the score goals. A
 * match left unfinished is settled before a page or a new match reads this state.
 */
import { countries } from '../../content/catalogue/countries';
import { itemReward } from '../../content/catalogue/rewards';
import { ArmyState, FIRST_REGION } from '../../src/names/competitions/clubArmy';
import { FuncId } from '../../src/names/FuncId';
import { BattleType, Outcome } from '../../src/names/match/battle';
import { TaskState } from '../../src/names/TaskState';
import { BAD_ARGUMENT } from '../net/Arguments';
import { demand, refuse } from '../net/Refusal';
import { register } from '../net/registry';
import { botTeam } from '../world/bots/botTeam';
import { isFunctionOpen } from '../world/functions';
import { defineMatchKind, settleLeftMatch, startMatch } from '../world/match';
import type { Owner } from '../world/Owner';
import { armyPoints, bestArmyPoints } from '../world/progress/armyPoints';
import { counted } from '../world/progress/counters';
import { claimGoal, type GoalList, hasClaimable, listGoals } from '../world/progress/goals';
import { allowed, type Limit, left, use } from '../world/progress/limits';
import { give, showRewards } from '../world/rewards';
import { defineLineupKind, openLineup } from '../world/squad/formationRecords';
import { defineTip } from '../world/tips';

const REGIONS = [
  ['亚洲', 'th vn uz ir kr jp'],
  ['非洲', 'za tn gh eg ng ma'],
  ['美洲', 'ca mx co uy ar br'],
  ['欧洲', 'pl nl it de es fr'],
];

/** For a win, and for each goal of its margin up to so many. */
const POINTS = { win: 70, goal: 10, goals: 3 };
const SCORE_REWARDS = { aPage: 5, step: 100 };
/** Each region opens after so many more days on which the player was there. */
const DAYS_APART = 7;

const fights: Limit = { key: 'clubArmy', period: 'day', max: 5, refusal: '今日的挑战次数已用完' };

/**
 * Ids come from the order of REGIONS and of its codes, and the best points are kept by id, so a
 * new order would hand them to other armies. The regions open at login counts of 1, 8, 15 and 22,
 * and the third and sixth army of each also give icon_diam.
 */
const armies = REGIONS.flatMap(([, codes], region) =>
  codes.split(' ').map((code, place) => ({
    id: (FIRST_REGION + region) * 100 + place + 1,
    region,
    name: `${countries.find(country => country.code === code)?.name}联队`,
    pic: `cnt_${code}`,
    openDay: 1 + region * DAYS_APART,
    reward: [itemReward('icon_union', 100 * (region + 1)), ...(place % 3 === 2 ? [itemReward('icon_diam', 50)] : [])],
  })),
);

type Army = (typeof armies)[number];

/**
 * Twenty goals, five to a page, at 100 to 2,000 points. The five rewards repeat: goal 8 has index
 * 7 and gets the third, as 7 % 5 is 2.
 */
const scoreRewards: GoalList = {
  key: 'clubArmy',
  period: 'ever',
  goals: Array.from({ length: REGIONS.length * SCORE_REWARDS.aPage }, (_, i) => ({
    id: i + 1,
    intro: '积分奖励',
    progress: armyPoints,
    target: (i + 1) * SCORE_REWARDS.step,
    reward: [
      [
        itemReward('box_silver', 2),
        itemReward('icon_diam', 100),
        itemReward('icon_draw', 3),
        itemReward('box_choose', 2),
        itemReward('box_gold', 2),
      ][i % SCORE_REWARDS.aPage],
    ],
  })),
};

const armyOf = (id: number): Army => armies.find(army => army.id === id) ?? refuse('没有这个对手');
/**
 * A win writes the army's entry, so its presence alone tells that the army was beaten.
 */
const isBeaten = (owner: Owner, { id }: Army) => id in bestArmyPoints(owner);
/**
 * Each army asks for a tenth more than the one before: 32,000, 35,200, 38,720 and so on, across
 * the regions.
 */
const teamOf = (army: Army) => ({
  ...botTeam(`army ${army.id}`, Math.round(32_000 * 1.1 ** armies.indexOf(army))),
  name: army.name,
  badge: army.pic,
});

function stateOf(owner: Owner, army: Army): ArmyState {
  if (counted(owner, 'login') < army.openDay) return ArmyState.later;
  // The chain runs across regions: the first army of a region needs the last of the region before.
  // A beaten army stays open, so it can be fought again for more points.
  const before = armies[armies.indexOf(army) - 1];
  return !before || isBeaten(owner, before) ? ArmyState.open : ArmyState.unreached;
}

// Without a page, that of the first army that is not beaten.
register('clubArmy@getPowerInfo', ({ account, args }) => {
  settleLeftMatch(account);
  const maxPowerId = FIRST_REGION + REGIONS.length - 1;
  const next = armies.find(army => !isBeaten(account, army));
  const id = args.int('powerId', { max: maxPowerId }) || (next ? FIRST_REGION + next.region : maxPowerId);
  const region = id - FIRST_REGION;
  demand(region >= 0, BAD_ARGUMENT);
  const shownArmy = (army: Army) => ({
    ...army,
    passPoint: POINTS.win,
    scorePoint: POINTS.goal,
    reward: showRewards(account, army.reward),
    rewardState: isBeaten(account, army) ? TaskState.claimed : TaskState.done,
    state: stateOf(account, army),
  });
  // A page shows the five score goals that match its region's index: region 1 gets ids 6 to 10.
  return {
    id,
    name: REGIONS[region][0],
    prePowerId: region ? id - 1 : 0,
    maxPowerId,
    fightTimes: left(account, fights),
    maxFightTimes: allowed(account, fights),
    point: armyPoints(account),
    armyList: armies.filter(army => army.region === region).map(shownArmy),
    pointRewardList: listGoals(account, scoreRewards)
      .slice(region * SCORE_REWARDS.aPage, (region + 1) * SCORE_REWARDS.aPage)
      .map(({ id, state, reward, request }) => ({ id, state, reward, point: request.target })),
  };
});

register('clubArmy@getPointReward', ({ account, args }) => ({
  reward: claimGoal(account, scoreRewards, args.int('id')),
}));

const armyMatch = defineMatchKind<{ armyId: number }>(BattleType.Hot, ({ world, fixture, context, outcome, score }) => {
  const account = world.account(fixture.host.id)!;
  const beforePoint = armyPoints(account);
  if (outcome !== Outcome.won) return { beforePoint, point: beforePoint };
  const army = armyOf(context.armyId);
  // A win by 5 to 1 counts 3 goals and so gives 70 + 30 = 100 points, the most for one army.
  const winScoreNum = Math.min(POINTS.goals, score[0] - score[1]);
  const winScorePoint = winScoreNum * POINTS.goal;
  // Must run before best is written: the new entry marks the army as beaten, and the reward for
  // the first win would then never be given.
  const reward = isBeaten(account, army) ? [] : give(account, army.reward);
  const best = bestArmyPoints(account);
  // A later win by less does not lower the points.
  best[army.id] = Math.max(best[army.id] ?? 0, POINTS.win + winScorePoint);
  return { armyPoint: POINTS.win, winScoreNum, winScorePoint, beforePoint, point: armyPoints(account), reward };
});

defineLineupKind(BattleType.Hot, (_account, armyId) => ({ opponent: teamOf(armyOf(Number(armyId))) }));

register('formation@getCbFormationInfo', ({ account, args }) =>
  openLineup(account, { type: BattleType.Hot, args: armyOf(args.int('armyId')).id }),
);

register('clubArmy@createMatch', ({ account, args }) => {
  const army = armyOf(args.int('armyId'));
  settleLeftMatch(account);
  demand(isFunctionOpen(account, FuncId.Hot), '该功能尚未开启');
  demand(stateOf(account, army) === ArmyState.open, '这个对手尚未解锁');
  // Charged after the checks above, so a request that they refuse costs no attempt.
  use(account, fights);
  return startMatch(account, armyMatch, { guest: teamOf(army), context: { armyId: army.id } });
});

defineTip('clubArmy', account => ({
  hasTips: isFunctionOpen(account, FuncId.Hot) && hasClaimable(account, scoreRewards),
}));
