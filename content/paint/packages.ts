import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';

const require = createRequire(import.meta.url);

/** A file of an installed package. */
export const readPackageFile = (path: string): Promise<Buffer> => readFile(require.resolve(path));

export const readPackageJson = async <T>(path: string): Promise<T> =>
  JSON.parse((await readPackageFile(path)).toString());

/** Makes something on first use and keeps it. */
export function lazy<T>(make: () => Promise<T>): () => Promise<T> {
  let made: Promise<T> | undefined;
  return () => {
    made ??= make();
    return made;
  };
}

/** Keeps the first answer for each key, also while it is still on its way. */
export function perKey<T>(make: (key: string) => Promise<T>): (key: string) => Promise<T> {
  const made = new Map<string, Promise<T>>();
  return key => {
    const known = made.get(key) ?? make(key);
    made.set(key, known);
    return known;
  };
}

/** A number from a word, the same on every run: for colours and shapes that only have to differ. */
export function hash(word: string): number {
  let value = 2166136261;
  for (const char of word) value = Math.imul(value ^ char.codePointAt(0)!, 16777619);
  return (value ^ (value >>> 13)) >>> 0;
}
