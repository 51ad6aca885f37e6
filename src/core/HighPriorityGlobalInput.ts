import type { TouchEvent, TouchKind } from '../engine/input/TouchEvent';
import { touches } from '../engine/input/TouchHub';

/** Hears of every touch before the nodes of the scene do, and keeps none from them. */
export class HighPriorityGlobalInput {
  on(kind: TouchKind, handler: (touch: TouchEvent) => void, target?: unknown): void {
    touches.on(kind, handler, target);
  }

  off(kind: TouchKind, handler: (touch: TouchEvent) => void, target?: unknown): void {
    touches.off(kind, handler, target);
  }
}
