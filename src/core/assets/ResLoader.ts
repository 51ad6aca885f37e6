import type { Asset } from '../../engine/assets/Asset';
import type { DataAsset } from '../../engine/assets/DataAsset';
import type { Picture } from '../../engine/assets/Picture';
import type { Sprite } from '../../engine/draw/sprite/Sprite';
import type { Prefab } from '../../engine/prefab/Prefab';
import type { AssetKind } from '../../engine/prefab/PrefabData';
import { core } from '../core';
import { AssetBundleUtil } from './AssetBundleUtil';
import { AssetTrace } from './AssetTrace';
import type { AssetTypes } from './AssetTypes';

/** Whoever asked: a node, a component. Nothing is delivered to one that has been destroyed. */
export interface AssetOwner {
  readonly isValid: boolean;
}

interface Order<T extends Asset> {
  /** Under which the asset is kept. */
  key: string;
  owner?: AssetOwner | null;
  /** What the asset is for: only its latest order counts. */
  target?: AssetOwner | null;
  onDone: (asset: T) => void;
  onFail?: () => void;
}

const RELEASE_DELAY = 0.5;

/** The latest order of each target, whichever loader it went to. */
const latestOrder = new WeakMap<AssetOwner, string>();

/** Sprites whose nodes were hidden for a picture that has not come yet. Another one may come in its place. */
const hiddenSprites = new WeakSet<Sprite>();

/** What is still on its way to the target comes to nothing. */
export function cancelOrder(target: AssetOwner): void {
  latestOrder.delete(target);
}

/**
 * Loads the assets of one owner and keeps them until a moment after the owner's end. Every request ends once: with its
 * asset, or with `onFail` when that can't be had or nobody waits for it any more. What was delivered before comes at
 * once.
 */
export class ResLoader {
  /** One entry for each reference taken. */
  private held: Asset[] = [];
  private readonly cache = new Map<string, Asset>();
  /** Counts the calls of `destroy`: what was asked for before one is not delivered after it. */
  private life = 0;

  constructor(readonly name: string) {}

  /** Shows a picture on the sprite. While it loads, the sprite's node is hidden; a failed load leaves it so. */
  setSpriteFrame(
    path: string,
    sprite: Sprite | null | undefined,
    module: string,
    hideWhileLoading = true,
    onDone?: () => void,
    owner?: AssetOwner | null,
    onFail?: () => void,
  ): void {
    if (!sprite?.isValid) return onFail?.();
    const show = (picture: Picture) => {
      if (hiddenSprites.delete(sprite) || hideWhileLoading) sprite.node.active = true;
      sprite.picture = picture;
      onDone?.();
    };
    const isOrdered = this.loadRes('picture', path, module, { owner, target: sprite, onDone: show, onFail });
    if (!isOrdered || !hideWhileLoading) return;
    sprite.node.active = false;
    hiddenSprites.add(sprite);
  }

  /** With a target, only the latest picture asked for it is delivered. */
  loadSpriteFrame(
    path: string,
    module: string,
    onDone: (picture: Picture) => void,
    target?: AssetOwner | null,
    onFail?: () => void,
  ): void {
    this.loadRes('picture', path, module, { owner: target, target, onDone, onFail });
  }

  loadTex2D(
    path: string,
    module: string,
    onDone: (picture: Picture) => void,
    owner?: AssetOwner | null,
    onFail?: () => void,
  ): void {
    this.loadRes('picture', path, module, { owner, onDone, onFail });
  }

  loadSpine(
    path: string,
    module: string,
    onDone: (skeleton: AssetTypes['skeleton']) => void,
    owner?: AssetOwner | null,
    onFail?: () => void,
  ): void {
    this.loadRes('skeleton', path, module, { owner, onDone, onFail });
  }

  loadAsset<K extends AssetKind>(
    path: string,
    module: string,
    type: K,
    onDone: (asset: AssetTypes[K]) => void,
    owner?: AssetOwner | null,
    onFail?: () => void,
  ): void {
    this.loadRes(type, path, module, { owner, onDone, onFail });
  }

  /** From the module's prefab bundle, with the bundles that it needs. */
  loadPrefab(
    path: string,
    module: string,
    onDone: (prefab: Prefab) => void,
    owner?: AssetOwner | null,
    onFail?: () => void,
  ): void {
    const bundle = core.uiMgr.getPrefabBundleName(module);
    this.order({ key: `prefab:${module}::${path}`, owner, onDone, onFail }, onComplete =>
      AssetBundleUtil.loadAssetBundle(bundle, () => core.loader.load({ bundle, path, type: 'prefab', onComplete })),
    );
  }

  /** Sounds stay with their bundle: no reference is taken on them. */
  loadAudioClip(
    path: string,
    module: string,
    onDone: (sound: DataAsset<Uint8Array>) => void,
    owner?: AssetOwner | null,
    onFail?: () => void,
  ): void {
    const onComplete = (sound: DataAsset<Uint8Array> | null) => {
      if (sound && isAlive(owner)) onDone(sound);
      else onFail?.();
    };
    core.loader.load({ bundle: resBundle(module), path, type: 'sound', onComplete });
  }

  loadRemoteImage(url: string, onDone: (picture: Picture) => void, onFail?: () => void): void {
    this.order({ key: `remote:${url}`, onDone, onFail }, onComplete =>
      core.loader.loadRemote(url, undefined, onComplete),
    );
  }

  /** Keeps an asset that the owner has made itself. */
  addManagedAsset(asset: Asset): void {
    this.take(asset);
    this.held.push(asset);
  }

  /** Lets go of everything after `delay` seconds: closing views still show their pictures. The loader can be used on. */
  destroy(delay = RELEASE_DELAY): void {
    this.life++;
    const { held } = this;
    this.held = [];
    this.cache.clear();
    if (held.length) core.scheduler.delayTask(() => this.letGo(held), delay);
  }

  private loadRes<K extends AssetKind>(
    type: K,
    path: string,
    module: string,
    order: Omit<Order<AssetTypes[K]>, 'key'>,
  ): boolean {
    return this.order({ key: `${type}:${module}::${path}`, ...order } as Order<Asset>, onComplete =>
      core.loader.load({ bundle: resBundle(module), path, type, onComplete }),
    );
  }

  /** Delivers what is here at once and fetches the rest. True when the asset is on its way. */
  private order<T extends Asset>(order: Order<T>, fetch: (onComplete: (asset: T | null) => void) => void): boolean {
    const { key, owner, target, onDone, onFail } = order;
    if (!isAlive(owner)) {
      onFail?.();
      return false;
    }
    if (target) latestOrder.set(target, key);
    const known = this.cache.get(key);
    if (known?.isValid) {
      onDone(known as T);
      return false;
    }
    const { life } = this;
    const isWanted = () =>
      life === this.life && isAlive(owner) && isAlive(target) && (!target || latestOrder.get(target) === key);
    fetch(asset => {
      if (!asset) return onFail?.();
      this.take(asset);
      if (!isWanted()) {
        this.drop(asset);
        return onFail?.();
      }
      this.held.push(asset);
      this.cache.set(key, asset);
      onDone(asset);
    });
    return true;
  }

  private take(asset: Asset): void {
    asset.addRef();
    AssetTrace.logAddAssetRef(asset, this.name);
  }

  private drop(asset: Asset): void {
    asset.decRef();
    AssetTrace.logDecAssetRef(asset, this.name);
  }

  private letGo(assets: Asset[]): void {
    for (const asset of assets) this.drop(asset);
    for (const asset of assets) if (asset.refCount > 0) AssetTrace.addMonitorAsset(asset);
  }
}

function isAlive(owner: AssetOwner | null | undefined): boolean {
  return owner?.isValid !== false;
}

/** Before there is a view manager, the module stands for the bundle itself. */
function resBundle(module: string): string {
  return core.uiMgr ? core.uiMgr.getResBundleName(module) : module;
}
