import type { AttSide } from '../../../names/match/BattleConst';
import type { BattleType, MatchForm } from '../../../names/match/battle';
import type { ServerInfo } from '../../../net/connection/ServerInfo';
import type { Frame } from './Frame';
import type { MatchResult } from './MatchResult';
import type { MemberRecord } from './MemberRecord';

/** Compared by value: 7 and "7" are one match. */
export type MatchId = number | string;

/** One round of a match. */
export interface TurnEntry {
  /** Seconds of the match clock at its start; absent or 0 leaves the clock as it is. */
  time?: number;
  attSide: AttSide;
}

/** A coach on the bench. */
export interface CoachEntry {
  id: number;
  /** His seat, 1 to 3. */
  type: number;
  name: string;
  pic: string;
  quality: number;
  sp: number;
  lv: number;
  star: number;
}

/** Who is on the pitch for one side. */
export interface LineUp {
  member: MemberRecord[];
  /** Possession, 0 to 1. */
  controlRate: number;
}

/** Both sides after substitutions. `attTeam` is the left one, the host, whoever attacks. */
export interface LineUps {
  attTeam: LineUp;
  defTeam: LineUp;
}

/** One side of a match. */
export interface TeamRecord extends LineUp {
  /** The player who owns it. */
  id: string;
  name: string;
  coaches?: CoachEntry[];
  /** Substitutions that are left. */
  changeMemberTimes: number;
  /** A role string, or "cnt_" and a country. */
  badge: string;
  /** Key of the kit. */
  clothes: string;
  /** The owner's avatar string; its pets cheer. */
  avatar?: string;
}

/** A side of a cup or world-event match. */
export interface CupSideInfo {
  serverName: string;
  countryPic?: string;
  /** 0: nobody has cheered. */
  guwuFlag?: number;
  /** "key=0.05". */
  guwuEffect?: string;
}

/** A side of a match of the ranked ladder. */
export interface LadderSideInfo {
  battlePoint: number;
  rankName: string;
  serverName: string;
  rankPic: string;
  /** The digit of the division; 0 for none. */
  rankPicNum: number;
}

/** What matchmaking has found. */
export interface PipeiRecord {
  /** The host first. */
  players: { playerId: string; battlePoint: number; rankName: string; serverName: string; rank: number }[];
  /** The server that runs the match. */
  match: ServerInfo;
}

/** Where a match stands for somebody who comes late. */
export interface Standing {
  hostScore: number;
  guestScore: number;
  /** The round to go on with, from 1. */
  currTurn: number;
  /** The frame to ask for next. */
  turnFrameNum: number;
  /** Above 0: the shoot-out is at this kick. */
  spotTurn?: number;
  hostSpotScore?: number;
  guestSpotScore?: number;
  /** One for each kick taken; 1 is a goal. */
  hostSpotInfo?: number[];
  guestSpotInfo?: number[];
}

/** A match as it begins. */
export interface MatchRecord extends Partial<Standing> {
  matchId: MatchId;
  matchType: BattleType;
  attType: MatchForm;
  /** How often the left and the right team attack. */
  attTurn: number;
  defTurn: number;
  turns: TurnEntry[];
  /** Minutes. */
  totalTime: number;
  initAttScore?: number;
  initDefScore?: number;
  /** 1: a draw goes to penalties. */
  needShootout?: number;
  attTeam: TeamRecord;
  defTeam: TeamRecord;
  /** The stadium; 1 when absent. */
  bg?: number;
  metaData?: {
    hostInfo?: CupSideInfo;
    guestInfo?: CupSideInfo;
    hostArenaInfo?: LadderSideInfo;
    guestArenaInfo?: LadderSideInfo;
  };

  // Written by the client as it enters
  armyId?: number;
  /** Whose side a spectator takes. */
  coachPlayerId?: string;
  pipeiData?: PipeiRecord;
  /** The fields of `Standing` hold. */
  reenter?: boolean;
}

/** The reply to joining a match that runs. */
export interface RunningMatch extends Partial<Standing> {
  formationInfo: MatchRecord;
}

/** Both sides after half time, or after a sending-off. */
export interface HalfTimeRecord extends LineUps {
  matchId: MatchId;
  /** All rounds of the match, those played included: a round is found by its number. */
  turns: TurnEntry[];
  attTurn: number;
  defTurn: number;
}

/** A match that has been played, to be shown again. */
export interface Replay {
  isVedio?: true;
  initData: MatchRecord;
  /** In the order of play; recorded choices between them are passed over. */
  events: (Frame | { input: unknown })[];
  halfData: HalfTimeRecord[];
  result: MatchResult;
}

/** What "push@match" brings: exactly one of the three. */
export interface MatchPush {
  event?: Frame;
  halfTime?: HalfTimeRecord;
  result?: MatchResult;
}

/** The reply to a request for a frame; the frame itself is pushed. */
export interface FrameReply {
  /** 0: refused, and `msg` says why. */
  succ?: number;
  msg?: string;
}
