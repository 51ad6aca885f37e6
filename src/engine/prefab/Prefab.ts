import { Asset } from '../assets/Asset';
import type { Node } from '../scene/Node';
import { instantiate } from './instantiate';
import type { NodeData } from './PrefabData';

/**
 * A tree of nodes that can be made again and again. It keeps the assets it names for as long as it, or one of its
 * instances, lives.
 */
export class Prefab extends Asset {
  /** Where the tops of all copies come from. */
  private static readonly origins = new WeakMap<Node, { prefab: Prefab; path: string }>();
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

  /**
   * Copies a template that stands in a screen: any instance, or a part of one that still has its name and place. The
   * copy is as the prefab declares it, whatever has been done to the template since.
   */
  static copyOf(template: Node): Node {
    const names: string[] = [];
    for (let node: Node | null = template; node; node = node.parent) {
      const origin = Prefab.origins.get(node);
      if (origin) return origin.prefab.make([origin.path, ...names].filter(name => name).join('/'));
      names.unshift(node.name);
    }
    throw new Error(`The node "${template.name}" comes from no prefab.`);
  }

  /** Size of the root, readable before there is any instance. */
  get width(): number {
    return this.root.width ?? 0;
  }

  get height(): number {
    return this.root.height ?? 0;
  }

  /** A new tree without parent. */
  instantiate(): Node {
    return this.make('');
  }

  override dispose(): void {
    super.dispose();
    this.lose();
  }

  /** The whole prefab, or the part of it at a path. */
  private make(path: string): Node {
    const node = instantiate(this.part(path), this.assets, `prefab ${this.bundle}:${this.path}`, path);
    Prefab.origins.set(node, { prefab: this, path });
    this.users++;
    node.once('destroyed', () => this.lose());
    return node;
  }

  private part(path: string): NodeData {
    return path.split('/').reduce((data, name) => {
      const child = name ? data.children?.find(child => child.name === name) : data;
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
