import type { Bundle } from '../../engine/assets/Bundle';
import { guarded } from '../../engine/errors';
import { core } from '../core';
import { Logger } from '../log/Logger';
import { deliver } from './deliver';

type BundleCallback = (bundle: Bundle | null) => void;

/** Loads a bundle together with the bundles that it lists as needed. */
export class AssetBundleUtil {
  /** Who waits for a bundle under way. Kept here and not on the event bus, which forgets with the scene. */
  private static readonly waiting = new Map<string, BundleCallback[]>();

  /** Calls back at once when the bundle is there. Several callers at the same time share one load. */
  static loadAssetBundle(name: string, callback: BundleCallback): void {
    const others = AssetBundleUtil.waiting.get(name);
    if (others) return void others.push(callback);
    const loaded = core.loader.getBundle(name);
    if (loaded) return callback(loaded);
    AssetBundleUtil.waiting.set(name, [callback]);
    deliver(loadWithDependencies(name), bundle => AssetBundleUtil.complete(name, bundle));
  }

  private static complete(name: string, bundle: Bundle | null): void {
    const callbacks = AssetBundleUtil.waiting.get(name) ?? [];
    AssetBundleUtil.waiting.delete(name);
    for (const callback of callbacks) guarded(`callback of bundle ${name}`, () => callback(bundle));
    core.message.dispatchEvent(`Event_load_${name}`, bundle);
  }
}

/** A missing dependency does not fail the bundle: what needs it fails when it is loaded. */
async function loadWithDependencies(name: string): Promise<Bundle | null> {
  Logger.debug('loadBundle#{}', name);
  const bundle = await core.loader.openBundle(name);
  const missing = bundle?.dependencies.filter(dependency => !core.loader.getBundle(dependency)) ?? [];
  await Promise.all(
    missing.map(dependency => {
      Logger.debug('loadDepBundle#{}', dependency);
      return core.loader.openBundle(dependency);
    }),
  );
  return bundle;
}
