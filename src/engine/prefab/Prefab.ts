import { Asset } from '../assets/Asset';
import type { Node } from '../scene/Node';
import { instantiate } from './instantiate';
import type { NodeData } from './PrefabData';

/**
 * A tree of nodes that can be made again and again. It keeps the assets it names for as long as it, or one of its
 * instances, lives.
 */
export class Prefab extends Asset {
  private static readonly origins = new WeakMap<Node, Prefab>();
  readonly kind = 'prefab';
  /** The prefab itself, until it is disposed of, and its living instances. */
  private users = 1;

  constructor(
    bundle: string,
    path: string,
    readonly root: NodeData,
    /** By key. The prefab takes over one reference on each. */
    private assets: ReadonlyMap<string, Asset>,
  ) {
    super(bundle, path);
  }

  /** The prefab that a node is an instance of. */
  static of(node: Node): Prefab | undefined {
    return Prefab.origins.get(node);
  }

  /** Size of the root, readable before there is any instance. */
  get width(): number {
    return this.root.width ?? 0;
  }

  get height(): number {
    return this.root.height ?? 0;
  }

  /** A new tree without parent: the whole prefab, or the part of it at a path, as a template that stands among other nodes. */
  instantiate(path = ''): Node {
    const node = instantiate(this.part(path), this.assets, `prefab ${this.bundle}:${this.path}`, path);
    if (path === '') Prefab.origins.set(node, this);
    this.users++;
    node.once('destroyed', () => this.lose());
    return node;
  }

  override dispose(): void {
    super.dispose();
    this.lose();
  }

  private part(path: string): NodeData {
    const names = path.split('/').filter(name => name !== '');
    return names.reduce((data, name) => {
      const child = data.children?.find(child => child.name === name);
      if (!child) throw new Error(`The prefab ${this.bundle}:${this.path} has no node "${path}".`);
      return child;
    }, this.root);
  }

  private lose(): void {
    if (--this.users > 0) return;
    for (const asset of this.assets.values()) asset.decRef();
    this.assets = new Map();
  }
}
