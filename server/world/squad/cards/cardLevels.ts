import { itemReward, type Reward } from '../../../../content/catalogue/rewards';
import type { CardLevelInfo } from '../../../../src/model/records/squad/CardRecord';
import { demand } from '../../../net/Refusal';
import type { Owner } from '../../Owner';
import { playerOf } from '../../player';
import { count } from '../../progress/counters';
import { standingOf } from '../../progress/standing';
import { heaped, showReward, take } from '../../rewards';
import { shedAboveLevel, singleCard } from '../roster';
import { breaksFor, type Card, capAfter, levelCapOf, MAX_LEVELS, maxLevelOf, playerOn } from './Card';

/** What a break takes, by position. */
const BREAK_MATERIALS = ['item_glove', 'item_bandage', 'item_board', 'item_board', 'item_boots'];

/** Some of the later breaks take the same in all positions; by the breaks that he has. */
const LATER_BREAKS: Readonly<Record<number, Reward>> = {
  3: itemReward('item_star', 8),
  5: itemReward('item_star', 16),
  6: itemReward('item_cup', 1),
  8: itemReward('item_star', 40),
  9: itemReward('item_cup', 3),
};

/** Beyond a level, each further one makes the step dearer by a share, too. */
const DEARER = { from: 20, share: 0.035 };

const stepCost = (lv: number) => Math.round(2 * lv ** 1.6 * (1 + DEARER.share * Math.max(0, lv - DEARER.from))) * 10;

/** The experience that leads from one level to a higher one. */
export function levelCost(from: number, to: number): Reward {
  let sum = 0;
  for (let lv = from; lv < to; lv++) sum += stepCost(lv);
  return itemReward('icon_memberexp', sum);
}

/** What his next break takes. */
export const breakCost = (card: Card): Reward =>
  LATER_BREAKS[card.breakNum] ?? itemReward(BREAK_MATERIALS[playerOn(card).type], 3 * (card.breakNum + 1));

/** The tier of the league that his next break needs. */
const breakLeague = ({ breakNum }: Pick<Card, 'breakNum'>) => breakNum;

/** The highest level that players reach in a tier of the league. */
export function levelCapIn(leagueLv: number): number {
  let breakNum = 0;
  while (breakLeague({ breakNum }) <= leagueLv) breakNum++;
  return Math.min(capAfter(breakNum), Math.max(...MAX_LEVELS));
}

/** The level that the owner's experience takes him to. */
export function reachableLevel(owner: Owner, card: Card): number {
  const cap = levelCapOf(card);
  let left = playerOf(owner).memberExp;
  let { lv } = card;
  for (; lv < cap && left >= stepCost(lv); lv++) left -= stepCost(lv);
  return lv;
}

export function levelInfo(owner: Owner, card: Card): CardLevelInfo {
  const targetUpLv = reachableLevel(owner, card);
  const memberMaxLv = maxLevelOf(card);
  const nextBreakLv = levelCapOf(card);
  return {
    targetUpLv,
    upLvCost: [showReward(owner, levelCost(card.lv, targetUpLv))],
    upNextLvCost: [showReward(owner, levelCost(card.lv, card.lv + 1))],
    nextBreakLv,
    nextBreakLvCost: [showReward(owner, breakCost(card))],
    memberMaxLv,
    npcQuality: playerOn(card).quality,
    leagueLv: standingOf(owner).leagueLv,
    upNextLeagueLv: 0,
    nextBreakLeagueLv: nextBreakLv === memberMaxLv ? -1 : breakLeague(card),
  };
}

export function levelUp(owner: Owner, id: number, lv: number): void {
  const card = singleCard(owner, id);
  demand(lv > card.lv, '球员已达到该等级');
  demand(lv <= levelCapOf(card), '已达到等级上限');
  take(owner, [levelCost(card.lv, lv)]);
  count(owner, 'playerLevelUp', lv - card.lv);
  card.lv = lv;
}

/** Raises his level cap, and with it his skills. */
export function breakCard(owner: Owner, id: number): void {
  const card = singleCard(owner, id);
  demand(levelCapOf(card) < maxLevelOf(card), '已突破至最高等级');
  demand(card.lv === levelCapOf(card), '等级不足，暂时无法突破');
  demand(standingOf(owner).leagueLv >= breakLeague(card), '联赛等级不足');
  take(owner, [breakCost(card)]);
  card.breakNum += 1;
}

/** Two cards swap levels and breaks. Answers what has been paid for those that the second one cannot reach. */
export function exchangeLevels(owner: Owner, fromId: number, toId: number): Reward[] {
  const [from, to] = [singleCard(owner, fromId), singleCard(owner, toId)];
  demand(from.lv > to.lv, '只能换给等级更低的球员');
  const lv = Math.min(from.lv, maxLevelOf(to));
  const breakNum = Math.min(from.breakNum, breaksFor(maxLevelOf(to)));
  const lost = Array.from({ length: from.breakNum - breakNum }, (_, n) =>
    breakCost({ ...from, breakNum: breakNum + n }),
  );
  const surplus = heaped([levelCost(lv, from.lv), ...lost]);
  Object.assign(from, { lv: to.lv, breakNum: to.breakNum });
  Object.assign(to, { lv, breakNum });
  shedAboveLevel(owner, from);
  return surplus.filter(({ num }) => num > 0);
}
