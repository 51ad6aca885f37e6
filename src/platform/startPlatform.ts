import { slots } from '../core/slots';
import { modelSlots } from '../model/modelSlots';
import { AutoLogin } from './entry/AutoLogin';
import { SdkManager } from './sdk/SdkManager';
import { HotUpdateChecker } from './update/HotUpdateChecker';

/** Puts the host's services where the layers below look for them. Called once, when the configuration and the host's adapter exist. */
export function startPlatform(): void {
  const manager = SdkManager.Instance;
  slots.sdk = manager;
  slots.createAutoLogin = () => new AutoLogin();
  modelSlots.checkUpdate = answer => void new HotUpdateChecker(answer).checkUpdate();
  modelSlots.hostSdk = {
    canShowAdvertisement: () => manager.canShowAdvertisement(),
    reportLevel: level => manager.upgrade(() => {}, level),
    requestSubscribeSystemMessage: () => manager.sdk.requestSubscribeSystemMessage(),
  };
}
