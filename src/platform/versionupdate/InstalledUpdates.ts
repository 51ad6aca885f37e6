import { core } from '../../core/core';
import type { NativeFiles } from '../../core/services/NativeFiles';
import { platform } from '../../engine/platform/current';
import { STORED_VERSION } from '../update/UpdateService';

/** A plain entry of the storage, which the shell reads before it loads anything. */
const STORED_PATHS = 'HotUpdateSearchPaths';

/** The folders of fetched updates, which lie in front of the files that the app came with. */
export class InstalledUpdates {
  readonly storagePath: string;

  constructor(private readonly files: NativeFiles) {
    this.storagePath = `${files.writablePath}remote-asset`;
  }

  forgetIfGone(): void {
    const newest = storedPaths()[0];
    if (newest && !this.files.isDirectoryExist(newest)) this.forget();
  }

  /** From now on the app is the version that it came as. */
  forget(): void {
    core.log.tag('hotupdate', 'cleanHotUpdateByInvalidPath#{}', storedPaths()[0]);
    for (const key of [STORED_PATHS, STORED_VERSION]) platform().storage.remove(key);
    this.files.removeDirectory(this.storagePath);
  }

  /** Answers false, and changes nothing, when the next start would not know of it. */
  install(folder: string, version: string): boolean {
    const { storage } = platform();
    const paths = [folder, ...this.files.searchPaths.filter(path => path !== folder)];
    if (!storage.set(STORED_PATHS, JSON.stringify(paths))) return false;
    storage.set(STORED_VERSION, version);
    this.files.searchPaths = paths;
    core.log.tag('hotupdate', 'searchPaths#{}', JSON.stringify(paths));
    return true;
  }
}

function storedPaths(): string[] {
  try {
    return [...JSON.parse(platform().storage.get(STORED_PATHS) ?? '[]')];
  } catch {
    return [];
  }
}
