/*
 * Turns the prefab files of one module into a bundle of JSON files. `prefabBundle` collects the
 * declarations through `declared`; the index lists their paths and, by a walk through each prefab
 * with `bundlesOf`, the other bundles that they need. A read picks one prefab or clip, and
 * references to nodes in a prefab are resolved only at that moment.
 */
import type { ClipData } from '../../src/engine/prefab/ClipData';
import type { AssetKind, NodeData, SettingValue } from '../../src/engine/prefab/PrefabData';
import { lazy } from '../lazy';
import { type Bundle, encodeJson } from './bundles';
import { resolveBelow } from './resolveBelow';

/**
 * A file of `content/prefabs`: its default export is the prefab of its own path; `prefabs` holds further ones by path,
 * and `clips` the animations that they play, by name.
 */
interface PrefabFile {
  default?: NodeData;
  prefabs?: Record<string, NodeData>;
  clips?: Record<string, ClipData>;
}

interface Declarations {
  prefabs: Map<string, NodeData>;
  clips: Map<string, ClipData>;
}

/**
 * The glob is not eager, so each entry is a function that imports its file. Files directly in
 * `prefabs`, outside a module's folder, do not match.
 */
const files = import.meta.glob<PrefabFile>(['../prefabs/*/**/*.ts', '!../prefabs/**/*.test.ts']);
const folder = '../prefabs/';

async function declared(module: string): Promise<Declarations> {
  const prefabs = new Map<string, NodeData>();
  const clips = new Map<string, ClipData>();
  // Default and named prefabs share a map, so a clash throws instead of one replacing the other
  // unnoticed.
  const add = <T>(to: Map<string, T>, path: string, data: T) => {
    if (to.has(path)) throw new Error(`"${path}" of the module "${module}" is declared twice.`);
    to.set(path, data);
  };
  // The slash at the end keeps a module from taking the files of another whose name begins the
  // same.
  const own = Object.keys(files).filter(file => file.startsWith(`${folder}${module}/`));
  const loaded = await Promise.all(own.map(file => files[file]!()));
  for (const [i, file] of own.entries()) {
    const declaration = loaded[i]!;
    // For `title`, `../prefabs/title/a/b.ts` loses its first 17 characters and the ending, which
    // leaves `a/b`.
    const path = file.slice(folder.length + module.length + 1, -'.ts'.length);
    if (declaration.default) add(prefabs, path, declaration.default);
    for (const [name, root] of Object.entries(declaration.prefabs ?? {})) add(prefabs, name, root);
    for (const [name, clip] of Object.entries(declaration.clips ?? {})) add(clips, name, clip);
  }
  return { prefabs, clips };
}

/** Every bundle that the settings of a tree take assets from. */
function bundlesOf(value: SettingValue | NodeData | undefined, found: Set<string>): Set<string> {
  if (typeof value !== 'object' || value === null) return found;
  if ('$asset' in value && typeof value.bundle === 'string') found.add(value.bundle);
  for (const part of Object.values(value)) bundlesOf(part as SettingValue, found);
  return found;
}

/** The views of one module, as declared below `content/prefabs/<module>`. */
export function prefabBundle(module: string): Bundle {
  const load = lazy(() => declared(module));
  const listed = (paths: Iterable<string>, kind: AssetKind) => Object.fromEntries([...paths].map(path => [path, kind]));
  return {
    async index() {
      const { prefabs, clips } = await load();
      const needed = new Set<string>();
      for (const root of prefabs.values()) bundlesOf(root, needed);
      // Prefabs may take others from their own bundle, which is no dependency; the module's `res`
      // bundle stays in the set.
      needed.delete(`module-${module}-prefab`);
      return {
        dependencies: [...needed],
        assets: { ...listed(prefabs.keys(), 'prefab'), ...listed(clips.keys(), 'clip') },
      };
    },
    async read(path, kind) {
      const { prefabs, clips } = await load();
      if (kind === 'clip') return clips.has(path) ? encodeJson(clips.get(path)) : undefined;
      const root = kind === 'prefab' ? prefabs.get(path) : undefined;
      // Prefabs are wrapped in `root`, while clips go out bare.
      return root && encodeJson({ root: resolveBelow(root) });
    },
  };
}

/** The modules that have prefabs, for checks over all of them. */
export const prefabModules = [...new Set(Object.keys(files).map(file => file.split('/')[2]!))];
