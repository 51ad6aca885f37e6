/*
 * Merges all text files below this folder into one table and serves it as a single JSON file of
 * the module `common`. The table is built anew for each read, and a contradiction between two
 * files makes that read throw.
 */
import { encodeJson } from '../source/bundles';
import type { Supplier } from '../source/Supplier';

const files = import.meta.glob<Record<string, string>>('./**/*.json', { eager: true, import: 'default' });
const TABLE = 'language/language_zh';

/** All text files as one table. Two files may repeat a text, never contradict each other. */
export function textTable(): Record<string, string> {
  const table: Record<string, string> = {};
  for (const [file, texts] of Object.entries(files))
    for (const [key, text] of Object.entries(texts)) {
      const known = table[key];
      // Compared with undefined, so that an empty text also counts as known.
      if (known !== undefined && known !== text)
        throw new Error(`${file}: "${key}" is "${text}" here and "${known}" in another file.`);
      table[key] = text;
    }
  return table;
}

export default {
  kind: 'json',
  list: module => (module === 'common' ? [TABLE] : []),
  read: (module, path) => (module === 'common' && path === TABLE ? encodeJson(textTable()) : undefined),
} satisfies Supplier;
