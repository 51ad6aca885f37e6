import { runtime } from '../../core/config/runtime';
import { SdkConfig } from '../../core/config/SdkConfig';
import { gcore } from '../../core/gcore';
import { Logger } from '../../core/log/Logger';
import type { HostSdk } from '../../core/services/HostSdk';
import { startSdkLogin } from '../../core/services/startSdkLogin';
import { slots } from '../../core/slots';
import { startDouyin } from './startDouyin';
import { startWechat } from './startWechat';

type Enter = () => void;

/** Starts the publisher's SDK as each host wants it. All rows that hold run, in this order. */
const HOSTS: [isHost: () => boolean, start: (sdk: HostSdk) => void][] = [
  [() => runtime() === 'alipay', startAlipay],
  [() => gcore.config.isKuaishouPlatform, startAndLogIn],
  [() => gcore.config.isBiliBiliPlatform, startAndLogIn],
  [() => runtime() === 'huawei', startOnly],
  [() => gcore.config.isVIVO_QUICKGAME_Alliance && !gcore.config.isHonorPlatform, startAndLogIn],
  [() => gcore.config.isHonorPlatform, startOnly],
  [() => gcore.config.isHupuPlatform, sdk => logInAsPublisher(sdk)],
];

/** Calls `enter` at once, or when the login is over on hosts whose first scene needs it. */
export function startHost(enter: Enter): void {
  const { sdk } = slots;
  // The overseas edition and plain pages have no part in this.
  if (!SdkConfig.isCN || !sdk) return enter();
  if (gcore.config.isWechatPlatform) {
    startWechat(sdk);
    return enter();
  }
  Logger.info('sys.platform:{}', runtime());
  if (runtime() === 'douyin' && startDouyin(sdk, enter)) return;
  for (const [isHost, start] of HOSTS) if (isHost()) start(sdk);
  if (gcore.config.isH5Platform) logInAsPublisher(sdk, enter);
  else enter();
}

function startOnly(sdk: HostSdk): void {
  sdk.initMiniSDK(() => {});
}

function startAndLogIn(sdk: HostSdk): void {
  sdk.initMiniSDK(() => startSdkLogin());
}

function startAlipay(sdk: HostSdk): void {
  startAndLogIn(sdk);
  Logger.info('iOSHighPerformance: {}', slots.host?.isHighPerformance?.());
}

/** These hosts have logged the player in already. A failed login does not keep the player out of the game's own login. */
function logInAsPublisher({ sdk }: HostSdk, done: Enter = () => {}): void {
  if (sdk) gcore.config.channelId = `${sdk.gid}_${sdk.pid}`;
  startSdkLogin(done, done);
}
