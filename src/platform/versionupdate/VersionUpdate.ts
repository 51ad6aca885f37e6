import { SdkConfig } from '../../core/config/SdkConfig';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import type { NativeMessage } from '../../core/services/NativeBridge';
import { slots } from '../../core/slots';
import { BaseView } from '../../core/view/BaseView';
import { LayerName } from '../../core/view/Layer';
import { registerComponent } from '../../engine/scene/registry';
import { Events } from '../../names/Events';
import { Native } from '../sdk/Native';
import { SdkManager } from '../sdk/SdkManager';
import { HotUpdate, HotUpdateResult } from './HotUpdate';
import { VersionUpdateView } from './VersionUpdateView';

const CLIENT_INFO = 'getClientInfo';
/** Seconds after which the overseas shell is asked again while its SDK is not ready. */
const ASK_AGAIN = 1;

/** The second screen of an installed app: starts the publisher's SDK, fetches what is new, and leads on to the login. */
export class VersionUpdate extends BaseView {
  private hotUpdateView!: VersionUpdateView;
  private hotUpdate?: HotUpdate;
  private isInitSuccess = false;

  override onCreate(): void {
    this.showToLayer(LayerName.UI);
    this.hotUpdateView = new VersionUpdateView(this, () => void this.hotUpdate?.checkUpdate());
    if (gcore.config.isInit) this.initSdk();
    else core.message.on(Events.Event_LoadConfigFinish, this.initSdk, this);
  }

  override onClose(): void {
    Native.removeCallbackListener(CLIENT_INFO);
  }

  private initSdk(): void {
    if (this.isInitSuccess) return;
    core.log.info('[VersionUpdate], {}', 'init sdk');
    SdkManager.Instance.initSdk(this.whileOpen(this.askShell));
    if (SdkConfig.isBR) this.delayTask(this.initSdk, ASK_AGAIN);
  }

  private askShell(): void {
    if (this.isInitSuccess) return;
    this.isInitSuccess = true;
    const { gid, pid } = SdkManager.Instance.sdk;
    if (SdkConfig.isCN) gcore.config.channelId = `${gid}_${pid}`;
    gcore.config.clientVersion = '';
    Native.addCallbackListener(CLIENT_INFO, info => this.takeClientInfo(info));
    Native.callNative(CLIENT_INFO);
  }

  private takeClientInfo(info: NativeMessage): void {
    const { config } = gcore;
    if (SdkConfig.isBR) config.channelId = String(info.channelId ?? '');
    config.clientVersion = String(info.clientVersion ?? '');
    config.nativeData = info;
    config.deviceName = String(info.deviceName ?? '');
    const files = slots.shell?.files;
    // A shell that lends no files can't be updated.
    if (!files) return this.hotUpdateView.handleUpdateFinish(HotUpdateResult.NoManifest);
    this.hotUpdate ??= new HotUpdate(this.hotUpdateView, files);
    void this.hotUpdate.checkUpdate();
  }
}

registerComponent('VersionUpdate', VersionUpdate);
