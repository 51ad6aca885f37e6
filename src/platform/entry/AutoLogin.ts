import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import type { AutoLogin as AutoLoginSlot } from '../../core/services/HostSdk';
import { startSdkLogin } from '../../core/services/startSdkLogin';
import { GameModule } from '../../names/GameModule';
import { GameScene } from '../../names/GameScene';
import { hostGroups } from '../sdk/hostGroups';
import { SdkManager } from '../sdk/SdkManager';
import { AutoLoginAgreement } from './AutoLoginAgreement';
import { GameEntry } from './GameEntry';
import { lastServer, rememberServer } from './lastServer';
import { ServerListClient } from './ServerListClient';
import { type ServerRecord, ServerStatus } from './ServerRecord';

/** Servers for a store's reviewers, into which nobody is led by chance. */
const REVIEW_ZONE = '提审分区';

const LIST_RETRIES = 3;
/** Seconds until the list is asked for anew after a round of failures. */
const PAUSE = 1;

/**
 * Takes a player whom the host has logged in into the main scene, without a login scene. Where it can't go on by itself, the
 * login scene takes over. A server that was chosen beforehand is entered at once.
 */
export class AutoLogin implements AutoLoginSlot {
  private splash?: unknown;
  private isInstantPlay = false;
  private server?: ServerRecord;
  private servers?: ServerListClient;

  get selectServer(): ServerRecord | undefined {
    return this.servers?.selectServer ?? this.server;
  }

  set selectServer(server: ServerRecord | undefined) {
    this.server = server;
  }

  /** From the splash, the player is asked to agree to the terms first. */
  start(splash?: unknown, isInstantPlay = false): void {
    this.splash = splash;
    this.isInstantPlay = isInstantPlay;
    gcore.statMgr?.report('auto_start');
    if (Config.Instance.platform === Platform.Editor) return;
    if (!this.splash || isInstantPlay) return this.autoLogin();
    new AutoLoginAgreement().open(
      () => this.autoLogin(),
      () => this.openLogin(),
    );
  }

  private autoLogin(): void {
    const sdk = SdkManager.Instance;
    const next = () => this.getServerList();
    if (this.selectServer) this.loginServer();
    else if (sdk.serverUserId) next();
    // The gateway did not answer when the host had logged in.
    else startSdkLogin(next, next);
  }

  private getServerList(): void {
    this.servers ??= new ServerListClient({
      startEvent: 'auto_getServerListStart',
      maxRetryTimes: LIST_RETRIES,
      retryDelay: 0,
      isAnonymous: this.isInstantPlay,
      onList: () => this.loginServer(),
      onGiveUp: () => this.waitForList(),
    });
    this.servers.getServerList();
  }

  /** Apps have a login scene that tries further; elsewhere the service is waited for. */
  private waitForList(): void {
    if (hostGroups.apps.includes(Config.Instance.platform)) return this.openLogin();
    core.scheduler.delayTask(() => this.autoLogin(), PAUSE);
  }

  private loginServer(): void {
    const sdk = SdkManager.Instance;
    const server = this.selectServer;
    sdk.reportCustomEvent('点击进服', 1006);
    if (!server) return this.openLogin('auto_loginsdk_wait');
    if (server.statusValue === ServerStatus.notOpen || server.statusValue === ServerStatus.maintenance)
      return this.openLogin('auto_loginsdk_fail', server.statusValue);
    if (server.zoneName === REVIEW_ZONE && !sdk.sdk.isFromFeedAd)
      return this.openLogin('auto_loginsdk_fail', 'checkServer');
    // The list after an advert names none of the player's clubs. Who has one finds it again at the next start.
    if (!this.isInstantPlay || !lastServer()) rememberServer(server);
    gcore.statMgr?.report('auto_loginServer');
    const entry = new GameEntry({
      isAuto: true,
      isInstantPlay: this.isInstantPlay,
      onBound: () => gcore.statMgr?.report('auto_enterGame'),
      onPlayer: () => gcore.statMgr?.reportBilibili('auto_GetPlayerInfo_succ'),
      onFail: () => this.openLogin(),
    });
    entry.loginServer(server);
  }

  private openLogin(event?: string, ...values: unknown[]): void {
    if (event) gcore.statMgr?.report(event, ...values);
    void gcore.uiMgr.changePrefabScene(GameScene.LoginSdk, GameModule.LoginSdk);
  }
}
