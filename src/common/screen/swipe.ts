import type { TouchEvent } from '../../engine/input/TouchEvent';
import type { Node } from '../../engine/scene/Node';

/** Which way pages turn: a finger that goes left brings the next one. */
export type PageTurn = 1 | -1;

/**
 * Turns pages by a swipe of more than `distance` over a node. The node lies above the buttons of the pages: shorter touches
 * go through to them, and a swipe presses none.
 */
export function onSwipe(node: Node, distance: number, turn: (by: PageTurn) => void): void {
  const pass = (touch: TouchEvent) => {
    touch.passThrough = true;
  };
  const end = (touch: TouchEvent) => {
    const way = touch.startPoint.x - touch.point.x;
    if (Math.abs(way) > distance) turn(way > 0 ? 1 : -1);
    else pass(touch);
  };
  node.on('touchStart', pass);
  node.on('touchMove', pass);
  node.on('touchEnd', end);
}
