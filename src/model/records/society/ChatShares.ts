import type { ShareType } from '../../../names/society/chat';

/** A team that looks for a partner. */
export interface TeamShare {
  teamId: number | string;
  armyId: number;
  matchKey?: string | null;
  teamname: string;
  name: string;
  /** What a partner must have; 0 for anybody. */
  battlePoint: number;
}

/** A club that looks for members. */
export interface ClubShare {
  clubId: number;
  name: string;
  battlePoint: number;
  /** Key of its flag. */
  pic: string;
}

/** One match of a shared quiz ticket. */
export interface SharedPick {
  title: string;
  /** Milliseconds. */
  matchTime: number;
  host: string;
  guest: string;
  hostPic: string;
  guestPic: string;
  /** The odds of a home win, a draw and an away win. */
  bwins: number[];
  /** Indexes of those: what was picked, and what has come true. */
  bwinId: number;
  correctBwinId?: number | null;
}

/** A quiz ticket. */
export interface TicketShare {
  /** 1 while it is open, 2 once it is settled. */
  quizShareType: number;
  /** Of a settled one: 1 won, 2 lost. */
  status?: number;
  rewardPoints: number;
  info: SharedPick[];
}

/** A rare prize, and how many draws its winner had made by then. */
export interface SharedPrize {
  name: string;
  times: number;
}

/** The `shareData` of a chat message, by its `shareType`. */
export interface ShareData {
  [ShareType.team]: TeamShare;
  [ShareType.unionTeam]: ClubShare;
  [ShareType.guess]: TicketShare;
  [ShareType.card]: { cards: SharedPrize[] };
  [ShareType.equip]: { equips: SharedPrize[] };
}

/** After a lucky draw, the server offers to tell the world of it. */
export interface ShareOffer {
  memberCall?: { id: number; cards: { pic: string; memberType: number; name: string }[] };
  equipCall?: { id: number; equips: { pic: string }[] };
}

declare module '../../../net/Replies' {
  interface Replies {
    'push@laurensShare': ShareOffer;
    /** 1 when the club has let the player in at once. */
    'share@look': { autoJoin?: number };
  }
}
