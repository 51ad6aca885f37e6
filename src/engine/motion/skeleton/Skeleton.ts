import type { Picture } from '../../assets/Picture';
import { TintedDrawing } from '../../draw/TintedDrawing';
import type { Node } from '../../scene/Node';
import { registerComponent } from '../../scene/registry';
import { Glimpses } from '../Glimpses';
import { PlayingSet } from '../PlayingSet';
import { AnimationTrack } from './AnimationTrack';
import { Figure } from './Figure';
import { placeOnBone } from './placeOnBone';
import type { SkeletonAsset } from './SkeletonAsset';

const playing = new PlayingSet<Skeleton>('skeleton');

/** Seconds that an animation takes where there is no skeleton to show it. */
const LENGTH_WITHOUT_FIGURE = 1;

/** Shows a jointed figure that can be dressed and plays its animations, one at a time. */
export class Skeleton extends TintedDrawing {
  /** Time runs this many times as fast. */
  speed = 1;
  paused = false;
  /**
   * Called at the end of each pass, always later than the call of `play`. It comes also for animations that the figure
   * doesn't have and on nodes that are not shown: others wait for it.
   */
  onComplete: ((animation: string) => void) | null = null;

  private figure: Figure | null = null;
  private readonly track = new AnimationTrack();
  private readonly followers = new Map<Node, string>();
  private readonly glimpses = new Glimpses();
  private _skin = '';
  private _loop = true;

  get skeleton(): SkeletonAsset | null {
    return this.figure?.asset ?? null;
  }

  /** May be set and cleared at any time. The animation begins anew on the new figure, which wears its own pictures. */
  set skeleton(asset: SkeletonAsset | null) {
    if (asset === this.skeleton) return;
    const figure: Figure | null = asset && new Figure(asset, this.node.view, () => this.invalidate());
    this.figure?.undress();
    this.figure = figure;
    figure?.wear(this._skin);
    this.track.time = 0;
    this.invalidate();
  }

  get skin(): string {
    return this._skin;
  }

  /** Slots that the skin doesn't name, and all of them for an unknown skin, show their own pictures. */
  set skin(name: string) {
    this._skin = name;
    this.figure?.wear(name);
    this.invalidate();
  }

  /** The names of all animations of the figure, in order. */
  get animations(): string[] {
    return this.skeleton?.animations ?? [];
  }

  get animation(): string {
    return this.track.current?.name ?? '';
  }

  /** As `play`, but it waits for the node to be shown for the first time. */
  set animation(name: string) {
    this.track.play(name, this._loop);
    this.invalidate();
  }

  get loop(): boolean {
    return this._loop;
  }

  set loop(value: boolean) {
    this._loop = value;
    if (this.track.current) this.track.current.loop = value;
  }

  /** Plays from the start. One that doesn't loop holds its last pose. */
  play(name: string, loop = false): void {
    this._loop = loop;
    this.track.play(name, loop);
    this.run();
  }

  /** Plays when the pass that is under way is over. */
  queue(name: string, loop = false): void {
    this.track.queue(name, loop);
    this.run();
  }

  /** Stops what it plays and stays in its pose. */
  clear(): void {
    this.track.stop();
  }

  /** Shows another picture in a slot, as long as the skeleton stays; null puts its own one back. Unknown slots do nothing. */
  setSlotPicture(slot: string, picture: Picture | null): void {
    this.figure?.replace(slot, picture);
    this.invalidate();
  }

  /** Lets a node keep to the place and the angle of a bone, given by its path or its name. */
  follow(bone: string, node: Node): void {
    this.followers.set(node, bone);
    this.run();
  }

  unfollow(node: Node): void {
    this.followers.delete(node);
  }

  override onLoad(): void {
    this.run();
  }

  override onDestroy(): void {
    super.onDestroy();
    playing.remove(this);
    this.skeleton = null;
  }

  /** For the frame loop only. */
  advance(dt: number): void {
    if (!this.enabled) return;
    if (!this.paused) this.moveOn(dt * this.speed);
    if (this.followers.size && this.node.activeInHierarchy) this.leadFollowers();
  }

  protected redraw(): void {
    const { figure } = this;
    const animation = this.track.current?.name;
    figure?.take(animation, this.track.time);
    this.parts = figure?.shown(animation) ?? [];
    for (const part of this.parts) part.setColor(this.color, this.alpha);
  }

  private run(): void {
    if (this.isValid) playing.add(this);
    this.invalidate();
  }

  private moveOn(seconds: number): void {
    const clip = this.skeleton?.clip(this.animation);
    const length = clip ? clip.frames / this.skeleton!.data.rate : LENGTH_WITHOUT_FIGURE;
    const { ended, moved } = this.track.advance(seconds, length);
    if (moved && (!this.loop || this.glimpses.isDue(this.node))) this.invalidate();
    if (ended !== null) this.onComplete?.(ended);
  }

  private leadFollowers(): void {
    const { figure } = this;
    if (!figure) return;
    figure.take(this.track.current?.name, this.track.time);
    for (const [node, path] of this.followers) {
      const bone = figure.bone(path);
      if (!node.isValid) this.followers.delete(node);
      else if (bone) placeOnBone(node, this.node, bone);
    }
  }
}

registerComponent('Skeleton', Skeleton);
