import { chestReward, itemReward, type Reward } from '../../../content/catalogue/rewards';
import { RAREST_MATERIAL, stageIds, stageKind, stageLevel, stageMaterial } from '../../../content/catalogue/stages';
import { chapterOf, isMatch, StageKind, UNLIMITED } from '../../../src/names/competitions/stages';
import { demand } from '../../net/Refusal';
import type { Account } from '../../world/Account';
import '../../world/things/expressChests';
import { settleLeftMatch } from '../../world/match';
import type { Owner } from '../../world/Owner';
import { experienceFor, playerOf } from '../../world/player';
import { isReached } from '../../world/progress/campaign';
import { count } from '../../world/progress/counters';
import { type Limit, left } from '../../world/progress/limits';
import { give, heaped } from '../../world/rewards';

/** What a win may bring; `prob` is its chance. */
export interface Drop {
  reward: Reward;
  prob: number;
}

const DAILY_ATTEMPTS: Partial<Record<StageKind, number>> = { [StageKind.homeMatch]: 5, [StageKind.awayMatch]: 3 };
/** Shares of a level's experience: what every win brings, and the first one besides. */
const EXPERIENCE = { each: 0.04, first: 0.45 };
/** Beyond the first chapters these bounds hold, so that levels come ever more slowly. */
const MOST_EXPERIENCE = { first: 900, anEnergy: (level: number) => 11 + level / 4.5 };
/** How far below its usual level a stage may be played: so many levels, or this share of them. */
const SLACK = { levels: 4, share: 0.05 };
/** Money and training grow with each of the first levels; training also by a share of each further one. */
const WORTH = { fullUpTo: 10, later: 0.12 };

export const energyCost = (stageId: number): number => (isMatch(stageKind(stageId)) ? 6 : 4);

/** It keeps players from running into stages that they could win only by days of luck. */
export function minLevel(stageId: number): number {
  const usual = stageLevel(stageId);
  return Math.max(1, usual - Math.max(SLACK.levels, Math.round(usual * SLACK.share)));
}

/** Drills have no limit. Only wins and sweeps use attempts up. */
export function attemptsAt(stageId: number): Limit | undefined {
  const max = DAILY_ATTEMPTS[stageKind(stageId)];
  return max ? { key: `stage:${stageId}`, period: 'day', max, refusal: '今日的挑战次数已用完' } : undefined;
}

export function attemptsLeft(owner: Owner, stageId: number): number {
  const attempts = attemptsAt(stageId);
  return attempts ? left(owner, attempts) : UNLIMITED;
}

/** Refuses a stage that is not open to the player, as he stands after the match that he may have left. */
export function checkOpen(account: Account, stageId: number): void {
  demand(stageIds.includes(stageId), '没有这个关卡');
  settleLeftMatch(account);
  demand(isReached(account, stageId), '请先通关前面的关卡');
}

export function checkLevel(owner: Owner, stageId: number): void {
  demand(playerOf(owner).playerLv >= minLevel(stageId), `球队等级达到${minLevel(stageId)}级才能挑战`);
}

const experience = (stageId: number, share: number, most: number) =>
  itemReward('icon_exp', Math.max(10, Math.round(Math.min(most, experienceFor(stageLevel(stageId)) * share))));

function materialDrop(stageId: number): Drop {
  const pic = stageMaterial(stageId);
  if (pic === RAREST_MATERIAL) return { reward: itemReward(pic, 1), prob: 0.3 };
  if (!isMatch(stageKind(stageId))) return { reward: itemReward(pic, 1), prob: 0.4 };
  return { reward: itemReward(pic, 2 + Math.floor(chapterOf(stageId) / 5)), prob: 1 };
}

export function dropsOf(stageId: number): Drop[] {
  const [kind, level, energy] = [stageKind(stageId), stageLevel(stageId), energyCost(stageId)];
  const worth = energy * (4 + Math.min(level, WORTH.fullUpTo));
  const more = Math.round(energy * Math.max(0, level - WORTH.fullUpTo) * WORTH.later);
  return [
    materialDrop(stageId),
    { reward: experience(stageId, EXPERIENCE.each, energy * MOST_EXPERIENCE.anEnergy(level)), prob: 1 },
    { reward: itemReward('icon_memberexp', (worth + more) * 30), prob: 1 },
    { reward: itemReward('icon_money', worth * 100), prob: 1 },
    { reward: chestReward(Math.max(1, kind - 1)), prob: kind === StageKind.awayMatch ? 0.25 : 0.5 },
  ];
}

/** Comes with the first win of a stage. */
export const firstWinBonus = (stageId: number): Reward[] => [
  experience(stageId, EXPERIENCE.first, MOST_EXPERIENCE.first),
  itemReward('icon_diam', 10 * stageKind(stageId)),
];

/** Gives what so many wins drop, and a bonus. */
export function giveDrops(owner: Owner, stageId: number, wins: number, bonus: Reward[] = []) {
  const rolls = Array.from({ length: wins }, () => dropsOf(stageId)).flat();
  const dropped = rolls.filter(({ prob }) => owner.world.random() < prob).map(({ reward }) => reward);
  count(owner, 'stageWon', wins);
  return give(owner, heaped([...dropped, ...bonus]));
}
