import type { AssetKind } from '../../src/engine/prefab/PrefabData';
import { paint } from '../paint/paint';
import { type Bundle, encodeJson, encodeText } from './bundles';
import { textTable } from './textTable';

type Maker = () => Uint8Array | Promise<Uint8Array>;
interface File {
  kind: AssetKind;
  make: Maker;
}

/** What a module has besides pictures, by path. */
const fixed: Record<string, Record<string, File>> = {
  common: { 'language/language_zh': { kind: 'json', make: () => encodeJson(textTable()) } },
};

/** The pictures, sounds and data of one module. Pictures are drawn when they are asked for, and are not listed. */
export function resBundle(module: string): Bundle {
  const files = fixed[module] ?? {};
  return {
    index: async () => ({
      dependencies: [],
      assets: Object.fromEntries(Object.entries(files).map(([path, file]) => [path, file.kind])),
    }),
    async read(path, kind) {
      if (kind === 'picture') return encodeText(await paint(module, path));
      const file = files[path];
      return file?.kind === kind ? file.make() : undefined;
    },
  };
}
