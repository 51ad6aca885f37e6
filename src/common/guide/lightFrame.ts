import { screenToWorld, worldToScreen } from '../../engine/draw/cameras';
import type { PointData } from '../../engine/pixi';
import type { Node } from '../../engine/scene/Node';

/** A size or an offset of the frame; `z` says how it is meant. */
export interface FrameValue extends PointData {
  z?: number;
}

const MARGIN = 45;
/** The size comes on top of the target's own. */
const ADDED = 1;
/** The offset is the frame's place on the overlay. */
const ABSOLUTE = -1;

export function frameSize(target: Node, size?: FrameValue | null): [width: number, height: number] {
  const own = !size || size.z === ADDED ? target : { width: 0, height: 0 };
  return [own.width + MARGIN + (size?.x ?? 0), own.height + MARGIN + (size?.y ?? 0)];
}

/** The frame's place on the overlay, whichever camera draws the target. */
export function framePlace(overlay: Node, target: Node, offset?: FrameValue | null): PointData {
  if (offset?.z === ABSOLUTE) return offset;
  const onScreen = worldToScreen(target, target.worldPosition) ?? target.worldPosition;
  const { x, y } = overlay.toLocal(screenToWorld(overlay, onScreen) ?? onScreen);
  return { x: x + (offset?.x ?? 0), y: y + (offset?.y ?? 0) };
}

/** Between a target and a bubble, whose portrait looks over its edge. */
const BUBBLE_GAP = 55;

/** Where a bubble stands that was meant for `at`: above or below its target rather than on it, if there is room. Both lie on the overlay. */
export function clearOf(target: Node, bubble: Node, at: PointData): PointData {
  const middle = target.y + (0.5 - target.anchorY) * target.height;
  const distance = (target.height + bubble.height) / 2 + BUBBLE_GAP;
  if (Math.abs(at.y - middle) >= distance - BUBBLE_GAP / 2) return at;
  const side = at.y > middle ? 1 : -1;
  const fits = (y: number) => Math.abs(y) + bubble.height / 2 <= bubble.parent!.height / 2;
  return { x: at.x, y: [middle + side * distance, middle - side * distance].find(fits) ?? at.y };
}
