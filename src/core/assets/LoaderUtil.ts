import type { Asset } from '../../engine/assets/Asset';
import type { Bundle } from '../../engine/assets/Bundle';
import { platform } from '../../engine/platform/current';
import type { AssetKind } from '../../engine/prefab/PrefabData';
import { core } from '../core';
import { Logger } from '../log/Logger';
import { slots } from '../slots';
import { AssetBundleUtil } from './AssetBundleUtil';

type Done = () => void;
type BundleCallback = (bundle: Bundle | null) => void;

/** Loads a module's bundles by its key, and brings what will soon be needed ahead of time. */
export class LoaderUtil {
  static isEnablePreload = true;

  /** Preloading pays only where files come over a slow line. */
  static init(): void {
    const { kind } = platform().system;
    if (kind !== 'miniGame' && kind !== 'mobileBrowser') LoaderUtil.isEnablePreload = false;
    Logger.info('enablePreload#{}#{}', LoaderUtil.isEnablePreload, kind);
  }

  static getResBundleName(module: string): string {
    return core.uiMgr.getResBundleName(module);
  }

  static getPrefabBundleName(module: string): string {
    return core.uiMgr.getPrefabBundleName(module);
  }

  static getScriptBundleName(module: string): string {
    return core.uiMgr.getNativeBundleName(module);
  }

  static preloadPrefab(path: string, module: string, done?: Done): void {
    preload(LoaderUtil.getPrefabBundleName(module), done, (bundle, onComplete) =>
      core.loader.preload({ bundle, path, type: 'prefab', onComplete }),
    );
  }

  static preloadRes(path: string, module: string, done?: Done, type: AssetKind = 'picture'): void {
    preload(LoaderUtil.getResBundleName(module), done, (bundle, onComplete) =>
      core.loader.preload({ bundle, path, type, onComplete }),
    );
  }

  static preloadPrefabDir(path: string, module: string, done?: Done): void {
    preloadDir(LoaderUtil.getPrefabBundleName(module), path, done);
  }

  static preloadResDir(path: string, module: string, done?: Done): void {
    preloadDir(LoaderUtil.getResBundleName(module), path, done);
  }

  static preloadScriptDir(path: string, module: string, done?: Done): void {
    preloadDir(LoaderUtil.getScriptBundleName(module), path, done);
  }

  /** For code that is needed now. What is fetched ahead of time may fail unnoticed: nobody waits for it. */
  static loadScriptBundle(module: string, callback?: BundleCallback): void {
    core.loader.loadBundle(LoaderUtil.getScriptBundleName(module), undefined, bundle => {
      if (!bundle) slots.offerRestart?.();
      callback?.(bundle);
    });
  }

  static loadResBundle(module: string, callback?: BundleCallback): void {
    core.loader.loadBundle(LoaderUtil.getResBundleName(module), undefined, callback);
  }

  static loadPrefabBundle(module: string, callback?: BundleCallback): void {
    core.loader.loadBundle(LoaderUtil.getPrefabBundleName(module), undefined, callback);
  }
}

/** `done` is called in every case: who preloads does not depend on it. */
function preload(
  name: string,
  done: Done | undefined,
  read: (bundle: string, onComplete: (result: Asset | Asset[] | null) => void) => void,
): void {
  if (!LoaderUtil.isEnablePreload) return done?.();
  AssetBundleUtil.loadAssetBundle(name, bundle => {
    if (bundle) read(name, () => done?.());
    else done?.();
  });
}

function preloadDir(name: string, path: string, done?: Done): void {
  preload(name, done, (bundle, onComplete) => core.loader.preloadDir({ bundle, path, onComplete }));
}
