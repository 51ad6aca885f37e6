import type { LeagueStanding, RoundMatch } from '../../../src/features/league/records';
import { ROUNDS } from '../../../src/names/competitions/league';
import { BattleType } from '../../../src/names/match/battle';
import type { Account } from '../../world/Account';
import { botTeam } from '../../world/bots/botTeam';
import { defineSlice } from '../../world/Owner';
import { badgeOf, personOf } from '../../world/people';
import { standingOf } from '../../world/progress/standing';
import type { Team } from '../../world/squad/Team';
import { ownTeam } from '../../world/squad/teams';
import { type Edition, type Game, resultOf, roundRobin, standings } from '../../world/tournament';
import { type Rival, rivalsFor } from './tiers';

/** Clubs are numbered: the user's first, then his rivals. */
export const USER = 0;
const CLUBS = [0, 1, 2, 3, 4, 5, 6, 7];
const SCHEDULE = roundRobin(CLUBS, 2);

interface Season {
  /** 0 before the first. */
  number: number;
  tier: number;
  rivals: Rival[];
  /** Rounds that are over. */
  played: number;
  /** By the catalogue's ids of the user's players. */
  players: Record<number, { goals: number; rounds: number }>;
}

export const newSeason = (number: number, tier: number, seed: string, played = 0): Season => ({
  number,
  tier,
  rivals: rivalsFor(tier, seed),
  played,
  players: {},
});

const VETERAN = { season: 15, played: 5 };

export const seasonOf = defineSlice<Season>('league', owner =>
  owner.start === 'veteran'
    ? newSeason(VETERAN.season, standingOf(owner).leagueLv, 'veteran', VETERAN.played)
    : { number: 0, tier: 0, rivals: [], played: 0, players: {} },
);

export const editionOf = (owner: Account): Edition => ({ owner, name: 'league', season: seasonOf(owner).number });

/** The id of a club's home match in a round. */
export const matchIdOf = (round: number, host: number): string => `${round}-${host}`;

export function teamOfClub(account: Account, club: number): Team {
  if (club === USER) return ownTeam(account);
  const { number, rivals } = seasonOf(account);
  const { name, badge, strength } = rivals[club - 1];
  return { ...botTeam(`league ${number} ${name}`, strength), name, badge: `${badge},,,0,0` };
}

/** The user's fixture of the round that comes next; nothing while no season runs. */
export function nextFixture(account: Account) {
  const { number, played } = seasonOf(account);
  if (number === 0 || played === ROUNDS) return undefined;
  const { host, guest } = SCHEDULE[played].find(({ host, guest }) => host === USER || guest === USER)!;
  return { round: played + 1, host, guest, rival: host === USER ? guest : host };
}

const gamesOf = (account: Account, round: number): Game<number>[] =>
  SCHEDULE[round - 1].map(({ host, guest }) => {
    const fixture = () => ({
      type: BattleType.Match,
      host: teamOfClub(account, host),
      guest: teamOfClub(account, guest),
    });
    return { host, guest, score: resultOf(editionOf(account), matchIdOf(round, host), fixture).score };
  });

function clubRecord(account: Account, club: number) {
  if (club !== USER) {
    const { name, badge } = seasonOf(account).rivals[club - 1];
    return { name, pic: badge, star: 0 };
  }
  const person = personOf(account);
  const { badge, star } = badgeOf(person);
  return { name: person.name, pic: badge, star };
}

export const roundResults = (account: Account, round: number): RoundMatch[] =>
  gamesOf(account, round).map(({ host, guest, score }) => ({
    attTeam: { ...clubRecord(account, host), score: score[0] },
    defTeam: { ...clubRecord(account, guest), score: score[1] },
  }));

/** The table after the rounds that are over, by club in the order of their places. */
export function tableOf(account: Account): Map<number, LeagueStanding> {
  const { number, played } = seasonOf(account);
  const games = Array.from({ length: played }, (_, index) => gamesOf(account, index + 1)).flat();
  return new Map(
    standings(number ? CLUBS : [], games).map(({ entrant, draws, losses, conceded, ...line }) => [
      entrant,
      {
        ...line,
        ...clubRecord(account, entrant),
        evens: draws,
        fails: losses,
        fumbles: conceded,
        isSelf: entrant === USER,
      },
    ]),
  );
}
