import type { FunctionRecord } from './FunctionRecord';

/** The answer to "player@getPlayerInfo": what a client loads of its own player. Times are seconds. */
export interface PlayerInfo {
  userId: string;
  playerId: string;
  playerName: string;
  serverId: string;
  serverName: string;
  serverOpenTime: number;
  createTime: number;
  /** Channel of the account. */
  yx: string;
  ip: string;
  location: string;
  alipaySource?: string;
  payGoodsId: string;

  playerLv: number;
  playerExp: number;
  playerNextExp: number;
  playerLimitExp: number;
  playerBattlePoint: number;
  vipLv: number;
  armyId: number;
  leagueTimes: number;
  maxLeagueTimes: number;
  ability: number;
  zanMax: number;
  gameSeason: number;
  dlcVersion: number;

  gold: number;
  diam: number;
  energy: number;
  maxEnergy: number;
  coachexp: number;
  memberExp: number;
  payPoint: number;
  limitPayPoint?: number;
  brick: number;
  kfCoin: number;
  clubCoin: number;
  zan: number;
  redItemNum: number;
  yellowItemNum: number;
  purpleItemNum: number;

  /** Badge, title, unused, stars of the title, stars of the badge. */
  playerRole: string;
  /** Hair, face, cloth, pant, skin, ride, three pets, suit. The end may be missing. */
  avatar: string;
  useStreetAvatar: string;
  battleBg: string;
  clubName: string;

  func: FunctionRecord[];
  /** Main step, finished branch guides and finished trigger guides, joined by "|". */
  guide: string;
  guideType?: number;
  hasFHLX?: boolean;

  riskControlMode?: number;
  cidOpen: boolean;
  reviewMode?: string;
  greenCopyRight: boolean;
  payEnable: number;
  canDeletePlayer?: boolean;
  hasCoffeeRoom: boolean;
  hasFcMatchRoom: boolean;
}
