import type { Prefab } from '../../engine/prefab/Prefab';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import type { Size } from '../../engine/widgets/Layout';
import { ShowNode } from './ShowNode';

/** The room of one entry in a `LoopList`. While it is in view, it carries a node that shows the entry. */
export class ItemCell extends Component {
  showNode: Node | null = null;
  size: Size = { width: 0, height: 0 };
  data: unknown = null;

  init(entry: unknown, size: Size): void {
    this.data = entry;
    this.size = size;
    this.node.setSize(size.width, size.height);
  }

  /** Takes the offered node, or a new one when there is none to be had. */
  updateShow(isShown: boolean, prefab: Prefab, offered?: Node): void {
    if (!isShown) return;
    this.showNode ??= offered ?? prefab.instantiate();
    this.showNode.parent = this.node;
    this.showNode.setPosition(0, 0);
    this.showNode.get(ShowNode)?.initShow(this.data);
  }

  /** Gives its node away. */
  recircle(): Node | null {
    const { showNode } = this;
    this.showNode = null;
    if (showNode) showNode.parent = null;
    return showNode;
  }
}

registerComponent('ItemCell', ItemCell);
