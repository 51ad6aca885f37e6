import { Config } from '../core/config/Config';
import { Platform } from '../core/config/Platform';
import { platform } from '../engine/platform/current';

/** Where a host's sockets differ from a browser's. */
export interface HostTraits {
  /** The host's sockets can't send bytes: requests go out as text. */
  textRequests: boolean;
  /** Seconds between closing a socket and opening the next; the host refuses one that follows at once. */
  reopenDelay: number;
}

const PLAIN: HostTraits = { textRequests: false, reopenDelay: 0 };

const TRAITS: Partial<Record<Platform, () => HostTraits>> = {
  [Platform.BiliBili]: () => ({ textRequests: true, reopenDelay: 0 }),
  [Platform.Douyin]: () => ({ textRequests: platform().system.os === 'ios', reopenDelay: 0.5 }),
};

let traits: HostTraits | undefined;

/** The traits of the host that the client runs on. They don't change during a run. */
export function hostTraits(): HostTraits {
  traits ??= TRAITS[Config.Instance.platform]?.() ?? PLAIN;
  return traits;
}
