import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { Logger } from '../../core/log/Logger';
import { BaseSdk } from './BaseSdk';

/** How each host's adapter is made. The hosts put themselves in at the start. */
export const adapters: Partial<Record<Platform, () => BaseSdk>> = {};

/** The adapter of the host that the client runs on. */
export function makeAdapter(): BaseSdk {
  const host = Config.Instance.platform;
  const make = adapters[host];
  if (make) return make();
  if (host !== Platform.Editor) Logger.error('[sdk] there is no adapter for the host "{}"', host);
  return new BaseSdk();
}
