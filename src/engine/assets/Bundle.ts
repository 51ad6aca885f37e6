import type { AssetKind } from '../prefab/PrefabData';
import type { Asset } from './Asset';
import type { BundleIndex } from './BundleSource';

/** Makes the asset behind a path. Rejects when it can't. */
export type AssetReader = (bundle: string, path: string, kind: AssetKind) => Promise<Asset>;

/** Callers may name the picture inside an image file: the picture and the file are one thing here. */
export function plainPath(path: string): string {
  return path.replace(/\/(spriteFrame|texture)$/, '');
}

/** A named package of assets. What is loaded stays until its last user has gone. */
export class Bundle {
  private readonly loaded = new Map<string, Asset>();
  private readonly loading = new Map<string, Promise<Asset>>();

  constructor(
    readonly name: string,
    private readonly index: BundleIndex,
    private readonly read: AssetReader,
  ) {}

  get dependencies(): readonly string[] {
    return this.index.dependencies;
  }

  /** All listed paths below a folder; all of the bundle for an empty one. */
  paths(folder = ''): string[] {
    const prefix = folder && `${folder}/`;
    return Object.keys(this.index.assets).filter(path => path.startsWith(prefix));
  }

  loadedAssets(): Asset[] {
    return [...this.loaded.values()];
  }

  /** The asset if it is loaded. */
  get(path: string, kind: AssetKind): Asset | undefined {
    return this.loaded.get(key(path, kind));
  }

  /** Loads once, however many ask. Never completes inside the call; rejects when there is no such asset. */
  async load(path: string, kind: AssetKind): Promise<Asset> {
    const id = key(path, kind);
    const loaded = this.loaded.get(id);
    if (loaded) return loaded;
    // Other kinds may be made as they are asked for.
    if (kind === 'prefab' && !this.index.assets[path]) throw new Error(`${this.name} lists no prefab "${path}".`);
    let pending = this.loading.get(id);
    if (!pending) {
      pending = this.read(this.name, plainPath(path), kind)
        .then(asset => this.keep(id, asset))
        .finally(() => this.loading.delete(id));
      this.loading.set(id, pending);
    }
    return pending;
  }

  /** Loads every listed asset of a folder. What fails is left out. */
  async loadFolder(
    folder: string,
    kind?: AssetKind,
    onProgress?: (done: number, all: number) => void,
  ): Promise<Asset[]> {
    const entries = this.paths(folder)
      .map(path => ({ path, kind: this.index.assets[path]! }))
      .filter(entry => !kind || entry.kind === kind);
    let done = 0;
    const results = await Promise.allSettled(
      entries.map(entry => this.load(entry.path, entry.kind).finally(() => onProgress?.(++done, entries.length))),
    );
    return results.filter(result => result.status === 'fulfilled').map(result => result.value);
  }

  /** Drops the asset, whoever still uses it. */
  release(path: string, kind: AssetKind): void {
    const asset = this.get(path, kind);
    if (!asset) return;
    this.loaded.delete(key(path, kind));
    asset.dispose();
  }

  /** Everything loaded, for the developer's asset list. */
  held(): Asset[] {
    return [...this.loaded.values()];
  }

  private keep(id: string, asset: Asset): Asset {
    this.loaded.set(id, asset);
    asset.onUnused = () => {
      if (this.loaded.get(id) !== asset) return;
      this.loaded.delete(id);
      asset.dispose();
    };
    return asset;
  }
}

function key(path: string, kind: AssetKind): string {
  return `${kind}:${plainPath(path)}`;
}
