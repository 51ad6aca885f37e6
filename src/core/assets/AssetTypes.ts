import type { Asset } from '../../engine/assets/Asset';
import type { DataAsset } from '../../engine/assets/DataAsset';
import type { Picture } from '../../engine/assets/Picture';
import type { Clip } from '../../engine/motion/clip/Clip';
import type { SkeletonAsset } from '../../engine/motion/skeleton/SkeletonAsset';
import type { Prefab } from '../../engine/prefab/Prefab';
import type { AssetKind } from '../../engine/prefab/PrefabData';

/** What a load brings, by the kind that was asked for. */
export interface AssetTypes extends Record<AssetKind, Asset> {
  prefab: Prefab;
  picture: Picture;
  skeleton: SkeletonAsset;
  clip: Clip;
  sound: DataAsset<Uint8Array>;
  text: DataAsset<string>;
  json: DataAsset;
}
