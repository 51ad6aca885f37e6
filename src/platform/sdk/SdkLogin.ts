import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { SdkConfig } from '../../core/config/SdkConfig';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { toError } from '../../core/log/stackText';
import { platform } from '../../engine/platform/current';
import { Events } from '../../names/Events';
import { hostGroups } from './hostGroups';
import type { LoginParams, NativeLogin, OverseasLogin, PageLogin } from './records';
import type { SdkGateway } from './SdkGateway';
import type { SdkSession } from './SdkSession';

/** Hosts whose SDK writes its own log unless told otherwise. */
const TALKATIVE = [Platform.Wechat, Platform.Ali];

/** Logs the player in with the host, then turns the host's account into the game's. */
export class SdkLogin {
  private sdkloginCallback?: () => void;
  private failLoginCallback?: () => void;

  constructor(
    private readonly session: SdkSession,
    private readonly gateway: SdkGateway,
  ) {}

  /** Each callback runs once at most: a host may still log in after it has failed. A later login takes this one's place. */
  readonly loginSdk = (onOk?: () => void, onFail?: () => void): void => {
    const { session } = this;
    this.sdkloginCallback = onOk;
    this.failLoginCallback = onFail;
    if (session.needChangeAccount) {
      core.log.info('[sdk] logged out: another account is asked for');
      return session.sdk.changeAccount(
        () => {},
        () => {},
        '',
      );
    }
    session.autoLogin = true;
    if (session.loginSdkFinish) return this.askUserId();
    gcore.statMgr?.report('SDKLoginStart');
    session.sdk.login(this.params(), this.loginSdkSucc, this.loginSdkFail);
  };

  /** The player has logged out with the host. */
  readonly onlogoutSucc = (): void => {
    if (SdkConfig.isCN) this.session.needChangeAccount = true;
  };

  /** The player has another account now, which the adapter has stored already. */
  readonly onchangeAccount = (): void => {
    if (!SdkConfig.isCN) return;
    Object.assign(this.session, { isSdkLoginFail: false, needChangeAccount: false, loginSdkFinish: true });
    core.message.dispatchEvent(Events.Event_User_ChangeAccount_Succ);
  };

  /** The change of account has failed. The login scene then waits for the player. */
  readonly loginSDKFail = (): void => {
    Object.assign(this.session, { needChangeAccount: false, loginSdkFinish: false, autoLogin: false });
  };

  private params(): LoginParams | undefined {
    if (SdkConfig.isBR) return undefined;
    const { gid, pid } = this.session.sdk;
    return { gid, pid, ...(TALKATIVE.includes(Config.Instance.platform) && { closeLog: false }) };
  }

  private readonly loginSdkSucc = (result: unknown): void => {
    const { session } = this;
    try {
      this.take(result);
    } catch (error) {
      core.log.error(toError(error), '[sdk] the login brought nothing that can be read');
      return this.loginSdkFail('unreadable');
    }
    session.isSdkLoginFail = false;
    session.loginSdkFinish = true;
    gcore.statMgr?.report('SDKLoginSucc', '');
    core.log.info('[sdk] logged in: {} {}', session.sdkUserId, session.sdkUserName);
    this.askUserId();
    if (SdkConfig.isCN) session.sdk.onLoginSucc();
  };

  private readonly loginSdkFail = (error: unknown): void => {
    gcore.statMgr?.report('SDKLoginFail');
    this.session.isSdkLoginFail = true;
    core.log.info('[sdk] login failed: {}', error);
    this.end(false);
  };

  private take(result: unknown): void {
    const { session } = this;
    if (SdkConfig.isBR) {
      const { userId, nickname, accessToken } = result as OverseasLogin;
      Object.assign(session, { sdkUserId: userId, sdkUserName: nickname, sdkToken: accessToken });
    } else if (hostGroups.pages.includes(Config.Instance.platform)) this.takePageLogin(result as PageLogin);
    else {
      const { userId, userName, token }: NativeLogin = JSON.parse(String(result));
      Object.assign(session, { sdkUserId: userId, sdkUserName: userName, sdkToken: token });
    }
  }

  private takePageLogin(result: PageLogin): void {
    const { session } = this;
    const { token, user, time, openid, wechatRefer, wechatparams, params, gid = '', pid = '' } = result;
    Object.assign(session, {
      sdkToken: token,
      sdkUserId: user?.uid,
      sdkUserName: user?.uname,
      wechatTime: time,
      wechatOpenId: openid,
      wechatUser: user,
      wechatRefer,
      wechatparams,
      sessionKey: user?.session_key,
    });
    const host = Config.Instance.platform;
    if (host === Platform.H5Game) {
      Object.assign(session.sdk, { gid, pid });
      // The login may take longer than the splash waits.
      gcore.config.channelId = `${gid}_${pid}`;
    }
    if (host === Platform.Wechat && platform().system.os === 'ios') session.cid = params?.query?.cid ?? session.cid;
  }

  private askUserId(): void {
    this.gateway.getServerUserId(isAnswered => this.end(isAnswered));
  }

  private end(isIn: boolean): void {
    const callback = isIn ? this.sdkloginCallback : this.failLoginCallback;
    if (isIn) this.sdkloginCallback = undefined;
    this.failLoginCallback = undefined;
    callback?.();
  }
}
