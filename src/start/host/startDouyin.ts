import { Logger } from '../../core/log/Logger';
import type { HostSdk } from '../../core/services/HostSdk';
import { startSdkLogin } from '../../core/services/startSdkLogin';
import { slots } from '../../core/slots';

/** Ends of the launch scenes that stand for the host's feed. */
const FEED_SCENES = /(3041|9999)$/;

/** Whether the first scene waits for the login, which then calls `enter`: so it is for players who come from an advert in the feed. */
export function startDouyin(sdk: HostSdk, enter: () => void): boolean {
  const launch = slots.host?.launchOptions?.();
  if (launch) {
    if (FEED_SCENES.test(launch.scene ?? '')) sdk.checkDouyinFeedScene(launch, () => {});
    Logger.info('[feed]getLaunchOptionsSync: {}', JSON.stringify(launch));
  }
  const loggedIn = () => {
    Logger.info('[feed]main loginSdk succ: {}', sdk.sdk?.isFromFeedAd);
    enter();
  };
  sdk.initMiniSDK(() => startSdkLogin(loggedIn, enter), enter);
  return sdk.sdk?.isFromFeedAd === true;
}
