/** Who meets whom. */
export interface Pairing<Entrant> {
  host: Entrant;
  guest: Entrant;
}

/**
 * Rounds in which everybody meets everybody once in each leg, at home and away in turn. Of an odd number of entrants, one
 * rests in each round.
 */
export function roundRobin<Entrant>(entrants: readonly Entrant[], legs = 1): Pairing<Entrant>[][] {
  const turning = entrants.length - 1 + (entrants.length % 2);
  const pairsOf = (round: number) =>
    Array.from({ length: (turning + 1) / 2 }, (_, step) => {
      const pair = [(round + step) % turning, step ? (round - step + turning) % turning : turning];
      return (step || round) % 2 ? pair.reverse() : pair;
    }).filter(pair => pair.every(index => index < entrants.length));
  return Array.from({ length: turning * legs }, (_, round) => {
    const isReturn = Math.floor(round / turning) % 2 === 1;
    return pairsOf(round % turning).map(([a, b]) => ({
      host: entrants[isReturn ? b : a],
      guest: entrants[isReturn ? a : b],
    }));
  });
}

/** A match of a knockout. Its sides are absent while the ties that lead to it are open. */
export interface Tie<Entrant> extends Partial<Pairing<Entrant>> {
  /** From 1; the last one is the final. */
  round: number;
  /** Within its round, from 0. Its winner goes on to half that index. */
  index: number;
  winner?: Entrant;
}

/** Entrants, the best first and a power of two of them, in the order in which the best two meet only in the final. */
export function seedOrder<Entrant>(entrants: readonly Entrant[]): Entrant[] {
  let order = [0];
  while (order.length < entrants.length) order = order.flatMap((seed, _, { length }) => [seed, 2 * length - 1 - seed]);
  return order.map(seed => entrants[seed]);
}

/**
 * The whole bracket of a power of two of entrants, in which neighbours meet. `decide` is asked about each tie whose sides
 * are known, and answers nothing for one that is not over.
 */
export function knockout<Entrant>(
  entrants: readonly Entrant[],
  decide: (tie: Tie<Entrant> & Pairing<Entrant>) => Entrant | undefined,
): Tie<Entrant>[][] {
  if (!Number.isInteger(Math.log2(entrants.length))) throw new Error(`A knockout of ${entrants.length} entrants`);
  const rounds: Tie<Entrant>[][] = [];
  let left: readonly (Entrant | undefined)[] = entrants;
  while (left.length > 1) {
    const round = rounds.length + 1;
    const ties = Array.from({ length: left.length / 2 }, (_, index) => {
      const [host, guest] = [left[2 * index], left[2 * index + 1]];
      const winner = host === undefined || guest === undefined ? undefined : decide({ round, index, host, guest });
      return { round, index, host, guest, winner };
    });
    rounds.push(ties);
    left = ties.map(({ winner }) => winner);
  }
  return rounds;
}
