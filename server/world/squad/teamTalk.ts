import { makeAttrs } from '../../../content/catalogue/squad/attributes';
import { type Lift, matchPlans, talks } from '../../../content/catalogue/squad/teamTalks';
import type { AttrKey, Attrs } from '../../../src/names/squad/attrs';
import { refuse } from '../../net/Refusal';
import { between, pick, pickWeighted, shuffled } from '../chance';
import { defineSlice, type Owner } from '../Owner';

const OPTIONS = 3;
/** A plan rises a level with each of these numbers of matches played by it, and gains this share of its first effect. */
const PRACTICE = { matches: [2, 5, 9, 14], gain: 0.25 };
const RATIOS = [
  { ratio: 1, weight: 6 },
  { ratio: 2, weight: 3 },
  { ratio: 3, weight: 1 },
];

/** What is on offer before the next league match. It is drawn when first asked for, and stays until that match. */
interface TeamTalk {
  plans?: { offers: { id: number; ratio: number }[]; chosen?: number };
  /** `asker` is a slot of the line-up. */
  talk?: { index: number; asker: number; chosen?: number };
  /** The question of the match before. */
  lastTalk?: number;
}

const pending = defineSlice<TeamTalk>('teamTalk', () => ({}));

/** By plan: the matches played by it. */
const practice = defineSlice<Record<number, number | undefined>>('planPractice', () => ({}));

/** All that a coach may propose, as strong as practice has made it. */
export const practisedPlans = (owner: Owner): (Lift & { isMaxLv: boolean })[] =>
  matchPlans.map(plan => {
    const rises = PRACTICE.matches.filter(needed => needed <= (practice(owner)[plan.id] ?? 0)).length;
    return { ...plan, percent: plan.percent * (1 + rises * PRACTICE.gain), isMaxLv: rises === PRACTICE.matches.length };
  });

/** The coach's proposals, the most multiplied first. */
export function offeredPlans(owner: Owner): (Lift & { ratio: number })[] {
  const { random } = owner.world;
  const state = pending(owner);
  const draw = ({ id }: Lift) => ({ id, ratio: pickWeighted(random, RATIOS).ratio });
  state.plans ??= {
    offers: shuffled(random, matchPlans)
      .slice(0, OPTIONS)
      .map(draw)
      .sort((a, b) => b.ratio - a.ratio),
  };
  const plans = practisedPlans(owner);
  return state.plans.offers.map(({ id, ratio }) => ({ ...plans.find(plan => plan.id === id)!, ratio }));
}

export const planPicture = ({ id, attrs }: Lift): string => (attrs.length === 1 ? `attr_${attrs[0]}` : `plan_${id}`);

/** The question, its answers, and which of `players` asks it. */
export function offeredTalk(owner: Owner, players: number) {
  const { random } = owner.world;
  const state = pending(owner);
  const others = [...talks.keys()].filter(index => index !== state.lastTalk);
  state.talk ??= { index: pick(random, others), asker: between(random, 0, players - 1) };
  return { ...talks[state.talk.index], asker: state.talk.asker };
}

export function choosePlan(owner: Owner, id: number): void {
  const { plans } = pending(owner);
  if (!plans?.offers.some(offer => offer.id === id)) refuse('没有这个选项');
  plans.chosen = id;
}

export function chooseAnswer(owner: Owner, id: number): void {
  const { talk } = pending(owner);
  if (!talk || !talks[talk.index].answers.some(answer => answer.id === id)) refuse('没有这个选项');
  talk.chosen = id;
}

const stageOf = (choice?: { chosen?: number }) => (!choice ? 0 : choice.chosen === undefined ? 1 : 2);

/** For the league's record: 0 not begun, 1 to be chosen, 2 chosen. */
export const teamTalkStages = (owner: Owner) => ({
  coachEventStage: stageOf(pending(owner).plans),
  eventStage: stageOf(pending(owner).talk),
});

/** For the start of a league match: the factors by which the choices lift the team. The next match has new ones. */
export function spendTeamTalk(owner: Owner): Attrs {
  const state = pending(owner);
  const plan = state.plans && offeredPlans(owner).find(({ id }) => id === state.plans?.chosen);
  const answer = state.talk && talks[state.talk.index].answers.find(({ id }) => id === state.talk?.chosen);
  const lifts = [plan && { ...plan, percent: plan.percent * plan.ratio }, answer];
  if (plan) practice(owner)[plan.id] = (practice(owner)[plan.id] ?? 0) + 1;
  state.lastTalk = state.talk?.index;
  delete state.plans;
  delete state.talk;

  const percentOf = (key: AttrKey) =>
    lifts.reduce((sum, lift) => sum + (lift?.attrs.includes(key) ? lift.percent : 0), 0);
  return makeAttrs(key => 1 + percentOf(key) / 100);
}
