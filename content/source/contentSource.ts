/*
 * Finds the bundle that a name stands for and takes its index or one of its files from it. A
 * bundle that `make` has built is kept in `bundles` and serves later requests for the same name.
 * An unknown bundle and a missing file both end in an error.
 */
import type { BundleSource } from '../../src/engine/assets/BundleSource';
import { GameModule } from '../../src/names/GameModule';
import type { Bundle } from './bundles';
import { configBundle } from './configBundle';
import { prefabBundle } from './prefabBundle';
import { resBundle } from './resBundle';

const modules = new Set([...Object.values(GameModule).map(name => name.toLowerCase()), 'gallery']);
const bundles = new Map<string, Bundle>();

function make(name: string): Bundle | undefined {
  if (name === 'res-config') return configBundle();
  if (name === 'resources') return resBundle('resources');
  const [, module, kind] = /^module-(.+)-(prefab|res)$/.exec(name) ?? [];
  if (!module || !modules.has(module)) return undefined;
  return kind === 'prefab' ? prefabBundle(module) : resBundle(module);
}

function bundle(name: string): Bundle {
  const known = bundles.get(name) ?? make(name);
  if (!known) throw new Error(`There is no bundle "${name}".`);
  // Stored only after the check, so a name that fails is tried anew each time.
  bundles.set(name, known);
  return known;
}

/** Everything that a client is given: read directly by tests, and over HTTP by pages through the local server. */
export const contentSource: BundleSource = {
  async index(name) {
    return bundle(name).index();
  },
  async read(name, path, kind) {
    // `icon/spriteFrame` and `icon/texture` both read `icon`; the error below keeps the path as
    // asked.
    const file = await bundle(name).read(path.replace(/\/(spriteFrame|texture)$/, ''), kind);
    if (!file) throw new Error(`The bundle "${name}" has no ${kind} "${path}".`);
    return file;
  },
};
