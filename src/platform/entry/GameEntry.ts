import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { GameScene } from '../../names/GameScene';
import type { Reply } from '../../net/connection/Reply';
import { Actions, Network } from '../../net/Network';
import { SdkManager } from '../sdk/SdkManager';
import { greetHost } from './greetHost';
import type { ServerRecord } from './ServerRecord';

/** Where the roads into the game differ. */
export interface EntryOptions {
  /** No login scene stood between: the host's account was taken. */
  isAuto?: boolean;
  /** The game was played offline inside an advert until now. */
  isInstantPlay?: boolean;
  /** The server has taken the session. */
  onBound?(): void;
  /** The player is known. */
  onPlayer?(): void;
  /** The main scene stands. */
  onEntered?(): void;
  /** It ends here, and the player has been told why. */
  onFail(): void;
}

/** How often a lost connection is opened again on the way. */
const MAX_RECONNECTS = 3;
/** Seconds before that. */
const PAUSE = 1;
/** Seconds that each step may take. */
const STEP_LIMIT = 15;

/**
 * One attempt to come from a login into the main scene: the session, the player, the tasks, the scene. All logins go this
 * way. A new attempt ends the one before without a word, so that of two logins only the later one counts.
 */
export class GameEntry {
  private static latest?: GameEntry;

  private reconnectTimes = 0;
  /** The server has taken the session: from now on a closed socket is a lost one. */
  private isBound = false;
  private server?: ServerRecord;
  private limitTask = 0;
  private watchTask = 0;

  constructor(private readonly options: EntryOptions) {
    GameEntry.latest?.end();
    GameEntry.latest = this;
  }

  /** Logs in to a server of the list and goes on from there. */
  loginServer(server: ServerRecord): void {
    this.server = server;
    const sdk = SdkManager.Instance;
    const join = () => {
      const { gateway, gameServer } = sdk.serverInfo!;
      this.follow();
      Network.Instance.buildConnect(gateway, gameServer, this.mine(this.enterGame));
    };
    sdk.loginServer(server, this.mine(join), this.mine(this.fail));
  }

  /** Logs in with a developer's account. */
  loginAccount(gateway: { url: string; ip: string; port: string }, userName: string, password: string): void {
    const { url, ip, port } = gateway;
    this.follow();
    Network.Instance.login(url, userName, password, ip, port, this.mine(this.enterGame), this.mine(this.fail));
  }

  /** Whether this is still under way, and to that server. */
  leadsTo({ serverId }: ServerRecord): boolean {
    return GameEntry.latest === this && this.server?.serverId === serverId;
  }

  /** Ends the attempt. Nothing is called back any more. */
  end(): void {
    core.scheduler.removeTask(this.limitTask);
    core.scheduler.removeTask(this.watchTask);
    core.message.off(Events.Event_Connect_Error, this.connectError, this);
    if (GameEntry.latest === this) GameEntry.latest = undefined;
  }

  /** Loads the player. */
  private enterGame(): void {
    const { isInstantPlay, onBound } = this.options;
    this.isBound = true;
    this.limit();
    onBound?.();
    if (isInstantPlay && !User.Instance.playerId) User.changeAccount();
    Network.Instance.safeSend(Actions.GetPlayerInfo, this.mine(this.takePlayer), isInstantPlay ? 1 : '');
  }

  private takePlayer({ data }: Reply): void {
    const user = User.Instance;
    user.autoLogin = this.options.isAuto === true;
    user.handleData(data);
    SdkManager.Instance.serverId = user.serverId;
    this.limit();
    this.options.onPlayer?.();
    Network.Instance.safeSend(Actions.TaskGetInfo, this.mine(this.loadMain));
    greetHost();
  }

  /** The present scene stays until the next one can be shown, which may take long when the game is new to the device. */
  private loadMain({ data }: Reply): void {
    core.scheduler.removeTask(this.limitTask);
    User.Instance.setTaskData(data);
    gcore.uiMgr.load(GameModule.Main, GameModule.Main, this.mine(this.openMain));
  }

  private async openMain(prefab: unknown): Promise<void> {
    if (!prefab) return this.giveUp();
    this.end();
    // Those who played offline stand in a main scene already: it is built anew.
    if (!(await gcore.uiMgr.changePrefabSceneForce(GameScene.Main, GameModule.Main))) return;
    this.options.onEntered?.();
    // A connection that was lost on the way is rebuilt only here.
    const { connMgr } = Network.Instance;
    if (!this.isBound || !connMgr.isConnected()) connMgr.close(true);
  }

  private fail(): void {
    this.end();
    this.options.onFail();
  }

  /** Watches the connection: it may fail, or stay silent. */
  private follow(): void {
    core.message.keepOn(Events.Event_Connect_Error, this.connectError, this);
    this.watchTask = core.scheduler.intervalTask(() => {
      if (this.isBound && !Network.Instance.connMgr.isConnected()) this.connectError();
    }, PAUSE);
    this.limit();
  }

  /** Gives the step that now begins its time. */
  private limit(): void {
    core.scheduler.removeTask(this.limitTask);
    this.limitTask = core.scheduler.delayTask(() => this.giveUp(), STEP_LIMIT);
  }

  private connectError(): void {
    this.isBound = false;
    if (this.reconnectTimes >= MAX_RECONNECTS) return this.giveUp();
    this.reconnectTimes++;
    const again = () => Network.Instance.connectAgain(this.mine(this.enterGame));
    core.scheduler.delayTask(this.mine(again), PAUSE);
  }

  private giveUp(): void {
    gcore.uiMgr.toast(getText('text00788'));
    Network.Instance.connMgr.close(false);
    this.fail();
  }

  /** The step, unless a later attempt has begun or this one has ended by then. */
  private mine<T extends unknown[]>(step: (...args: T) => void): (...args: T) => void {
    return (...args) => {
      if (GameEntry.latest === this) step.apply(this, args);
    };
  }
}
