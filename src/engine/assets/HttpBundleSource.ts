import { download } from '../platform/download';
import type { AssetKind } from '../prefab/PrefabData';
import type { BundleIndex, BundleSource } from './BundleSource';

/** Of what a server says about a failure, so many characters go into the error. */
const LONGEST_REASON = 300;

/** Bundles that lie on a server: an index and one file for each path, below one address. */
export class HttpBundleSource implements BundleSource {
  constructor(
    private readonly base: string,
    private readonly timeout = 20_000,
  ) {}

  async index(bundle: string, version?: string): Promise<BundleIndex> {
    const query = version ? `?version=${encodeURIComponent(version)}` : '';
    const bytes = await this.get(`${encodeURIComponent(bundle)}/index.json${query}`);
    return JSON.parse(new TextDecoder().decode(bytes)) as BundleIndex;
  }

  read(bundle: string, path: string, kind: AssetKind): Promise<Uint8Array> {
    const file = path.split('/').map(encodeURIComponent).join('/');
    return this.get(`${encodeURIComponent(bundle)}/${kind}/${file}`);
  }

  private async get(file: string): Promise<Uint8Array> {
    const url = `${this.base}/${file}`;
    const answer = await download(url, this.timeout);
    if (answer.status !== 200)
      throw new Error(`${url} answered ${answer.status || answer.error}. ${answer.text.slice(0, LONGEST_REASON)}`);
    return answer.bytes;
  }
}
