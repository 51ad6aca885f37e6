import { Asset } from '../../assets/Asset';
import type { Picture } from '../../assets/Picture';
import type { ClipData } from '../../prefab/ClipData';

/** A clip ready to be played: its pictures are real ones. */
export class Clip extends Asset {
  readonly kind = 'clip';

  constructor(
    bundle: string,
    path: string,
    readonly data: ClipData,
    /** The assets that its keys name. The clip takes over one reference on each. */
    private readonly used: readonly Asset[] = [],
  ) {
    super(bundle, path);
  }

  /** Seconds that one pass takes at normal speed. */
  get duration(): number {
    const times = this.data.tracks.flatMap(track => track.keys.map(key => key.time));
    return this.data.duration ?? Math.max(0, ...times);
  }

  override dispose(): void {
    super.dispose();
    for (const asset of this.used) asset.decRef();
  }
}

/** A flip-book on the node's sprite: the pictures in their order, so many a second, without end. */
export function flipBook(name: string, pictures: readonly Picture[], perSecond: number): Clip {
  const keys = pictures.map((picture, i) => ({ time: i / perSecond, value: picture.addRef() as never }));
  const tracks = [{ component: 'Sprite', property: 'picture', keys }];
  const clip = new Clip('', name, { duration: pictures.length / perSecond, loop: true, tracks }, pictures);
  clip.onUnused = () => clip.dispose();
  return clip;
}
