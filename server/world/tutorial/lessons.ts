import { STORY_KITS } from '../../../content/catalogue/kits';
import { itemReward } from '../../../content/catalogue/rewards';
import type { ChapterRecord } from '../../../src/model/records/competitions/campaign';
import type { MatchResult } from '../../../src/model/records/match/MatchResult';
import { STARS_A_STAGE } from '../../../src/names/competitions/stages';
import { DEFAULT_NAME, GuideType, SCRIPTED_STAGE_BASE } from '../../../src/names/guide/tutorial';
import { AttSide, BattleLine } from '../../../src/names/match/BattleConst';
import { GuideBattle, MatchForm, Outcome, ShotCode } from '../../../src/names/match/battle';
import { type Account, accountData } from '../Account';
import { botTeam } from '../bots/botTeam';
import type { AttackScript, Fixture, MatchPlan } from '../match';
import type { Owner } from '../Owner';
import { playerOf } from '../player';
import { give } from '../rewards';
import type { Team } from '../squad/Team';
import { ownTeam } from '../squad/teams';
import { isRematchDue, lessonOf, tutorialOf } from './progress';

/** What a scripted match is settled by. */
export interface LessonContext {
  lesson: GuideBattle;
  outcome: Outcome;
  /** Of the login in which it began: one that was left for another login is played again. */
  session: string;
}

interface Opponent {
  name: string;
  clothes: string;
  /** Where the coach has the player compare it with the force of his shot. */
  keeperStamina?: number;
}

interface Lesson extends Pick<Fixture, 'form' | 'attacks' | 'score' | 'script'> {
  opponent: Opponent;
  outcome: Outcome;
}

const STRENGTH = 4600;
const MIDDLE_ROW = 9;

/** A new team's plain shot is too weak for the first two keepers, until they are tired or it is a skill. */
const KIDS: Opponent = { name: '街角少年', clothes: STORY_KITS.kids, keeperStamina: 650 };
const BROTHERS: Opponent = { name: '旧厂房队', clothes: STORY_KITS.brothers, keeperStamina: 680 };
const IRON_GATE: Opponent = { name: '铁门队', clothes: STORY_KITS.ironGate };
const FARMERS: Opponent = { name: '麦田联队', clothes: STORY_KITS.farmers };
const PLAIN: AttackScript = { skills: [], direct: true, lofted: false, midfieldMarked: false, forwardMarked: false };
const shot = (result: ShotCode, more?: AttackScript): AttackScript => ({ ...PLAIN, shot: result, ...more });
const DUEL_WON: AttackScript = { midfieldMarked: true, midfield: 'won' };

/** The user attacks until he scores. */
const drill = (opponent: Opponent, outcome: Outcome, attacks: AttackScript[], grants?: ['SDSM']): Lesson => ({
  opponent,
  outcome,
  form: MatchForm.untilGoal,
  attacks: 3,
  script: { attacks, grants, otherwise: shot(ShotCode.saved) },
});

/** A short match in one half, in which forwards and keepers have a skill. */
const match = (opponent: Opponent, outcome: Outcome, rounds: [AttSide, AttackScript][]): Lesson => ({
  opponent,
  outcome,
  form: MatchForm.full,
  script: {
    turns: rounds.map(([attSide], i) => ({ attSide, time: 500 + i * 650 })),
    attacks: rounds.map(([, attack]) => attack),
    grants: ['SDSM', 'YDM'],
  },
});

const { left, right } = AttSide;

const LESSONS: Record<GuideBattle, Lesson> = {
  [GuideBattle.partice]: drill(KIDS, Outcome.won, [shot(ShotCode.saved), shot(ShotCode.goal)]),
  [GuideBattle.skill]: drill(BROTHERS, Outcome.won, [shot(ShotCode.goal)], ['SDSM']),
  [GuideBattle.upLevel]: drill(IRON_GATE, Outcome.won, [
    shot(ShotCode.goal, { ...DUEL_WON, forwardMarked: true, dribble: 'won' }),
  ]),
  [GuideBattle.countrySide]: {
    ...match(FARMERS, Outcome.draw, [
      [left, { ...PLAIN, midfieldMarked: true, midfield: 'lost' }],
      [right, shot(ShotCode.saved)],
      [left, shot(ShotCode.goal)],
    ]),
    score: [0, 1],
  },
  [GuideBattle.guestFight]: match(FARMERS, Outcome.won, [
    [right, shot(ShotCode.saved)],
    [left, shot(ShotCode.goal)],
    [left, { ...PLAIN, midfieldMarked: true, midfield: 'lost' }],
    [right, shot(ShotCode.wide)],
  ]),
};

/** The second attack ends in the duel at which each tutorial gives up. */
const FALLS: Record<GuideType, AttackScript> = {
  [GuideType.town]: { ...PLAIN, midfieldMarked: true, midfield: 'lost' },
  [GuideType.matches]: { ...PLAIN, forwardMarked: true, dribble: 'lost' },
};

function scriptOf(owner: Owner, lesson: GuideBattle): Lesson {
  const planned = LESSONS[lesson];
  if (lesson !== GuideBattle.upLevel || isRematchDue(owner)) return planned;
  return drill(planned.opponent, Outcome.lost, [shot(ShotCode.saved, DUEL_WON), FALLS[tutorialOf(owner).type]]);
}

function teamOf({ name, clothes, keeperStamina }: Opponent): Team {
  const team = botTeam(name, STRENGTH);
  const members = team.members.map(member =>
    keeperStamina && member.line === BattleLine.goal_keeper
      ? { ...member, attrs: { ...member.attrs, hp: keeperStamina } }
      : member,
  );
  return { ...team, name, clothes, members };
}

/** The id of the midfielder nearest to the middle: a duel on the near wing would be hidden by the coach's words. */
function playmakerOf({ members }: Team): number {
  const offCentre = members.map(({ line, x }) =>
    line === BattleLine.att_midfield ? Math.abs(x - MIDDLE_ROW) : Infinity,
  );
  return offCentre.indexOf(Math.min(...offCentre)) + 1;
}

/** A scripted match: it costs nothing, and goes as it is written whatever is chosen. */
export function planLesson(account: Account, lesson: GuideBattle): MatchPlan<LessonContext> {
  const { opponent, outcome, script, ...rules } = scriptOf(account, lesson);
  const host = { ...ownTeam(account), name: playerOf(account).playerName || DEFAULT_NAME };
  const carrier = playmakerOf(host);
  return {
    ...rules,
    script: { ...script, attacks: script?.attacks?.map(attack => ({ carrier, ...attack })) },
    host,
    guest: teamOf(opponent),
    context: { lesson, outcome, session: accountData(account).session },
  };
}

const PRIZES = [itemReward('icon_exp', 60), itemReward('icon_money', 10_000), itemReward('icon_memberexp', 400)];

/** In the town it is the main tasks that pay. */
export function settleLesson(account: Account, { lesson, outcome, session }: LessonContext): Partial<MatchResult> {
  const tutorial = tutorialOf(account);
  const isPassed = outcome !== Outcome.lost && session === accountData(account).session && lesson > tutorial.passed;
  if (isPassed) tutorial.passed = lesson;
  const reward = isPassed && tutorial.type === GuideType.matches ? give(account, PRIZES) : [];
  return { result: outcome, star: outcome === Outcome.won ? STARS_A_STAGE : 0, addStar: 0, reward };
}

const STAGE_NAMES = ['第一脚射门', '独门绝技', '硬碰硬', '乡村来客', '客场之战'];

/** The chapter in which the shorter tutorial shows its matches, as long as one of them is to come. */
export function prologueOf(owner: Owner): ChapterRecord | undefined {
  const next = lessonOf(owner);
  if (!next || tutorialOf(owner).type !== GuideType.matches) return undefined;
  const armyList = STAGE_NAMES.map((name, i) => ({
    id: SCRIPTED_STAGE_BASE + i + 1,
    state: Number(i < next),
    star: i + 1 < next ? STARS_A_STAGE : 0,
    minLv: 1,
    clothes: LESSONS[(i + 1) as GuideBattle].opponent.clothes,
    name,
  }));
  return { id: 0, name: '序章 重新起步', maxPowerId: 0, armyList };
}
