import type { PointData } from '../pixi';
import { director } from '../scene/Director';
import type { Node } from '../scene/Node';
import { screen } from '../scene/Screen';

/**
 * How a world is seen. A world is a child of the scene's root, with everything below it; the layer that counts is that
 * of the child itself.
 */
export interface View {
  /** Bit mask of the layers it draws. */
  readonly mask: number;
  /** Views with a higher number draw over those with a lower one. */
  readonly order: number;
  /** The world's point that stands in the middle of the screen. */
  readonly center: PointData;
  /** Units of the screen for one of the world. */
  readonly zoom: number;
  /** Where the camera stands; absent for the one that is always there. */
  readonly node?: Node;
}

/** Draws the interface: worlds of layer 1 that have no camera of their own, one to one, over all others by default. */
const screenView: View = {
  mask: 1,
  order: 100,
  zoom: 1,
  get center() {
    return { x: screen.width / 2, y: screen.height / 2 };
  },
};

const cameras: View[] = [];

/** For cameras only: joins while they are active in the scene. */
export function addCamera(camera: View): void {
  cameras.push(camera);
}

export function removeCamera(camera: View): void {
  const at = cameras.indexOf(camera);
  if (at >= 0) cameras.splice(at, 1);
}

/** The child of the scene's root that a node belongs to, or nothing for a node outside the scene. */
export function worldOf(node: Node): Node | null {
  let world: Node | null = node;
  while (world && world.parent !== director.scene) world = world.parent;
  return world;
}

function viewsOf(world: Node): View[] {
  const views = cameras.filter(camera => camera.mask & world.layer);
  if (views.length) return views;
  const hasCamera = cameras.some(camera => camera.node && worldOf(camera.node) === world);
  return world.layer & screenView.mask && !hasCamera ? [screenView] : [];
}

/** What is seen now, in the order in which it is drawn: the last one lies on top. Touches look through it from the end. */
export function visibleWorlds(): { world: Node; view: View }[] {
  const seen: { world: Node; view: View }[] = [];
  for (const world of director.scene.children) {
    if (!world.active) continue;
    for (const view of viewsOf(world)) seen.push({ world, view });
  }
  return seen.sort((a, b) => a.view.order - b.view.order);
}

/** The topmost view that draws the node's world; none while that world is hidden. Nodes outside the scene count as interface. */
export function cameraOf(node: Node): View | null {
  const world = worldOf(node);
  if (!world) return screenView;
  return viewsOf(world).reduce<View | null>((top, view) => (top && top.order > view.order ? top : view), null);
}

/** From the screen (design units, from the lower left corner) to the world that a view draws. */
export function viewToWorld(view: View, point: PointData): PointData {
  const { center, zoom } = view;
  return { x: center.x + (point.x - screen.width / 2) / zoom, y: center.y + (point.y - screen.height / 2) / zoom };
}

export function viewToScreen(view: View, point: PointData): PointData {
  const { center, zoom } = view;
  return { x: screen.width / 2 + (point.x - center.x) * zoom, y: screen.height / 2 + (point.y - center.y) * zoom };
}

/** The touched point in the node's world, as `node.toLocal` and `node.contains` take it. Nothing while no camera draws the node. */
export function screenToWorld(node: Node, point: PointData): PointData | null {
  const view = cameraOf(node);
  return view && viewToWorld(view, point);
}

/** Where a point of the node's world stands on the screen. Nothing while no camera draws the node. */
export function worldToScreen(node: Node, point: PointData): PointData | null {
  const view = cameraOf(node);
  return view && viewToScreen(view, point);
}
