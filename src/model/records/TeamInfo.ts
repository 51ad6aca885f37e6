import type { RewardRecord } from './RewardRecord';
import type { CardRecord } from './squad/CardRecord';

/** The club as its manager sees it. */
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

declare module '../../net/Replies' {
  interface Replies {
    'player@getTeamInfo': TeamInfo;
  }
}
