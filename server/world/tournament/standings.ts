import type { Pairing } from './schedules';

/** A match that has been played. */
export interface Game<Entrant> extends Pairing<Entrant> {
  score: readonly [host: number, guest: number];
}

/** A line of a table. */
export interface Standing<Entrant> {
  entrant: Entrant;
  /** From 1. */
  rank: number;
  wins: number;
  draws: number;
  losses: number;
  goals: number;
  conceded: number;
  points: number;
}

const WIN_POINTS = 3;

function lineOf<Entrant>(entrant: Entrant, games: readonly Game<Entrant>[]): Omit<Standing<Entrant>, 'rank'> {
  const line = { entrant, wins: 0, draws: 0, losses: 0, goals: 0, conceded: 0 };
  for (const { host, guest, score } of games) {
    if (host !== entrant && guest !== entrant) continue;
    const [own, other] = host === entrant ? score : [score[1], score[0]];
    line[own === other ? 'draws' : own > other ? 'wins' : 'losses']++;
    line.goals += own;
    line.conceded += other;
  }
  return { ...line, points: WIN_POINTS * line.wins + line.draws };
}

/** The table: by points, goal difference, goals, and then the order of the entrants, who are told apart by `===`. */
export const standings = <Entrant>(
  entrants: readonly Entrant[],
  games: readonly Game<Entrant>[],
): Standing<Entrant>[] =>
  entrants
    .map(entrant => lineOf(entrant, games))
    .sort((a, b) => b.points - a.points || b.goals - b.conceded - (a.goals - a.conceded) || b.goals - a.goals)
    .map((line, index) => ({ ...line, rank: index + 1 }));
