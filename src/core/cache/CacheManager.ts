/*
 * Trims the host's cache directory to a size limit by deleting older files. A check lists the
 * directory, sums the sizes and, when they exceed the limit, reads the files again and deletes
 * from the newest down once the running total no longer fits. No tally is kept between calls; only
 * the directory path is remembered. Failed listings and reads are logged and count as nothing
 * there.
 */
import { Logger } from '../log/Logger';
import type { HostFiles } from '../services/HostPage';
import { slots } from '../slots';

const MEGABYTE = 1024 * 1024;

interface CachedFile {
  name: string;
  path: string;
  size: number;
  /**
   * Only compared with other files: the larger value is the newer file.
   */
  modified: number;
}

/** Keeps the files that a mini-game host stores for the game within bounds: the newest stay. */
export class CacheManager {
  static readonly MAX_CACHE_SIZE = 150 * MEGABYTE;

  private static assetPath: string | undefined;

  /** Measures the cache and trims it when it has grown too large. */
  static async init(): Promise<CacheManager> {
    const manager = new CacheManager();
    await manager.checkAndCleanCache();
    Logger.info('✅ 缓存管理器初始化完成');
    return manager;
  }

  /** Completes when every deletion has ended, whether or not it worked. */
  static async clearAllAssets(): Promise<void> {
    const names = await listFiles(CacheManager.getAssetPath());
    // Each deletion catches its own error; otherwise the first failure would reject the whole
    // while others were still running.
    await Promise.all(
      names.map(name =>
        hostFiles()
          .remove(CacheManager.getAssetPath() + name)
          .catch(error => Logger.warn('cache: {} was not deleted: {}', name, error)),
      ),
    );
  }

  /**
   * Name and size go only into the log; the check measures the files themselves.
   */
  static async addResourceToCache(name: string, size: number): Promise<void> {
    Logger.info('添加资源到缓存: {} {} MB', name, inMegabytes(size));
    await CacheManager.init();
  }

  static getAssetPath(): string {
    // Built once and then kept. The first call throws when the host has no files. The closing
    // slash matters, as names are appended directly.
    CacheManager.assetPath ??= `${hostFiles().userDataPath}/gamecaches/`;
    Logger.debug('cache: {}', CacheManager.assetPath);
    return CacheManager.assetPath;
  }

  async checkAndCleanCache(): Promise<void> {
    const size = await this.getCacheSize();
    Logger.info('当前缓存大小: {} MB', inMegabytes(size));
    // A cache of exactly 150 MB is left alone.
    if (size <= CacheManager.MAX_CACHE_SIZE) return;
    Logger.warn('⚠️ 缓存超限！开始清理旧文件...');
    await this.cleanOldFiles();
  }

  async getCacheSize(): Promise<number> {
    const files = await this.getAllFilesInfo();
    return files.reduce((sum, { size }) => sum + size, 0);
  }

  /** What can't be read is left out. */
  async getAllFilesInfo(): Promise<CachedFile[]> {
    const directory = CacheManager.getAssetPath();
    const names = await listFiles(directory);
    const files = await Promise.all(names.map(name => readInfo(directory, name)));
    return files.filter(file => file !== undefined);
  }

  /** Deletes everything from the first file on that no longer fits, the newest counted first. */
  async cleanOldFiles(): Promise<void> {
    const files = await this.getAllFilesInfo();
    let total = 0;
    for (const { name, path, size } of files.sort((a, b) => b.modified - a.modified)) {
      // Deleted files stay in the total, so everything older goes too: with 100, 60 and 1 MB it
      // runs 100, 160, 161, and only the first stays.
      total += size;
      if (total <= CacheManager.MAX_CACHE_SIZE) continue;
      await this.deleteFile(path);
      Logger.info('🧹 已清理旧文件: {}', name);
    }
  }

  deleteFile(path: string): Promise<void> {
    return hostFiles().remove(path);
  }
}

function hostFiles(): HostFiles {
  if (!slots.host?.files) throw new Error('This host keeps no files.');
  return slots.host.files;
}

async function listFiles(directory: string): Promise<string[]> {
  try {
    // The await is needed here: without it a rejected listing would bypass the catch.
    return await hostFiles().list(directory);
  } catch (error) {
    Logger.warn('cache: {} was not read: {}', directory, error);
    return [];
  }
}

async function readInfo(directory: string, name: string): Promise<CachedFile | undefined> {
  const path = directory + name;
  try {
    return { name, path, ...(await hostFiles().info(path)) };
  } catch (error) {
    Logger.warn('cache: {} was not read: {}', name, error);
    return undefined;
  }
}

function inMegabytes(size: number): string {
  return (size / MEGABYTE).toFixed(2);
}
