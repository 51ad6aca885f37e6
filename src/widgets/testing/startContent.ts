import { contentSource } from '../../../content';
import { core } from '../../core/core';
import { startAssets } from '../../core/testing/startAssets';
import { LanguageMgr } from '../../core/text/LanguageMgr';
import { Assets } from '../../engine/assets/Assets';
import type { BundleSource } from '../../engine/assets/BundleSource';
import { setAssets } from '../../engine/assets/current';
import { UndrawnPictureMaker } from '../../engine/assets/PictureMaker';
import '../../engine/components';
import type { Prefab } from '../../engine/prefab/Prefab';

/** Files that are being read. */
let reading = 0;

function counted<T>(read: Promise<T>): Promise<T> {
  reading++;
  return read.finally(() => reading--);
}

const source: BundleSource = {
  index: name => counted(contentSource.index(name)),
  read: (name, path, kind) => counted(contentSource.read(name, path, kind)),
};

/** Fills the services that widgets need, over the game's own prefabs, pictures and texts. */
export async function startContent(): Promise<void> {
  startAssets({});
  setAssets(new Assets(source, new UndrawnPictureMaker()));
  const bundle = (kind: string) => (module: string) =>
    module.startsWith('module-') ? module : `module-${module.toLowerCase()}-${kind}`;
  Object.assign(core.uiMgr, { getPrefabBundleName: bundle('prefab'), getResBundleName: bundle('res') });
  await new Promise<void>(done => LanguageMgr.loadTextJson(done));
}

/** Waits until nothing is on its way any more. */
export async function loadsDone(): Promise<void> {
  do await new Promise(resolve => setTimeout(resolve, 5));
  while (reading > 0);
}

export function loadPrefab(path: string, module = 'common'): Promise<Prefab> {
  const bundle = core.uiMgr.getPrefabBundleName(module);
  return new Promise((resolve, reject) =>
    core.loader.load({
      bundle,
      path,
      type: 'prefab',
      onComplete: prefab => (prefab ? resolve(prefab) : reject(new Error(`There is no prefab ${path}.`))),
    }),
  );
}
