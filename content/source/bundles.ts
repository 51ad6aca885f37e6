import type { BundleIndex } from '../../src/engine/assets/BundleSource';
import type { AssetKind } from '../../src/engine/prefab/PrefabData';

/** One bundle: what it holds and how each file is made. */
export interface Bundle {
  index(): Promise<BundleIndex>;
  /** Undefined when there is no such file. */
  read(path: string, kind: AssetKind): Promise<Uint8Array | undefined>;
}

const encoder = new TextEncoder();

export const encodeText = (text: string): Uint8Array => encoder.encode(text);
export const encodeJson = (value: unknown): Uint8Array => encodeText(JSON.stringify(value));
