import type { AssetKind } from '../../engine/prefab/PrefabData';

export interface AssetRequest {
  /** "resources" when absent. */
  bundle?: string;
  path: string;
  type?: AssetKind;
  /** Gets the asset, or null on any failure. */
  onComplete?: (asset: unknown) => void;
}

/** The one way to bundles and assets. */
export interface AssetLoader {
  load(request: AssetRequest): void;
  release(path: string, bundle?: string, type?: AssetKind): void;
  loadBundle(bundle: string, version?: string, onComplete?: (bundle: unknown) => void): void;
}
