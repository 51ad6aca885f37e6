import { Assets } from '../../engine/assets/Assets';
import { setAssets } from '../../engine/assets/current';
import { UndrawnPictureMaker } from '../../engine/assets/PictureMaker';
import { setPlatform } from '../../engine/platform/current';
import { HeadlessPlatform } from '../../engine/platform/HeadlessPlatform';
import { VirtualClock } from '../../engine/platform/VirtualClock';
import { LoadManager } from '../assets/LoadManager';
import { core } from '../core';
import { MessageManager } from '../events/MessageManager';
import { TaskScheduler } from '../scheduler/TaskScheduler';
import { MultiLangManager } from '../text/MultiLangManager';
import type { UIManager } from '../view/UIManager';
import { type MemoryBundle, MemoryBundles } from './memoryBundles';

/** Fills the services that loading needs, over bundles in memory. A module that is itself a bundle stands for itself. */
export function startAssets(bundles: Record<string, MemoryBundle>): { source: MemoryBundles; clock: VirtualClock } {
  const source = new MemoryBundles(bundles);
  const clock = new VirtualClock();
  setPlatform(new HeadlessPlatform({ clock }));
  setAssets(new Assets(source, new UndrawnPictureMaker()));
  core.loader = new LoadManager();
  core.message = new MessageManager();
  core.scheduler = new TaskScheduler();
  core.multiLangMgr = new MultiLangManager();
  const bundleName = (kind: string) => (module: string) => (module in bundles ? module : `module-${module}-${kind}`);
  core.uiMgr = {
    getNativeBundleName: bundleName('native'),
    getPrefabBundleName: bundleName('prefab'),
    getResBundleName: bundleName('res'),
  } as UIManager;
  return { source, clock };
}

/** Lets loads under way come to their end. */
export async function loadsDone(): Promise<void> {
  await new Promise(resolve => setTimeout(resolve));
}
