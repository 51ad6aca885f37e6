/*
 * Runs the penalty game, in which a player picks a shooter and spends free kicks or tickets to win
 * cards or pieces of great members. The level, experience, misses, skills, shooter and progress
 * live in one state per owner, got through penaltyOf and changed in place. A shooter has to be
 * chosen before the first kick. Each kick pays, decides the goal, hands out the prizes and then
 * adds experience, which may raise the level and so complete further cards. Asking for info
 * changes none of this state.
 */
import { playerById } from '../../../../content/catalogue/players';
import { greatPieceReward, itemReward, playerReward, type Reward } from '../../../../content/catalogue/rewards';
import type { KickReply, PenaltyInfo } from '../../../../src/activities/penalty/records';
import { ActivityId } from '../../../../src/names/activities/ActivityId';
import { ShooterKind, WITH_SKILL } from '../../../../src/names/activities/penalty';
import { BAD_ARGUMENT } from '../../../net/Arguments';
import { demand } from '../../../net/Refusal';
import { defineActivity, type Run } from '../../../world/activities';
import type { Owner } from '../../../world/Owner';
import { left, use } from '../../../world/progress/limits';
import { countHeld, give, take } from '../../../world/rewards';
import { legendOf, progressWith } from '../../../world/squad/greatMembers';
import { cardsOf } from '../../../world/squad/roster';
import { expFor, goalChance, HALL_LEVEL, introOf, MAX_LEVEL } from './levels';
import { expCard, packsOf, shooterCard } from './sales';
import { candidatesOf, maxProgressOf, penaltyOf } from './shooters';

const TICKET = itemReward('icon_penalty', 1);
const GOAL_PRIZE = itemReward('icon_money', 10_000);
const MISSES_FOR_SKILL = 3;
const EXP = { goal: 10, miss: 5 };

const ticketsOf = ({ account }: Run) => countHeld(account, TICKET);

type ShooterFields = Pick<
  PenaltyInfo,
  'reward' | 'penaltyMemberType' | 'process' | 'maxProcess' | 'greatMemberPieceNum'
>;

/**
 * Both kinds of shooter start from the zeros of nobody, so the fields of the other kind stay
 * filled: a great member shows pieces and no progress, a player of the squad the reverse.
 */
function shooterOf(owner: Owner): ShooterFields {
  const { shooter, progress } = penaltyOf(owner);
  const nobody = { penaltyMemberType: ShooterKind.role, process: 0, maxProcess: 0, greatMemberPieceNum: 0 };
  if (!shooter) return nobody;
  const { kind, id } = shooter;
  if (kind === ShooterKind.mingrentang) {
    const { name, pic } = legendOf(id);
    const reward = [{ id, pic, name, greatMemberName: name }];
    return { ...nobody, penaltyMemberType: kind, reward, greatMemberPieceNum: progressWith(owner, id).pieces };
  }
  const { name, pic } = playerById(id)!;
  // The avatar may come from any card of this player that has one, not just from his highest card.
  const avatar = cardsOf(owner).find(card => card.memberId === id && card.avatar)?.avatar;
  return {
    ...nobody,
    reward: [{ id, pic, name, avatar }],
    process: progress[id] ?? 0,
    maxProcess: maxProgressOf(owner, id),
  };
}

/** Takes from all progress that is full what a card costs, and answers the cards. */
function completedPlayers(owner: Owner): Reward[] {
  const { progress } = penaltyOf(owner);
  const full = Object.keys(progress)
    .map(Number)
    .filter(id => progress[id] >= maxProgressOf(owner, id));
  // What exceeds the cost is kept: 81 against a cost of 80 leaves 1. The cards are only named
  // here, so a caller must pass the answer to give, or the progress is spent for nothing.
  for (const id of full) progress[id] -= maxProgressOf(owner, id);
  return full.map(id => playerReward(id));
}

/**
 * Needs a chosen shooter, which kick has checked. The privilege card doubles the pieces or the
 * progress, but not the money.
 */
function prizesOfGoal(run: Run): Reward[] {
  const { shooter, progress } = penaltyOf(run.account);
  const { kind, id } = shooter!;
  const gain = shooterCard.isActive(run) ? 2 : 1;
  if (kind === ShooterKind.mingrentang) return [greatPieceReward(id, gain), GOAL_PRIZE];
  progress[id] = (progress[id] ?? 0) + gain;
  return [...completedPlayers(run.account), GOAL_PRIZE];
}

/**
 * One call raises the level by one at most, and that is enough: a kick brings no more than 20,
 * while the cheapest level costs 30. At level 1 with 25 experience, a goal worth 10 makes 35,
 * which leaves 5 at level 2.
 */
function gainExp(owner: Owner, exp: number): KickReply['newLvInfo'] {
  const state = penaltyOf(owner);
  state.exp += exp;
  if (state.exp < expFor(state.lv)) return undefined;
  state.exp -= expFor(state.lv++);
  // Levels 4, 8 and 10 make cards cheaper, so progress can become full without a goal. For a
  // player of quality 5, a progress of 75 is short of the 80 asked at level 3 but covers the 72
  // asked at level 4.
  const players = give(owner, completedPlayers(owner));
  return { intro: introOf(state.lv), processReward: players.length > 0 ? players : undefined };
}

/** The free kick goes first: clients end the match when the tickets are gone. A kick with the skill always scores. */
function kick(run: Run, param: string): KickReply {
  const { account } = run;
  const state = penaltyOf(account);
  const withSkill = param.endsWith(WITH_SKILL);
  demand(/^[01](_1)?$/.test(param), BAD_ARGUMENT);
  demand(state.shooter, '请先选择主罚球员');
  demand(!withSkill || state.skills > 0, '还没有必杀射门的机会');
  // The demands stand before the payment, so a kick they refuse costs neither the free kick nor a
  // ticket.
  if (left(account, run.free('day')) > 0) use(account, run.free('day'));
  else take(account, [TICKET]);

  const win = withSkill || account.world.random() < goalChance(state.lv);
  if (withSkill) state.skills -= 1;
  state.misses = win ? 0 : state.misses + 1;
  // The third miss in a row is traded for one skill and the count starts again; skills that are
  // not used add up.
  if (state.misses === MISSES_FOR_SKILL) Object.assign(state, { misses: 0, skills: state.skills + 1 });

  const reward = win ? give(account, prizesOfGoal(run)) : [];
  // Reads the level from before this kick. At the top level nothing is added, which keeps gainExp
  // from going past it.
  const addExp = state.lv < MAX_LEVEL ? EXP[win ? 'goal' : 'miss'] * (expCard.isActive(run) ? 2 : 1) : 0;
  const newLvInfo = gainExp(account, addExp);
  return { win, reward, addExp, newLvInfo, lv: state.lv };
}

defineActivity(ActivityId.DianQiu, {
  info(run) {
    const { account } = run;
    const { lv, exp, skills, misses } = penaltyOf(account);
    return {
      ...shooterOf(account),
      memberList: candidatesOf(account),
      greatMemberUnlockLv: HALL_LEVEL,
      lv,
      maxLv: MAX_LEVEL,
      exp,
      maxExp: expFor(lv),
      lvInfo: Array.from({ length: MAX_LEVEL }, (_, index) => ({ lv: index + 1, intro: introOf(index + 1) })),
      battleTimes: ticketsOf(run),
      freeBattleTimes: left(account, run.free('day')),
      skillTimes: skills,
      missScore: misses,
      maxMissScore: MISSES_FOR_SKILL,
      packList: packsOf(run),
      cardInfo: shooterCard.record(run),
      cardInfo2: expCard.record(run),
    };
  },
  hasTip: run => left(run.account, run.free('day')) + ticketsOf(run) > 0,
  getReward: kick,
  chooseCoach({ account }, id, param) {
    const kind = Number(param);
    // Kind and id must both match, as the two kinds are numbered in different fields. An unknown
    // id, a player outside the squad and one whose level is not reached yet all end in the same
    // refusal below.
    const candidate = candidatesOf(account).find(
      one =>
        one.penaltyMemberType === kind &&
        id === (one.penaltyMemberType === ShooterKind.role ? one.memberId : one.greatMemberId),
    );
    demand(candidate?.penaltyState === 1, '还不能选择这名球员');
    penaltyOf(account).shooter = { kind, id };
    return {};
  },
});
