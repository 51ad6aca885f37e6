import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { Layout, type Size } from '../../engine/widgets/Layout';

export enum CenterHorizontalDirection {
  LEFT_TO_RIGHT = 0,
  RIGHT_TO_LEFT = 1,
  CENTER_TO_SIDE = 2,
}

/** A layout that puts each of its rows into the middle, for rows whose number of children varies. */
export class CenterLayout extends Layout {
  /** The others leave the rows where a plain layout puts them. */
  centerHorizontalDirection = CenterHorizontalDirection.CENTER_TO_SIDE;
  /** Rows shift to the right by what half of this is wider than half of all children in one line. */
  contentWidth = 0;
  contentHeight = 0;

  protected override placeHorizontally(children: readonly Node[], width: number): Size {
    const size = super.placeHorizontally(children, width);
    const isCentred = this.centerHorizontalDirection === CenterHorizontalDirection.CENTER_TO_SIDE;
    if (isCentred && children.length) this.centerRows(children, width);
    return size;
  }

  private centerRows(children: readonly Node[], width: number): void {
    const { node, spacingX, paddingLeft, paddingRight, contentWidth } = this;
    const all = children.length * children[0]!.width + (children.length - 1) * spacingX;
    const shift = Math.max(0, contentWidth * node.anchorX - all / 2);
    const middle = (0.5 - node.anchorX) * width;
    let right = 0;
    let row: number | null = null;
    for (const child of [...children].reverse()) {
      const beyond = (1 - child.anchorX) * child.width;
      if (row === null || (this.flow === 'grid' && Math.abs(child.y - row) > 1)) {
        row = child.y;
        const end = width * node.anchorX + child.x + beyond + paddingRight;
        right = shift + middle + end / 2 - paddingLeft;
      }
      child.x = right - beyond;
      right -= child.width + spacingX;
    }
  }
}

registerComponent('CenterLayout', CenterLayout);
