import type { AssetKind } from '../prefab/PrefabData';

/** What a bundle says of itself before anything in it is loaded. */
export interface BundleIndex {
  /** Bundles that must be there before this one is used. */
  dependencies: string[];
  /** Every listed path with its kind. A bundle of drawn-on-demand pictures may answer more paths than it lists. */
  assets: Record<string, AssetKind>;
}

/**
 * Where bundles come from: the server's content routes in a page, the content folder itself in tests.
 * Both calls reject when there is no such bundle or file.
 */
export interface BundleSource {
  index(bundle: string, version?: string): Promise<BundleIndex>;
  /**
   * The file behind a path: JSON text for prefabs, skeletons, clips and JSON; SVG text or encoded image bytes for
   * pictures; encoded audio for sounds.
   */
  read(bundle: string, path: string, kind: AssetKind): Promise<Uint8Array>;
}
