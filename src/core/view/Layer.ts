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
  /** The nodes for whose sake touches are kept from what lies below. */
  private readonly blocking = new Set<Node>();

  constructor(name: string, withBlocker = false, renderLayer = UI_LAYER) {
    super(name);
    this.layer = renderLayer;
    this.add(PinnedEdges, { left: 0, right: 0, top: 0, bottom: 0 });
    if (!withBlocker) return;
    this.black = this.add(InputBlocker, { enabled: false });
    this.on('childRemoved', this.settleBlocker, this);
    this.on('childChanged', this.settleBlocker, this);
  }

  /** Holds until a node that blocks comes, goes or is switched. */
  enableBlockInputEvents(on: boolean): void {
    if (this.black) this.black.enabled = on;
  }

  /** With `block`, nothing below the layer can be touched while the node shows here. */
  addNode(node: Node, block = false): void {
    node.parent = this;
    if (!block) return;
    this.blocking.add(node);
    this.settleBlocker();
  }

  /** Destroys the node if it lies in this layer. */
  removeNode(node: Node): void {
    if (node.isBelow(this)) node.destroy();
  }

  private settleBlocker(): void {
    if (!this.blocking.size) return;
    for (const node of this.blocking) if (node.parent !== this) this.blocking.delete(node);
    this.enableBlockInputEvents([...this.blocking].some(node => node.active));
  }
}
