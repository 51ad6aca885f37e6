/*
 * Answers what a player sees of the campaign before he plays: the chapters and their stars, one
 * stage in detail, and the stages that drop a wanted material. Progress comes from the player's
 * armyId, the stage that is next, and from the stars noted for each stage; rewards, costs and
 * attempts come from the rules, and sweeping from the sweeps. Where a left match could change the
 * answer for a chapter or a stage, it is settled before anything is read.
 */
import { chapterById } from '../../../content/catalogue/chapters';
import { itemById } from '../../../content/catalogue/items';
import { itemReward } from '../../../content/catalogue/rewards';
import { stageIds, stageKind, stagesDropping, stagesOf } from '../../../content/catalogue/stages';
import type { StageEntry, StageLine } from '../../../src/model/records/competitions/campaign';
import {
  CHAPTERS,
  chapterOf,
  isMatch,
  LineState,
  STAGES_A_CHAPTER,
  STARS_A_STAGE,
  TEAM_EXPERIENCE,
} from '../../../src/names/competitions/stages';
import { demand, refuse } from '../../net/Refusal';
import { register } from '../../net/registry';
import { stageTeam } from '../../world/bots/botTeam';
import { defineCommand, readAmount } from '../../world/commands';
import { settleLeftMatch } from '../../world/match';
import type { Owner } from '../../world/Owner';
import { playerOf } from '../../world/player';
import { isReached, skipToStage, starsAt } from '../../world/progress/campaign';
import { showReward } from '../../world/rewards';
import { prologueOf } from '../../world/tutorial/lessons';
import { attemptsLeft, checkOpen, dropsOf, energyCost, firstWinBonus, minLevel } from './rules';
import { canSweep, MOST_AT_ONCE, stormMeans } from './sweeps';

/** Of the stages that drop a material, so many are shown, and at most so many of them have been reached. */
const LINES = { all: 5, reached: 4 };

/**
 * As armyId is the next stage, this is the furthest chapter the player may see.
 */
const currentChapter = (owner: Owner) => chapterOf(playerOf(owner).armyId);

/** What the player's next win may bring. */
function possibleRewards(owner: Owner, stageId: number) {
  // A stage with stars has had its first win, so its bonus no longer counts.
  const bonus = starsAt(owner, stageId) ? [] : firstWinBonus(stageId);
  return dropsOf(stageId).map(({ reward, prob }) => {
    // The bonus is added to the drop of the same pic: a drop of 40 experience with a bonus of 450
    // is shown as one reward of 490.
    const more = bonus.find(({ pic }) => pic === reward.pic)?.num ?? 0;
    return { ...showReward(owner, { ...reward, num: reward.num + more }), prob };
  });
}

function stageEntry(owner: Owner, id: number): StageEntry {
  const { name, clothes } = stageTeam(id);
  return { id, state: Number(isReached(owner, id)), star: starsAt(owner, id), minLv: minLevel(id), clothes, name };
}

function stageLine(owner: Owner, armyId: number): StageLine {
  // This state stands only if the stage cannot be swept; being sweepable takes precedence below.
  const reached = isReached(owner, armyId) ? LineState.playable : LineState.unreached;
  return {
    armyId,
    reward: possibleRewards(owner, armyId),
    star: starsAt(owner, armyId),
    state: canSweep(owner, armyId) ? LineState.sweepable : reached,
    attTimes: isMatch(stageKind(armyId)) ? attemptsLeft(owner, armyId) : MOST_AT_ONCE,
    cost: energyCost(armyId),
  };
}

register('power@getPowerInfo', ({ account, args }) => {
  // Its matches are not settled here: one may have begun while this question was on its way.
  const prologue = prologueOf(account);
  if (prologue) return prologue;
  // Settling may move the player on to the next chapter, so it has to come before maxPowerId is
  // read.
  settleLeftMatch(account);
  const maxPowerId = currentChapter(account);
  // A powerId that is absent or 0 means the current chapter. The upper bound keeps the number
  // within the chapters that exist.
  const id = (args.has('powerId') && args.int('powerId', { max: CHAPTERS })) || maxPowerId;
  demand(id <= maxPowerId, '该章节尚未解锁');
  return {
    id,
    name: `${id} ${chapterById(id).name}`,
    maxPowerId,
    armyList: stagesOf(id).map(stage => stageEntry(account, stage)),
  };
});

// Lists the chapters from 1 to the current one; a player in chapter 3 gets three entries, each
// with the stars of its stages added up.
register('power@getPowerList', ({ account }) => ({
  powerList: Array.from({ length: currentChapter(account) }, (_, i) => ({
    id: i + 1,
    star: stagesOf(i + 1).reduce((sum, stage) => sum + starsAt(account, stage), 0),
    maxStar: STAGES_A_CHAPTER * STARS_A_STAGE,
  })),
}));

register('power@getArmyInfo', ({ account, args }) => {
  const stageId = args.int('armyId');
  // Also settles a left match, so it must run before the stars, attempts and rewards below are
  // read.
  checkOpen(account, stageId);
  const { name, badge } = stageTeam(stageId);
  return {
    ...stormMeans(account),
    star: starsAt(account, stageId),
    cost: energyCost(stageId),
    attTimes: attemptsLeft(account, stageId),
    attType: stageKind(stageId),
    teamName: name,
    pic: badge.split(',')[0],
    reward: possibleRewards(account, stageId),
    canQuickAtt: canSweep(account, stageId),
    // Sweeps cost nothing but their energy.
    freeQuickAttTimes: MOST_AT_ONCE,
    quickAttCost: 0,
  };
});

/**
 * TEAM_EXPERIENCE is turned into its pic before the catalogue is asked; any other unknown id is
 * refused.
 */
const itemAsked = (id: number) => (id === TEAM_EXPERIENCE ? 'icon_exp' : (itemById(id)?.pic ?? refuse('没有这个物品')));

register('bag@getItemInfo', ({ account, args }) => showReward(account, itemReward(itemAsked(args.int('id')), 1)));

// What can be swept comes first, as a lesson points at the first line; then the latest stages, which drop the most.
register('bag@getBreakItemInfo', ({ account, args }) => {
  const stages = stagesDropping(itemAsked(args.int('id')));
  const reached = stages.filter(id => isReached(account, id));
  // Relies on the reached stages standing at the front of the list, as it skips that many to find
  // the unreached ones. With 6 of 7 reached the order is 6, 5, 4, 3, 7; with 2 of 7 it is 2, 1, 3,
  // 4, 5.
  const shown = [...reached.slice(-LINES.reached).reverse(), ...stages.slice(reached.length)].slice(0, LINES.all);
  const lines = shown.map(id => stageLine(account, id));
  const rank = ({ state }: StageLine) => Number(state === LineState.sweepable);
  // The sort is stable, so lines of the same rank keep the order in which they were picked.
  return { ...stormMeans(account), itemInfo: lines.sort((a, b) => rank(b) - rank(a)) };
});

// "305": the stage that comes next.
defineCommand('stage', (account, _world, param) => {
  // The number is checked against the list of stages before the player's progress is touched.
  demand(stageIds.includes(readAmount(param)), '没有这个关卡');
  skipToStage(account, readAmount(param));
});
