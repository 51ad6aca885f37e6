import type { Node } from '../../engine/scene/Node';

/** A point of the town. */
export interface TownPoint {
  x: number;
  y: number;
  z: number;
}

/** What a camera tour needs of the town. */
export interface Town {
  /** Its root; markers go below "mid/front" and "mid/back". */
  readonly ui: Node;
  readonly joystick: { stop(): void; resume(): void };
  readonly cityCamera: { focus(position: TownPoint): void };
  /** Nothing can be touched for so long. */
  showFullScreenMaskWithTime(seconds: number): void;
}
