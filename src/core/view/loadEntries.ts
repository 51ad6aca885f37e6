import type { AssetKind } from '../../engine/prefab/PrefabData';
import { core } from '../core';
import { ASyncTask } from '../tasks/ASyncTask';
import type { BaseView } from './BaseView';

/** Which of the view module's bundles holds an asset. */
export enum BundleType {
  Native = 1,
  Prefab = 2,
  Res = 3,
}

/** An asset that a view needs. It lies in a named bundle or module, or in one of the view's own bundles. */
export interface LoadEntry {
  /** Its name in `loadResTable`. */
  name: string;
  path: string;
  type: AssetKind;
  bundle?: string;
  bundleType?: BundleType;
}

type Load = (onDone: (asset: unknown) => void, onFail: () => void) => void;

/** Calls back once: with the assets by name, or with null as soon as one of them can't be had. */
export function loadEntries(
  view: BaseView,
  entries: LoadEntry[],
  done: (loaded: Record<string, unknown> | null) => void,
): void {
  const loads = entries.map(entry => loadOf(view, entry));
  const group = new ASyncTask();
  for (const load of loads) group.add(next => load(next, () => group.stop()));
  group.start((assets, completed) =>
    done(completed ? Object.fromEntries(entries.map((entry, i) => [entry.name, assets[i]])) : null),
  );
}

function loadOf({ resLoader, module, node }: BaseView, { path, type, bundle, bundleType }: LoadEntry): Load {
  const from =
    (name: string): Load =>
    (onDone, onFail) =>
      resLoader.loadAsset(path, name, type, onDone, node, onFail);
  if (bundle) return from(bundle);
  if (bundleType === BundleType.Native) return from(core.uiMgr.getNativeBundleName(module));
  if (bundleType === BundleType.Res) return from(module);
  if (bundleType === BundleType.Prefab)
    return (onDone, onFail) => resLoader.loadPrefab(path, module, onDone, node, onFail);
  throw new Error(`unknown bundleType: ${bundleType}`);
}
