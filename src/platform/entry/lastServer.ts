import { core } from '../../core/core';
import { SdkManager } from '../sdk/SdkManager';
import { type ServerRecord, serverTag } from './ServerRecord';

/** Where the account's last server is kept. */
export function getLatestLoginServerKeyStr(): string {
  const { sdkUserId, yx } = SdkManager.Instance;
  const key = `football_${sdkUserId}_${yx}`;
  core.log.info('[server] {}', key);
  return key;
}

/** The tag of the server that the account played on last; empty before the first. */
export const lastServer = (): string => core.storage.get(getLatestLoginServerKeyStr()) ?? '';

export function rememberServer(server: ServerRecord): void {
  core.storage.set(getLatestLoginServerKeyStr(), serverTag(server));
}
