import { Component } from '../scene/Component';
import type { Node } from '../scene/Node';
import { registerComponent } from '../scene/registry';
import { type Arranger, addArranger, removeArranger } from './arrangement';
import { ChangeWatch } from './ChangeWatch';

export interface Size {
  width: number;
  height: number;
}

/**
 * Places the node's active children in a row to the right, a column downwards, or the rows of a grid, and closes up over
 * hidden ones. It arranges again within the frame in which anything has changed. Scales of children don't count, so that
 * a button that grows under the finger pushes nobody.
 */
export class Layout extends Component implements Arranger {
  flow: 'row' | 'column' | 'grid' = 'row';
  spacingX = 0;
  spacingY = 0;
  paddingLeft = 0;
  paddingRight = 0;
  paddingTop = 0;
  paddingBottom = 0;
  /** A row changes the node's width, a column and a grid its height. */
  resize = false;
  /** 0: the children's own size. */
  cellWidth = 0;
  cellHeight = 0;
  align: 'start' | 'center' | 'end' | null = null;

  private readonly watch = new ChangeWatch();

  override attachTo(node: Node): void {
    super.attachTo(node);
    for (const event of ['childAdded', 'childRemoved', 'childChanged'] as const)
      node.on(event, () => this.watch.touch(), this);
  }

  override onEnable(): void {
    addArranger(this);
  }

  override onDisable(): void {
    removeArranger(this);
  }

  override onDestroy(): void {
    this.node.offOwner(this);
  }

  settle(): boolean {
    if (!this.hasChanged()) return false;
    this.arrange();
    return true;
  }

  /** Arranges now, layouts of the children first; also before the node is in the scene. Does nothing when disabled. */
  apply(): void {
    if (!this.enabled) return;
    for (const child of this.node.children) if (child.active) for (const layout of child.getAll(Layout)) layout.apply();
    this.arrange();
  }

  /**
   * Places children in rows, wrapped at `width` in a grid, and gives back the room that they take with the paddings.
   * Layouts of their own kind build on this.
   */
  protected placeHorizontally(children: readonly Node[], width: number): Size {
    const left = -this.node.anchorX * width;
    const wraps = this.flow === 'grid';
    let x = this.paddingLeft;
    let y = this.paddingTop;
    let rowHeight = 0;
    for (const child of children) {
      const cell = this.cellOf(child);
      // The smallest rounding error must not push the last cell of a full row down.
      if (wraps && x > this.paddingLeft && x + cell.width > width - this.paddingRight + 0.01) {
        x = this.paddingLeft;
        y += rowHeight + this.spacingY;
        rowHeight = 0;
      }
      child.x = left + x + child.anchorX * cell.width;
      if (wraps) child.y = (1 - this.node.anchorY) * this.node.height - y - (1 - child.anchorY) * cell.height;
      x += cell.width + this.spacingX;
      rowHeight = Math.max(rowHeight, cell.height);
    }
    return { width, height: y + rowHeight + this.paddingBottom };
  }

  private arrange(): void {
    const children = this.node.children.filter(child => child.active);
    if (this.flow === 'row') this.arrangeRow(children);
    else if (this.flow === 'column') this.arrangeColumn(children);
    else this.arrangeGrid(children);
  }

  private arrangeRow(children: readonly Node[]): void {
    const { node, align } = this;
    if (this.resize) node.width = this.sum(children, 'width', this.spacingX) + this.paddingLeft + this.paddingRight;
    this.placeHorizontally(children, node.width);
    if (!align) return;
    const top = (1 - node.anchorY) * node.height - this.paddingTop;
    const room = node.height - this.paddingTop - this.paddingBottom;
    for (const child of children)
      child.y = top - SHARES[align] * (room - child.height) - (1 - child.anchorY) * child.height;
  }

  private arrangeColumn(children: readonly Node[]): void {
    const { node, align } = this;
    if (this.resize) node.height = this.sum(children, 'height', this.spacingY) + this.paddingTop + this.paddingBottom;
    let y = (1 - node.anchorY) * node.height - this.paddingTop;
    const left = this.paddingLeft - node.anchorX * node.width;
    const room = node.width - this.paddingLeft - this.paddingRight;
    for (const child of children) {
      child.y = y - (1 - child.anchorY) * child.height;
      y -= child.height + this.spacingY;
      if (align) child.x = left + SHARES[align] * (room - child.width) + child.anchorX * child.width;
    }
  }

  private arrangeGrid(children: readonly Node[]): void {
    const { height } = this.placeHorizontally(children, this.node.width);
    if (!this.resize || height === this.node.height) return;
    this.node.height = height;
    // The rows hang from the upper edge, which has just moved away from the anchor.
    this.placeHorizontally(children, this.node.width);
  }

  private sum(children: readonly Node[], side: 'width' | 'height', spacing: number): number {
    const sizes = children.reduce((total, child) => total + child[side], 0);
    return sizes + spacing * Math.max(0, children.length - 1);
  }

  private cellOf(child: Node): Size {
    if (this.flow !== 'grid') return child;
    return { width: this.cellWidth || child.width, height: this.cellHeight || child.height };
  }

  private hasChanged(): boolean {
    const { node, watch } = this;
    watch.begin().see(this.flow).see(this.spacingX).see(this.spacingY).see(this.resize).see(this.align);
    watch.see(this.paddingLeft).see(this.paddingRight).see(this.paddingTop).see(this.paddingBottom);
    watch.see(this.cellWidth).see(this.cellHeight);
    watch.see(node.width).see(node.height).see(node.anchorX).see(node.anchorY);
    return watch.end();
  }
}

/** How much of the free room lies before a child. */
const SHARES = { start: 0, center: 0.5, end: 1 };

registerComponent('Layout', Layout);
