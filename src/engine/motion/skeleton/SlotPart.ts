/*
 * Draws a slot's picture where its bone stands, in three stages: slot on bone, bone in figure,
 * figure in world. `follow` and `fade` must be set for the current frame before `setColor` and the
 * drawing, since the fade enters only when the colour is set.
 */
import type { NodeView } from '../../draw/batch/NodeView';
import { QuadPart } from '../../draw/batch/QuadPart';
import { multiplied } from '../../draw/color';
import { Matrix, Texture } from '../../pixi';
import type { SlotData } from '../../prefab/SkeletonData';

const DEGREES = Math.PI / 180;

/** The picture of one slot, carried by its bone. */
export class SlotPart extends QuadPart {
  /** How much of it the clip lets be seen, from 0 to 1. */
  fade = 1;
  private readonly onBone = new Matrix();
  private readonly place = new Matrix();
  private readonly inWorld = new Matrix();

  constructor(
    view: NodeView,
    readonly slot: SlotData,
  ) {
    super(view, Texture.EMPTY);
    const { x, y, width, height, angle = 0 } = slot;
    // Centred on the origin, so that the slot turns about its own middle.
    this.setRect(-width / 2, -height / 2, width, height);
    // Turning comes before moving; the other way round, the angle would also swing x and y about
    // the bone.
    this.onBone.rotate(angle * DEGREES).translate(x, y);
  }

  follow(bone: Matrix): void {
    // `append` changes its matrix in place, so it works on a copy and the pose's bone stays as it
    // is.
    this.place.copyFrom(bone).append(this.onBone);
  }

  override setColor(rgb: number, alpha: number): void {
    const { tint } = this.slot;
    super.setColor(tint === undefined ? rgb : multiplied(rgb, tint), alpha * this.fade);
  }

  /**
   * Each read overwrites and returns the same matrix; copy it to keep it.
   */
  override get transform(): Matrix {
    return this.inWorld.copyFrom(super.transform).append(this.place);
  }
}
