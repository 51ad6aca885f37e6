import type { ClubConst } from '../../../names/society/club';

/** What anybody may know of a club. */
export interface ClubSummary {
  id: number;
  name: string;
  /** Key of its flag. */
  pic: string;
  lv: number;
  battlePoint: number;
  rank: number;
  activePoint: number;
  memberNum: number;
  memberMaxNum: number;
  /** 1: applicants are let in at once. */
  autoJoinFlag: number;
  /** Empty, or "bp:" and the battle points that a new member needs. */
  joinCondition: string;
}

/** The player's own club. */
export interface OwnClub extends ClubSummary {
  hasClub: true;
  notice: string;
  continent: number;
  /** The picture of its chat group's code; empty for none. */
  qrCodeUrl: string;
  myInfo: { pos: ClubConst };
}

/** What the server tells of the player's club. */
export type ClubInfo = OwnClub | { hasClub: false };

/** A manager in the lists of a club. */
export interface ClubPerson {
  playerId: string;
  playerName: string;
  playerLv: number;
  role: string;
  vipLv: number;
  serverName: string;
  battlePoint: number;
}

export interface ClubMember extends ClubPerson {
  pos: ClubConst;
  clubPoint: number;
  isOnline: boolean;
  /** Milliseconds since he left. */
  offlineTime?: number | null;
  /** 1 while he plays in the club league. */
  clubLeagueMatchState: number;
}

declare module '../../../net/Replies' {
  interface Replies {
    'club@getInfo': ClubInfo;
    'club@getMemberInfo': { memberList: ClubMember[] };
    'push@club': { kickout?: boolean };
  }
}
