import type { RewardRecord } from '../../model/records/RewardRecord';
import type { PairPlayer, PairRecord } from '../../model/records/squad/lineupReplies';
import type { ArmyState, TeamEvent, TeamState } from '../../names/competitions/teamBattle';
import type { ServerInfo } from '../../net/connection/ServerInfo';
import type { Lacking } from '../../net/Replies';

/** The armies of one weekday. */
export interface Power {
  open: number;
  powerId: number;
  formationInfo: { pic: string; name: string };
}

export interface MissionRecord {
  /** Monday first. */
  powerList: Power[];
  dayWeek: number;
  createTimes: number;
  maxCreateTimes: number;
}

export interface Army {
  armyId: number;
  name: string;
  state: ArmyState;
  /** The server's day from which it can be unlocked. */
  openDay: number;
  teamSize: number;
  star: number;
  /** For the first win. */
  reward: RewardRecord[];
  hasPass: boolean;
  cost: number;
}

export interface PowerDetail {
  totalStar: number;
  reward: RewardRecord[];
  armyList: Army[];
  serverOpenDay: number;
}

export interface Member extends PairPlayer {
  playerName: string;
  serverName: string;
  battlePoint: number;
  role: string;
}

export interface TeamRecord extends PairRecord {
  teamId: string;
  matchKey?: string | null;
  state: TeamState;
  players: Member[];
  needBattlePoint: number;
  autoStartMatch: number;
  name: string;
  cost: number;
  firstReward: RewardRecord[];
  hasPass: boolean;
  matchServerInfo: ServerInfo;
}

/** A team in the list, which tells only what somebody needs who looks for one. */
export type ListedTeam = Lacking<
  TeamRecord,
  'autoStartMatch' | 'name' | 'cost' | 'firstReward' | 'hasPass' | 'matchServerInfo'
>;

export interface Candidate {
  playerId: string;
  playerName: string;
  playerLv: number;
  battlePoint: number;
  serverName: string;
  /** A role string. */
  pic: string;
  onlineState: number;
  invited: number;
}

export interface TeamNews {
  eventType: TeamEvent;
  state?: TeamState;
  matchServerInfo?: ServerInfo;
}

declare module '../../net/Replies' {
  interface Replies {
    'fcmatch@getInfo': MissionRecord;
    'fcmatch@getPowerInfo': PowerDetail;
    'fcmatch@getTeamList': { teamList: ListedTeam[] };
    'fcmatch@getTeamInfo': TeamRecord;
    'fcmatch@getRecommendList': { recommendList: Candidate[] };
    'push@fcmatch': { event?: TeamNews };
  }
}
