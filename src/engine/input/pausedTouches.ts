import type { Node } from '../scene/Node';

const paused = new WeakSet<Node>();

/** From now on neither the node nor anything below it takes touches. What lies beneath gets them. */
export function pauseTouches(node: Node): void {
  paused.add(node);
}

export function resumeTouches(node: Node): void {
  paused.delete(node);
}

/** Whether this very node was paused. */
export function isPausedItself(node: Node): boolean {
  return paused.has(node);
}

export function areTouchesPaused(node: Node): boolean {
  for (let at: Node | null = node; at; at = at.parent) if (paused.has(at)) return true;
  return false;
}
