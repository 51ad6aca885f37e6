import { cameraOf, type View, viewToScreen, viewToWorld } from '../draw/cameras';
import { Node } from '../scene/Node';
import { PinnedEdges } from '../widgets/PinnedEdges';

/** Keeps the place of a lifted node, which is still found here: its screen goes on filling it in. */
class KeptPlace extends Node {
  constructor(private readonly lifted: Node) {
    super(lifted.name);
  }

  protected override get found(): Node {
    return this.lifted;
  }
}

/**
 * A live node on another layer, where it looks and works as before. An empty node of its size keeps its place, so that
 * lists and layouts don't close up.
 */
export class LiftedNode {
  private readonly place: Node;
  private readonly angle: number;
  private readonly scale: readonly [x: number, y: number];
  private readonly pins: PinnedEdges[];
  private isLifted = true;

  constructor(
    readonly node: Node,
    layer: Node,
  ) {
    this.angle = node.angle;
    this.scale = [node.scaleX, node.scaleY];
    this.pins = node.getAll(PinnedEdges).filter(pin => pin.enabled);
    this.place = keepPlace(node);
    // The new layer's edges are not the ones it is pinned to.
    for (const pin of this.pins) pin.enabled = false;
    moveToLayer(node, layer);
    node.once('destroyed', () => this.place.destroy(), this);
  }

  /** Puts the node where it was. When its own screen has gone meanwhile, the node goes too. */
  putBack(): void {
    if (!this.isLifted) return;
    this.isLifted = false;
    const { node, place } = this;
    if (!node.isValid) return;
    node.offOwner(this);
    const home = place.parent;
    if (!home) return node.destroy();
    const index = place.siblingIndex;
    node.setParent(home);
    node.setPosition(place.x, place.y);
    node.angle = this.angle;
    node.setScale(...this.scale);
    place.destroy();
    node.siblingIndex = index;
    for (const pin of this.pins) pin.enabled = true;
  }
}

function keepPlace(node: Node): Node {
  const place = new KeptPlace(node);
  place.setAnchor(node.anchorX, node.anchorY);
  place.setSize(node.width, node.height);
  place.setPosition(node.x, node.y);
  place.active = node.active;
  const index = node.siblingIndex;
  place.setParent(node.parent);
  place.siblingIndex = index;
  return place;
}

/** The node keeps its place and size on the screen, also when another camera draws the layer. */
function moveToLayer(node: Node, layer: Node): void {
  const from = cameraOf(node);
  const world = node.worldPosition;
  node.setParent(layer, { keepWorld: true });
  const to = cameraOf(node);
  if (from && to && from !== to) adapt(node, viewToWorld(to, viewToScreen(from, world)), from, to);
}

function adapt(node: Node, world: { x: number; y: number }, from: View, to: View): void {
  node.worldPosition = world;
  node.setScale((node.scaleX * from.zoom) / to.zoom, (node.scaleY * from.zoom) / to.zoom);
}
