import { Matrix } from '../../pixi';
import type { BoneMoves, SkeletonClip, SkeletonData } from '../../prefab/SkeletonData';

const DEGREES = Math.PI / 180;

/** Where every bone stands at a moment of a clip, seen from the skeleton's node. */
export class Pose {
  readonly bones: readonly Matrix[];
  private readonly local = new Matrix();

  constructor(private readonly data: SkeletonData) {
    this.bones = data.bones.map(() => new Matrix());
  }

  /** `frame` may lie between two frames. Without a clip the figure stands as it was built. */
  take(clip: SkeletonClip | undefined, frame: number): void {
    for (let i = 0; i < this.bones.length; i++) {
      const bone = this.data.bones[i]!;
      const moves = clip?.bones[i];
      const matrix = this.bones[i]!;
      this.placeLocal(bone.x, bone.y, bone.angle ?? 0, moves, frame);
      matrix.copyFrom(this.local);
      if (bone.parent >= 0) matrix.prepend(this.bones[bone.parent]!);
    }
  }

  private placeLocal(x: number, y: number, angle: number, moves: BoneMoves | undefined, frame: number): void {
    const turn = (angle + valueAt(moves?.angle, frame, 0)) * DEGREES;
    const scaleX = scaleAt(moves?.scaleX, frame);
    const scaleY = scaleAt(moves?.scaleY, frame);
    const cos = Math.cos(turn);
    const sin = Math.sin(turn);
    const left = x + valueAt(moves?.x, frame, 0);
    const top = y + valueAt(moves?.y, frame, 0);
    this.local.set(cos * scaleX, sin * scaleX, -sin * scaleY, cos * scaleY, left, top);
  }
}

/** Who turns round does so at once: halfway he would be as thin as paper. */
function scaleAt(values: number[] | undefined, frame: number): number {
  const at = Math.floor(frame);
  return valueAt(values, values && values[at]! * values[at + 1]! < 0 ? at : frame, 1);
}

/** What a row of a clip says at a frame, which may lie between two. */
export function valueAt(values: number[] | undefined, frame: number, standing: number): number {
  if (!values) return standing;
  const at = Math.min(Math.floor(frame), values.length - 1);
  const value = values[at]!;
  const next = values[at + 1];
  return next === undefined ? value : value + (next - value) * (frame - at);
}
