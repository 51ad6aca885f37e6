import type { Node } from '../../../engine/scene/Node';
import type { WalkField } from '../../../town/walk/WalkField';

/** Keeps the nodes of a field that come and go often, by the path of their prefab. */
export class NodePool {
  private readonly idle = new Map<string, Node[]>();

  constructor(private readonly field: WalkField) {}

  /** The node has no parent yet. */
  get(path: string, module: string, use: (node: Node) => void): void {
    const node = this.idle.get(path)?.pop();
    if (node) use(node);
    else this.field.loadPrefab(path, module, prefab => use(prefab.instantiate()));
  }

  return(path: string, node: Node): void {
    if (this.field.isDestroyed) return node.destroy();
    node.parent = null;
    const idle = this.idle.get(path) ?? [];
    idle.push(node);
    this.idle.set(path, idle);
  }

  destroy(): void {
    for (const node of [...this.idle.values()].flat()) node.destroy();
    this.idle.clear();
  }
}
