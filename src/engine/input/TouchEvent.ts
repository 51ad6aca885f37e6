import type { PointData } from '../pixi';
import type { Node } from '../scene/Node';

/** One moment of the one finger that counts. The same object goes to everybody who hears of the moment. */
export class TouchEvent {
  /** Set by a listener that lets this moment pass on to the nodes beneath. */
  passThrough = false;
  /** Set by a listener to keep the parents of the node from hearing of it. */
  stopped = false;

  constructor(
    readonly kind: 'touchStart' | 'touchMove' | 'touchEnd' | 'touchCancel',
    /** The point in design units from the lower left corner of the screen. */
    readonly point: PointData,
    /** Where the finger went down. */
    readonly startPoint: PointData,
    /** The movement since the last moment. */
    readonly delta: PointData,
    /** The node that took the touch; absent for the hub's listeners, which hear of it first. */
    public target: Node | null = null,
  ) {}
}
