import { contentSource } from './source/contentSource';
import { prefabModules } from './source/prefabBundle';

/** The paths of all declared prefabs by module, for the gallery. */
export async function listPrefabs(): Promise<Record<string, string[]>> {
  const modules = prefabModules.map(async module => {
    const { assets } = await contentSource.index(`module-${module}-prefab`);
    return [module, Object.keys(assets).filter(path => assets[path] === 'prefab')] as const;
  });
  return Object.fromEntries(await Promise.all(modules));
}
