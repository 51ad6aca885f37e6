import { countries } from '../../content/catalogue/countries';
import { playersOf } from '../../content/catalogue/players';
import { equipmentReward, itemReward, type Reward } from '../../content/catalogue/rewards';
import { skillsOfPlayer } from '../../content/catalogue/skills';
import { equipment } from '../../content/catalogue/squad/equipment';
import { jerseyNumbers } from '../../content/catalogue/squad/numberSkills';
import type { Difficulty } from '../../src/features/weekchallenge/records';
import { FuncId } from '../../src/names/FuncId';
import { AdType } from '../../src/names/hosts/AdType';
import { BattleType, Outcome } from '../../src/names/match/battle';
import { demand, refuse } from '../net/Refusal';
import { register } from '../net/registry';
import type { Account } from '../world/Account';
import { usualStrength } from '../world/bots/bots';
import { botTeam } from '../world/bots/botTeam';
import { pick, seeded, shuffled } from '../world/chance';
import { demandOpen, isFunctionOpen } from '../world/functions';
import { defineMatchKind, settleLeftMatch, startMatch } from '../world/match';
import { defineAdvert } from '../world/money/adverts';
import { defineSlice } from '../world/Owner';
import { playerOf } from '../world/player';
import { dailyAttempts, shownPrice } from '../world/progress/attempts';
import { count } from '../world/progress/counters';
import { bought, buyMany, type Limit, left, priceOfMany, use, used } from '../world/progress/limits';
import { give, showReward, showRewards } from '../world/rewards';
import { defineLineupKind, openLineup } from '../world/squad/formationRecords';
import type { Team, Terms } from '../world/squad/Team';
import { ownTeam } from '../world/squad/teams';
import { teamOn } from '../world/squad/terms';
import { spanOf, weekday } from '../world/time/periods';
import { defineTip } from '../world/tips';

/** Name, weekdays, the material that it pays, and the line whose skills it bars. */
const ROWS: [name: string, open: number[], material: string, barredLine?: number][] = [
  ['锋线风暴', [1, 4, 7], 'item_polish'],
  ['中场绞杀', [2, 5, 7], 'item_leather', 3],
  ['钢铁防线', [3, 6, 7], 'item_iron', 1],
  ['门神之战', [1, 3, 5], 'item_thread', 0],
  ['边路狂飙', [2, 4, 6], 'item_equipstar', 4],
  ['冠军试炼', [6, 7], 'item_star', 2],
];
/** The team level of each difficulty. */
const LEVELS = [15, 22, 30, 38, 46, 55, 65, 76, 88, 100];
const FREE_TIMES = 3;
const PRICES = [30, 50, 50, 80, 100];
const EQUIPMENT_CHANCE = 0.5;
const FIRST_WIN = [itemReward('icon_diam', 60), itemReward('icon_equipdraw01', 2)];

const challenges = ROWS.map(([name, open, material, line], index) => {
  const stars = line === undefined ? [] : playersOf(5, line).flatMap(({ memberId }) => skillsOfPlayer(memberId));
  const barredNumbers = line === undefined ? [] : shuffled(seeded(name), jerseyNumbers).slice(0, 2);
  return { powerId: index + 1, name, open, material, barredSkills: [...new Set(stars)].slice(0, 2), barredNumbers };
});

const armies = challenges.flatMap(challenge =>
  LEVELS.map((level, index) => {
    const armyId = 50_000 + 100 * challenge.powerId + index + 1;
    const random = seeded(armyId);
    const quality = Math.min(5, 2 + Math.floor(index / 3));
    const pieces = shuffled(
      random,
      equipment.filter(piece => piece.quality === quality),
    );
    return {
      armyId,
      challenge,
      level,
      difficulty: index + 1,
      country: pick(random, countries),
      sure: [itemReward('icon_money', 15_000 * (index + 1)), itemReward(challenge.material, 2 + index)],
      likely: pieces.slice(0, 4).map(({ id }) => equipmentReward(id)),
    };
  }),
);

type Army = (typeof armies)[number];

const advertTimes: Limit = { key: 'challengeAdverts', period: 'day', max: 2 };
const attempts = dailyAttempts('challenge', owner => FREE_TIMES + used(owner, advertTimes), PRICES);

/** By challenge: the highest difficulty that has been won. */
const progressOf = defineSlice<Record<number, number>>('challenges', ({ start }) =>
  Object.fromEntries(challenges.map(({ powerId }) => [powerId, start === 'veteran' ? 4 : 0])),
);

const armyOf = (armyId: number) => armies.find(army => army.armyId === armyId) ?? refuse('没有这项挑战');
const isWon = (account: Account, army: Army) => army.difficulty <= progressOf(account)[army.challenge.powerId];

/** Why it can't be played now. */
function obstacle(account: Account, { challenge, level, difficulty }: Army): string | undefined {
  if (!challenge.open.includes(weekday(account.world.clock.now()))) return '这项挑战今天不开放';
  if (playerOf(account).playerLv < level) return `球队等级达到${level}级开启`;
  return difficulty > progressOf(account)[challenge.powerId] + 1 ? '请先通过上一难度' : undefined;
}

function attempt(account: Account, armyId: number): Army {
  demandOpen(account, FuncId.WeekChallenge);
  settleLeftMatch(account);
  const army = armyOf(armyId);
  const reason = obstacle(account, army);
  if (reason) refuse(reason);
  use(account, attempts);
  return army;
}

function spoils(account: Account, { sure, likely }: Army): Reward[] {
  const { random } = account.world;
  count(account, 'challengeWon');
  return likely.length > 0 && random() < EQUIPMENT_CHANCE ? [...sure, pick(random, likely)] : sure;
}

const teamOfArmy = ({ armyId, level, country }: Army): Team => ({
  ...botTeam(`challenge ${armyId}`, usualStrength(level) * 0.9),
  name: `${country.name}队`,
});

const termsOf = ({ challenge: { barredSkills, barredNumbers } }: Army): Terms => ({
  barredSkills: barredSkills.map(({ id }) => id),
  barredNumbers: barredNumbers.map(({ skillId }) => skillId),
});

const challengeMatch = defineMatchKind<number>(BattleType.TiaoZhan, ({ world, fixture, outcome, context }) => {
  if (outcome !== Outcome.won) return { reward: [] };
  const [account, army] = [world.account(fixture.host.id)!, armyOf(context)];
  const first = isWon(account, army) ? [] : FIRST_WIN;
  if (first.length > 0) progressOf(account)[army.challenge.powerId] = army.difficulty;
  return { reward: give(account, [...first, ...spoils(account, army)]) };
});

function difficultyRecord(account: Account, army: Army): Difficulty {
  const show = (things: Reward[]) => showRewards(account, things);
  return {
    armyId: army.armyId,
    difficulty: army.difficulty,
    teamName: army.country.code,
    commReward: show(army.sure),
    equipReward: show(army.likely),
    firstReward: show(FIRST_WIN),
    isFirstPass: !isWon(account, army),
    state: obstacle(account, army) ? 0 : 1,
  };
}

register('power@getWeekPowerInfo', ({ account, world }) => {
  demandOpen(account, FuncId.WeekChallenge);
  settleLeftMatch(account);
  const now = world.clock.now();
  return {
    powerWeekList: challenges.map(({ powerId, name, open, material }) => ({
      powerId,
      name,
      open,
      dropIntro: `掉落装备、${itemReward(material, 1).name}`,
    })),
    dayWeek: weekday(now),
    nextUnlockLv: LEVELS.find(level => level > playerOf(account).playerLv) ?? -1,
    cd: spanOf(attempts.period, now).end - now,
    freeTimes: left(account, attempts),
    maxTimes: FREE_TIMES,
    buyTimes: bought(account, attempts),
    buyLimit: PRICES.length,
    buyCost: shownPrice(account, attempts),
  };
});

// The row ends one difficulty after the next one to win.
register('power@getWeekPower', ({ account, args }) => {
  const challenge = challenges[args.int('powerId', { min: 1, max: challenges.length }) - 1];
  const last = Math.max(3, progressOf(account)[challenge.powerId] + 2);
  return {
    info: `在常规时间内战胜对手|${challenge.barredNumbers.length > 0 ? '本挑战禁用部分技能' : '所有技能都可以使用'}`,
    armyWeekList: armies
      .filter(army => army.challenge === challenge && army.difficulty <= last)
      .map(army => difficultyRecord(account, army)),
    banSkillList: challenge.barredSkills.map(({ name }) => ({ name })),
    banNumberSkillList: challenge.barredNumbers.map(({ name }) => ({ name })),
    freeTimes: left(account, attempts),
  };
});

register('power@sweep', ({ account, args }) => {
  const army = attempt(account, args.int('armyId'));
  demand(isWon(account, army), '通关后才能扫荡');
  return { reward: give(account, spoils(account, army)) };
});

defineLineupKind(BattleType.TiaoZhan, (_account, armyId) => {
  const army = armyOf(Number(armyId));
  return { terms: termsOf(army), opponent: teamOfArmy(army) };
});

register('formation@getPWFormationInfo', ({ account, args }) =>
  openLineup(account, { type: BattleType.TiaoZhan, args: args.int('armyId') }),
);

register('power@createPowerWeekMatch', ({ account, args }) => {
  const army = attempt(account, args.int('armyId'));
  const plan = { host: teamOn(termsOf(army), ownTeam(account)), guest: teamOfArmy(army), context: army.armyId };
  return startMatch(account, challengeMatch, plan);
});

register('power@previewBuyTimes', ({ account, args }) => ({
  reward: [showReward(account, priceOfMany(account, attempts, args.int('num', { min: 1 })))],
}));

register('power@buyTimes', ({ account, args }) => {
  demandOpen(account, FuncId.WeekChallenge);
  buyMany(account, attempts, args.int('num', { min: 1 }));
  return {};
});

defineAdvert(AdType.Week_power_num, {
  perDay: 2,
  isOffered: ({ account, id }) => id === 0 && isFunctionOpen(account, FuncId.WeekChallenge),
  grant({ account }) {
    use(account, advertTimes);
    return [];
  },
});

defineTip('weekPower', account => ({
  hasTips: isFunctionOpen(account, FuncId.WeekChallenge) && left(account, attempts) > 0,
}));
