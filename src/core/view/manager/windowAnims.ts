import type { NodeGoals } from '../../../engine/motion/tween/goals';
import { Tween } from '../../../engine/motion/tween/Tween';
import type { Node } from '../../../engine/scene/Node';
import { Button } from '../../../engine/widgets/Button';
import { Logger } from '../../log/Logger';

/** A view or its tween container: what closes the view stops the tween. */
export interface TweenOwner {
  addTween(tween: Tween): number;
}

const SECONDS = 0.2;

const opening = new WeakSet<Node>();

/** Whether the node lies in a window that still grows or slides in. */
export function isMovingIn(node: Node): boolean {
  for (let at: Node | null = node; at; at = at.parent) if (opening.has(at)) return true;
  return false;
}

/** Lets a dialog's child "window" grow to its size. */
export function scaleWindowAnim(owner: TweenOwner, rootNode: Node, onDone?: () => void, scale = 1): void {
  rootNode.find('window')?.setScale(0);
  moveIn(owner, rootNode, { scale }, onDone);
}

/** Lets a dialog's child "window" slide in from a place beside the middle. */
export function moveWindowAnim(owner: TweenOwner, rootNode: Node, from = { x: -750, y: 0 }, onDone?: () => void): void {
  rootNode.find('window')?.setPosition(from.x, from.y);
  moveIn(owner, rootNode, { x: 0, y: 0 }, onDone);
}

/** A tap on the mask closes a dialog, which must wait until it stands. */
function moveIn(owner: TweenOwner, rootNode: Node, goals: NodeGoals, onDone?: () => void): void {
  const window = rootNode.find('window');
  const mask = rootNode.find('mask')?.get(Button);
  if (!window) {
    Logger.error('{} has no window', rootNode.name);
    return onDone?.();
  }
  if (mask) mask.interactable = false;
  opening.add(window);
  const tween = new Tween(window).to(SECONDS, goals, { easing: 'backOut' }).call(() => {
    opening.delete(window);
    if (mask) mask.interactable = true;
    onDone?.();
  });
  owner.addTween(tween.start());
}
