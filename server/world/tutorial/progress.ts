import { stageIds } from '../../../content/catalogue/stages';
import { branchGuideIds } from '../../../src/names/guide/branchGuideIds';
import { GuideType, REMATCH_STEP, SCRIPTED_STAGE_BASE } from '../../../src/names/guide/tutorial';
import { GuideBattle } from '../../../src/names/match/battle';
import { mainTaskId } from '../mainTask';
import { defineSlice, type Owner } from '../Owner';
import { playerOf } from '../player';

const FINISHED = 'Finish';
/** With this main task the story of the town is over; the shorter tutorial has it from the start. */
export const TEAM_TASK = 4001;

/** The tips in matches are numbered from 1. */
const MATCH_TIPS = Array.from({ length: 19 }, (_, i) => i + 1);
export const ALL_SEEN = `${FINISHED}|${Object.values(branchGuideIds).join(',')}|${MATCH_TIPS.join(',')}`;

/** Main step, finished branch guides and finished tips, joined by "|", as the client saves them. Empty at first. */
export const guideData = defineSlice('guide', owner => ({ text: owner.start === 'veteran' ? ALL_SEEN : '' }));

export const tutorialOf = defineSlice('tutorial', () => ({
  type: GuideType.town,
  /** How many of the scripted matches have been passed. */
  passed: 0,
  /** The gifts that have been given. */
  gifts: [] as string[],
}));

const bigStepOf = (owner: Owner) => guideData(owner).text.split('|')[0];

/** The scripted match that comes next; none for a player who is past them, in whatever way. */
export function lessonOf(owner: Owner): GuideBattle | undefined {
  const { type, passed } = tutorialOf(owner);
  const lastTask = type === GuideType.town ? TEAM_TASK - 1 : TEAM_TASK;
  const isPast = bigStepOf(owner) === FINISHED || mainTaskId(owner) > lastTask || playerOf(owner).armyId > stageIds[0];
  return isPast || passed >= GuideBattle.guestFight ? undefined : passed + 1;
}

/** The stage that comes next, as the client counts. */
export function nextStageOf(owner: Owner): number {
  const lesson = lessonOf(owner);
  if (!lesson) return playerOf(owner).armyId;
  return tutorialOf(owner).type === GuideType.town ? lesson : SCRIPTED_STAGE_BASE + lesson;
}

/** The guide has come past the match that is lost on purpose. */
export const isRematchDue = (owner: Owner): boolean =>
  Number(bigStepOf(owner).replace(/\D/g, '')) >= REMATCH_STEP[tutorialOf(owner).type];

/** Whether a gift is still to be given; from now on it is not. */
export function takeGift(owner: Owner, gift: string): boolean {
  const { gifts } = tutorialOf(owner);
  return !gifts.includes(gift) && gifts.push(gift) > 0;
}

/** Ends the main guide; the other guides stay as they are. */
export function finishMainGuide(owner: Owner): void {
  const data = guideData(owner);
  data.text = [FINISHED, ...data.text.split('|').slice(1)].join('|');
}
