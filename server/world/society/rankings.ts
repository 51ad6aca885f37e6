import type { Account } from '../Account';
import { bots } from '../bots/bots';
import { type Person, personOf } from '../people';
import type { World } from '../World';

/** An order of users and bots: the highest score first. Whoever has none, or 0, is not ranked. */
export interface Ranking {
  scoreOf(account: Account): number | undefined;
  /** From what he is and from the clock; `seeded(bot.playerId)` makes bots differ. */
  botScore(bot: Person, now: number): number | undefined;
}

export interface Place {
  /** From 1; -1 for somebody who is not ranked. */
  rank: number;
  person: Person;
  score: number;
}

/** By battle points. */
export const powerRanking: Ranking = {
  scoreOf: account => personOf(account).combatPower,
  botScore: bot => bot.combatPower,
};

/** Of equal scores, users come before bots, and older ones before younger. */
function placesOf(world: World, ranking: Ranking): Place[] {
  const now = world.clock.now();
  return [
    ...world.allAccounts().map(account => ({ person: personOf(account), score: ranking.scoreOf(account) ?? 0 })),
    ...bots.map(person => ({ person, score: ranking.botScore(person, now) ?? 0 })),
  ]
    .filter(({ score }) => score > 0)
    .sort((a, b) => b.score - a.score)
    .map((place, index) => ({ ...place, rank: index + 1 }));
}

export const top = (world: World, ranking: Ranking, count: number): Place[] => placesOf(world, ranking).slice(0, count);

export const placeOf = (account: Account, ranking: Ranking): Place =>
  placesOf(account.world, ranking).find(({ person }) => person.playerId === account.playerId) ?? {
    rank: -1,
    person: personOf(account),
    score: 0,
  };
