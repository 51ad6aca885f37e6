import { Events } from '../../../names/Events';
import { core } from '../../core';
import { Logger } from '../../log/Logger';
import type { BaseView } from '../BaseView';
import { LayerName } from '../Layer';
import { POPUPS_CLEAR, popMgr } from '../popup/popMgr';
import { safeClose } from './safeClose';

/** Dialogs that stay away while a tutorial runs. */
const blackMap = new Set(['FirstCharge', 'Sign', 'KfMatchTip', 'SpMatchTip', 'WorldCupTip', 'other']);

const ERROR_LINE = 'close dialog error. {}';

/** The open dialogs, oldest first. */
export class DialogList {
  /** How often all were closed. */
  sweeps = 0;
  private readonly dialogs = new Set<BaseView>();
  /** The tutorial's answer while `showDialog` runs. */
  private isInGuide = false;

  constructor(private readonly isPanelOpen: () => boolean) {}

  /** Without those that closed by themselves or went with their scene. */
  get open(): BaseView[] {
    return [...this.dialogs].filter(dialog => !dialog.markClose);
  }

  readonly setGuideState = (inGuide: boolean): void => {
    this.isInGuide = inGuide;
  };

  /** For `onCreate` of a dialog. A tutorial may refuse it: it is then closed on return, and `force` prevents that. */
  readonly showDialog = (view: BaseView, force = false, layer = LayerName.Dialog): void => {
    if (!force && this.isRefused(view)) {
      Logger.info('【引导中，取消打开面板:{}】', view.viewName);
      return this.closeDialog(view);
    }
    if (force) Logger.info('【引导中armyId小于105，强制打开面板:{}】', view.viewName);
    view.showToLayer(layer, true);
    this.add(view);
  };

  readonly showDialogWithOutAddLayer = (view: BaseView): void => {
    view.node.active = true;
    this.add(view);
  };

  readonly closeDialog = (view: BaseView): void => {
    safeClose(view, ERROR_LINE);
    this.dialogs.delete(view);
    if (this.open.length || this.isPanelOpen()) return;
    core.message.dispatchEvent(Events.Event_SheQuCloseLastDialog);
  };

  /** The newest first. Windows that wait for their turn are dropped, too. */
  readonly closeAllDialog = (): void => {
    // Before: a window that closes would open the next one.
    popMgr.Instance.clearPopWindow();
    const dialogs = this.open.reverse();
    this.dialogs.clear();
    this.sweeps++;
    for (const dialog of dialogs) safeClose(dialog, ERROR_LINE);
    core.message.dispatchEvent(POPUPS_CLEAR);
  };

  private add(view: BaseView): void {
    for (const dialog of this.dialogs) if (dialog === view || dialog.markClose) this.dialogs.delete(dialog);
    this.dialogs.add(view);
    // A finger that is still down must not steer what lies beneath.
    core.message.dispatchEvent(Events.Event_TouchEnd);
  }

  private isRefused(view: BaseView): boolean {
    if (!blackMap.has(view.viewName)) return false;
    this.isInGuide = false;
    core.message.dispatchEvent(Events.Event_Guide_CheckInGuide);
    return this.isInGuide;
  }
}
