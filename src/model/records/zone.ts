import type { ServerInfo } from '../../net/connection/ServerInfo';

/** The club league and the cup exist twice, side by side. */
export type Generation = 1 | 2;

/** A game server that takes part, with the association that stands for it. */
export interface ZoneServer {
  serverId: number;
  fifaId: number;
  fifaInfo?: { pic: string; name: string } | null;
  isChampion?: number;
}

/** The first and the last moment of a stage, in milliseconds. */
export interface Dates {
  startTime: number;
  endTime: number;
}

/** What the entry records of league and cup share. The second generation counts `season`, the first its stages in `round`. */
export interface SeasonRecord extends Dates {
  step: number;
  /** Milliseconds left of the sign-up. */
  cd: number;
  hasSignUp: boolean;
  matchId: number;
  matchServerInfo: ServerInfo;
  season?: number;
  round: number;
  zoneId?: number;
  zoneServerList: string;
  server1?: ZoneServer | null;
  server2?: ZoneServer | null;
  serverList?: ZoneServer[] | null;
  nextRoundInfo?: Dates | null;
}

/** The notice of a competition that takes sign-ups or runs. */
export type SeasonNotice = {
  step: number;
  cd: number;
  hasSignUp: boolean;
  gameSeason: number;
  round: number;
  matchRound: number;
};

/** The notice of a match that is about to begin, or can be bet on. */
export type MatchNotice = {
  gameSeason: number;
  matchRound: number;
  round?: number;
  matchType?: number;
  attTeam?: { coachPlayerId: string };
  defTeam?: { coachPlayerId: string };
};

/** What every past champion has. `round` is the stage, `matchGroup` his place among its champions. */
export interface PastChampion {
  round: number;
  matchGroup: number;
  /** Of a generation without stages: names his page, which is then never that of the finals. */
  season?: number;
  fifaInfo: { name: string };
}

/** A season that is over, or in the first generation a stage. */
export interface PastSeason {
  season?: number;
  matchRound?: number | null;
}

/** Where the user's side has stood in them. */
export interface PastResults<Line> {
  serverName: string;
  fifaInfo?: { name: string } | null;
  list: (Line & PastSeason)[];
}

declare module './Tips' {
  /** Null takes a notice back. */
  interface TipRecords {
    clubLeague: Partial<SeasonNotice>;
    clubLeagueMatch: MatchNotice;
    playerCup: Partial<SeasonNotice>;
    playerCupMatch: MatchNotice;
    playerCupGuess: MatchNotice;
    playerCupGuessReward: { matchType: number };
  }
}
