import { slots } from '../core/slots';
import { modelSlots } from '../model/modelSlots';
import { AutoLogin } from './entry/AutoLogin';
import { listAdapters } from './hosts/listAdapters';
import { SdkManager } from './sdk/SdkManager';

/** Puts the host's services where the layers below look for them. Called once, when the configuration exists. */
export function startPlatform(): void {
  listAdapters();
  const manager = SdkManager.Instance;
  slots.sdk = manager;
  slots.createAutoLogin = () => new AutoLogin();
  modelSlots.hostSdk = {
    canShowAdvertisement: () => manager.canShowAdvertisement(),
    reportLevel: level => manager.upgrade(() => {}, level),
    requestSubscribeSystemMessage: () => manager.sdk.requestSubscribeSystemMessage(),
  };
}
