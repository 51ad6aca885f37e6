import type { FormationRecord } from '../../../../src/model/records/squad/FormationRecord';
import { AttSide } from '../../../../src/names/match/BattleConst';
import { demand, refuse } from '../../../net/Refusal';
import type { Account } from '../../Account';
import { defineSlice } from '../../Owner';
import { bookingsOf, setBookings } from '../../squad/bookings';
import { defineLineupKind, openLineup } from '../../squad/formationRecords';
import { borrowLineup, dropLineup, type LineupKey } from '../../squad/lineups';
import { MAX_SUBSTITUTIONS, type Team } from '../../squad/Team';
import { ownTeam } from '../../squad/teams';
import { SENT_OFF } from '../game/Athlete';
import type { Bench } from '../Play';
import { playsOf, type Running, sideOf } from './Running';
import type { Seat } from './Seat';

/** The line-up that is edited in a break. It holds for the rest of that match only. */
const IN_MATCH: LineupKey = { type: 100 };

interface Editing {
  /** The match and the play. */
  at: string;
  own: Bench;
  opponent: Team;
}

const editor = defineSlice<{ editing?: Editing }>('breakLineup', () => ({}));

const placeOf = ({ matchId, next }: Seat) => `${matchId} ${next}`;

/** Gives the players their cards, refuses what the rules forbid, and answers the substitutions of the whole match. */
function check(team: Team, { team: before, replaced }: Bench): number {
  const ids = team.members.map(({ playerMemberId }) => playerMemberId);
  const leaving = before.members.filter(({ playerMemberId }) => !ids.includes(playerMemberId));
  const changes = replaced.length + leaving.length;
  demand(changes <= MAX_SUBSTITUTIONS, '换人次数已用完');
  demand(!ids.some(id => replaced.includes(id)), '被换下的球员不能再次上场');
  demand(!leaving.some(({ yellowCardNum }) => yellowCardNum === SENT_OFF), '被罚下的球员不能替换');
  team.members = team.members.map(member => {
    const known = before.members.find(({ playerMemberId }) => playerMemberId === member.playerMemberId);
    // Who stays in his place keeps what the match's feature has given him, such as his form.
    if (known?.line === member.line && known.x === member.x) return known;
    demand(known || member.yellowCardNum !== SENT_OFF, '停赛的球员不能上场');
    return { ...member, yellowCardNum: (known ?? member).yellowCardNum };
  });
  demand(
    !team.members.some(({ line, yellowCardNum }) => line === 0 && yellowCardNum === SENT_OFF),
    '被罚下的球员不能守门',
  );
  return changes;
}

// Every change answers with the line-up's record, so one that breaks the rules is refused here, and undone.
defineLineupKind(IN_MATCH.type, (account, _args, team) => {
  const { own, opponent } = editor(account).editing ?? refuse('现在不能调整阵容');
  return { opponent, running: { changeTimes: check(team, own), stamina: own.stamina } };
});

/** The user's line-up in the break that he is in; from now on it is the one that is edited. */
export function openBreakLineup(account: Account, match: Running, seat: Seat): FormationRecord {
  const play = playsOf(match)[seat.next];
  const side = sideOf(match, account.playerId);
  if (play?.kind !== 'break' || !side) return refuse('现在不能调整阵容');
  if (editor(account).editing?.at !== placeOf(seat)) {
    const opponent = play.before[side === AttSide.left ? AttSide.right : AttSide.left].team;
    editor(account).editing = { at: placeOf(seat), own: play.before[side], opponent };
    borrowLineup(account, IN_MATCH, play.before[side].team);
    const { cardsCountIn } = match.fixture;
    setBookings(account, IN_MATCH, cardsCountIn ? bookingsOf(account, cardsCountIn) : {});
  }
  return openLineup(account, IN_MATCH);
}

/** The team that he has made in this break; nothing when he has not looked at it. */
export function breakLineup(account: Account, seat: Seat): Team | undefined {
  const { editing } = editor(account);
  if (editing?.at !== placeOf(seat)) return undefined;
  const team = ownTeam(account, IN_MATCH);
  check(team, editing.own);
  return { ...editing.own.team, formationId: team.formationId, members: team.members };
}

export function closeBreakLineup(account: Account): void {
  editor(account).editing = undefined;
  dropLineup(account, IN_MATCH);
}
