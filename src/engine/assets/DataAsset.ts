import type { AssetKind } from '../prefab/PrefabData';
import { Asset } from './Asset';

/** An asset that is plain data: a text, parsed JSON, the encoded bytes of a sound. */
export class DataAsset<T = unknown> extends Asset {
  constructor(
    readonly kind: AssetKind,
    bundle: string,
    path: string,
    readonly value: T,
  ) {
    super(bundle, path);
  }
}
