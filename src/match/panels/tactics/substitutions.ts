import type { MemberRecord } from '../../../model/records/match/MemberRecord';

type Member = Pick<MemberRecord, 'name' | 'line' | 'x'>;

/** Who leaves the pitch, and who comes for him. */
export interface Substitution<T> {
  from: T;
  to: T;
}

/** From the best reason to pair two players to none at all. */
const PAIRINGS: ((a: Member, b: Member) => boolean)[] = [
  (a, b) => a.line === b.line && a.x === b.x,
  (a, b) => a.line === b.line,
  () => true,
];

/** The changes between two line-ups. Players are known by their names; who is left over has no pair. */
export function substitutions<T extends Member>(before: T[], after: T[]): Substitution<T>[] {
  const notIn = (others: T[]) => (member: T) => !others.some(({ name }) => name === member.name);
  const coming = new Set(after.filter(notIn(before)));
  const leaving = new Set(before.filter(notIn(after)));
  const pairs: Substitution<T>[] = [];
  for (const fits of PAIRINGS)
    for (const to of coming) {
      const from = [...leaving].find(member => fits(member, to));
      if (!from) continue;
      pairs.push({ from, to });
      leaving.delete(from);
      coming.delete(to);
    }
  return pairs;
}
