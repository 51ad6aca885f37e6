import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import type { NativeFiles } from '../../core/services/NativeFiles';
import { platform } from '../../engine/platform/current';
import { changedFiles, MANIFEST_FILE, type Manifest, type ManifestEntry } from './Manifest';

/** Hears how a download goes. */
export interface DownloadListener {
  started(files: number, bytes: number): void;
  progressed(files: number, bytes: number): void;
  failed(path: string, message: string): void;
}

const AT_ONCE = 4;
const TIME_LIMIT = 60_000;

const digest = (bytes: Uint8Array): string => bytesToHex(md5(bytes));

/**
 * Fetches what a version changes into a folder of that version. Nothing in there is used until the folder becomes a search path,
 * so a download may break off anywhere: the next one keeps the files that are whole.
 */
export class AssetsManager {
  constructor(
    private readonly files: NativeFiles,
    private readonly storagePath: string,
    private readonly listener: DownloadListener,
  ) {}

  /** Answers the folder once every file is in it, and nothing when one could not be had. */
  async update(local: Manifest, remote: Manifest, packageUrl: string): Promise<string | undefined> {
    const folder = `${this.storagePath}/${digest(utf8ToBytes(remote.version))}/`;
    const waiting = changedFiles(local, remote);
    const wanted = waiting.length;
    const done = { files: 0, bytes: 0 };
    this.listener.started(
      wanted,
      waiting.reduce((sum, [, { size }]) => sum + size, 0),
    );
    const work = async () => {
      for (let next = waiting.shift(); next; next = waiting.shift()) {
        const [path, entry] = next;
        if (!(await this.attempt(path, () => this.fetch(packageUrl + path, folder + path, entry)))) continue;
        done.bytes += entry.size;
        this.listener.progressed(++done.files, done.bytes);
      }
    };
    await Promise.all(Array.from({ length: AT_ONCE }, work));
    if (done.files < wanted) return undefined;
    const seal = async () => this.files.write(folder + MANIFEST_FILE, utf8ToBytes(JSON.stringify(remote)));
    return (await this.attempt(MANIFEST_FILE, seal)) ? folder : undefined;
  }

  private async fetch(url: string, file: string, entry: ManifestEntry): Promise<void> {
    const kept = this.files.read(file);
    if (kept && digest(kept) === entry.md5) return;
    const { status, bytes, error } = await platform().http.send({ method: 'GET', url, timeout: TIME_LIMIT });
    if (status !== 200) throw new Error(String(status || error));
    if (digest(bytes) !== entry.md5) throw new Error('MD5');
    this.files.write(file, bytes);
  }

  private async attempt(path: string, step: () => Promise<void>): Promise<boolean> {
    try {
      await step();
      return true;
    } catch (error) {
      this.listener.failed(path, (error as Error).message);
      return false;
    }
  }
}
