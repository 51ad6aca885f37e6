import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { UpdateReply } from '../../src/platform/update/UpdateService';

/** Below this address lies the folder of updates, with one folder for each version. */
export const UPDATE_FILES = '/cdn/';

/** What "release.json" in the folder of updates says. */
export interface Release {
  /** Of the resources. */
  version: string;
  /** Apps with a lower build number are offered a new one. */
  latestBuild?: number;
  /** Those with a lower one than this must get it. */
  minBuild?: number;
}

/** Tells an installed app whether something newer is there. Without a folder of updates nothing is. */
export async function answerUpdate(folder: string | undefined, query: URLSearchParams): Promise<UpdateReply> {
  if (!folder) return { state: 0 };
  const {
    version,
    latestBuild = 0,
    minBuild = 0,
  }: Release = JSON.parse(await readFile(join(folder, 'release.json'), 'utf8'));
  const build = Number(query.get('buildNo'));
  if (build < minBuild) return { state: 3, forceInfo: { buildNo: latestBuild } };
  if (query.get('gameVersion') !== version)
    return { state: 1, dynamicInfo: { version, cdnUrl: UPDATE_FILES, cdnList: [UPDATE_FILES] } };
  return build < latestBuild ? { state: 2, forceInfo: { buildNo: latestBuild } } : { state: 0 };
}
