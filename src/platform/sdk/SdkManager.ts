import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { core } from '../../core/core';
import type { SubscribeType } from '../../names/hosts/host';
import { makeAdapter } from './adapters';
import { endGame } from './endGame';
import { Native } from './Native';
import { SdkGateway } from './SdkGateway';
import { SdkLogin } from './SdkLogin';
import { SdkOperations } from './SdkOperations';
import { SdkStart } from './SdkStart';
import { SubcribeData } from './SubcribeData';

/**
 * The game's one way to the host that it runs on: the publisher's SDK in a native shell, or the SDK of a mini-game host or page.
 * Made on first use, which must come after the configuration.
 */
export class SdkManager extends SdkOperations {
  private static instance?: SdkManager;

  static get Instance(): SdkManager {
    SdkManager.instance ??= new SdkManager();
    return SdkManager.instance;
  }

  private readonly start = new SdkStart(this);
  readonly initSdk = this.start.initSdk;
  readonly initMiniSDK = this.start.initMiniSDK;

  private readonly gateway = new SdkGateway(this);
  readonly loginServer = this.gateway.loginServer;
  readonly paySdk = this.gateway.paySdk;

  private readonly login = new SdkLogin(this, this.gateway);
  readonly loginSdk = this.login.loginSdk;
  readonly onlogoutSucc = this.login.onlogoutSucc;
  readonly onchangeAccount = this.login.onchangeAccount;
  readonly loginSDKFail = this.login.loginSDKFail;

  readonly subcribeData = new SubcribeData();

  private constructor() {
    super(makeAdapter());
    this.subcribeData.init();
    Native.addCallbackListener('clickBack', () => {
      core.log.info('[sdk] clickBack');
      this.exit(endGame, () => {});
    });
  }

  /**
   * Asks whether the player wants to get a kind of the host's messages, unless they have been asked enough today. Forced, it
   * always asks. Answers 1 for agreed, 2 for refused, 0 for neither; on other hosts than WeChat nothing.
   */
  subscribe(type: SubscribeType, onResult?: (result: number) => void, force = false): void {
    if (Config.Instance.platform !== Platform.Wechat) return;
    const { subcribeData } = this;
    if (!force && !subcribeData.canSubcribe(type)) return;
    subcribeData.recordHasShow(type);
    this.sdk.subscribe(type, result => {
      if (!force && result === 2) subcribeData.recordRefuseCount();
      onResult?.(result);
    });
  }
}
