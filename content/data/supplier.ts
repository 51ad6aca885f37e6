/*
 * Serves JSON files that Vite bundles eagerly, encoding one only when it is read.
 */
import { encodeJson } from '../source/bundles';
import type { Supplier } from '../source/Supplier';

const files = import.meta.glob<object>('./*/**/*.json', { eager: true, import: 'default' });

/** Recorded matches, and the table of figures: `<module>/<path>.json`. */
export default {
  kind: 'json',
  // Adding 3 skips './' and the slash after the module, so './ab/x.json' becomes 'x'.
  list: module =>
    Object.keys(files)
      .filter(file => file.startsWith(`./${module}/`))
      .map(file => file.slice(module.length + 3, -'.json'.length)),
  read(module, path) {
    const data = files[`./${module}/${path}.json`];
    return data && encodeJson(data);
  },
} satisfies Supplier;
