import { gcore } from '../../core/gcore';
import type { SquadPlace } from '../../model/records/squad/SquadPlace';
import { User } from '../../model/User';
import type { ActivityId } from '../../names/activities/ActivityId';
import type { FuncId } from '../../names/FuncId';
import { TopNavModule } from '../../names/screens/TopNavModule';
import { ActivityManager } from '../activity/ActivityManager';
import { TipManager } from '../tips/TipManager';
import { toast } from '../tips/toast';

/** One jump to a screen. */
export interface Jump {
  /** What follows the entry's first word. */
  args: string[];
  /** Closes what the caller shows. */
  leave?: (() => void) | null;
  /** For the detail of a campaign stage, which leads back with it. */
  extra?: SquadPlace;
}

/** A part of a jump; the table of screens is written with them. */
export type Step = (jump: Jump) => void;

export const inTurn =
  (...steps: Step[]): Step =>
  jump => {
    for (const step of steps) step(jump);
  };

export const closeDialogs: Step = () => {
  gcore.uiMgr.closeAllDialog();
};
export const leave: Step = jump => jump.leave?.();

/** The town's tab does nothing while it is the current one, which it stays under the panels that the town opens. */
export function toTown(): void {
  const { uiMgr } = gcore;
  uiMgr.topNav?.clickShequ();
  const isCovered = uiMgr.topNav?.getCurrModule() === TopNavModule.Shequ && !uiMgr.stackIsEmpty();
  if (isCovered) uiMgr.clearPanelStackAndCloseCurrPanel();
}

/** The usual way: all dialogs close, then what the caller shows, then the steps follow. */
export const go = (...steps: Step[]): Step => inTurn(closeDialogs, leave, ...steps);

/** What the caller shows stays until the view is there. */
export const viewThenLeave =
  (path: string, module: string): Step =>
  jump =>
    void gcore.uiMgr.openUI(path, module, () => leave(jump));

/** While the function is closed, the player is told what opens it. */
export const ifOpen =
  (id: FuncId, step: Step, tell = () => TipManager.Instance.openTips(id)): Step =>
  jump =>
    User.Instance.isFuncOpen(id) ? step(jump) : tell();

export const ifRunning =
  (id: ActivityId, step: Step): Step =>
  jump =>
    ActivityManager.Instance.isActivityFinish(id) ? toast('text00528') : step(jump);
