import type { BundleSource } from '../../src/engine/assets/BundleSource';
import type { AssetKind } from '../../src/engine/prefab/PrefabData';
import { type Answer, jsonAnswer, textAnswer } from './Answer';
import { typeOfAsset } from './contentTypes';

/** Answers `<bundle>/index.json` and `<bundle>/<kind>/<path>`. */
export async function answerContent(source: BundleSource, path: string): Promise<Answer> {
  const [bundle, kind, ...rest] = path.split('/').map(decodeURIComponent);
  try {
    if (kind === 'index.json') return jsonAnswer(await source.index(bundle));
    const body = await source.read(bundle, rest.join('/'), kind as AssetKind);
    return { status: 200, type: typeOfAsset(kind as AssetKind, body), body };
  } catch (error) {
    return textAnswer(404, (error as Error).message);
  }
}
