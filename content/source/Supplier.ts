import type { AssetKind } from '../../src/engine/prefab/PrefabData';

/**
 * Gives the resource bundles one kind of files. A folder of `content` joins by a file `supplier.ts` with one of these as
 * its default export; suppliers are asked before a picture is drawn by rule.
 */
export interface Supplier {
  kind: AssetKind;
  /** Paths of a module that are listed in its bundle. What is made on demand by pattern needs no listing. */
  list(module: string): string[];
  /** Undefined for what it does not have. */
  read(module: string, path: string): Uint8Array | undefined | Promise<Uint8Array | undefined>;
}
