import { FINAL_CALL, KnockoutRound } from '../../../src/names/competitions/tournament';
import { demand } from '../../net/Refusal';
import type { Account } from '../Account';
import type { Team } from '../squad/Team';
import {
  type Entrant,
  involves,
  type Meeting,
  meetingId,
  outcomeOf,
  type Rules,
  resultOfMeeting,
  teamIn,
} from './meetings';
import { knockout, type Pairing, roundRobin } from './schedules';
import { type Standing, standings } from './standings';

/** Entrants who all meet at home and away. */
export interface Group<E extends Entrant> {
  entrants: E[];
  /** By round. */
  readonly meetings: Meeting<E>[];
}

function groupMeetings<E extends Entrant>(
  rules: Rules<E>,
  entrants: E[],
  group: number,
  kickoffs: number[],
): Meeting<E>[] {
  return roundRobin(entrants, 2).flatMap((pairings, r) =>
    pairings.map(({ host, guest }, k) => {
      const id = meetingId(rules.edition, 'g', group, r + 1, k + 1);
      return { id, rules, host, guest, round: r + 1, group, kickoff: kickoffs[r] };
    }),
  );
}

/** Groups from 1, with a kickoff for each round. Nothing is played by making them, and only those looked into are paired. */
export const groupStage = <E extends Entrant>(rules: Rules<E>, groups: E[][], kickoffs: number[]): Group<E>[] =>
  groups.map((entrants, g) => {
    let paired: Meeting<E>[] | undefined;
    return {
      entrants,
      get meetings() {
        paired ??= groupMeetings(rules, entrants, g + 1, kickoffs);
        return paired;
      },
    };
  });

/** Deals entrants, the best first, into groups of like strength. */
export function snake<E>(entrants: readonly E[], count: number): E[][] {
  const groupOf = (place: number) => (Math.floor(place / count) % 2 ? count - 1 - (place % count) : place % count);
  return Array.from({ length: count }, (_, group) => entrants.filter((_, place) => groupOf(place) === group));
}

export const tableOf = <E extends Entrant>({ entrants, meetings }: Group<E>): Standing<E>[] =>
  standings(
    entrants,
    meetings.flatMap(meeting => {
      const result = resultOfMeeting(meeting);
      return result ? [{ ...meeting, score: result.score }] : [];
    }),
  );

/** An entrant's first match that has no result yet. */
export const nextMeeting = <E extends Entrant>(
  meetings: Meeting<E>[],
  id: string | undefined,
): Meeting<E> | undefined => meetings.find(meeting => involves(meeting, id) && !resultOfMeeting(meeting));

/** What the line-up editor is told of a user's next match in a cup. A knockout's line-up closes with the final call. */
export function lineupFor({ world, playerId }: Account, next?: Meeting): { opponent?: Team } {
  if (!next) return {};
  demand(!next.rules.shootout || next.kickoff - world.clock.now() > FINAL_CALL, '阵容已锁定，请准备比赛');
  return { opponent: teamIn(next, next.host.id === playerId ? next.guest : next.host) };
}

/** The matches of a knockout of thirty-two whose sides are known, by round. Neighbours meet; `kickoffs` has six. */
export function knockoutStage<E extends Entrant>(
  rules: Rules<E>,
  label: string,
  entrants: readonly E[],
  kickoffs: number[],
): Meeting<E>[] {
  const meetings: Meeting<E>[] = [];
  const meet = ({ host, guest }: Pairing<E>, round: number, group: number) => {
    const id = meetingId(rules.edition, label, round, group);
    meetings.push({ id, rules, round, group, host, guest, kickoff: kickoffs[round - 1] });
    return meetings.at(-1)!;
  };
  knockout(entrants, tie => {
    const round = tie.round > KnockoutRound.semiFinal ? KnockoutRound.final : tie.round;
    if (round === KnockoutRound.final) {
      const [host, guest] = meetings.slice(-2).map(semiFinal => outcomeOf(semiFinal)!.loser);
      meet({ host, guest }, KnockoutRound.thirdPlace, 1);
    }
    return outcomeOf(meet(tie, round, tie.index + 1))?.winner;
  });
  return meetings;
}

/** By round: the place of who wins his last match there, and of who loses it. */
const PLACES = [[], [0, 32], [0, 16], [0, 8], [0, 0], [3, 4], [1, 2]];

/** 1 to 4, 8, 16 or 32; nothing for who is still in the knockout, or never was. */
export function placeIn(meetings: Meeting[], id: string): number | undefined {
  const last = meetings.filter(meeting => involves(meeting, id)).at(-1);
  const outcome = last && outcomeOf(last);
  return (outcome && PLACES[last.round][outcome.winner.id === id ? 0 : 1]) || undefined;
}

export function championOf<E extends Entrant>(meetings: Meeting<E>[]): E | undefined {
  const final = meetings.find(({ round }) => round === KnockoutRound.final);
  return final && outcomeOf(final)?.winner;
}
