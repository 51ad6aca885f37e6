import type { TouchEvent } from '../input/TouchEvent';
import type { Node } from './Node';

/** What can be listened to on a node. */
export interface NodeEvents {
  sizeChanged: [];
  anchorChanged: [];
  childAdded: [child: Node];
  childRemoved: [child: Node];
  /** A child's size, anchor, place among its siblings or `active` has changed. */
  childChanged: [child: Node];
  destroyed: [];
  touchStart: [touch: TouchEvent];
  touchMove: [touch: TouchEvent];
  touchEnd: [touch: TouchEvent];
  touchCancel: [touch: TouchEvent];
}
