import type { Picture } from '../../assets/Picture';
import type { NodeView } from '../../draw/batch/NodeView';
import { watchTexture } from '../../draw/sprite/textures';
import type { Matrix } from '../../pixi';
import { Pose, valueAt } from './Pose';
import type { SkeletonAsset } from './SkeletonAsset';
import { SlotPart } from './SlotPart';

/** One dressed figure made from a skeleton's data. */
export class Figure {
  private readonly pose: Pose;
  private readonly parts: SlotPart[];
  private skin: string | null = null;
  private paths: (string | undefined)[] = [];
  private readonly replaced = new Map<string, Picture>();
  private readonly bonePlaces = new Map<string, number>();
  /** What the pose stands at. */
  private taken?: { clip: unknown; frame: number };

  constructor(
    readonly asset: SkeletonAsset,
    view: NodeView,
    /** Called when a picture has arrived. */
    private readonly changed: () => void,
  ) {
    this.pose = new Pose(asset.data);
    this.parts = asset.data.slots.map(slot => new SlotPart(view, slot));
  }

  wear(skin: string): void {
    void this.asset.putOn(skin).then(this.changed);
    this.undress();
    this.skin = skin;
    this.paths = this.asset.picturePaths(skin);
  }

  /** To be called at its end, too. */
  undress(): void {
    if (this.skin !== null) this.asset.takeOff(this.skin);
    this.skin = null;
  }

  /** Null puts the slot's own picture back. */
  replace(slot: string, picture: Picture | null): void {
    if (picture) this.replaced.set(slot, picture);
    else this.replaced.delete(slot);
  }

  take(animation: string | undefined, seconds: number): void {
    const clip = animation === undefined ? undefined : this.asset.clip(animation);
    const frame = seconds * this.asset.data.rate;
    if (this.taken && this.taken.clip === clip && this.taken.frame === frame) return;
    this.taken = { clip, frame };
    this.pose.take(clip, frame);
    for (let i = 0; i < this.parts.length; i++) {
      const part = this.parts[i]!;
      part.follow(this.pose.bones[part.slot.bone]!);
      part.fade = valueAt(clip?.fades?.[i], frame, 1);
    }
  }

  /** The slots that have something to show, from the back to the front. */
  shown(animation: string | undefined): SlotPart[] {
    const extras = animation === undefined ? undefined : this.asset.clip(animation)?.shows;
    return this.parts.filter((part, i) => {
      if (part.slot.extra && !extras?.includes(i)) return false;
      const picture = this.replaced.get(part.slot.name) ?? this.ownPicture(part, i);
      if (!picture?.isValid) return false;
      watchTexture(picture.texture);
      part.texture = picture.texture;
      return true;
    });
  }

  /** What the skin gives the slot; until it has arrived, what the slot has without one. */
  private ownPicture(part: SlotPart, at: number): Picture | undefined {
    const worn = this.paths[at];
    return this.asset.picture(worn ?? '') ?? this.asset.picture(part.slot.picture ?? '');
  }

  /** The place of a bone, given by its path or its name alone. */
  bone(path: string): Matrix | undefined {
    if (!this.bonePlaces.has(path))
      this.bonePlaces.set(
        path,
        this.asset.bonePaths.findIndex(known => known === path || known.endsWith(`/${path}`)),
      );
    return this.pose.bones[this.bonePlaces.get(path)!];
  }
}
