import type { Prefab } from '../../../engine/prefab/Prefab';
import { AssetBundleUtil } from '../../assets/AssetBundleUtil';
import { AssetTrace } from '../../assets/AssetTrace';
import { LoaderUtil } from '../../assets/LoaderUtil';
import type { LoadProgress } from '../../assets/LoadManager';
import { core } from '../../core';
import { Logger } from '../../log/Logger';
import { type BaseView, CloseType } from '../BaseView';
import { getPrefabBundleName } from './bundleNames';
import { TAG } from './constants';

const OWNER = 'uimanager';

const keyOf = (path: string, module: string): string => `${module}/${path}`;

/** The prefabs of the views. One reference each is the cache's, and one each view's that was made from it. */
export class PrefabCache {
  private readonly prefabs = new Map<string, Prefab>();
  /** How many views of a module are open. Only for the log: bundles stay for the run. */
  private readonly bundleRefs = new Map<string, number>();

  /** With the module's code, which a prefab without any can do without. Answers null when there is no such prefab. */
  async load(path: string, module: string, onProgress?: LoadProgress): Promise<Prefab | null> {
    const key = keyOf(path, module);
    const known = this.get(key);
    if (known?.isLacking) await known.makeUp();
    if (known?.isValid) return known;
    const prefab = (await loadBundles(module)) && (await loadPrefab(path, module, onProgress));
    // Another view may have brought it meanwhile.
    return this.get(key) ?? (prefab ? this.keep(key, prefab) : null);
  }

  /** The view's prefab stays for as long as the view lives. */
  hold(view: BaseView, prefab: Prefab): void {
    const { module, prefabPath, node } = view;
    take(prefab);
    this.addBundleRef(module);
    node.once('destroyed', () => {
      drop(prefab);
      this.decBundleRef(module);
      if (view.closeType !== CloseType.Destroy) return;
      // Not at once: the view may just be opening anew.
      core.scheduler.nextFrameTask(() => this.forget(keyOf(prefabPath, module), prefab));
    });
  }

  readonly addBundleRef = (module: string): void => {
    Logger.tag(TAG, 'bundleRef#+#{}#{}', `module-${module}`, this.countRef(module, 1));
  };

  /** Whether it was the last one. */
  readonly decBundleRef = (module: string): boolean => {
    const count = this.countRef(module, -1);
    Logger.tag(TAG, 'bundleRef#-#{}#{}', `module-${module}`, count);
    return count === 0;
  };

  private get(key: string): Prefab | undefined {
    const prefab = this.prefabs.get(key);
    return prefab?.isValid ? prefab : undefined;
  }

  private keep(key: string, prefab: Prefab): Prefab {
    this.prefabs.set(key, take(prefab));
    Logger.info('{}#installUI#{}', TAG, key);
    return prefab;
  }

  /** Unless a view that was made from it lives. */
  private forget(key: string, prefab: Prefab): void {
    if (this.prefabs.get(key) !== prefab || prefab.refCount > 1) return;
    this.prefabs.delete(key);
    drop(prefab);
    Logger.tag(TAG, 'uninstallUI#{}', key);
  }

  private countRef(module: string, change: number): number {
    const count = Math.max(0, (this.bundleRefs.get(module) ?? 0) + change);
    this.bundleRefs.set(module, count);
    return count;
  }
}

async function loadBundles(module: string): Promise<boolean> {
  const prefabs = new Promise<unknown>(done => AssetBundleUtil.loadAssetBundle(getPrefabBundleName(module), done));
  const code = new Promise<unknown>(done => LoaderUtil.loadScriptBundle(module, done));
  return !(await Promise.all([prefabs, code])).includes(null);
}

function loadPrefab(path: string, module: string, onProgress?: LoadProgress): Promise<Prefab | null> {
  const bundle = getPrefabBundleName(module);
  return new Promise(onComplete => core.loader.load({ bundle, path, type: 'prefab', onProgress, onComplete }));
}

function take(prefab: Prefab): Prefab {
  prefab.addRef();
  AssetTrace.logAddAssetRef(prefab, OWNER);
  return prefab;
}

function drop(prefab: Prefab): void {
  prefab.decRef();
  AssetTrace.logDecAssetRef(prefab, OWNER);
}
