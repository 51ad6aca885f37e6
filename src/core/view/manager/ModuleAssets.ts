import type { Asset } from '../../../engine/assets/Asset';
import type { AssetKind } from '../../../engine/prefab/PrefabData';
import type { AssetTypes } from '../../assets/AssetTypes';
import { core } from '../../core';
import { Logger } from '../../log/Logger';
import { getNativeBundleName, getPrefabBundleName, getResBundleName } from './bundleNames';
import { TAG } from './constants';

type Done<T> = (loaded: T | null) => void;

/** Loads by module what `core.loader` loads by bundle. Every failure ends in a null. */
export class ModuleAssets {
  readonly getNativeBundleName = getNativeBundleName;
  readonly getPrefabBundleName = getPrefabBundleName;
  readonly getResBundleName = getResBundleName;

  loadRes<K extends AssetKind>(path: string, module: string, type: K, onComplete: Done<AssetTypes[K]>): void {
    core.loader.load({ bundle: getResBundleName(module), path, type, onComplete });
  }

  preloadRes(path: string, module: string, type: AssetKind): void {
    core.loader.preload({ bundle: getResBundleName(module), path, type });
  }

  loadResDir(path: string, module: string, type: AssetKind, onComplete: Done<Asset[]>): void {
    core.loader.loadDir({ bundle: getResBundleName(module), path, type, onComplete });
  }

  preloadResDir(path: string, module: string, type: AssetKind): void {
    core.loader.preloadDir({ bundle: getResBundleName(module), path, type });
  }

  loadPrefab<K extends AssetKind>(path: string, module: string, type: K, onComplete: Done<AssetTypes[K]>): void {
    core.loader.load({ bundle: getPrefabBundleName(module), path, type, onComplete });
  }

  preloadPrefab(path: string, module: string, type: AssetKind): void {
    core.loader.preload({ bundle: getPrefabBundleName(module), path, type });
  }

  loadPrefabDir(path: string, module: string, type: AssetKind, onComplete: Done<Asset[]>): void {
    core.loader.loadDir({ bundle: getPrefabBundleName(module), path, type, onComplete });
  }

  preloadPrefabDir(path: string, module: string, type: AssetKind): void {
    core.loader.preloadDir({ bundle: getPrefabBundleName(module), path, type });
  }

  /** Brings the prefab of a view that will soon be opened. */
  preload(path: string, module: string): void {
    if (path) this.preloadPrefab(path, module, 'prefab');
    else Logger.error('{}#preload#{}', TAG, 'fail');
  }
}
