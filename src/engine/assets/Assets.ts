import { reportError } from '../errors';
import { Clip } from '../motion/clip/Clip';
import { SkeletonAsset } from '../motion/skeleton/SkeletonAsset';
import { download, FEW_PAUSES } from '../platform/download';
import type { ClipData } from '../prefab/ClipData';
import { assetRefs, resolveAssets } from '../prefab/instantiate';
import { Prefab } from '../prefab/Prefab';
import { type AssetKind, assetKey, type PrefabData } from '../prefab/PrefabData';
import type { SkeletonData } from '../prefab/SkeletonData';
import type { Asset } from './Asset';
import { Bundle } from './Bundle';
import type { BundleSource } from './BundleSource';
import { DataAsset } from './DataAsset';
import type { Picture } from './Picture';
import type { PictureMaker } from './PictureMaker';
import { PicturePiece } from './PicturePiece';

/** The bundles of the running game and everything loaded from them. */
export class Assets {
  private readonly bundles = new Map<string, Bundle>();
  private readonly loading = new Map<string, Promise<Bundle>>();
  private readonly remote = new Map<string, Promise<Picture>>();

  constructor(
    private readonly source: BundleSource,
    private readonly pictures: PictureMaker,
  ) {}

  getBundle(name: string): Bundle | undefined {
    return this.bundles.get(name);
  }

  /** The loaded bundles, for the developer's asset list. */
  loadedBundles(): Bundle[] {
    return [...this.bundles.values()];
  }

  /** Rejects when there is no such bundle. Its dependencies are the caller's to load. */
  async loadBundle(name: string, version?: string): Promise<Bundle> {
    const loaded = this.bundles.get(name);
    if (loaded) return loaded;
    let pending = this.loading.get(name);
    if (!pending) {
      pending = this.openBundle(name, version).finally(() => this.loading.delete(name));
      this.loading.set(name, pending);
    }
    return pending;
  }

  /** An image from any address. */
  loadRemote(url: string): Promise<Picture> {
    let pending = this.remote.get(url);
    if (!pending) {
      pending = this.fetchRemote(url);
      this.remote.set(url, pending);
      // A failed address may be asked for again.
      pending.catch(() => this.remote.delete(url));
    }
    return pending;
  }

  private async openBundle(name: string, version?: string): Promise<Bundle> {
    const index = await this.source.index(name, version);
    const bundle = new Bundle(name, index, (from, path, kind) => this.read(from, path, kind));
    this.bundles.set(name, bundle);
    return bundle;
  }

  private async fetchRemote(url: string): Promise<Picture> {
    const answer = await download(url, undefined, FEW_PAUSES);
    if (answer.status !== 200) throw new Error(`${url} answered ${answer.status || answer.error}.`);
    const picture = await this.pictures.make('', url, answer.bytes);
    picture.onUnused = () => {
      this.remote.delete(url);
      picture.dispose();
    };
    return picture;
  }

  private async read(bundle: string, path: string, kind: AssetKind): Promise<Asset> {
    const bytes = await this.source.read(bundle, path, kind);
    if (kind === 'picture') return this.pictures.make(bundle, path, bytes);
    if (kind === 'sound') return new DataAsset(kind, bundle, path, bytes);
    const text = new TextDecoder().decode(bytes);
    if (kind === 'text') return new DataAsset(kind, bundle, path, text);
    const json: unknown = JSON.parse(text);
    if (kind === 'prefab') return this.makePrefab(bundle, path, json as PrefabData);
    if (kind === 'clip') return this.makeClip(bundle, path, json as ClipData);
    if (kind === 'skeleton') return this.makeSkeleton(bundle, path, json as SkeletonData);
    return new DataAsset(kind, bundle, path, json);
  }

  private async makePrefab(bundle: string, path: string, data: PrefabData): Promise<Prefab> {
    const load = (named: object) => this.loadNamed(named, `prefab ${bundle}:${path}`);
    return new Prefab(bundle, path, data.root, await load(data.root), load);
  }

  private async makeClip(bundle: string, path: string, data: ClipData): Promise<Clip> {
    const assets = await this.loadNamed(data, `clip ${bundle}:${path}`);
    return new Clip(bundle, path, resolveAssets(data, assets) as ClipData, [...assets.values()]);
  }

  /** Its pictures lie in the same bundle. Those that it wears at first come with it. */
  private async makeSkeleton(bundle: string, path: string, data: SkeletonData): Promise<SkeletonAsset> {
    const skeleton = new SkeletonAsset(bundle, path, data, async picture => {
      const [file, piece] = picture.split('#') as [string, string?];
      const whole = (await (await this.loadBundle(bundle)).load(file, 'picture')) as Picture;
      const area = piece && data.pieces?.[piece];
      return area ? new PicturePiece(whole, piece, area) : whole;
    });
    await skeleton.putOn('');
    return skeleton;
  }

  /** A declaration comes with all that it names, one reference on each. What is missing is reported and stays empty. */
  private async loadNamed(data: object, where: string): Promise<Map<string, Asset>> {
    const assets = new Map<string, Asset>();
    await Promise.all(
      assetRefs(data).map(async ref => {
        try {
          const owner = await this.loadBundle(ref.bundle);
          assets.set(assetKey(ref), (await owner.load(ref.path, ref.$asset)).addRef());
        } catch (error) {
          reportError(`${where} lacks ${ref.bundle}:${ref.path}`, error);
        }
      }),
    );
    return assets;
  }
}
