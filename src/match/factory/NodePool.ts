import { Node } from '../../engine/scene/Node';
import type { BattleEngine } from '../BattleEngine';

/** Keeps nodes that were handed back, by their kind, below a hidden root of its own. */
export abstract class NodePool<K> {
  private readonly idle = new Map<K, Node[]>();
  private readonly root: Node;

  constructor(
    protected readonly battle: BattleEngine,
    rootName: string,
  ) {
    this.root = new Node(rootName);
    battle.addChildByPath(this.root, 'factory');
  }

  protected abstract make(key: K, onNode: (node: Node) => void): void;

  /** Calls back at once when a node is at hand. */
  get(key: K, onNode: (node: Node) => void): void {
    const node = this.idle.get(key)?.shift();
    if (node) onNode(node);
    else this.make(key, onNode);
  }

  /** The next taker finds it as a new one stands. One that is here already, or has gone with its parent, is passed over. */
  return(key: K, node: Node): void {
    const nodes = this.idle.get(key) ?? [];
    if (!node.isValid || nodes.includes(node)) return;
    this.idle.set(key, [...nodes, node]);
    node.parent = this.root;
    node.setPosition(0, 0);
    node.setScale(1);
    node.angle = 0;
    node.opacity = 255;
    node.active = true;
  }

  destroy(): void {
    this.root.destroy();
    this.idle.clear();
  }
}
