import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { Layer } from '../../core/view/Layer';
import { InputBlocker } from '../../engine/widgets/InputBlocker';

/** Seconds between the two taps of somebody in a hurry. */
const HURRY = 0.25;

/**
 * For a window that any tap closes, wherever it falls. Many tap twice: the second tap is for nothing on the panel beneath. In
 * the town a finger that comes down may be about to steer, and is left alone.
 */
export function catchSecondTap(): void {
  const { notifyLayer } = gcore.uiMgr;
  if (!notifyLayer || !gcore.uiMgr.getCurPanel()) return;
  const cover = new Layer('secondTap');
  cover.add(InputBlocker);
  notifyLayer.addNode(cover);
  core.scheduler.delayTask(() => cover.destroy(), HURRY);
}
