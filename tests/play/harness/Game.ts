import { contentSource } from '../../../content';
import { LocalServer } from '../../../server/LocalServer';
import { type MemoryHost, memoryHost } from '../../../server/memoryHost';
import type { Account } from '../../../server/world/Account';
import { isReadyName } from '../../../server/world/accounts/readyAccounts';
import { runCommand } from '../../../server/world/commands';
import { playerOf } from '../../../server/world/player';
import { CHEAP_PASSWORDS } from '../../../server/world/World';
import { codeBundles } from '../../../src/core/assets/codeBundles';
import { gcore } from '../../../src/core/gcore';
import { Logger, LogLevel } from '../../../src/core/log/Logger';
import type { BundleSource } from '../../../src/engine/assets/BundleSource';
import { UndrawnPictureMaker } from '../../../src/engine/assets/PictureMaker';
import { app } from '../../../src/engine/boot/app';
import { Label } from '../../../src/engine/draw/text/Label';
import { setPlatform } from '../../../src/engine/platform/current';
import { type HeadlessOptions, HeadlessPlatform } from '../../../src/engine/platform/HeadlessPlatform';
import { VirtualClock } from '../../../src/engine/platform/VirtualClock';
import { director } from '../../../src/engine/scene/Director';
import type { Node } from '../../../src/engine/scene/Node';
import { makeFinger } from '../../../src/engine/testing/finger';
import { textOf } from '../../../src/engine/testing/textOf';
import { EditBox } from '../../../src/engine/widgets/EditBox';
import { GameScene } from '../../../src/names/GameScene';
import { returnToLogin } from '../../../src/net/connection/returnToLogin';
import { pageHook } from '../../../src/start/pageHook';
import { startClient } from '../../../src/start/startClient';
import { describePath, shown } from './findNode';
import { PendingWork } from './PendingWork';

export interface GameOptions extends Pick<HeadlessOptions, 'flags' | 'system' | 'seed'> {
  /** What the client is given instead of the game's content. */
  content?: BundleSource;
  /** The server's folder of updates. */
  updates?: string;
  /** Where the server saves, for one that is restarted. */
  dataDir?: string;
}

const FRAME = 1 / 30;
/** Seconds of game time that a player waits for something to show. */
const PATIENCE = 10;
const LOOK_AGAIN = 0.2;

const files = new Map<string, Promise<Uint8Array>>();

/** The game's content. It would paint each file anew whenever that is read. */
const wholeContent: BundleSource = {
  index: contentSource.index,
  read: (...request) => {
    const key = request.join(' ');
    const file = files.get(key) ?? contentSource.read(...request);
    files.set(key, file);
    return file;
  },
};

/**
 * The real client without a screen, on the real server, in one process and on one clock that only tests move. Paths are full
 * ones or begin below a layer of the scene. What a step sets going has ended, loads included, when the step returns.
 */
export class Game {
  /** The way between client and server, which can be cut. */
  readonly network: MemoryHost;
  readonly platform: HeadlessPlatform;
  readonly clock = new VirtualClock();
  private readonly pending = new PendingWork();
  /** For touches that need no waiting. */
  readonly finger = makeFinger(seconds => this.frame(seconds));

  constructor(private readonly options: GameOptions = {}) {
    this.network = memoryHost(this.startServer(), this.clock);
    const { http, openSocket } = this.network;
    this.platform = new HeadlessPlatform({
      ...options,
      clock: this.clock,
      http: { send: request => this.pending.track(http.send(request)) },
      openSocket,
    });
  }

  get server(): LocalServer {
    return this.network.server;
  }

  /** The veteran's account as the server has it now. */
  get veteran(): Account {
    return this.server.world.accountNamed('veteran')!;
  }

  /** Changes the veteran's account, as a request would. */
  change<T>(action: (account: Account) => T): T {
    return this.server.world.run(() => action(this.veteran));
  }

  /** Has the server carry out a `gm` command for the veteran, at once. */
  gm(name: string, param = ''): void {
    this.change(account => runCommand(name, account, this.server.world, param));
  }

  /** From now on the device's clock shows the server's time, which `gm` commands move. Otherwise it goes wrong by so much. */
  setDeviceClock(): void {
    const now = () => this.server.world.clock.now();
    const clock = new Proxy(this.clock, {
      get: (target, key) => (key === 'now' ? now : Reflect.get(target, key).bind(target)),
    });
    Object.assign(this.platform, { clock });
  }

  /** Takes the veteran's pay points, so that what costs money goes through the host's payment. */
  dropPayPoints(): void {
    this.change(account => Object.assign(playerOf(account), { payPoint: 0 }));
  }

  /** Answers whether the first scene stands. */
  async start(): Promise<boolean> {
    setPlatform(this.platform);
    Logger.LogLevel = LogLevel.Error;
    this.platform.storage.set('logLevel', 'error');
    let isThere: boolean | undefined;
    void startClient({
      source: this.watched(this.options.content ?? wholeContent),
      pictures: new UndrawnPictureMaker(),
    }).then(answer => {
      isThere = answer;
    });
    for (const [name, load] of codeBundles) codeBundles.set(name, () => this.pending.track(load()));
    await this.waitFor(() => isThere !== undefined);
    return isThere === true;
  }

  /** Logs in and enters the game, as one of the ready accounts or under a new name. */
  async enter(user = 'veteran'): Promise<void> {
    await this.type('login/input_username/input', user);
    await this.type('login/input_password/input', isReadyName(user) ? user : '');
    await this.tap('login/btn_login');
    await this.waitFor('main');
    await this.waitFor(pageHook.isTownSeen);
  }

  /** Leaves the game for the login, and enters it anew. */
  async enterAgain(user?: string): Promise<void> {
    returnToLogin();
    await this.enter(user);
  }

  /** Has no network until the client gives up, and enters the game anew. */
  async enterAfterLoss(): Promise<void> {
    this.network.cut();
    await this.waitFor(() => gcore.uiMgr.sceneName === GameScene.Login, 40);
    this.network.restore();
    await this.enter();
  }

  /** Enters the game on a host that logs the player in: by itself, or through the title screen and what lies over it. */
  async enterByHost(): Promise<void> {
    await this.pressOnAtTitle();
    await this.waitFor('main');
  }

  /** Presses what leads on from the title screen, once a second, until the main scene is there or the tries are over. */
  async pressOnAtTitle(mostTries = PATIENCE): Promise<void> {
    const over = [
      'prefab_userAgreementWindow/window/btn_yes',
      'loginsdk/userAgreementWindow/window/btn_yes',
      'loginsdk/notice/prefab_notice/window/btn_close',
    ];
    for (let tries = 0; tries < mostTries && !shown('main'); tries++) {
      await this.advance(1);
      const next = [...over, 'loginsdk/btn_login'].find(path => shown(path));
      if (next) await this.tap(next);
    }
  }

  /** Opens a view without the way that leads to it, and waits until it shows. */
  async open(path: string, module: string, ...args: unknown[]): Promise<Node> {
    void gcore.uiMgr.openUI(path, module, null, ...args);
    return this.waitFor(path.split('/').at(-1)!);
  }

  stop(): void {
    director.scene.destroyChildren();
    this.server.stop();
  }

  /** Puts a server in the old one's place that knows only what was saved. The network is cut until it is restored. */
  restartServer(): void {
    this.network.cut();
    this.server.stop();
    this.network.server = this.startServer();
  }

  /** Plays on for so many seconds. */
  async advance(seconds: number): Promise<void> {
    for (let left = seconds; left > FRAME / 2; left -= FRAME) {
      this.frame(FRAME);
      await this.pending.settle();
    }
  }

  /** The player looks elsewhere for so many seconds: no frame runs, but time passes. */
  async leave(seconds: number): Promise<void> {
    app.emit('hide');
    this.clock.advance(seconds * 1000);
    app.emit('show');
    await this.advance(FRAME);
  }

  /** Plays on until a node shows at the path, or until the condition holds. Answers the node, or what the condition gave. */
  async waitFor(path: string, seconds?: number): Promise<Node>;
  async waitFor<T>(condition: () => T, seconds?: number): Promise<T>;
  async waitFor<T>(wanted: string | (() => T), seconds = PATIENCE): Promise<T | Node> {
    const look = typeof wanted === 'string' ? () => shown(wanted) : wanted;
    await this.pending.settle();
    for (let left = seconds; ; left -= FRAME) {
      const found = look();
      if (found) return found;
      if (left <= 0) break;
      await this.advance(FRAME);
    }
    const what = typeof wanted === 'string' ? `Nothing shows at "${wanted}". ${describePath(wanted)}` : String(wanted);
    throw new Error(`Waited ${seconds} s in vain. ${what}`);
  }

  /** Plays on until the text is part of what can be read at the path. */
  async waitForText(path: string, text: string): Promise<void> {
    await this.waitFor(() => this.textOf(path)?.includes(text));
  }

  /** Taps a node as soon as a finger can reach it. */
  async tap(path: string): Promise<void> {
    await this.tapNode(await this.waitFor(path));
  }

  /** Taps an entry of a list, or a button, by the whole text of one of its labels. `within` is the path of something around it. */
  async tapText(within: string, text: string): Promise<void> {
    const labels = () => shown(within)?.getAllBelow(Label) ?? [];
    const isWanted = (label: Label) => label.text === text && label.node.activeInHierarchy;
    await this.tapNode((await this.waitFor(() => labels().find(isWanted)))!.node);
  }

  async drag(from: string, to: string, seconds?: number): Promise<void> {
    this.finger.drag(await this.waitFor(from), await this.waitFor(to), seconds);
    await this.advance(FRAME);
  }

  /** Clears a text field and writes into it. */
  async type(path: string, text: string): Promise<void> {
    const box = (await this.waitFor(path)).get(EditBox);
    if (!box) throw new Error(`"${path}" is no text field.`);
    box.type(text);
    await this.advance(FRAME);
  }

  /** What can be read at the path now, and nothing when it does not show. */
  textOf(path: string): string | undefined {
    const node = shown(path);
    return node && textOf(node);
  }

  private startServer(): LocalServer {
    const { updates, dataDir } = this.options;
    const random = () => this.platform.random();
    return new LocalServer({
      clock: this.clock,
      content: contentSource,
      updates,
      dataDir,
      random,
      passwordCost: CHEAP_PASSWORDS,
    });
  }

  private async tapNode(node: Node): Promise<void> {
    for (let left = PATIENCE; ; left -= LOOK_AGAIN) {
      try {
        this.finger.tap(node);
        break;
      } catch (error) {
        if (left <= 0) throw error;
        await this.advance(LOOK_AGAIN);
      }
    }
    await this.advance(FRAME);
  }

  private frame(seconds: number): void {
    this.clock.advance(seconds * 1000);
    director.step(seconds);
  }

  private watched(source: BundleSource): BundleSource {
    return {
      index: (...request) => this.pending.track(source.index(...request)),
      read: (...request) => this.pending.track(source.read(...request)),
    };
  }
}
