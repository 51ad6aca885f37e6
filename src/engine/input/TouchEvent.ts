import type { PointData } from '../pixi';
import type { Node } from '../scene/Node';

export type TouchKind = 'touchStart' | 'touchMove' | 'touchEnd' | 'touchCancel';

/** One moment of the one finger that counts. The same object goes to everybody who hears of the moment. */
export class TouchEvent {
  /** Set by a listener that lets this moment pass on to the nodes beneath. */
  passThrough = false;
  /** Set by a listener to keep the parents of the node from hearing of it. */
  stopped = false;
  /** Set on a start by the innermost node that takes clicks: a button does not press its row too. */
  clickTaken = false;

  constructor(
    readonly kind: TouchKind,
    /** The point in design units from the lower left corner of the screen. */
    readonly point: PointData,
    /** Where the finger went down. */
    readonly startPoint: PointData,
    /** The movement since the last moment. */
    readonly delta: PointData,
    /** The node that took the touch; absent for the hub's listeners, which hear of it first. */
    public target: Node | null = null,
  ) {}

  /** Makes the event ready for the next node that may take it. */
  aimAt(target: Node): void {
    this.target = target;
    this.passThrough = false;
    this.stopped = false;
    this.clickTaken = false;
  }
}
