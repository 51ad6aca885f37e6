import { screenToWorld, viewToWorld, visibleWorlds } from '../draw/cameras';
import { Mask } from '../draw/Mask';
import type { PointData } from '../pixi';
import type { Node } from '../scene/Node';
import { isPausedItself } from './pausedTouches';

/** A point of the screen as seen from the node's anchor. Nothing while no camera shows the node or its scale is 0. */
export function pointOn(node: Node, point: PointData): PointData | null {
  const world = screenToWorld(node, point);
  const local = world && node.toLocal(world);
  return local && Number.isFinite(local.x + local.y) ? local : null;
}

/** Whether a point of the screen lies on the node, as the camera shows it. */
export function isUnder(node: Node, point: PointData): boolean {
  const world = screenToWorld(node, point);
  return !!world && node.contains(world);
}

function listensToTouches(node: Node): boolean {
  return node.has('touchStart') || node.has('touchEnd') || node.has('touchMove') || node.has('touchCancel');
}

/** The nodes under a point of the screen that listen to touches, from the topmost down: all, or the first `most`. */
export function touchTargets(point: PointData, most = Number.POSITIVE_INFINITY): Node[] {
  const found: Node[] = [];
  for (const { world, view } of visibleWorlds().reverse()) collect(world, viewToWorld(view, point), found, most);
  return found;
}

/** From here on the point is one of the node's world. */
function collect(node: Node, point: PointData, found: Node[], most: number): void {
  if (found.length === most || !node.active || isPausedItself(node) || isMaskedAway(node, point)) return;
  for (let i = node.children.length - 1; i >= 0; i--) collect(node.children[i]!, point, found, most);
  if (found.length < most && listensToTouches(node) && node.contains(point)) found.push(node);
}

function isMaskedAway(node: Node, point: PointData): boolean {
  const mask = node.get(Mask);
  if (!mask?.enabled) return false;
  const inside = mask.shape === 'ellipse' ? isInEllipse(node, point) : node.contains(point);
  return inside === mask.inverted;
}

function isInEllipse(node: Node, point: PointData): boolean {
  const local = node.toLocal(point);
  const x = local.x / node.width + node.anchorX - 0.5;
  const y = local.y / node.height + node.anchorY - 0.5;
  return x * x + y * y <= 0.25;
}
