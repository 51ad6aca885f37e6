import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { pauseTouches, resumeTouches } from '../../engine/input/pausedTouches';
import { touches } from '../../engine/input/TouchHub';
import type { PointData } from '../../engine/pixi';
import type { Node } from '../../engine/scene/Node';

/** Seconds between the two taps of somebody in a hurry, on a slow phone. */
const HURRY = 0.4;
/** Seconds in which no tap can mean an offer that has just opened by itself. */
const UNEXPECTED = 0.5;
/** How far from the first tap the second may come down. */
const REACH = 80;
/** The one panel that is walked. */
const PLAZA = 'Union';

/** Layers that take no touch for a while: none around a place, or none at all. */
interface Rest {
  layers: (Node | undefined)[];
  place?: PointData;
}

const rests = new Set<Rest>();
let resting: Node[] = [];

/**
 * For what a tap has just opened or closed. Many tap twice, and the second tap is for nothing that has come to lie under the
 * finger: no panel or dialog, nor the buttons around the town and the plaza. All else can be pressed at once. Where one walks, a
 * finger that comes down may be about to steer, and is left alone. Lessons lie above all this.
 */
export function catchSecondTap(seconds = HURRY): void {
  const { dialogLayer, uiLayer, popupLayer, consoleLayer } = gcore.uiMgr;
  const panel = gcore.uiMgr.getCurPanel();
  // Not any open dialog: the plaza's houses count as dialogs, too, but block nothing.
  const isWalked = (!panel || panel === PLAZA) && !dialogLayer?.black?.enabled;
  const layers = isWalked ? [uiLayer, popupLayer, consoleLayer, ...addedLayers()] : allLayers();
  rest({ layers, place: touches.startPoint }, seconds);
}

/** For an offer that often opens by itself, where somebody is still tapping rewards or a talk away: once it shows. */
export const catchUnmeantTap = (): void => rest({ layers: allLayers() }, UNEXPECTED);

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

function allLayers(): Rest['layers'] {
  const { game, uiLayer, windowLayer, popupLayer, dialogLayer, modalLayer, notifyLayer, consoleLayer } = gcore.uiMgr;
  return [game, uiLayer, windowLayer, popupLayer, dialogLayer, modalLayer, notifyLayer, consoleLayer, ...addedLayers()];
}

/** Those of a match. */
function addedLayers(): Node[] {
  const { currScene } = gcore.uiMgr;
  return currScene.rootNode.children.filter(({ name }) => !currScene.layer(name));
}

function rest(one: Rest, seconds: number): void {
  rests.add(one);
  core.scheduler.delayTask(() => {
    rests.delete(one);
    // Only a finger that comes down later is judged anew: what another one has begun goes on.
    resume();
  }, seconds);
}

/** What rests for the finger that has come down last. One that has tapped elsewhere meanwhile doesn't tap twice. */
function judge(): void {
  const { x, y } = touches.startPoint;
  for (const one of rests) if (one.place && Math.hypot(x - one.place.x, y - one.place.y) > REACH) rests.delete(one);
  resume();
  resting = [...rests].flatMap(({ layers }) => layers.filter(layer => !!layer));
  resting.forEach(pauseTouches);
}

function resume(): void {
  resting.forEach(resumeTouches);
  resting = [];
}

// Before any node hears of the touch.
touches.on('touchStart', judge);
