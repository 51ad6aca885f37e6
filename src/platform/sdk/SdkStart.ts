import { Config } from '../../core/config/Config';
import { SdkConfig } from '../../core/config/SdkConfig';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { hostGroups } from './hostGroups';
import { Native } from './Native';
import type { ShareQuery } from './records';
import type { SdkSession } from './SdkSession';

const INIT_STATE = 'getInitState';
const NOT_READY = '0';

type InitResult = { data?: { query?: ShareQuery } } | undefined;

/** Makes the host's SDK ready. */
export class SdkStart {
  private sdkInitCallback?: () => void;
  private sdkInitFailCallback?: () => void;

  constructor(private readonly session: SdkSession) {}

  /** For native apps, whose shell may have done it before the game could ask. May be called again while it waits. */
  readonly initSdk = (onInit: () => void): void => {
    this.sdkInitCallback = onInit;
    Native.addCallbackListener(INIT_STATE, ({ initState }) => {
      if (initState !== NOT_READY) return this.initSdkSucc({});
      gcore.statMgr?.report('SDKInitStart');
      this.init();
    });
    Native.callNative(INIT_STATE);
  };

  /** For mini-game hosts. */
  readonly initMiniSDK = (onInit: () => void, onFail?: () => void): void => {
    this.sdkInitCallback = onInit;
    this.sdkInitFailCallback = onFail;
    const { gid, pid } = this.session.sdk;
    gcore.config.channelId = `${gid}_${pid}`;
    this.init();
  };

  private init(): void {
    core.log.info('[sdk] init');
    this.session.sdk.init(
      result => this.initSdkSucc(result as InitResult),
      error => {
        gcore.statMgr?.report('SDKInitFail');
        core.log.info('[sdk] init failed: {}', error);
        this.sdkInitFailCallback?.();
      },
    );
  }

  private initSdkSucc(result: InitResult): void {
    gcore.statMgr?.report('SDKInitSucc');
    core.log.info('[sdk] init done: {}', JSON.stringify(result));
    const { sdk } = this.session;
    if (hostGroups.sharing.includes(Config.Instance.platform)) {
      this.ready();
      sdk.setShare();
      if (result?.data?.query) sdk.parseShareQuery(result.data.query);
    } else if (SdkConfig.isBR) this.ready();
    else {
      sdk.getPGid(() => this.ready());
      Native.callNative('initSucc');
    }
  }

  private ready(): void {
    this.sdkInitCallback?.();
  }
}
