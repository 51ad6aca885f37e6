import { platform } from '../../engine/platform/current';
import { User } from '../../model/User';
import type { PayInfo } from '../sdk/records';
import { SdkManager } from '../sdk/SdkManager';

/** A record as it goes to a publisher's SDK. */
export type Fields = Record<string, unknown>;

export const nowInSeconds = (): number => Math.floor(platform().clock.now() / 1000);

/** The named fields of a record, in this order. */
export const pick = (record: Fields, names: readonly string[]): Fields =>
  Object.fromEntries(names.map(name => [name, record[name]]));

/** What every SDK is told of the player. `changes` holds what a host or an occasion says otherwise. */
export function roleRecord(changes: Fields = {}): Fields {
  const user = User.Instance;
  const { serverId, serverName } = SdkManager.Instance;
  return {
    serverId,
    serverName,
    roleId: user.playerId,
    roleName: user.playerName,
    roleLevel: user.playerLv,
    vipLevel: user.vipLv,
    partyName: '',
    roleUpgradeTime: -1,
    serverTime: user.serverOpenTime,
    userBalance: user.diam,
    productId: user.payGoodsId,
    roleCreateTime: user.createTime,
    ...changes,
  };
}

export const power = () => ({ power: User.Instance.playerBattlePoint });

export const party = () => ({ partyName: User.Instance.clubName || '' });

/** The push of a new level comes before the player's own record has it. */
export const levelUp = (level = User.Instance.playerLv) => ({ roleLevel: level, roleUpgradeTime: nowInSeconds() });

/** Server and player under the publisher's short names. */
export const shortNames = (record: Fields) => ({
  dsid: record.serverId,
  dsname: record.serverName,
  drid: record.roleId,
  drname: record.roleName,
  drlevel: record.roleLevel,
});

export const shortRole = (role: Fields) => ({ ...shortNames(role), drctime: role.roleCreateTime });

export const shortOrder = (order: PayInfo) => ({
  ...shortNames(order),
  doid: order.orderId,
  dpt: order.productName,
  productid: order.productId,
  dcn: order.gameCurrencyName,
  dmoney: order.money,
  dext: order.extend,
  paymentType: order.paymentType || '',
});
