import { gcore } from '../../core/gcore';
import type { DirectPlayStatus } from '../../core/services/HostPage';
import type { HostSdk } from '../../core/services/HostSdk';
import { startSdkLogin } from '../../core/services/startSdkLogin';
import { slots } from '../../core/slots';

/** Inside an advert the game is played offline, until the player has had enough of the advert. */
export function startWechat(sdk: HostSdk): void {
  const { host } = slots;
  const status = host?.directPlay?.();
  if (status?.isInDirectGameAd && status.isInMask) {
    sdk.initMiniSDK(() => {});
    host?.onDirectPlayChange?.(change => followAdvert(sdk, change));
    gcore.config.setSoloMode(true);
    return;
  }
  host?.keepScreenOn?.();
  sdk.initMiniSDK(() => startSdkLogin());
}

function followAdvert(sdk: HostSdk, { isInDirectGameAd, isInMask, isEndByAbnormal }: DirectPlayStatus): void {
  if (isInDirectGameAd && !isInMask) return startSdkLogin();
  // Told again, it must not log in again.
  if (isInDirectGameAd || isInMask || isEndByAbnormal || !gcore.config.isSoloMode) return;
  gcore.config.setSoloMode(false);
  const logInAndPlay = () => slots.createAutoLogin?.().start(undefined, true);
  // A gateway that doesn't answer is asked again by the automatic login.
  if (sdk.loginSdkFinish) startSdkLogin(logInAndPlay, logInAndPlay);
  else logInAndPlay();
}
