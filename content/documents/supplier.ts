/*
 * Serves raw text files bundled at build time under module and path.
 */
import { encodeText } from '../source/bundles';
import type { Supplier } from '../source/Supplier';

const files = import.meta.glob<string>('./*/**/*.txt', { eager: true, query: '?raw', import: 'default' });

/** Long texts as they are: `<module>/<path>.txt`. */
export default {
  kind: 'text',
  list: module =>
    Object.keys(files)
      .filter(file => file.startsWith(`./${module}/`))
      .map(file => file.slice(module.length + 3, -'.txt'.length)),
  read(module, path) {
    const text = files[`./${module}/${path}.txt`];
    // Tests for undefined, because an empty file is an empty string and still counts as found.
    return text === undefined ? undefined : encodeText(text);
  },
} satisfies Supplier;
