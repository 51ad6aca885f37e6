import type { Node } from '../../scene/Node';

interface Place {
  x?: number;
  y?: number;
}

/** What can be moved on a node. One number as `scale` counts for both axes. */
export interface NodeGoals {
  x?: number;
  y?: number;
  position?: Place;
  worldPosition?: Place;
  scale?: number | Place;
  scaleX?: number;
  scaleY?: number;
  angle?: number;
  opacity?: number;
  width?: number;
  height?: number;
}

type Goal<V> = V extends number ? number : V extends object ? { [K in keyof V]?: Goal<V[K]> } : never;

/** Where a tween leads: numbers and values made of numbers, under the target's own names. */
export type Goals<T> = T extends Node ? NodeGoals : { [K in keyof T]?: Goal<T[K]> };
