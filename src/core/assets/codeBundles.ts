import { Bundle } from '../../engine/assets/Bundle';

const loaded = new Map<string, Bundle>();

/**
 * The code that comes when a feature is first needed, by the name of its bundle. The start-up fills it; a bundle
 * without an entry has no code of its own.
 */
export const codeBundles = new Map<string, () => Promise<unknown>>();

/** Code bundles hold code and no files. */
export function isCodeBundle(name: string): boolean {
  return name.endsWith('-native');
}

export function loadedCodeBundle(name: string): Bundle | undefined {
  return loaded.get(name);
}

/** Runs the bundle's code, the first time. Rejects when it can't be fetched. */
export async function loadCodeBundle(name: string): Promise<Bundle> {
  await codeBundles.get(name)?.();
  const bundle = loaded.get(name) ?? new Bundle(name, { dependencies: [], assets: {} }, noFiles);
  loaded.set(name, bundle);
  return bundle;
}

async function noFiles(bundle: string, path: string): Promise<never> {
  throw new Error(`${bundle} holds only code, not "${path}".`);
}
