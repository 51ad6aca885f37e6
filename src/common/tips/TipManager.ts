import { ResLoader } from '../../core/assets/ResLoader';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { LayerName } from '../../core/view/Layer';
import type { Picture } from '../../engine/assets/Picture';
import type { PointData } from '../../engine/pixi';
import type { Node } from '../../engine/scene/Node';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import type { FuncId } from '../../names/FuncId';
import { RenameUnionView } from '../rename/RenameUnionView';
import { RenameView } from '../rename/RenameView';
import { CoffeeInvites } from './CoffeeInvites';
import { DeletionWindow } from './DeletionWindow';
import { FunctionNotice } from './FunctionNotice';
import { PlayerBanner } from './PlayerBanner';
import { QuestionWindow, type WindowStateCallback } from './QuestionWindow';
import { tapNode } from './tapNode';

type Callback = (() => void) | null;

/** The small windows that all features share. Each is made when it is first needed, and ends with its scene. */
export class TipManager {
  private static instance?: TipManager;

  static get Instance(): TipManager {
    TipManager.instance ??= new TipManager();
    return TipManager.instance;
  }

  /** By name, as `createResLoader` made them. */
  readonly resLoaderTable = new Map<string, ResLoader>();
  private readonly loader = new ResLoader('tip-common-loader');
  private readonly question = new QuestionWindow(this.loader, 'prefab_tip_window', LayerName.Console);
  private readonly deletion = new DeletionWindow(this.loader, 'prefab_tip_deleteID', LayerName.Notify);
  private readonly functionNotice = new FunctionNotice(this.loader);
  private readonly playerBanner = new PlayerBanner(this.loader, this.createResLoader('new_role'));

  /**
   * Asks a question with one or two buttons; closing the window answers nothing. `content` is rich text: escape the names in it.
   * @param countdown seconds after which the window closes by itself
   */
  readonly showWindow = (
    content: string,
    left: string,
    right?: string | null,
    onLeft?: Callback,
    onRight?: Callback,
    countdown?: number,
    onTimeout?: Callback,
    onState?: WindowStateCallback | null,
  ): void => {
    this.question.ask({ content, left, right, onLeft, onRight, countdown, onTimeout, onState });
  };

  private readonly renameView = new RenameView(this.loader, this.showWindow);
  private readonly renameUnionView = new RenameUnionView(this.loader, this.showWindow);
  private readonly coffeeInvites = new CoffeeInvites(this.showWindow);

  constructor() {
    core.message.keepOn(Events.Event_ChangeScene, this.clear, this);
  }

  // --- Questions ---

  /** As `showWindow`, and the right button does nothing until the player has typed the word. */
  showDeleteId(
    content: string,
    left: string,
    right: string | null,
    title: string | null,
    word: string,
    onLeft?: Callback,
    onRight?: Callback,
    countdown?: number,
    onTimeout?: Callback,
    onState?: WindowStateCallback | null,
  ): void {
    this.deletion.ask({ content, left, right, title, word, onLeft, onRight, countdown, onTimeout, onState });
  }

  /** No callback is called. */
  closeWindow(): void {
    this.question.hide();
    this.deletion.hide();
  }

  destroyWindow(): void {
    this.question.destroy();
  }

  get_window_node(): Node | undefined {
    return this.question.node;
  }

  /** For the question on show. The window stays open when the handler is called. */
  set_window_right_func(handler: () => void): void {
    tapNode(this.question.node?.find('window/btn_right'), handler);
  }

  /** Opens the question whether to watch an advert. */
  showAdAlertWindow(content: string, okCallback?: Callback, cancelCallback?: Callback): void {
    void gcore.uiMgr.openCommUI('prefab_tip_advert_window', null, { content, okCallback, cancelCallback });
  }

  getCoffeeBubbleList(onAccepted: () => void): void {
    this.coffeeInvites.fetch(onAccepted);
  }

  // --- Features that open ---

  /** Says why a feature is locked. */
  openTips(id: FuncId): void {
    const intro = this.getFuncOpenIntro(id);
    const date = User.Instance.getFuncData(id)?.openIntro2;
    gcore.uiMgr.toast(date ? getText('text01764', date, intro) : intro);
  }

  getFuncOpenIntro(id: FuncId): string {
    return User.Instance.getFuncData(id)?.openIntro ?? '';
  }

  /** @param target where the icon flies to at a tap, in the world */
  showOpenfunc(icon: Picture | null, intro: string, onDone?: () => void, target?: PointData | null): void {
    this.functionNotice.show(icon, intro, onDone, target);
  }

  closeOpenFuncAnim(): void {
    this.functionNotice.stopGlow();
  }

  destroyOpenFunc(): void {
    this.functionNotice.destroy();
  }

  // --- New players ---

  showNewRole(portraitId: number | string, name: string, line: string, quality: number, onDone?: () => void): void {
    this.playerBanner.show(portraitId, name, line, quality, onDone);
  }

  closeNewRoleAnim(): void {
    this.playerBanner.stopGlow();
  }

  destroyNewRole(): void {
    this.playerBanner.destroy();
  }

  // --- Names ---

  /** @param showBlocker lets no tap through to what lies behind the box */
  showRename(onDone?: () => void, showBlocker = false): void {
    this.renameView.show(onDone, showBlocker);
  }

  /** @param cooldown milliseconds until the name may be changed */
  showRenameUnion(onDone: (() => void) | undefined, cooldown: number, currentName: string): void {
    this.renameUnionView.show(onDone, cooldown, currentName);
  }

  destroyRename(): void {
    this.renameView.destroy();
    this.renameUnionView.destroy();
  }

  // --- Assets of single windows ---

  createResLoader(name: string): ResLoader {
    core.log.info('create resLoader#{}', name);
    const loader = new ResLoader(name);
    this.resLoaderTable.set(name, loader);
    return loader;
  }

  destroyResLoader(loader: ResLoader): void {
    core.log.info('destroy resLoader#{}', loader.name);
    loader.destroy();
    if (this.resLoaderTable.get(loader.name) === loader) this.resLoaderTable.delete(loader.name);
  }

  private clear(): void {
    this.question.destroy();
    this.deletion.destroy();
    this.destroyOpenFunc();
    this.destroyNewRole();
    this.destroyRename();
  }
}
