import { BattleLine } from '../../../../src/names/match/BattleConst';
import { isFullMatch } from '../../../../src/names/match/battle';
import { Booking } from '../../../../src/names/squad/lineup';
import { doubleOf } from '../../bots/strangers';
import { MAX_SUBSTITUTIONS, type Team, type TeamMember } from '../../squad/Team';
import type { Athlete } from './Athlete';
import type { Game } from './Game';
import type { Side } from './Side';

/** Tells a substitute's card from those of the starters. */
const BENCH_IDS = 100;
/** In so many of the last rounds a side that is a goal behind risks its defence. */
const LAST_ROUNDS = 2;
/** Where a forward can stand, from the middle outwards, and the rows that he keeps from the others. */
const FORWARD_ROWS = [9, 6, 12, 3, 15];
const ELBOW_ROOM = 3;

/** A script names its players, and counts on their staying where they are. */
const isManaged = ({ fixture }: Game, { team }: Side) => !!team.isManaged && !fixture.script;

const deficitOf = (game: Game, side: Side): number => game.opponentOf(side).goals - side.goals;

/** Another player, as good as the one who leaves. What he brings is a skill that is not spent. */
function substituteFor(game: Game, side: Side, leaving: TeamMember, team: TeamMember[]): TeamMember {
  const arriving = doubleOf(leaving, [...team, ...game.opponentOf(side).team.members], game.random);
  if (arriving === leaving) return leaving;
  return { ...arriving, playerMemberId: BENCH_IDS + leaving.playerMemberId, yellowCardNum: Booking.none };
}

/** At half time the booked are taken off, and a forward for each goal that the side is behind. Nothing when all stay. */
export function halfTimeTeam(game: Game, side: Side): Team | undefined {
  if (!isManaged(game, side)) return undefined;
  const booked = side.athletes.filter(({ cards }) => cards === Booking.booked);
  const forwards = side.inLine(BattleLine.foward).slice(0, Math.max(0, deficitOf(game, side)));
  const leaving = [...new Set([...booked, ...forwards])].slice(0, MAX_SUBSTITUTIONS);
  if (leaving.length === 0) return undefined;
  const members = side.athletes.map(({ member }) => member);
  for (const { member } of leaving) members[members.indexOf(member)] = substituteFor(game, side, member, members);
  return { ...side.team, members };
}

/** For a late attack, a side that is a goal behind sends one of its backs up front for good. Answers who has gone. */
export function throwForward(game: Game, side: Side): Athlete | undefined {
  const isLate = isFullMatch(game.form) && game.round > game.turns.length - LAST_ROUNDS;
  if (!isLate || !isManaged(game, side) || deficitOf(game, side) !== 1) return undefined;
  const [backs, forwards] = [side.inLine(BattleLine.back), side.inLine(BattleLine.foward)];
  const x = FORWARD_ROWS.find(row => forwards.every(forward => Math.abs(forward.x - row) >= ELBOW_ROOM));
  if (x === undefined || backs.length < 2 || forwards.some(({ member }) => member.line === BattleLine.back))
    return undefined;
  const strongest = backs.reduce((best, back) => (back.attr('kick') > best.attr('kick') ? back : best));
  return Object.assign(strongest, { line: BattleLine.foward, x });
}
