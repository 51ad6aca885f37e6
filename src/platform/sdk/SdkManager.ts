import { core } from '../../core/core';
import { makeAdapter } from './adapters';
import { endGame } from './endGame';
import { Native } from './Native';
import { SdkGateway } from './SdkGateway';
import { SdkLogin } from './SdkLogin';
import { SdkOperations } from './SdkOperations';
import { SdkStart } from './SdkStart';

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

  private constructor() {
    super(makeAdapter());
    Native.addCallbackListener('clickBack', () => {
      core.log.info('[sdk] clickBack');
      this.exit(endGame, () => {});
    });
  }
}
