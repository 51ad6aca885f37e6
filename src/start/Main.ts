import { AssetTrace } from '../core/assets/AssetTrace';
import { AudioManager } from '../core/audio/AudioManager';
import { buildSettings } from '../core/config/buildSettings';
import { Config } from '../core/config/Config';
import { GameConfig } from '../core/config/GameConfig';
import { Platform } from '../core/config/Platform';
import { core } from '../core/core';
import { gcore } from '../core/gcore';
import { Logger } from '../core/log/Logger';
import { toError } from '../core/log/stackText';
import { SmoothUtil } from '../core/scheduler/SmoothUtil';
import { TaskScheduler } from '../core/scheduler/TaskScheduler';
import { slots } from '../core/slots';
import { DateUtil } from '../core/util/DateUtil';
import { GameUIManager } from '../core/view/GameUIManager';
import { platform } from '../engine/platform/current';
import { Component } from '../engine/scene/Component';
import { director } from '../engine/scene/Director';
import { Node } from '../engine/scene/Node';
import { loadAdapter } from '../platform/hosts/loadAdapter';
import { startPlatform } from '../platform/startPlatform';
import { followApplication } from './followApplication';
import { gameServices } from './gameServices';
import { startHost } from './host/startHost';
import { openFirstScene } from './openFirstScene';
import { showFailure } from './showFailure';
import { fitWindow, followWindow } from './windowShape';

const FRAME_RATE = 61;
/** Seconds for which the first scene waits for a host's login. The title screen then asks again. */
const HOST_PATIENCE = 8;
const LOG_TIME = 'yyyy-MM-dd HH:mm:ss';

/** Brings up every service, in an order that later ones rely on, and opens the first scene of the game. */
export class Main extends Component {
  /** The topmost node of the interface. Its children "UICamera" and "Start" are there before the game. */
  uiRoot!: Node;
  /** Carries what lives for the whole run. */
  persistRootNode!: Node;
  /** Called once, with whether the first scene stands. */
  onEntered?: (isThere: boolean) => void;

  private isEntering = false;

  override start(): void {
    this.startGame();
  }

  startGame(): void {
    SmoothUtil.setUp();
    slots.setFrameRate?.(FRAME_RATE);
    slots.showFailure = showFailure;
    core.storage.init(buildSettings.storagePassPhrase, '');
    this.persistRootNode = director.scene.addChild(new Node('PersistRootNode'));
    core.scheduler = this.persistRootNode.add(TaskScheduler);
    core.scheduler.load();
    gcore.config = new GameConfig();
    fitWindow();
    core.native.init();
    core.audioMgr = this.persistRootNode.add(AudioManager);
    core.audioMgr.load();
    AssetTrace.init();
    gcore.uiMgr = new GameUIManager();
    gcore.uiMgr.init(this.uiRoot);
    Logger.info('main platform: {}', platform().system.kind);
    followApplication();
    followWindow();
    logDate();
    gcore.init(gameServices);
    void this.joinHost();
  }

  /** Only the adapter of this host is fetched. */
  private async joinHost(): Promise<void> {
    const host = Config.Instance.platform;
    try {
      if (host !== Platform.Editor) await loadAdapter(host);
    } catch (error) {
      Logger.error(toError(error), 'the adapter of the host "{}" could not be loaded', host);
      showFailure(this.uiRoot);
      return this.onEntered?.(false);
    }
    startPlatform();
    const enter = () => void this.enterGameScene();
    startHost(enter);
    if (!this.isEntering) core.scheduler.delayTask(enter, HOST_PATIENCE);
  }

  /** A start may come here by several ways: the first one counts. */
  async enterGameScene(): Promise<void> {
    if (this.isEntering) return;
    this.isEntering = true;
    this.onEntered?.(await openFirstScene(this.uiRoot));
  }
}

/** A date that does not come back as it was written shows a device whose clock or calendar is set oddly. */
function logDate(): void {
  const pattern = `${LOG_TIME},fff`;
  const written = DateUtil.format(new Date(platform().clock.now()), pattern);
  Logger.info('date#{}', DateUtil.format(DateUtil.parse(written, pattern), LOG_TIME));
}
