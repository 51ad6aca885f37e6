import type { Asset } from '../../engine/assets/Asset';
import type { Bundle } from '../../engine/assets/Bundle';
import { assets } from '../../engine/assets/current';
import type { Picture } from '../../engine/assets/Picture';
import { platform } from '../../engine/platform/current';
import type { AssetKind } from '../../engine/prefab/PrefabData';
import { core } from '../core';
import { Logger } from '../log/Logger';
import { toError } from '../log/stackText';
import type { AssetTypes } from './AssetTypes';
import { isCodeBundle, loadCodeBundle, loadedCodeBundle } from './codeBundles';
import { deliver } from './deliver';

const DEFAULT_BUNDLE = 'resources';
/** Stands for "no bundle": there is nothing in it. */
const NO_BUNDLE = 'unknown';

export type LoadProgress = (done: number, all: number) => void;

interface Request {
  /** "resources" when absent. */
  bundle?: string;
  path?: string;
  version?: string;
  onProgress?: LoadProgress;
}

export interface LoadRequest<K extends AssetKind = AssetKind> extends Request {
  type: K;
  /** Gets null on any failure. */
  onComplete?: (asset: AssetTypes[K] | null) => void;
}

export interface DirectoryRequest extends Request {
  /** Every kind when absent. */
  type?: AssetKind;
  onComplete?: (assets: Asset[] | null) => void;
}

/** The one way to bundles and assets. Every failure ends in a null, and no completion comes inside the call. */
export class LoadManager {
  private versionOf?: (bundle: string) => string | undefined;
  private underWay = 0;

  /** Something is on its way that somebody may be waiting for. */
  get isLoading(): boolean {
    return this.underWay > 0;
  }

  load<K extends AssetKind>(request: LoadRequest<K>): void {
    const again = () => this.load(request);
    deliver(this.read('load', request, false, loadOne(request)), orAgain(request.onComplete, again));
  }

  /** Brings an asset here so that a later load finds it. */
  preload<K extends AssetKind>(request: LoadRequest<K>): void {
    deliver(this.read('preload', request, true, loadOne(request)), request.onComplete);
  }

  /** Loads everything below the directory `path`. */
  loadDir(request: DirectoryRequest): void {
    deliver(this.read('loadDir', request, false, loadAll(request)), request.onComplete);
  }

  /** An empty path takes in the whole bundle. */
  preloadDir(request: DirectoryRequest): void {
    deliver(this.read('preloadDir', request, true, loadAll(request)), request.onComplete);
  }

  /** Drops the asset, whoever still uses it. */
  release(path: string, bundle: string | undefined, type: AssetKind): void {
    this.getBundle(bundle)?.release(core.multiLangMgr.getPath(path), type);
  }

  /** The asset if it is loaded. */
  get<K extends AssetKind>(path: string, bundle: string | undefined, type: K): AssetTypes[K] | undefined {
    return this.getBundle(bundle)?.get(core.multiLangMgr.getPath(path), type) as AssetTypes[K] | undefined;
  }

  /** The bundle if it is loaded. */
  getBundle(bundle = DEFAULT_BUNDLE): Bundle | null {
    if (bundle === NO_BUNDLE) return null;
    return (isCodeBundle(bundle) ? loadedCodeBundle(bundle) : assets().getBundle(bundle)) ?? null;
  }

  loadBundle(bundle?: string, version?: string, onComplete?: (bundle: Bundle | null) => void): void {
    deliver(this.openBundle(bundle, version), onComplete);
  }

  /** As `loadBundle`, for those who can wait for a promise. It never rejects. */
  async openBundle(name = DEFAULT_BUNDLE, version = this.versionOf?.(name)): Promise<Bundle | null> {
    if (name === NO_BUNDLE) return null;
    try {
      const bundle = await (isCodeBundle(name) ? loadCodeBundle(name) : assets().loadBundle(name, version));
      core.multiLangMgr.loadResMap(bundle);
      return bundle;
    } catch (error) {
      Logger.error(toError(error), 'loadBundle "{}" fail. {}', name, error);
      return null;
    }
  }

  /** A picture from any address. What it is shows in its bytes, so the hint `ext` changes nothing. */
  loadRemote(url: string, _ext?: string, onComplete?: (picture: Picture | null) => void): void {
    const failed = (error: Error) => {
      Logger.error(error, 'loadRemote {} fail', url);
      return null;
    };
    const again = () => this.loadRemote(url, _ext, onComplete);
    deliver(assets().loadRemote(url).catch(failed), orAgain(onComplete, again));
  }

  /** Later loads of bundles ask it for their version. */
  setBundleVersionHandler(handler: (bundle: string) => string | undefined): void {
    this.versionOf = handler;
  }

  private async read<T>(
    operation: string,
    request: Request & { type?: AssetKind },
    mayBeEmpty: boolean,
    from: (bundle: Bundle, path: string) => Promise<T>,
  ): Promise<T | null> {
    const { path = '' } = request;
    if (!path && !mayBeEmpty) {
      warn('{} fail. path is empty', operation);
      return null;
    }
    this.underWay++;
    try {
      const bundle = await this.openBundle(request.bundle, request.version);
      return bundle && (await from(bundle, core.multiLangMgr.getPath(path)));
    } catch (error) {
      // A screen goes on without a picture or a sound, but not without its prefab.
      if (request.type === 'prefab') Logger.error(toError(error), '{} "{}" fail. {}', operation, path, error);
      else warn('{} "{}" fail. {}', operation, path, error);
      return null;
    } finally {
      this.underWay--;
    }
  }
}

function loadOne<K extends AssetKind>(request: LoadRequest<K>) {
  return async (bundle: Bundle, path: string): Promise<AssetTypes[K]> => {
    const asset = await bundle.load(path, request.type);
    request.onProgress?.(1, 1);
    return asset as AssetTypes[K];
  };
}

/** Of several who wait for an asset, the first may let go of it before the next one hears: that one loads it again. */
function orAgain<T extends { isValid: boolean }>(
  onComplete: ((asset: T | null) => void) | undefined,
  again: () => void,
) {
  return (asset: T | null): void => {
    if (asset && !asset.isValid) again();
    else onComplete?.(asset);
  };
}

function loadAll(request: DirectoryRequest) {
  return (bundle: Bundle, path: string): Promise<Asset[]> => bundle.loadFolder(path, request.type, request.onProgress);
}

/** Missing assets are a developer's business: players' hosts say nothing. */
function warn(template: string, ...values: unknown[]): void {
  const { kind } = platform().system;
  if (kind === 'desktopBrowser' || kind === 'headless') Logger.warn(template, ...values);
}
