import type { PlayerState } from '../PlayerState';
import type { PlayerInfo } from '../records/PlayerInfo';

/** Fields that the player has under the same name. */
const FIELDS = [
  'userId',
  'playerId',
  'playerName',
  'serverId',
  'serverName',
  'serverOpenTime',
  'createTime',
  'yx',
  'ip',
  'location',
  'payGoodsId',
  'playerLv',
  'playerExp',
  'playerNextExp',
  'playerLimitExp',
  'playerBattlePoint',
  'vipLv',
  'armyId',
  'leagueTimes',
  'ability',
  'zanMax',
  'gameSeason',
  'dlcVersion',
  'gold',
  'diam',
  'energy',
  'maxEnergy',
  'coachexp',
  'memberExp',
  'payPoint',
  'brick',
  'kfCoin',
  'clubCoin',
  'zan',
  'redItemNum',
  'yellowItemNum',
  'purpleItemNum',
  'battleBg',
  'clubName',
  'payEnable',
  'hasCoffeeRoom',
  'hasFcMatchRoom',
] as const satisfies (keyof PlayerInfo & keyof PlayerState)[];

/** Currencies and counts that the record leaves out: pushes and screens bring them. */
const LATER: Partial<PlayerState> = {
  fifaPoint: 0,
  fifaContribution: 0,
  fifaChestPoint: 0,
  maxfifaChestPoint: 0,
  drawNum: 0,
  pipeiPoint: 0,
};

/** Puts the plain fields of the player record into the model. */
export function copyRecord(player: PlayerState, record: PlayerInfo): void {
  const renamed: Partial<PlayerState> = {
    leagueMaxTimes: record.maxLeagueTimes,
    userStreetAvatar: record.useStreetAvatar,
    copyRight: record.greenCopyRight,
    reviewModel: !record.cidOpen,
  };
  const optional: Partial<PlayerState> = {
    riskControlMode: record.riskControlMode ?? 0,
    limitPayPoint: record.limitPayPoint ?? 0,
    guideType: record.guideType ?? 0,
    hasFHLX: record.hasFHLX ?? false,
    alipaySource: record.alipaySource ?? '',
    reviewMode: record.reviewMode ?? '0',
    canDeletePlayer: record.canDeletePlayer ?? false,
  };
  const same = Object.fromEntries(FIELDS.map(field => [field, record[field]]));
  Object.assign(player, same, renamed, optional, LATER, { unionPos: { x: 0, y: 50, z: 0 } });
}
