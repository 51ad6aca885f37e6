import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { SdkConfig } from '../../core/config/SdkConfig';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { WidgetUtil } from '../../core/util/WidgetUtil';
import { BaseView } from '../../core/view/BaseView';
import { LayerName } from '../../core/view/Layer';
import { registerComponent } from '../../engine/scene/registry';
import { PinnedEdges } from '../../engine/widgets/PinnedEdges';
import { modelSlots } from '../../model/modelSlots';
import { Events } from '../../names/Events';
import { GameEntry } from '../entry/GameEntry';
import { healthNotice, showsFiling } from '../entry/healthNotice';
import { rememberServer } from '../entry/lastServer';
import { getGameNotice, ServerListClient } from '../entry/ServerListClient';
import { type ServerRecord, ServerStatus } from '../entry/ServerRecord';
import { SdkManager } from '../sdk/SdkManager';
import { AgeLimit } from './AgeLimit';
import { Agreement } from './Agreement';
import { Notice } from './Notice';
import { Remind } from './Remind';
import { ServerList } from './ServerList';
import { showMark } from './serverMark';

const LIST_RETRIES = 10;
const RETRY_DELAY = 0.1;
/** Seconds until the list is asked for again while the chosen server is closed. */
const REFETCH_DELAY = 15;
/** Seconds after which a player may press again. */
const LOGIN_PATIENCE = 5;

/** Their SDKs may only log in when the player has touched the screen. */
const waitsForTouch = (): boolean =>
  [Platform.Huawei, Platform.Honor].includes(Config.Instance.platform) ||
  (gcore.config.isAndroid_Huawei && SdkManager.Instance.isSdkLoginFail);

const isClosed = ({ statusValue }: ServerRecord): boolean =>
  statusValue === ServerStatus.notOpen || statusValue === ServerStatus.maintenance;

/** The title screen: the player logs in with the host, sees or changes the server, and goes in. */
export class LoginSdk extends BaseView {
  private readonly servers = new ServerListClient({
    startEvent: 'loginsdk_getServerListStart',
    maxRetryTimes: LIST_RETRIES,
    retryDelay: RETRY_DELAY,
    sendsLastServer: true,
    onList: () => {
      this.isFetching = false;
      this.showServer();
    },
    onGiveUp: () => this.offerRetry(),
  });
  private readonly serverList = new ServerList(this, this.servers, server => this.chooseServer(server));
  private readonly remind = new Remind(this);
  private readonly notice = new Notice(this);
  /** The host's login or the list is under way. */
  private isFetching = false;
  private agreement!: Agreement;
  private ageLimit!: AgeLimit;

  /** The latest way into the game, and the time after which another one may be tried. */
  private entry?: GameEntry;
  private isEntering = false;
  private _loginTaskId = 0;
  private delayGetSrverListInfoTaskId = 0;

  override onCreate(): void {
    const { sdk, autoLogin } = SdkManager.Instance;
    gcore.statMgr?.report('loginsdk_onCreate');
    SdkManager.Instance.reportCustomEvent('完成资源加载', 1004);
    this.showToLayer(LayerName.UI);
    this.init();
    core.message.on(Events.Event_User_ChangeAccount_Succ, this.onEvent_User_ChangeAccount_Succ, this);
    // After a change of account that has failed, the player decides what comes next.
    if (autoLogin) {
      this.startLogin();
      this.agreement.ask();
    }
    if (SdkConfig.isCN) sdk.reportLoadingCompleted();
  }

  override onClose(): void {
    this.servers.close();
    this.entry?.end();
    core.scheduler.removeTask(this.delayGetSrverListInfoTaskId);
    core.scheduler.removeTask(this._loginTaskId);
    gcore.highInput.off('touchStart', this.touchloginSdk, this);
  }

  private init(): void {
    this.getNode('bg_br')!.active = SdkConfig.isBR;
    this.getNode('bg_cn')!.active = !SdkConfig.isBR;
    for (const path of ['sprite_agelimit', 'btn_notice']) WidgetUtil.padTop(this.findComponent(path, PinnedEdges)!);
    WidgetUtil.padBot(this.findComponent('label_tip', PinnedEdges)!);
    this.setLabel('label_tip', healthNotice());
    this.getNode('btn_beian')!.active = showsFiling();
    this.agreement = new Agreement(this, () => this.startLogin());
    this.ageLimit = new AgeLimit(this);
    this.onClickNode('btn_login', () => this.clickLoginServer());
    this.onClickNode('btn_server', () => this.serverList.open());
    this.onClickNode('btn_notice', () => this.clickNotice());
    this.showButtons(true);
  }

  // --- The host's login ---

  private startLogin(): void {
    if (waitsForTouch()) gcore.highInput.on('touchStart', this.touchloginSdk, this);
    else this.login();
  }

  private touchloginSdk(): void {
    gcore.highInput.off('touchStart', this.touchloginSdk, this);
    this.login();
  }

  private login(): void {
    SdkManager.Instance.reportCustomEvent('调起SDK登录', 1002);
    gcore.statMgr?.reportBilibili('loginsdk_loginStart');
    // A change of account, which the player may break off, tells by an event that it is done.
    this.isFetching = !SdkManager.Instance.needChangeAccount;
    SdkManager.Instance.loginSdk(
      () => this.sdkLoginFinish(),
      () => {
        this.isFetching = false;
        // Who has broken off the host's login himself need not be told.
        if (!SdkManager.Instance.isSdkLoginFail) gcore.uiMgr.toast(getText('text00788'));
      },
    );
  }

  private sdkLoginFinish(): void {
    if (this.markClose) return;
    this.fetchServers();
    this.delayTask(() => this.clickNotice(), 0.1);
    this.delayTask(() => this.ageLimit.show(), 0.15);
  }

  /** The new account has clubs of its own, and the gateway has to tell who it is. */
  private onEvent_User_ChangeAccount_Succ(): void {
    this.entry?.end();
    this.servers.selectServer = undefined;
    this.showButtons(true);
    this.login();
  }

  // --- The server ---

  private fetchServers(): void {
    this.isFetching = true;
    this.servers.getServerList();
  }

  private showServer(): void {
    const server = this.servers.selectServer;
    gcore.statMgr?.report('loginsdk_showServer');
    SdkManager.Instance.reportCustomEvent('到达选服页', 1005);
    // A login that is under way keeps its time.
    if (!this.isEntering) this.showButtons(true);
    core.scheduler.removeTask(this.delayGetSrverListInfoTaskId);
    if (!server) return;
    const button = this.getNode('btn_server')!;
    this.setLabel(button.find('label_servername'), server.serverName);
    showMark(this, button, server.statusValue);
    if (isClosed(server)) this.delayGetServerListInfo();
  }

  /** A closed server may open while the player waits. */
  private delayGetServerListInfo(): void {
    this.delayGetSrverListInfoTaskId = this.delayTask(() => this.servers.getServerList(), REFETCH_DELAY);
  }

  /** A closed one can be chosen, too, but not entered. A slow login to another server leads nowhere any more. */
  private chooseServer(server: ServerRecord): void {
    if (!this.isEntering && !this.entry?.leadsTo(server)) this.entry?.end();
    if (server.statusValue === ServerStatus.notOpen) this.remind.open(server);
    if (server.statusValue === ServerStatus.maintenance) gcore.uiMgr.toast(getText('text00790'));
    this.servers.selectServer = server;
    rememberServer(server);
    this.showServer();
  }

  private offerRetry(): void {
    const texts = ['text01420', 'text01790', 'text01222'].map(key => getText(key)) as [string, string, string];
    this.isFetching = false;
    modelSlots.showWindow?.(...texts, () => this.fetchServers());
  }

  private async clickNotice(): Promise<void> {
    const notices = await getGameNotice();
    if (notices.length && !this.markClose) this.notice.open(notices);
  }

  // --- Into the game ---

  private clickLoginServer(): void {
    gcore.statMgr?.report('loginsdk_clickLoginServer');
    if (this.agreement.allowsEntry()) this.loginServer();
  }

  private loginServer(): void {
    SdkManager.Instance.reportCustomEvent('点击进服', 1006);
    const server = this.servers.selectServer;
    const { loginSdkFinish, needChangeAccount } = SdkManager.Instance;
    if (!loginSdkFinish || needChangeAccount) return this.login();
    if (!server) {
      gcore.uiMgr.toast(getText('text00002'));
      gcore.statMgr?.report('loginsdk_wait');
      if (!this.isFetching) this.login();
      return;
    }
    if (isClosed(server)) return this.refuse(server);
    rememberServer(server);
    gcore.statMgr?.report('gameStartUp');
    this.enter(server);
  }

  private refuse(server: ServerRecord): void {
    gcore.statMgr?.report('loginsdk_fail', server.statusValue);
    if (server.statusValue === ServerStatus.notOpen) this.remind.open(server);
    else gcore.uiMgr.toast(getText('text00001'));
  }

  /** A slow login goes on behind the buttons. Who presses again waits on for the same one. */
  private enter(server: ServerRecord): void {
    const isUnderWay = this.entry?.leadsTo(server);
    this.showButtons(false);
    this._loginTaskId = this.delayTask(() => {
      gcore.uiMgr.toast(getText('text00788'));
      this.showButtons(true);
    }, LOGIN_PATIENCE);
    if (isUnderWay) return;
    this.entry = new GameEntry({
      onBound: () => {
        gcore.statMgr?.report('loginsdk_clickEnterGame');
        this.showButtons(false);
      },
      onPlayer: () => gcore.statMgr?.report('loginsdk_GetPlayerInfo_succ'),
      onFail: () => this.showButtons(true),
    });
    this.entry.loginServer(server);
  }

  /** Without the buttons, the player is told that the login runs. */
  private showButtons(isIdle: boolean): void {
    core.scheduler.removeTask(this._loginTaskId);
    this.isEntering = !isIdle;
    this.getNode('btn_login')!.active = isIdle;
    this.getNode('btn_server')!.active = isIdle && !!this.servers.selectServer;
    this.getNode('label_logintips')!.active = !isIdle;
  }
}

registerComponent('LoginSdk', LoginSdk);
