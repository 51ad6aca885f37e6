/*
 * Builds the armies that teams of two play against, seven themes with six grades each, and holds
 * the rules for playing them. Ids, strengths and first rewards are computed once on loading, while
 * the stars an owner has won are kept per army in a slice. Those stars unlock the next grade and
 * raise what each win pays. The obstacle check brings the limits together for the lobby and for
 * the course of a match.
 */
import { itemReward, type Reward } from '../../../content/catalogue/rewards';
import { formations } from '../../../content/catalogue/squad/formations';
import { FuncId } from '../../../src/names/FuncId';
import { refuse } from '../../net/Refusal';
import type { Account } from '../../world/Account';
import { usualStrength } from '../../world/bots/bots';
import { botTeam } from '../../world/bots/botTeam';
import { isFunctionOpen } from '../../world/functions';
import { defineSlice, type Owner } from '../../world/Owner';
import { playerOf } from '../../world/player';
import { type Limit, left } from '../../world/progress/limits';
import type { Team } from '../../world/squad/Team';
import { weekday } from '../../world/time/periods';

export const BATTLES_A_DAY = 3;
export const ENERGY = 10;
export const battles: Limit = { key: 'teamBattle', period: 'day', max: BATTLES_A_DAY };

const THEMES = ['港湾', '高原', '雨林', '沙漠', '雪岭', '火山', '星城'];
/** The rank of each army, and the level of the clubs that it is a match for. */
const GRADES: [string, number][] = [
  ['青年军', 22],
  ['预备队', 30],
  ['一线队', 40],
  ['精英队', 50],
  ['明星队', 62],
  ['传奇队', 76],
];

/** One for each weekday, whose number is its id. */
export const powers = THEMES.map((_, index) => {
  // The first seven formations are used in catalogue order, so reordering them changes which one
  // each day's armies play.
  const { id, name } = formations[index];
  return { open: index + 1, powerId: index + 1, formationInfo: { pic: name, name }, formationId: id };
});

export interface TeamArmy {
  /**
   * 100 times the power plus the grade counted from 1: power 2 has the armies 201 to 206.
   */
  armyId: number;
  powerId: number;
  /** From 0. */
  grade: number;
  name: string;
  strength: number;
  firstReward: Reward[];
}

/**
 * Sorted by power and then by grade, so the first match for a power is its easiest army. The first
 * reward grows with the grade: grade 0 gives 40, 2 and 1000 of the three items, grade 5 gives 140,
 * 7 and 6000.
 */
export const armies: readonly TeamArmy[] = powers.flatMap(({ powerId }) =>
  GRADES.map(([rank, level], grade) => ({
    armyId: 100 * powerId + grade + 1,
    powerId,
    grade,
    name: THEMES[powerId - 1] + rank,
    strength: usualStrength(level),
    firstReward: [
      itemReward('icon_diam', 40 + 20 * grade),
      itemReward('item_playbook', 2 + grade),
      itemReward('icon_coachexp', 1000 * (grade + 1)),
    ],
  })),
);

export const armyOf = (armyId: number): TeamArmy =>
  armies.find(army => army.armyId === armyId) ?? refuse('没有这个关卡');

/**
 * The name of the bot team contains the army's id, which tells the armies apart; the army's own
 * name then replaces the one that botTeam gave.
 */
export const teamOfArmy = ({ armyId, strength, name, powerId }: TeamArmy): Team => ({
  ...botTeam(`team battle ${armyId}`, strength, powers[powerId - 1].formationId),
  name,
});

/** By army. */
export const starsOf = defineSlice<Record<number, number | undefined>>('teamBattleStars', ({ start }) =>
  Object.fromEntries(
    armies.flatMap(({ armyId, grade }) => (start === 'veteran' && grade < 3 ? [[armyId, 3 - grade]] : [])),
  ),
);

/**
 * Ids within a power are consecutive, so armyId - 1 is the grade below: 203 opens with a star on
 * 202. Grade 0 has to be answered first, because 200 is no army and never has stars.
 */
export const isUnlocked = (owner: Owner, { armyId, grade }: TeamArmy): boolean =>
  grade === 0 || !!starsOf(owner)[armyId - 1];

export const totalStars = (owner: Owner, powerId: number): number =>
  armies.reduce((sum, army) => sum + (army.powerId === powerId ? (starsOf(owner)[army.armyId] ?? 0) : 0), 0);

/** What each win pays: the more, the more stars the user has of that day's armies. */
export function starReward(owner: Owner, powerId: number): Reward[] {
  // With 4 stars a win pays 900 coach experience and 50,000 money. With the full 18, three for
  // each of six armies, it pays 2300 and 120,000.
  const stars = totalStars(owner, powerId);
  return [itemReward('icon_coachexp', 500 + 100 * stars), itemReward('icon_money', 30_000 + 5000 * stars)];
}

/** Why a user can't play against an army now. */
export function obstacle(account: Account, army: TeamArmy): string | undefined {
  // The first obstacle found is the one reported. Nothing is spent here: kickOff asks again for
  // each user before it uses up a battle and the energy, since either may have changed while the
  // team was waiting.
  if (!isFunctionOpen(account, FuncId.TeamBattle)) return '组队赛尚未开启';
  if (army.powerId !== weekday(account.world.clock.now())) return '这个关卡今天不开放';
  if (!isUnlocked(account, army)) return '上一关还没有通过';
  if (!left(account, battles)) return '今日的组队次数已用完';
  return playerOf(account).energy < ENERGY ? '体力不足' : undefined;
}
