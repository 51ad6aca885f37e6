import type { GatewayRecords, ServerRecord } from '../entry/ServerRecord';
import type { BaseSdk } from './BaseSdk';
import type { PageLogin } from './records';

/** The account that the host has logged in, and how far its login has come. Data only. */
export class SdkSession {
  private _sdkUserId = '';
  sdkUserName = '';
  sdkToken = '';
  /** The user's id in the game, which the gateway gives for the token. */
  serverUserId = '';
  /** The account's source, as the gateway calls it. */
  yx = '';
  /** Sent with logins; some hosts give another. */
  cid = '1';

  /** The host's login is done: the next one goes on from there. */
  loginSdkFinish = false;
  /** The login scene may log in by itself. */
  autoLogin = true;
  /** The account has logged out: the next login asks for another. */
  needChangeAccount = false;
  isSdkLoginFail = false;

  // The chosen server
  serverId: string | number = '';
  curServerId: string | number = '';
  serverName = '';
  ip = '';
  port: string | number = '';
  host = '';
  /** What the last login at a server's gateway has brought. */
  serverInfo?: GatewayRecords;
  /** The server that the player wants to change to. */
  switchServerInfo?: ServerRecord;

  // What only some hosts have
  wechatTime?: unknown;
  wechatOpenId?: string;
  wechatUser?: PageLogin['user'];
  wechatRefer?: unknown;
  wechatparams?: unknown;
  sessionKey?: string;
  /** The Douyin host's own object. */
  tt?: unknown;
  /** The text field that the host's keyboard writes into. */
  _editbox: unknown = null;
  minGameSidebarCanShow = false;
  isBackGameFromSidebar = false;
  isBackGameFromDesk = false;
  aliPC_gameUrl = '';

  constructor(readonly sdk: BaseSdk) {}

  /** The host's id of the account, else the game's. */
  get sdkUserId(): string {
    return this._sdkUserId || this.serverUserId;
  }

  set sdkUserId(value: string) {
    this._sdkUserId = value;
  }
}
