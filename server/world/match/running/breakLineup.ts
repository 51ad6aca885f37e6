import type { FormationRecord } from '../../../../src/model/records/squad/FormationRecord';
import { AttSide } from '../../../../src/names/match/BattleConst';
import type { BattleType } from '../../../../src/names/match/battle';
import { demand, refuse } from '../../../net/Refusal';
import type { Account } from '../../Account';
import { defineSlice } from '../../Owner';
import { bookingsOf, setBookings } from '../../squad/bookings';
import { defineLineupKind, openLineup } from '../../squad/formationRecords';
import { borrowLineup, dropLineup, type LineupKey } from '../../squad/lineups';
import { MAX_SUBSTITUTIONS, type Team, type TeamMember } from '../../squad/Team';
import { ownTeam } from '../../squad/teams';
import { teamOn } from '../../squad/terms';
import { SENT_OFF } from '../game/Athlete';
import type { Bench } from '../Play';
import { playsOf, type Running } from './Running';
import type { Seat } from './Seat';

/** The line-up that is edited in a break. It holds for the rest of that match only. */
const IN_MATCH: LineupKey = { type: 100 };

interface Editing {
  /** The match and the play. */
  at: string;
  type: BattleType;
  own: Bench;
  opponent: Bench;
}

const editor = defineSlice<{ editing?: Editing }>('breakLineup', () => ({}));

const placeOf = ({ matchId, next }: Seat) => `${matchId} ${next}`;

const has = ({ members }: Team, id: number) => members.some(({ playerMemberId }) => playerMemberId === id);

/** The edited line-up as the match takes it: on its competition's terms, and with the cards that players have been shown. */
function editedTeam(account: Account, { team: before }: Bench): Team {
  const { formationId, members, battlePoint } = teamOn(before.terms, ownTeam(account, IN_MATCH));
  const cardsOf = (member: TeamMember) =>
    (before.members.find(({ playerMemberId }) => playerMemberId === member.playerMemberId) ?? member).yellowCardNum;
  return {
    ...before,
    formationId,
    members: members.map(member => ({ ...member, yellowCardNum: cardsOf(member) })),
    battlePoint,
  };
}

/** Refuses what the rules forbid, and answers the substitutions of the whole match. */
function countChanges(team: Team, { team: before, replaced }: Bench): number {
  const leaving = before.members.filter(({ playerMemberId }) => !has(team, playerMemberId));
  const changes = replaced.length + leaving.length;
  const sentOff = team.members.filter(({ yellowCardNum }) => yellowCardNum === SENT_OFF);
  demand(changes <= MAX_SUBSTITUTIONS, '换人次数已用完');
  demand(!replaced.some(id => has(team, id)), '被换下的球员不能再次上场');
  demand(!leaving.some(({ yellowCardNum }) => yellowCardNum === SENT_OFF), '被罚下的球员不能替换');
  demand(
    sentOff.every(({ playerMemberId }) => has(before, playerMemberId)),
    '停赛的球员不能上场',
  );
  demand(!sentOff.some(({ line }) => line === 0), '被罚下的球员不能守门');
  return changes;
}

// Every change answers with the line-up's record, so one that breaks the rules is refused here, and undone.
defineLineupKind(IN_MATCH.type, account => {
  const { type, own: bench, opponent } = editor(account).editing ?? refuse('现在不能调整阵容');
  const { stamina, replaced } = bench;
  const own = editedTeam(account, bench);
  const changeTimes = countChanges(own, bench);
  const running = { type, changeTimes, replaced, stamina, opponentStamina: opponent.stamina };
  return { own, opponent: opponent.team, terms: bench.team.terms, running };
});

/** The line-up of the user's side in the break that he is in; from now on it is the one that is edited. */
export function openBreakLineup(account: Account, match: Running, seat: Seat, side?: AttSide): FormationRecord {
  const play = playsOf(match)[seat.next];
  if (play?.kind !== 'break' || !side) return refuse('现在不能调整阵容');
  if (editor(account).editing?.at !== placeOf(seat)) {
    const opponent = play.before[side === AttSide.left ? AttSide.right : AttSide.left];
    editor(account).editing = { at: placeOf(seat), type: match.fixture.type, own: play.before[side], opponent };
    // The rest may last longer than his first visit.
    borrowLineup(account, IN_MATCH, match.decisions.lineups[seat.next]?.[side] ?? play.before[side].team);
    const { cardsCountIn } = match.fixture;
    setBookings(account, IN_MATCH, cardsCountIn ? bookingsOf(account, cardsCountIn) : {});
  }
  return openLineup(account, IN_MATCH);
}

/** The team that he has made in this break; nothing when he has not looked at it. */
export function breakLineup(account: Account, seat: Seat): Team | undefined {
  const { editing } = editor(account);
  if (editing?.at !== placeOf(seat)) return undefined;
  const team = editedTeam(account, editing.own);
  countChanges(team, editing.own);
  return team;
}

export function closeBreakLineup(account: Account): void {
  editor(account).editing = undefined;
  dropLineup(account, IN_MATCH);
}
