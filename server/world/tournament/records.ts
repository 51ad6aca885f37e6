import type {
  BracketReply,
  Grouped,
  GroupMatch,
  ScheduleRow,
  StandingRecord,
  TournamentMatch,
  TournamentTeam,
} from '../../../src/model/records/competitions/tournament';
import type { RewardRecord } from '../../../src/model/records/RewardRecord';
import { BracketPageNo, KnockoutRound, MatchState, Side } from '../../../src/names/competitions/tournament';
import { Outcome } from '../../../src/names/match/battle';
import { scoreText } from '../match';
import { type Entrant, involves, type Meeting, resultOfMeeting } from './meetings';
import { type Group, nextMeeting, tableOf } from './stages';

/** How a competition shows an entrant to the user who asks; with a match, also how it has cheered for that. */
export type Describe<E extends Entrant, Team = TournamentTeam> = (entrant: E, meeting?: Meeting<E>) => Team;

export function matchRecord<E extends Entrant, Team extends TournamentTeam>(
  meeting: Meeting<E>,
  describe: Describe<E, Team>,
): TournamentMatch<Team> & Grouped {
  const { id, round, group, kickoff, host, guest, rules } = meeting;
  const result = resultOfMeeting(meeting);
  const winSide = result?.outcome === Outcome.won ? Side.host : Side.guest;
  return {
    id,
    round,
    group,
    matchState: result ? MatchState.played : MatchState.pending,
    matchTime: kickoff,
    cd: kickoff - rules.edition.owner.world.clock.now(),
    attTeam: describe(host, meeting),
    defTeam: describe(guest, meeting),
    ...(result && {
      result: scoreText(result),
      reportId: id,
      winSide: result.outcome === Outcome.draw ? Side.none : winSide,
    }),
  };
}

export const standingRecords = <E extends Entrant>(group: Group<E>, describe: Describe<E>): StandingRecord[] =>
  tableOf(group).map(({ entrant, wins, draws, losses, goals, conceded, points }) => {
    const { name, serverId, isSelf } = describe(entrant);
    return { name, serverId, isSelf, wins, evens: draws, fails: losses, goals, fumbles: conceded, points };
  });

/** An entrant's next match in his group, or else his last one. */
export function groupMatchRecord<E extends Entrant, Team extends TournamentTeam>(
  group: Group<E>,
  id: string,
  describe: Describe<E, Team>,
  reward: RewardRecord[],
): GroupMatch<Team> & Grouped {
  const own = group.meetings.filter(meeting => involves(meeting, id));
  const match = matchRecord(nextMeeting(own, id) ?? own.at(-1)!, describe);
  return { ...match, reward, teamRankList: standingRecords(group, describe) };
}

export function scheduleRow<E extends Entrant>(meeting: Meeting<E>, describe: Describe<E>): ScheduleRow {
  const { round, group, kickoff, host, guest } = meeting;
  const result = resultOfMeeting(meeting);
  const [attTeam, defTeam] = [host, guest].map((entrant, side) => ({
    ...describe(entrant),
    score: result?.score[side],
    spotScore: result?.spotScore?.[side],
  }));
  return { round, group, matchTime: kickoff, state: result ? MatchState.played : MatchState.pending, attTeam, defTeam };
}

function pageOf({ round, group }: Meeting): BracketPageNo {
  if (round > KnockoutRound.semiFinal) return BracketPageNo.final;
  if (round > KnockoutRound.last16) return BracketPageNo.last8;
  return group <= 16 >> round ? BracketPageNo.upperHalf : BracketPageNo.lowerHalf;
}

/** One page of a knockout. */
export const bracketReply = <E extends Entrant>(
  meetings: Meeting<E>[],
  page: BracketPageNo,
  describe: Describe<E>,
): BracketReply => ({
  matchList: meetings.filter(meeting => pageOf(meeting) === page).map(meeting => matchRecord(meeting, describe)),
  nextMatchTime: meetings.find(({ kickoff, rules }) => kickoff > rules.edition.owner.world.clock.now())?.kickoff ?? 0,
});

/** Where the bracket opens for an entrant: the round that is on, and his place in the first one. */
export const bracketPlace = (meetings: Meeting[], id: string): { round: number; group: number } => ({
  round: (meetings.find(meeting => !resultOfMeeting(meeting)) ?? meetings.at(-1))?.round ?? KnockoutRound.last32,
  group: meetings.find(meeting => involves(meeting, id))?.group ?? 1,
});
