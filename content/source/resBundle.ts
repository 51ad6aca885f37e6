import { paint } from '../paint/paint';
import { type Bundle, encodeText } from './bundles';
import type { Supplier } from './Supplier';

const suppliers = Object.values(import.meta.glob<Supplier>('../*/supplier.ts', { eager: true, import: 'default' }));

/** The pictures, sounds, skeletons and texts of one module. Pictures are drawn when they are asked for, and not listed. */
export function resBundle(module: string): Bundle {
  return {
    index: async () => ({
      dependencies: [],
      assets: Object.fromEntries(suppliers.flatMap(({ kind, list }) => list(module).map(path => [path, kind]))),
    }),
    async read(path, kind) {
      for (const supplier of suppliers) {
        const file = supplier.kind === kind && (await supplier.read(module, path));
        if (file) return file;
      }
      return kind === 'picture' ? encodeText(await paint(module, path)) : undefined;
    },
  };
}
