import { contentSource } from '../../content';
import { listPrefabs } from '../../content/prefabList';
import { codeBundles } from '../../src/core/assets/codeBundles';
import { BaseView } from '../../src/core/view/BaseView';
import type { PrefabData } from '../../src/engine/prefab/PrefabData';
import { componentClass } from '../../src/engine/scene/registry';

/** All prefabs that have a view on their root, as MODULE:PATH. */
export async function listViews(): Promise<string[]> {
  await Promise.all([...codeBundles.values()].map(load => load()));
  const views: string[] = [];
  for (const [module, paths] of Object.entries(await listPrefabs()))
    for (const path of paths) if (await hasView(module, path)) views.push(`${module}:${path}`);
  return views;
}

async function hasView(module: string, path: string): Promise<boolean> {
  const file = await contentSource.read(`module-${module}-prefab`, path, 'prefab');
  const { root } = JSON.parse(new TextDecoder().decode(file)) as PrefabData;
  return !!root.components?.some(({ type }) => componentClass(type)?.prototype instanceof BaseView);
}
