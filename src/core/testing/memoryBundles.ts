import type { BundleSource } from '../../engine/assets/BundleSource';
import type { AssetKind } from '../../engine/prefab/PrefabData';

/** The files of a bundle by "kind:path": texts as they are, everything else as JSON. */
export type MemoryFiles = Record<string, unknown>;

export interface MemoryBundle {
  dependencies?: string[];
  files?: MemoryFiles;
}

/** Bundles that lie in the memory of a test. `reads` lists what was asked for. */
export class MemoryBundles implements BundleSource {
  readonly reads: string[] = [];

  constructor(private readonly bundles: Record<string, MemoryBundle>) {}

  async index(name: string) {
    this.reads.push(name);
    const bundle = this.bundles[name];
    if (!bundle) throw new Error(`There is no bundle ${name}.`);
    const entries = Object.keys(bundle.files ?? {}).map(file => {
      const [kind, path] = file.split(':');
      return [path, kind as AssetKind];
    });
    return { dependencies: bundle.dependencies ?? [], assets: Object.fromEntries(entries) };
  }

  async read(name: string, path: string, kind: AssetKind): Promise<Uint8Array> {
    this.reads.push(`${name}/${path}`);
    const file = this.bundles[name]?.files?.[`${kind}:${path}`];
    if (file === undefined) throw new Error(`There is no ${kind} ${path} in ${name}.`);
    return new TextEncoder().encode(typeof file === 'string' ? file : JSON.stringify(file));
  }
}
