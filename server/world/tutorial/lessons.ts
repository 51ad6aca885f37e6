import { STORY_KITS } from '../../../content/catalogue/kits';
import { FIRST_ELEVEN } from '../../../content/catalogue/players';
import { itemReward } from '../../../content/catalogue/rewards';
import { type SkillCode, skillsOfPlayer } from '../../../content/catalogue/skills';
import type { ChapterRecord } from '../../../src/model/records/competitions/campaign';
import type { MatchResult } from '../../../src/model/records/match/MatchResult';
import { STARS_A_STAGE } from '../../../src/names/competitions/stages';
import { DEFAULT_NAME, GuideType, SCRIPTED_STAGE_BASE } from '../../../src/names/guide/tutorial';
import { AttSide, BattleLine } from '../../../src/names/match/BattleConst';
import { GuideBattle, MatchForm, Outcome } from '../../../src/names/match/battle';
import type { Attrs } from '../../../src/names/squad/attrs';
import { type Account, accountData } from '../Account';
import { botTeam } from '../bots/botTeam';
import { opponentFor } from '../bots/strangers';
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

/** What the coach has the player compare with the force of a shot follows from these, by the rules of every match. */
interface Opponent {
  name: string;
  clothes: string;
  keeper: Pick<Attrs, 'hp' | 'keep'>;
  /** Portrait key of the keeper who has a word to say. */
  speaker?: string;
}

interface Lesson extends Pick<Fixture, 'form' | 'attacks' | 'score' | 'script'> {
  opponent: Opponent;
  outcome: Outcome;
}

const STRENGTH = 4600;
const MIDDLE_ROW = 9;

/**
 * A new team's striker shoots with about 520 against the first keeper, who has 70 in 100 of his stamina back for the next shot.
 * The second one falls only to a skill or when he is tired, the others to any shot on target: by then it is the duels
 * that count, and the aim.
 */
const KIDS: Opponent = {
  name: '街角少年',
  clothes: STORY_KITS.kids,
  keeper: { hp: 600, keep: 121 },
  speaker: 'voridudi',
};
const BROTHERS: Opponent = { name: '旧厂房队', clothes: STORY_KITS.brothers, keeper: { hp: 620, keep: 101 } };
const IRON_GATE: Opponent = { name: '铁门队', clothes: STORY_KITS.ironGate, keeper: { hp: 560, keep: 30 } };
const FARMERS: Opponent = { name: '麦田联队', clothes: STORY_KITS.farmers, keeper: { hp: 650, keep: 40 } };
/** Their forwards come close to what a new team's keeper can take. */
const FORWARDS = { hp: 200, kick: 92 };

/** Those on the cards of a new club's striker and keeper. */
const STRIKER_SKILL = skillsOfPlayer(FIRST_ELEVEN.at(-1)!)[0].action;
const KEEPER_SKILL = skillsOfPlayer(FIRST_ELEVEN[0])[0].action;

const PLAIN: AttackScript = { skills: [], direct: true, lofted: false, midfieldMarked: false, forwardMarked: false };
const SHOT: AttackScript = { ...PLAIN, onTarget: true };
const DUEL_WON: AttackScript = { midfieldMarked: true, midfield: 'won' };
const DUEL_LOST: AttackScript = { ...PLAIN, midfieldMarked: true, midfield: 'lost' };
const FLOORED: AttackScript = { ...PLAIN, forwardMarked: true, dribble: 'lost' };

/** The user attacks until he scores. */
const drill = (opponent: Opponent, outcome: Outcome, attacks?: AttackScript[], grants?: SkillCode[]): Lesson => ({
  opponent,
  outcome,
  form: MatchForm.untilGoal,
  attacks: 3,
  script: { attacks, grants, otherwise: SHOT },
});

/** A short match in one half, in which forwards and keepers have a skill. */
const match = (opponent: Opponent, outcome: Outcome, rounds: [AttSide, AttackScript][]): Lesson => ({
  opponent,
  outcome,
  form: MatchForm.full,
  script: {
    turns: rounds.map(([attSide], i) => ({ attSide, time: 500 + i * 650 })),
    attacks: rounds.map(([, attack]) => attack),
    grants: [STRIKER_SKILL, KEEPER_SKILL],
  },
});

const { left, right } = AttSide;

const LESSONS: Record<GuideBattle, Lesson> = {
  [GuideBattle.partice]: drill(KIDS, Outcome.won),
  [GuideBattle.skill]: drill(BROTHERS, Outcome.won, undefined, [STRIKER_SKILL]),
  [GuideBattle.upLevel]: drill(IRON_GATE, Outcome.won, [{ ...SHOT, ...DUEL_WON, forwardMarked: true, dribble: 'won' }]),
  [GuideBattle.countrySide]: {
    ...match(FARMERS, Outcome.draw, [
      [left, DUEL_LOST],
      [right, SHOT],
      [left, SHOT],
    ]),
    score: [0, 1],
  },
  [GuideBattle.guestFight]: match(FARMERS, Outcome.won, [
    [right, SHOT],
    [left, SHOT],
    [left, DUEL_LOST],
    [right, { ...PLAIN, onTarget: false }],
  ]),
};

/** Before he has trained, nobody gets through. In the second attack each tutorial gives up at its own duel. */
const FALLS: Record<GuideType, AttackScript> = { [GuideType.town]: DUEL_LOST, [GuideType.matches]: FLOORED };

function scriptOf(owner: Owner, lesson: GuideBattle): Lesson {
  const planned = LESSONS[lesson];
  if (lesson !== GuideBattle.upLevel || isRematchDue(owner)) return planned;
  return drill(planned.opponent, Outcome.lost, [{ ...FLOORED, ...DUEL_WON }, FALLS[tutorialOf(owner).type]]);
}

function teamAgainst(host: Team, { name, clothes, keeper, speaker }: Opponent, { world }: Account): Team {
  const team = opponentFor(world, host, { ...botTeam(name, STRENGTH), name, clothes });
  const figures = new Map<number, Partial<Attrs>>([
    [BattleLine.goal_keeper, keeper],
    [BattleLine.foward, FORWARDS],
  ]);
  const members = team.members.map(member => ({
    ...member,
    pic: (member.line === BattleLine.goal_keeper && speaker) || member.pic,
    attrs: { ...member.attrs, ...figures.get(member.line) },
  }));
  return { ...team, members };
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
    guest: teamAgainst(host, opponent, account),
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
