import { Asset } from '../assets/Asset';
import type { Node } from '../scene/Node';
import { copyLooks } from './copyLooks';
import { assetRefs, instantiate } from './instantiate';
import { type AssetRef, assetKey, type NodeData } from './PrefabData';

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
  private readonly lacking: AssetRef[];

  constructor(
    bundle: string,
    path: string,
    readonly root: NodeData,
    /** By key. The prefab takes over one reference on each. */
    private assets: ReadonlyMap<string, Asset>,
    private readonly loadAssets: (refs: AssetRef[]) => Promise<Map<string, Asset>> = async () => new Map(),
  ) {
    super(bundle, path);
    this.lacking = assetRefs(root).filter(ref => !assets.has(assetKey(ref)));
  }

  /**
   * Copies a template that stands in a screen: any instance, or a part of one that still has its name and place. The
   * copy looks as the template does now.
   */
  static copyOf(template: Node): Node {
    const names: string[] = [];
    for (let node: Node | null = template; node; node = node.parent) {
      const origin = Prefab.origins.get(node);
      if (origin)
        return Prefab.liken(origin.prefab.make([origin.path, ...names].filter(name => name).join('/')), template);
      names.unshift(node.name);
    }
    throw new Error(`The node "${template.name}" comes from no prefab.`);
  }

  /** Gives a fresh tree the looks and the children of one that has been in use. */
  private static liken(copy: Node, template: Node): Node {
    copyLooks(template, copy);
    for (const child of [...copy.children]) if (!template.find(child.name)) child.destroy();
    for (const child of template.children) {
      if (Prefab.origins.has(child)) copy.addChild(Prefab.copyOf(child));
      else if (copy.find(child.name)) Prefab.liken(copy.find(child.name)!, child);
    }
    return copy;
  }

  get isLacking(): boolean {
    return this.lacking.length > 0;
  }

  /** Asks again for the assets that could not be had before. Later instances have those that come. */
  async makeUp(): Promise<void> {
    if (!this.isLacking) return;
    const lacking = this.lacking.splice(0);
    const found = await this.loadAssets(lacking);
    this.lacking.push(...lacking.filter(ref => !found.has(assetKey(ref))));
    if (this.users > 0) this.assets = new Map([...this.assets, ...found]);
    else for (const asset of found.values()) asset.decRef();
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
    void this.makeUp();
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
