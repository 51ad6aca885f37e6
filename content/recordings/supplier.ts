/*
 * Finds recordings by module and path among JSON files that are loaded together with this module,
 * and encodes one when it is read.
 */
import { encodeJson } from '../source/bundles';
import type { Supplier } from '../source/Supplier';

const files = import.meta.glob<object>('./*/**/*.json', { eager: true, import: 'default' });

/** Matches as the server reports them for a replay: `<module>/<path>.json`. */
export default {
  kind: 'json',
  // The 3 counts './' and the slash after the module: for 'ab', './ab/x/y.json' becomes 'x/y',
  // which `read` turns back into the same key.
  list: module =>
    Object.keys(files)
      .filter(file => file.startsWith(`./${module}/`))
      .map(file => file.slice(module.length + 3, -'.json'.length)),
  read(module, path) {
    const recording = files[`./${module}/${path}.json`];
    return recording && encodeJson(recording);
  },
} satisfies Supplier;
