import { GuideType, LAST_GUIDE_TASK } from '../../../src/names/guide/tutorial';
import { BRAZIL, LAST_TASK_ON_OLD_GROUND, StructureState, StructureType } from '../../../src/names/town';
import { demand } from '../../net/Refusal';
import { mainTaskId } from '../mainTask';
import { defineSlice, type Owner } from '../Owner';
import { pay, playerOf } from '../player';
import { tutorialOf } from '../tutorial/progress';
import { plans } from './plans';

interface Site {
  /** With the level that is under construction. */
  level: number;
  /** When that construction ends. */
  readyAt: number;
  /** When its first level was ready. */
  openedAt: number;
  /** The player has yet to hear that it is ready. */
  isNews?: boolean;
}

/** The shorter tutorial has the first stand built on the first visit to the town. */
const GIFTED_STAND = { teamLevel: 1, gold: 0, seconds: 3 };
const VETERAN_AGE = 5 * 3_600_000;
/** Levels of the first town's structures, by type from 1 on. */
const START = { new: [0, 0, 0, 0, 0, 1, 0, 0], veteran: [3, 3, 3, 2, 2, 2, 2, 2] };

const sites = defineSlice('structures', ({ start, world }): Partial<Record<number, Site>> => {
  const openedAt = world.clock.now() - (start === 'veteran' ? VETERAN_AGE : 0);
  return Object.fromEntries(START[start].map((level, i) => [i + 1, { level, readyAt: 0, openedAt }]));
});

export const structureTypes = Object.keys(plans).map(Number);

/** Milliseconds until its construction ends; 0 when there is none. */
export const timeToGo = (owner: Owner, type: number): number =>
  Math.max(0, (sites(owner)[type]?.readyAt ?? 0) - owner.world.clock.now());

export const openedAt = (owner: Owner, type: number): number => sites(owner)[type]?.openedAt ?? 0;

/** The level that stands; the story itself lays the first pitch. */
export function structureLevel(owner: Owner, type: number): number {
  const built = (sites(owner)[type]?.level ?? 0) - Number(timeToGo(owner, type) > 0);
  const isLaid = type === StructureType.field && mainTaskId(owner) > LAST_TASK_ON_OLD_GROUND;
  return Math.max(built, Number(isLaid));
}

/** Nothing at the highest level. */
export function nextStep(owner: Owner, type: number) {
  const level = structureLevel(owner, type);
  const step = plans[type].steps.at(level);
  const isGift = type === StructureType.grandStand1 && level === 0 && tutorialOf(owner).type !== GuideType.town;
  return step && isGift ? { ...step, ...GIFTED_STAND } : step;
}

export function structureState(owner: Owner, type: number): StructureState {
  if (timeToGo(owner, type) > 0) return StructureState.underConstruction;
  const { playerLv, dlcVersion } = playerOf(owner);
  const { brazilTask } = plans[type];
  const step = nextStep(owner, type);
  const task = mainTaskId(owner);
  const isDue = brazilTask ? dlcVersion === BRAZIL && task >= brazilTask : task > LAST_GUIDE_TASK;
  return step && isDue && playerLv >= step.teamLevel ? StructureState.upgradable : StructureState.resting;
}

/** Pays for the next level, and begins to build it. */
export function upgradeStructure(owner: Owner, type: number): void {
  const step = nextStep(owner, type);
  const level = structureLevel(owner, type);
  const state = structureState(owner, type);
  // The tutorial shows a construction of its own for it.
  const isScripted = type === StructureType.restaurant && level === 0 && state === StructureState.resting;
  demand(state !== StructureState.underConstruction, '正在建造中');
  demand(step, '已达到最高等级');
  demand(isScripted || state === StructureState.upgradable, `球队等级达到${step.teamLevel}级并推进主线后可建造`);
  pay(owner, { gold: step.gold });
  const readyAt = owner.world.clock.now() + (isScripted ? 0 : step.seconds * 1000);
  const opened = level === 0 ? readyAt : openedAt(owner, type);
  sites(owner)[type] = { level: level + 1, readyAt, openedAt: opened, isNews: !isScripted };
}

/** The types whose construction has ended since this was last asked. */
export function takeFinished(owner: Owner): number[] {
  const finished = structureTypes.filter(type => sites(owner)[type]?.isNews && timeToGo(owner, type) === 0);
  for (const type of finished) sites(owner)[type]!.isNews = false;
  return finished;
}
