import type { TouchEvent } from '../../engine/input/TouchEvent';

/** Hears of every touch before the nodes of the scene do, and keeps none from them. */
export interface HighPriorityGlobalInput {
  on(kind: TouchEvent['kind'], handler: (event: TouchEvent) => void, target?: unknown): void;
  off(kind: TouchEvent['kind'], handler: (event: TouchEvent) => void, target?: unknown): void;
}
