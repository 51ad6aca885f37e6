import { Component } from '../scene/Component';
import type { Node } from '../scene/Node';
import { registerComponent } from '../scene/registry';
import { screen } from '../scene/Screen';
import { type Arranger, addArranger, removeArranger } from './arrangement';
import { ChangeWatch } from './ChangeWatch';

type Margin = number | null;

/**
 * Keeps a node at distances from its parent's edges. It aligns again when a margin, the parent or a size has changed,
 * and leaves a node alone that only was moved. A parent without a size stands for the whole screen.
 */
export class PinnedEdges extends Component implements Arranger {
  left: Margin = null;
  right: Margin = null;
  top: Margin = null;
  bottom: Margin = null;
  centerX: Margin = null;
  centerY: Margin = null;

  private readonly watch = new ChangeWatch();

  override onEnable(): void {
    addArranger(this);
    this.settle();
  }

  override onDisable(): void {
    removeArranger(this);
  }

  settle(): boolean {
    if (!this.hasChanged()) return false;
    this.apply();
    return true;
  }

  /** Aligns now; also before the node is in the scene. */
  apply(): void {
    const { node } = this;
    const { parent } = node;
    if (!parent || !this.enabled) return;
    const hasSize = parent.width > 0 || parent.height > 0;
    const width = hasSize ? parent.width : screen.width;
    const height = hasSize ? parent.height : screen.height;
    const x = pin(this.left, this.right, this.centerX, width, node.width);
    const y = pin(this.bottom, this.top, this.centerY, height, node.height);
    node.setSize(x ? x.length : node.width, y ? y.length : node.height);
    if (x) node.x = x.start + node.anchorX * x.length - (hasSize ? parent.anchorX * width : 0);
    if (y) node.y = y.start + node.anchorY * y.length - (hasSize ? parent.anchorY * height : 0);
    // What this call has changed is no reason to align again.
    this.hasChanged();
  }

  private hasChanged(): boolean {
    const { node, watch } = this;
    const { parent } = node;
    watch.begin().see(this.left).see(this.right).see(this.top).see(this.bottom).see(this.centerX).see(this.centerY);
    watch.see(node.width).see(node.height).see(node.anchorX).see(node.anchorY);
    watch.see(parent).see(parent?.width).see(parent?.height).see(parent?.anchorX).see(parent?.anchorY);
    if (parent && !parent.width && !parent.height) watch.see(screen.width).see(screen.height);
    return watch.end();
  }
}

/** Start and length along one direction, from the lower edge of an area; nothing where no margin is given. */
function pin(low: Margin, high: Margin, center: Margin, area: number, length: number) {
  if (low !== null && high !== null) return { start: low, length: Math.max(0, area - low - high) };
  if (low !== null) return { start: low, length };
  if (high !== null) return { start: area - high - length, length };
  if (center !== null) return { start: (area - length) / 2 + center, length };
  return null;
}

/** Aligns a node and all below it at once, parents first. */
export function alignBelow(root: Node): void {
  for (const edges of root.getAllBelow(PinnedEdges)) edges.apply();
}

registerComponent('PinnedEdges', PinnedEdges);
