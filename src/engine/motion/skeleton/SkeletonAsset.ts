import { Asset } from '../../assets/Asset';
import type { Picture } from '../../assets/Picture';
import { reportError } from '../../errors';
import type { SkeletonClip, SkeletonData } from '../../prefab/SkeletonData';

/** A loaded skeleton with the pictures of those skins that are worn. */
export class SkeletonAsset extends Asset {
  readonly kind = 'skeleton';
  readonly bonePaths: readonly string[];
  private readonly pictures = new Map<string, Picture>();
  private readonly loading = new Map<string, Promise<void>>();
  /** By the animations' names: figures ask for theirs in every frame. */
  private readonly clips = new Map<string, SkeletonClip | undefined>();
  /** How often each path is worn. */
  private readonly worn = new Map<string, number>();

  constructor(
    bundle: string,
    path: string,
    readonly data: SkeletonData,
    private readonly loadPicture: (path: string) => Promise<Picture>,
  ) {
    super(bundle, path);
    const paths: string[] = [];
    for (const bone of data.bones) paths.push(bone.parent < 0 ? bone.name : `${paths[bone.parent]}/${bone.name}`);
    this.bonePaths = paths;
  }

  /** The animations' names in their order. */
  get animations(): string[] {
    return Object.keys(this.data.animations).filter(name => !name.includes('*'));
  }

  /** What an animation shows: 'idle', or the first one, where the name is unknown. */
  clip(animation: string): SkeletonClip | undefined {
    if (!this.clips.has(animation)) {
      const { animations, clips } = this.data;
      this.clips.set(animation, clips[named(animations, animation)?.value ?? animations.idle ?? 0]);
    }
    return this.clips.get(animation);
  }

  /** The pictures' paths, slot by slot, as worn with a skin. */
  picturePaths(skin: string): (string | undefined)[] {
    const worn = named(this.data.skins, skin);
    return this.data.slots.map(slot => worn?.value[slot.name]?.replace('*', worn.word) ?? slot.picture);
  }

  /** The picture if it has arrived. */
  picture(path: string): Picture | undefined {
    return this.pictures.get(path);
  }

  /** Ends when the skin's pictures are there. Those that can't be had are reported and stay empty. They stay until `takeOff`. */
  async putOn(skin: string): Promise<void> {
    const paths = this.pathsIn(skin);
    for (const path of paths) this.worn.set(path, (this.worn.get(path) ?? 0) + 1);
    await Promise.all(paths.map(path => this.loadOnce(path)));
  }

  /** The pictures go with the last figure that wears them. */
  takeOff(skin: string): void {
    for (const path of this.pathsIn(skin)) {
      const left = this.worn.get(path)! - 1;
      this.worn.set(path, left);
      if (left > 0) continue;
      this.worn.delete(path);
      this.loading.delete(path);
      this.pictures.get(path)?.decRef();
      this.pictures.delete(path);
    }
  }

  override dispose(): void {
    super.dispose();
    for (const picture of this.pictures.values()) picture.decRef();
    this.pictures.clear();
  }

  private pathsIn(skin: string): string[] {
    return [...new Set(this.picturePaths(skin).filter(path => path !== undefined))];
  }

  private loadOnce(path: string): Promise<void> {
    const pending = this.loading.get(path) ?? this.fetch(path);
    this.loading.set(path, pending);
    return pending;
  }

  private async fetch(path: string): Promise<void> {
    try {
      const picture = (await this.loadPicture(path)).addRef();
      // It may have been taken off meanwhile, and even put on again.
      if (this.isValid && this.worn.has(path) && !this.pictures.has(path)) this.pictures.set(path, picture);
      else picture.decRef();
    } catch (error) {
      reportError(`skeleton ${this.bundle}:${this.path} lacks ${path}`, error);
    }
  }
}

/** The entry for a name: its own one, or the first whose '*' can stand for the rest (`word`) of the name. */
function named<T>(entries: Record<string, T>, name: string): { value: T; word: string } | undefined {
  if (Object.hasOwn(entries, name)) return { value: entries[name]!, word: '' };
  for (const [pattern, value] of Object.entries(entries)) {
    const [before, after] = pattern.split('*');
    if (after === undefined || name.length < pattern.length - 1) continue;
    if (name.startsWith(before!) && name.endsWith(after)) {
      return { value, word: name.slice(before!.length, name.length - after.length) };
    }
  }
  return undefined;
}
