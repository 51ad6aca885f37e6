import { Node } from '../../engine/scene/Node';
import { InputBlocker } from '../../engine/widgets/InputBlocker';
import { PinnedEdges } from '../../engine/widgets/PinnedEdges';

/** The layers of a scene, from the bottom to the top. */
export enum LayerName {
  Game = 'game',
  UI = 'ui',
  Window = 'window',
  Popup = 'popup',
  Dialog = 'dialog',
  Modal = 'modal',
  Notify = 'notify',
  Guide = 'guide',
  Console = 'console',
}

/** The worlds that the interface's own camera draws. */
const UI_LAYER = 1;

/** A node that always covers its parent. One made with a blocker can keep touches from all that lies below it. */
export class Layer extends Node {
  readonly black?: InputBlocker;

  constructor(name: string, withBlocker = false, renderLayer = UI_LAYER) {
    super(name);
    this.layer = renderLayer;
    this.add(PinnedEdges, { left: 0, right: 0, top: 0, bottom: 0 });
    if (withBlocker) this.black = this.add(InputBlocker, { enabled: false });
  }

  enableBlockInputEvents(on: boolean): void {
    if (this.black) this.black.enabled = on;
  }

  addNode(node: Node): void {
    node.parent = this;
  }

  /** Destroys the node if it lies in this layer. */
  removeNode(node: Node): void {
    if (node.isBelow(this)) node.destroy();
  }
}
