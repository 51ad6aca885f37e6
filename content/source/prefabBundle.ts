import type { NodeData, SettingValue } from '../../src/engine/prefab/PrefabData';
import { type Bundle, encodeJson } from './bundles';
import { resolveBelow } from './resolveBelow';

/** A file of `content/prefabs`: its default export is the prefab of its own path; `prefabs` holds further ones by path. */
interface PrefabFile {
  default?: NodeData;
  prefabs?: Record<string, NodeData>;
}

const files = import.meta.glob<PrefabFile>(['../prefabs/*/**/*.ts', '!../prefabs/**/*.test.ts']);
const folder = '../prefabs/';

async function declared(module: string): Promise<Map<string, NodeData>> {
  const found = new Map<string, NodeData>();
  const add = (path: string, root: NodeData) => {
    if (found.has(path)) throw new Error(`The prefab "${path}" of the module "${module}" is declared twice.`);
    found.set(path, root);
  };
  const own = Object.keys(files).filter(file => file.startsWith(`${folder}${module}/`));
  const loaded = await Promise.all(own.map(file => files[file]!()));
  for (const [i, file] of own.entries()) {
    const { default: root, prefabs = {} } = loaded[i]!;
    if (root) add(file.slice(folder.length + module.length + 1, -'.ts'.length), root);
    for (const [path, root] of Object.entries(prefabs)) add(path, root);
  }
  return found;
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
  let loading: Promise<Map<string, NodeData>> | undefined;
  const prefabs = () => {
    loading ??= declared(module);
    return loading;
  };
  return {
    async index() {
      const roots = await prefabs();
      const needed = new Set<string>();
      for (const root of roots.values()) bundlesOf(root, needed);
      needed.delete(`module-${module}-prefab`);
      return { dependencies: [...needed], assets: Object.fromEntries([...roots.keys()].map(path => [path, 'prefab'])) };
    },
    async read(path, kind) {
      const root = kind === 'prefab' ? (await prefabs()).get(path) : undefined;
      return root && encodeJson({ root: resolveBelow(root) });
    },
  };
}

/** The modules that have prefabs, for checks over all of them. */
export const prefabModules = [...new Set(Object.keys(files).map(file => file.split('/')[2]!))];
