import { Config } from '../../core/config/Config';
import { platform } from '../../engine/platform/current';
import { hostGroups } from './hostGroups';
import { Native } from './Native';

/** Closes an app. A page can't close itself: it begins again with its first screen. */
export function endGame(): void {
  if (hostGroups.apps.includes(Config.Instance.platform)) Native.callNative('exitGame');
  else platform().restart();
}
