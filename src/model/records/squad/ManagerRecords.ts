import type { RewardRecord } from '../RewardRecord';
import type { CardRecord, CardView } from './CardRecord';

/** The answer to "player@getTeamInfo": the user's own club. */
export interface TeamInfo {
  playerId: string;
  playerLv: number;
  playerExp: number;
  nextLvExp: number;
  playerMaxLv: number;
  /** The level at which the next break is due. */
  nextBreakLv: number;
  /** Empty when no break is left. */
  nextBreakCost: RewardRecord[];
  playerBattlePoint: number;
  /** Tier of the league; 0 for none. */
  matchLv: number;
  memberList: CardRecord[];
  /** Milliseconds: the server's time, and from when on the name may be changed again. */
  nowTime: number;
  afterNameTime?: number;
}

/** A manager as others see him. */
export interface RemotePlayer {
  playerId: string;
  name: string;
  lv: number;
  /** Role string. */
  role: string;
  avatar: string;
  vipLv: number;
  serverName: string;
  playerBattlePoint: number;
  badge: string;
  /** Stars of the badge. */
  star: number;
  clubInfo?: { name: string; pic: string };
  memberList: CardView[];
}

/** The answer to "player@getRemotePlayerInfo". `relation` is 2 for a friend. */
export interface RemotePlayerInfo {
  relation: number;
  data: RemotePlayer;
}
