import { PayState } from '../../names/hosts/host';
import type { PlayerInfo } from '../records/PlayerInfo';
import { soloFunctions } from './soloFunctions';

/** Further fields that screens ask the server for. */
interface SoloPlayer extends PlayerInfo {
  cid: string;
  afterNameTime: number;
  vipInfo: { lv: number; currVipPoint: number; nextLvVipPoint: number; isMaxLv: boolean };
  clubId: string;
}

/** 2024-01-01, in seconds. */
const OPENING = 1704067200;

/** Somebody who has just begun, on a server that has just opened. */
export const soloPlayer = (): SoloPlayer => ({
  userId: '',
  playerId: '',
  playerName: '街头足球队',
  serverId: '1',
  serverName: '绿茵一区',
  serverOpenTime: OPENING,
  createTime: OPENING,
  yx: 'melvoran',
  ip: '192.168.0.1',
  location: '',
  payGoodsId: '1',

  playerLv: 1,
  playerExp: 0,
  playerNextExp: 100,
  playerLimitExp: 100,
  playerBattlePoint: 0,
  vipLv: 0,
  vipInfo: { lv: 0, currVipPoint: 0, nextLvVipPoint: 10, isMaxLv: false },
  armyId: 1,
  leagueTimes: 0,
  maxLeagueTimes: 12,
  ability: 1000,
  zanMax: 100000,
  gameSeason: 1,
  dlcVersion: 0,

  gold: 0,
  diam: 0,
  energy: 120,
  maxEnergy: 120,
  coachexp: 0,
  memberExp: 0,
  payPoint: 0,
  brick: 0,
  kfCoin: 0,
  clubCoin: 0,
  zan: 0,
  redItemNum: 0,
  yellowItemNum: 0,
  purpleItemNum: 0,

  playerRole: 'sprite_badge_10,,,',
  avatar: 'hair_user,face_user,clothes_user_s,pants_user_s,skin_fleshcolor',
  useStreetAvatar: '0',
  battleBg: '',
  clubName: '',
  clubId: '0',

  func: soloFunctions(),
  guide: '',

  afterNameTime: 0,
  cid: '1',
  cidOpen: true,
  reviewMode: '0',
  greenCopyRight: true,
  payEnable: PayState.enable,
  hasCoffeeRoom: false,
  hasFcMatchRoom: false,
});
