import { Asset } from '../assets/Asset';
import type { Node } from '../scene/Node';
import { instantiate } from './instantiate';
import type { NodeData } from './PrefabData';

/** A tree of nodes that can be made again and again. It keeps the assets it names for as long as it lives. */
export class Prefab extends Asset {
  readonly kind = 'prefab';

  constructor(
    bundle: string,
    path: string,
    readonly root: NodeData,
    /** By key. The prefab takes over one reference on each. */
    private readonly assets: ReadonlyMap<string, Asset>,
  ) {
    super(bundle, path);
  }

  /** Size of the root, readable before there is any instance. */
  get width(): number {
    return this.root.width ?? 0;
  }

  get height(): number {
    return this.root.height ?? 0;
  }

  /** A new tree, named like the prefab, without parent. */
  instantiate(): Node {
    return instantiate(this.root, this.assets, `prefab ${this.bundle}:${this.path}`);
  }

  override dispose(): void {
    super.dispose();
    for (const asset of this.assets.values()) asset.decRef();
  }
}
