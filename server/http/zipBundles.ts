import { zipSync } from 'fflate';
import type { BundleSource } from '../../src/engine/assets/BundleSource';
import { GameModule } from '../../src/names/GameModule';
import { ZIP_INDEX, ZIP_LIST, zipEntryName } from '../../src/names/hosts/zipBundles';
import { type Answer, textAnswer } from './Answer';

/** Only views are packed: pictures are drawn as they are asked for, and most players see few of them. */
const ARCHIVES = Object.values(GameModule).map(module => `module-${module.toLowerCase()}-prefab.zip`);

/** Answers the list of archives, whatever version of the game asks, and each archive. */
export async function answerZip(source: BundleSource, file: string): Promise<Answer> {
  if (file.startsWith(ZIP_LIST)) return textAnswer(200, ARCHIVES.join('\n'));
  if (!ARCHIVES.includes(file)) return textAnswer(404, 'There is no such archive.');
  try {
    return { status: 200, type: 'application/zip', body: await pack(source, file.replace(/\.zip$/, '')) };
  } catch (error) {
    return textAnswer(404, (error as Error).message);
  }
}

async function pack(source: BundleSource, bundle: string): Promise<Uint8Array> {
  const index = await source.index(bundle);
  const files = Object.entries(index.assets).map(async ([path, kind]) => [
    zipEntryName(kind, path),
    await source.read(bundle, path, kind),
  ]);
  return zipSync({
    [ZIP_INDEX]: new TextEncoder().encode(JSON.stringify(index)),
    ...Object.fromEntries(await Promise.all(files)),
  });
}
