import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { Layer } from '../../core/view/Layer';
import { pauseTouches, resumeTouches } from '../../engine/input/pausedTouches';
import { InputBlocker } from '../../engine/widgets/InputBlocker';

/** Seconds between the two taps of somebody in a hurry. */
export const HURRY = 0.25;
/** In the town, which may have to show first, the button of what has closed often lies beneath: it takes a slower hand's tap, too. */
const HURRY_IN_TOWN = 0.4;
/** Seconds in which no tap can mean an offer that has just opened by itself. */
const UNEXPECTED = 0.5;
/** The one panel that is walked. */
const PLAZA = 'Union';

/**
 * For a window that a tap has just closed. Many tap twice, and the second tap is for nothing beneath: not on the panel or dialog
 * there, nor on the buttons around the town and the plaza. Where one walks, a finger that comes down may be about to steer, and
 * is left alone. A dialog calls this once it has closed, as it doesn't lie beneath itself.
 */
export function catchSecondTap(seconds?: number): void {
  const { dialogLayer, notifyLayer, popupLayer, uiLayer } = gcore.uiMgr;
  const panel = gcore.uiMgr.getCurPanel();
  const isWalked = !panel || panel === PLAZA;
  // Not any open dialog: the plaza's houses count as dialogs, too, but block nothing.
  if (isWalked && !dialogLayer?.black?.enabled) return pauseButtons([uiLayer, popupLayer], seconds ?? HURRY_IN_TOWN);
  const cover = new Layer('secondTap');
  cover.add(InputBlocker);
  notifyLayer?.addNode(cover);
  core.scheduler.delayTask(() => cover.destroy(), seconds ?? HURRY);
}

/** For an offer that often opens by itself, where somebody is still tapping rewards or a talk away: once it shows. */
export const catchUnmeantTap = (): void => catchSecondTap(UNEXPECTED);

/** For the reply to a press that pays at once for something new to look at: the second of two quick presses pays for no more. */
export const seenFirst =
  <Reply extends unknown[]>(show: (...reply: Reply) => void) =>
  (...reply: Reply): void => {
    catchSecondTap();
    show(...reply);
  };

/** For what closes a window when it is tapped: its cross, its mask. */
export const closingTap = (close: () => void) => (): void => {
  close();
  catchSecondTap();
};

/** The tasks that end the pauses. */
const endings = new WeakMap<Layer, number>();

/** Of several windows that are tapped away one after the other, the last one's pause counts. */
function pauseButtons(layers: (Layer | undefined)[], seconds: number): void {
  for (const layer of layers) {
    if (!layer) continue;
    pauseTouches(layer);
    core.scheduler.removeTask(endings.get(layer));
    endings.set(
      layer,
      core.scheduler.delayTask(() => resumeTouches(layer), seconds),
    );
  }
}
