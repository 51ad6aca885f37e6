/*
 * Finds files of installed packages through Node's own module resolution and reads them as bytes
 * or as parsed JSON.
 */
import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';

const require = createRequire(import.meta.url);

/** A file of an installed package. */
export const readPackageFile = (path: string): Promise<Buffer> => readFile(require.resolve(path));

/**
 * `T` is only asserted; nothing checks the parsed value against it.
 */
export const readPackageJson = async <T>(path: string): Promise<T> =>
  JSON.parse((await readPackageFile(path)).toString());
