import { findSkill, type SkillCode } from '../../../content/catalogue/skills';
import { AttSide, BattleLine } from '../../../src/names/match/BattleConst';
import { MatchForm } from '../../../src/names/match/battle';
import { usualStrength } from '../bots/bots';
import { botTeam } from '../bots/botTeam';
import type { Team, TeamMember } from '../squad/Team';
import { type Decisions, type Fixture, undecided } from './Fixture';
import { INCIDENTS, type Play, type Sight } from './Play';
import { simulate } from './simulate';

const DIVES: SkillCode[] = ['JS', 'YD', 'V_YYXY', 'ZFYTL'];
const APPEALS: SkillCode[] = ['SYCP', 'LDZSS', 'V_LDZSS'];
const LONG_SHOTS: SkillCode[] = ['10', '10_1', 'CLSQ', 'GWZY'];
const COUNTERS: SkillCode[] = ['8', 'DZSY', 'XJFJ', 'V_SPQFJ'];
const FOULS: SkillCode[] = ['17', 'MFRYQ'];

/** What has to come first. Of each list the first is added, unless one of them is asked for. */
const NEEDS: Partial<Record<Sight, SkillCode[][]>> = {
  XJSHDD: [['XJFJ']],
  FRZS: [['HLFR']],
  SKIN_JXJS: [['XJZJ']],
  SKIN_FJMS: [['LSSHS']],
  FJLX: [COUNTERS],
  counter: [[...COUNTERS, 'BWCS']],
  '15': [LONG_SHOTS],
  SWMJ: [LONG_SHOTS],
  SYCP: [DIVES],
  LDZSS: [DIVES],
  V_LDZSS: [DIVES],
  penalty: [DIVES],
  noFoul: [DIVES],
  appealGranted: [DIVES, APPEALS],
  appealDenied: [DIVES, APPEALS],
  yellowCard: [[...DIVES, 'EYTX', 'WBBS']],
  redCard: [['WBBS']],
  ownGoal: [['7', '7_1', '7_2']],
  throwIn: [['12']],
  forwardThrowIn: [['12']],
  freeKick: [FOULS],
  wall: [FOULS],
  goalAnnulled: [['JLSU']],
};

/** What a single round can't show. */
const TAKE_A_MATCH: Sight[] = ['2', 'WQDZ', 'halfTime'];
const TAKE_A_SHOOTOUT: Sight[] = ['shootout', 'suddenDeath'];
/** Its stun shows when the next round opens. */
const TAKES_TWO_ROUNDS: Sight = 'MZZ';
const TRIES = 5000;
/** Some shots beat any keeper of their own level, and others none: after so many tries he is stronger, and then weaker. */
const KEEPERS = { tries: 300, stamina: [1, 3, 0.4] };
/** Teams of this level have all three coaches. */
const CAST_LEVEL = 60;

/** The sight that a word names. */
export const findSight = (word: string): Sight | undefined =>
  INCIDENTS.find(incident => incident === word) ?? findSkill(word)?.action;

/** A team with enough players in each line for everything to happen. */
export function castTeam(name: string): Team {
  const inLine = ({ members }: Team, line: BattleLine) => members.filter(member => member.line === line).length;
  for (let seed = 0; ; seed++) {
    const team = botTeam(`${name} ${seed}`, usualStrength(CAST_LEVEL));
    if (inLine(team, BattleLine.foward) > 1 && inLine(team, BattleLine.def_midfield) > 1) return team;
  }
}

/** The team with so many times its keeper's stamina. */
function withKeeper(team: Team, factor: number): Team {
  const change = (member: TeamMember) => {
    const isKeeper = member.line === BattleLine.goal_keeper;
    return isKeeper ? { ...member, attrs: { ...member.attrs, hp: Math.round(member.attrs.hp * factor) } } : member;
  };
  return factor === 1 ? team : { ...team, members: team.members.map(change) };
}

/** The skills that these sights take, with what has to come before them. */
export function skillsFor(sights: Sight[]): SkillCode[] {
  const codes = sights.flatMap(sight => findSkill(sight)?.action ?? []);
  for (const needed of sights.flatMap(sight => NEEDS[sight] ?? []))
    if (!needed.some(code => codes.includes(code))) codes.push(needed[0]);
  return codes;
}

/** The choices that have led to these plays, so that they come about whatever a user taps. */
export function decisionsOf(plays: Play[]): Decisions {
  const decisions = undecided();
  for (const [index, play] of plays.entries()) if (play.kind === 'answer') decisions.choices[index] = play.chosen;
  return decisions;
}

/**
 * Finds a match that shows all these sights: of one round where that will do, in which `attSide` attacks. Everybody has
 * the skills that it takes, and no others act by themselves. Nothing when they can't come together.
 */
export function stage(base: Fixture, sights: Sight[], attSide = AttSide.left) {
  const skills = skillsFor(sights);
  const isLong = sights.some(sight => TAKE_A_MATCH.includes(sight));
  const turns = sights.includes(TAKES_TWO_ROUNDS) ? [{ attSide }, { attSide }] : [{ attSide }];
  // Some skills spare their holder so much that chance alone would hardly ever bring him down.
  const midfield = sights.includes('lostDuel') ? 'lost' : undefined;
  const dribble = sights.includes('lostDribble') ? 'lost' : undefined;
  const plan: Fixture = {
    ...base,
    form: isLong ? MatchForm.full : MatchForm.attacks,
    noHalfTime: !sights.includes('halfTime'),
    shootout: sights.some(sight => TAKE_A_SHOOTOUT.includes(sight)),
    script: { turns: isLong ? undefined : turns, grants: skills, otherwise: { skills, midfield, dribble } },
  };
  for (let seed = 0; seed < TRIES; seed++) {
    const stamina = KEEPERS.stamina[Math.floor(seed / KEEPERS.tries) % KEEPERS.stamina.length];
    const fixture = { ...plan, seed, host: withKeeper(plan.host, stamina), guest: withKeeper(plan.guest, stamina) };
    const { plays } = simulate(fixture);
    const places = sights.map(sight => plays.findIndex(({ shows }) => shows.includes(sight)));
    if (!places.includes(-1)) return { fixture, decisions: decisionsOf(plays.slice(0, Math.max(...places) + 1)) };
  }
  return undefined;
}
