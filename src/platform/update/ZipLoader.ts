import { unzipSync } from 'fflate';
import { Logger } from '../../core/log/Logger';
import { toError } from '../../core/log/stackText';
import { EncryptUtil } from '../../core/storage/EncryptUtil';
import type { BundleIndex, BundleSource } from '../../engine/assets/BundleSource';
import { platform } from '../../engine/platform/current';
import { download } from '../../engine/platform/download';
import type { AssetKind } from '../../engine/prefab/PrefabData';
import { ZIP_INDEX, ZIP_LIST, zipEntryName } from '../../names/hosts/zipBundles';

const TIME_LIMIT = 20_000;

type Files = Map<string, Uint8Array>;

/**
 * Fetches a bundle as one archive where the server has one, and answers its files from memory. Whatever is missing or damaged
 * comes file by file, as without it.
 */
export class ZipLoader implements BundleSource {
  private readonly zipBundleList = new Map<string, string>();
  private readonly downloadedZipPromise = new Map<string, Promise<void>>();
  private readonly zipCache = new Map<string, Files>();

  constructor(
    private readonly basePath: string,
    private readonly files: BundleSource,
  ) {}

  /** Learns which archives there are. Never fails. */
  async init(): Promise<void> {
    const hash = EncryptUtil.getAppVersionHash();
    const url = `${this.basePath}/${hash ? `${ZIP_LIST}_${hash}?${platform().clock.now()}` : ZIP_LIST}`;
    // Once only: the game waits for it, and can do without.
    const list = await platform().http.send({ method: 'GET', url, timeout: TIME_LIMIT });
    if (list.status === 200) this.parseZipConfig(list.text);
    Logger.info('[zip]init finish: {}', this.zipBundleList.size);
  }

  /** One archive a line: its bundle's name, perhaps "_" and a version, and an ending. */
  parseZipConfig(text: string): void {
    for (const line of text.split('\n').map(each => each.trim()))
      if (line) this.zipBundleList.set(line.split(line.includes('_') ? '_' : '.')[0]!, line);
  }

  async index(bundle: string, version?: string): Promise<BundleIndex> {
    await this.unpack(bundle);
    const packed = this.zipCache.get(bundle)?.get(ZIP_INDEX);
    return packed ? JSON.parse(new TextDecoder().decode(packed)) : this.files.index(bundle, version);
  }

  async read(bundle: string, path: string, kind: AssetKind): Promise<Uint8Array> {
    return this.zipCache.get(bundle)?.get(zipEntryName(kind, path)) ?? this.files.read(bundle, path, kind);
  }

  /** All who ask for a bundle at one time wait for the same archive. */
  private async unpack(bundle: string): Promise<void> {
    const archive = this.zipBundleList.get(bundle);
    if (!archive || this.zipCache.has(bundle)) return;
    const running =
      this.downloadedZipPromise.get(bundle) ??
      this.downloadZip(bundle, archive).finally(() => this.downloadedZipPromise.delete(bundle));
    this.downloadedZipPromise.set(bundle, running);
    await running;
  }

  /** Entries are only ever looked up by name within their bundle, so no name can lead anywhere else. */
  private async downloadZip(bundle: string, archive: string): Promise<void> {
    try {
      const { status, bytes } = await download(`${this.basePath}/${encodeURIComponent(archive)}`, TIME_LIMIT);
      if (status === 200) this.zipCache.set(bundle, new Map(Object.entries(unzipSync(bytes))));
    } catch (error) {
      Logger.error(toError(error), '[zip]{} is damaged', archive);
    }
  }
}
