import { type CupSizes, QualifierKind } from '../../../../src/names/competitions/cup';
import { type Meeting, meetingId, outcomeOf, type Rules } from '../../../world/tournament';
import type { Seeded } from '../Seasons';

/** A match for a rank. The holder of one whose challenger's rank is vacant has no `meeting`. */
export interface Challenge {
  kind: QualifierKind;
  round: number;
  time: number;
  hostRank: number;
  guestRank: number;
  host: Seeded;
  meeting?: Meeting<Seeded>;
}

/** A ladder as far as it has been played. */
export interface Ladder {
  /** The best first. */
  ranking: Seeded[];
  /** Up to the round that comes next. */
  challenges: Challenge[];
  isFinal: boolean;
}

/**
 * Round by round from the bottom up, the ranks on both sides of a border meet their mirror images, and the winners take the
 * better ones. The last round is about the border between the two cups; `times` has one for each.
 */
export function playLadder(
  rules: Rules<Seeded>,
  label: string,
  entrants: Seeded[],
  sizes: CupSizes,
  times: number[],
): Ladder {
  const { fightNum, championNum, unionNum } = sizes;
  const ranking = [...entrants];
  const challenges: Challenge[] = [];
  for (const [i, time] of times.entries()) {
    const round = i + 1;
    const kind = round < times.length ? QualifierKind.ladder : QualifierKind.swap;
    const [border, width] =
      kind === QualifierKind.ladder
        ? [(times.length - round) * fightNum, fightNum]
        : [championNum, unionNum - championNum];
    for (let hostRank = border - width + 1; hostRank <= border; hostRank++) {
      const guestRank = 2 * border + 1 - hostRank;
      const [host, guest] = [ranking[hostRank - 1], ranking[guestRank - 1]];
      const id = meetingId(rules.edition, label, round, hostRank);
      const meeting = guest && { id, rules, round, group: hostRank, kickoff: time, host, guest };
      const outcome = meeting && outcomeOf(meeting);
      challenges.push({ kind, round, time, hostRank, guestRank, host, meeting });
      if (outcome) [ranking[hostRank - 1], ranking[guestRank - 1]] = [outcome.winner, outcome.loser];
    }
    if (rules.edition.owner.world.clock.now() < time) return { ranking, challenges, isFinal: false };
  }
  return { ranking, challenges, isFinal: true };
}
