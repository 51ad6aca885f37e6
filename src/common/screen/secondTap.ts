import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { Layer } from '../../core/view/Layer';
import { InputBlocker } from '../../engine/widgets/InputBlocker';

/** Seconds between the two taps of somebody in a hurry. */
const HURRY = 0.25;
/** The one panel that is walked. */
const PLAZA = 'Union';

/**
 * For a window that any tap closes, wherever it falls. Many tap twice: the second tap is for nothing on the panel or dialog
 * beneath. In the town, on the plaza and in its houses a finger that comes down may be about to steer, and is left alone. A
 * dialog calls this once it has closed, as it doesn't lie beneath itself.
 */
export function catchSecondTap(seconds = HURRY): void {
  const { dialogLayer, notifyLayer } = gcore.uiMgr;
  const panel = gcore.uiMgr.getCurPanel();
  const isWalked = !panel || panel === PLAZA;
  // Not any open dialog: the plaza's houses count as dialogs, too, but block nothing.
  const isCovered = dialogLayer?.black?.enabled;
  if (!notifyLayer || (isWalked && !isCovered)) return;
  const cover = new Layer('secondTap');
  cover.add(InputBlocker);
  notifyLayer.addNode(cover);
  core.scheduler.delayTask(() => cover.destroy(), seconds);
}
