import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';
import { GameScene } from '../../names/GameScene';
import { popType, popWeight } from '../../names/screens/popups';
import { Config } from '../config/Config';
import { core } from '../core';
import { EventMessage } from '../EventMessage';
import { Logger } from '../log/Logger';
import type { AutoLogin } from '../services/HostSdk';
import type { ModalRequest } from '../services/ModalRequest';
import type { NoticeInfo } from '../services/NoticeInfo';
import { startSdkLogin } from '../services/startSdkLogin';
import { slots } from '../slots';
import type { BaseView } from './BaseView';
import type { HomeHud, NavigationBar, ResourceBar } from './bars';
import type { OpenCallback } from './manager/ViewOpener';
import { popMgr } from './popup/popMgr';
import { UIManager } from './UIManager';
import type { ArgsOf } from './Views';
import type { BaseModal } from './waiting/BaseModal';

/** Views that every scene has, in the order in which they are opened. */
const SCENE_VIEWS = ['Modal', 'LoadModal', 'Console'];

/** Panels of these modules leave a part of the scene in sight. */
const OPEN_PANELS: string[] = [GameModule.Vip, GameModule.Bag, GameModule.Rank, GameModule.Appoint, GameModule.Task];

const STORED_FIRST_PLAY = 'FirstPlay';

/** The view manager with the views that all scenes of the game share. They register themselves when they are made. */
export class GameUIManager extends UIManager {
  /** One of `GameScene`; unset before the first. */
  sceneName?: string;
  /** The bars of the main scene. The town opens them. */
  topUI?: ResourceBar;
  topNav?: NavigationBar;
  topAround?: HomeHud;
  /** The side buttons were asked to hide, maybe before they existed. */
  _hideTopAround = false;
  /** Watches the running requests. */
  modal?: BaseModal;
  /** Keeps the player from touching anything. */
  modalScreen?: BaseView;
  private isModalScreenWanted = false;
  private isModalScreenLoading = false;
  private isLoadingWanted = false;
  consoleView?: BaseView;
  private autoLogin?: AutoLogin;

  // --- Scenes ---

  /** Also opens the scene's first view; without a path, the module's name is the path. */
  override async changePrefabSceneForce<Module extends string, Path extends string = Module>(
    sceneName: string,
    module?: Module,
    prefabPath = module as string as Path,
    callback?: OpenCallback | null,
    ...args: ArgsOf<Module, Path>
  ): Promise<Node | null> {
    super.changePrefabSceneForce(sceneName);
    this.resetOnChangeScene();
    this.sceneName = sceneName;
    this.initGameUI();
    if (!module || !prefabPath) return null;
    const { currScene } = this;
    const view = await this.openUI(prefabPath, module, callback, ...args);
    if (!view && this.currScene === currScene) slots.showFailure?.(currScene.rootNode);
    return view;
  }

  resetOnChangeScene(): void {
    const { modal, topUI, topNav, topAround, loadModal, modalScreen } = this;
    for (const view of [modal, topUI, topNav, topAround, loadModal, modalScreen]) view?.close(true);
    this.modal = undefined;
    this.topUI = undefined;
    this.topNav = undefined;
    this.topAround = undefined;
    this.setLoadModal(undefined);
    this.modalScreen = undefined;
    this.isModalScreenWanted = false;
  }

  initGameUI(): void {
    const scene = this.currScene;
    // One that comes too late would stand beside the next scene's own.
    const opened = (node: Node) => this.currScene !== scene && node.destroy();
    for (const path of SCENE_VIEWS) void this.openCommUI(path, opened);
  }

  // --- Shared views ---

  /** Nothing happens while a panel of the same module is open. */
  async openPanel<Path extends string, Module extends string>(
    prefabPath: Path,
    module: Module,
    ...args: ArgsOf<Module, Path>
  ): Promise<Node | null> {
    const opened = () => {
      if (!OPEN_PANELS.includes(module)) core.message.dispatchEvent(EventMessage.GAME_OPENPANEL);
    };
    return this.panels.openOnce(prefabPath, module, opened, ...args);
  }

  toast(text: string): void {
    void this.openCommUI('Toast', null, text);
  }

  notice(info: NoticeInfo): void {
    void this.openCommUI('prefab_notice', null, info);
  }

  openDialog(info: { okCallback?: () => void; failCallback?: () => void; title: string; content: string }): void {
    void this.openCommUI('Dialog', null, info.okCallback, info.failCallback, info.title, info.content);
  }

  openLoading(): void {
    this.isLoadingWanted = true;
    void this.openCommUI('Loading').then(() => {
      if (!this.isLoadingWanted) super.closeLoading();
    });
  }

  /** Ends the waiting screen, also one that has yet to come. */
  override closeLoading(): void {
    this.isLoadingWanted = false;
    super.closeLoading();
  }

  showFuncOpen(info: ArgsOf<'funcopen', 'FuncOpen'>[0]): void {
    void this.openUI('FuncOpen', GameModule.FuncOpen, null, info);
  }

  /** With `usePopQueue`, the rewards wait until no other window is open. Without rewards, `onClosed` runs at once. */
  showDropReward(
    rewardList: ArgsOf<'common', 'DropReward'>[0] | null,
    onClosed?: () => void,
    usePopQueue = false,
    type = popType.dropCommnReward,
    canShare = true,
  ): void {
    if (!rewardList?.length) return onClosed?.();
    const open = () => this.openCommUI('DropReward', null, rewardList, onClosed, canShare);
    if (usePopQueue) popMgr.Instance.addPopup(type, popWeight.dropCommnReward, open);
    else void open();
  }

  // --- Requests under way ---

  setModal(view: BaseModal): void {
    this.modal = view;
  }

  openModal(info: ModalRequest): void {
    this.modal?.onEnter(info);
  }

  closeModal(requestId: number): void {
    this.modal?.onExit(requestId);
  }

  resetModal(): void {
    this.modal?.reset();
  }

  /** Whether another request may be sent now. */
  canModalEnter(): boolean {
    return this.modal?.canEnter() ?? false;
  }

  openModalScreen(): void {
    this.isModalScreenWanted = true;
    if (this.modalScreen) this.modalScreen.show();
    else if (!this.isModalScreenLoading) void this.loadModalScreen();
  }

  closeModalScreen(): void {
    this.isModalScreenWanted = false;
    this.modalScreen?.hide();
  }

  // --- The bars of the main scene ---

  /** The tutorial calls it before it opens a window. The bars are in order without it. */
  initTops(_value?: unknown): void {}

  showTops(): void {
    // Also before the bars are there: else the buttons around the town would come hidden, and stay so.
    this._hideTopAround = false;
    if (!this.topUI?.isValid) return;
    this.showTopNav();
    this.showTopAround();
  }

  hideTops(): void {
    this.hideTopNav();
    this.hideTopAround();
  }

  showTopNav(): void {
    this.topNav?.show();
  }

  hideTopNav(): void {
    this.topNav?.hide();
  }

  showTopAround(): void {
    this._hideTopAround = false;
    this.topAround?.show();
  }

  hideTopAround(): void {
    if (this.topAround) this.topAround.hide();
    else this._hideTopAround = true;
  }

  // --- Login ---

  /** After the version check. The first start on a native app logs in by itself; all others open the login scene. */
  starLogin(): void {
    const openLogin = () => void this.changePrefabScene(GameScene.LoginSdk, GameModule.LoginSdk);
    if (!Config.Instance.isCurPlatformNeedAutoLogin()) return openLogin();
    const isFirstPlay = core.storage.get(STORED_FIRST_PLAY, '0');
    Logger.info('starLogin >>>> isFirstPlay {}', isFirstPlay);
    if (isFirstPlay !== '0') return openLogin();
    const loggedIn = () => {
      Logger.info('starLogin >>>> loginSdk success');
      this.autoLogin ??= slots.createAutoLogin?.();
      this.autoLogin?.start();
      core.storage.set(STORED_FIRST_PLAY, '1');
    };
    startSdkLogin(loggedIn, () => {
      Logger.info('starLogin >>>> loginSdk failed');
      openLogin();
    });
  }

  /** Closed before it was there, it must not stay over the game. */
  private async loadModalScreen(): Promise<void> {
    this.isModalScreenLoading = true;
    await this.openCommUI('ModalScreen');
    this.isModalScreenLoading = false;
    if (!this.isModalScreenWanted) this.modalScreen?.hide();
  }
}
