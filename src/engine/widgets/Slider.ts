/*
 * Turns the place of a finger on a node into a progress from 0 to 1 and moves a handle to match.
 * Touches run through `follow`, which sets `progress` and then tells listeners if the value has
 * changed. Code that sets `progress` takes the same way to the handle but fires nothing. The
 * handle's place is derived from the progress and from the node's size and anchor, so it is worked
 * out again whenever one of them changes.
 */
import type { TouchEvent } from '../input/TouchEvent';
import { touches } from '../input/TouchHub';
import { pointOn } from '../input/touchTargets';
import { Component } from '../scene/Component';
import { Emitter } from '../scene/Emitter';
import type { Node } from '../scene/Node';
import { registerComponent } from '../scene/registry';

/** A handle that the player draws along the node: to the right, or upwards. */
export class Slider extends Component {
  /** The player has moved it. Setting `progress` in code fires nothing. */
  readonly events = new Emitter<{ slide: [progress: number] }>();

  private _progress = 0;
  private _direction: 'horizontal' | 'vertical' = 'horizontal';
  private _handle: Node | null = null;

  /** 0 to 1. */
  get progress(): number {
    return this._progress;
  }

  set progress(value: number) {
    // `value || 0` turns NaN into 0; `Math.min` and `Math.max` would let it through to the
    // handle's place.
    this._progress = Math.max(0, Math.min(1, value || 0));
    this.placeHandle();
  }

  get direction(): 'horizontal' | 'vertical' {
    return this._direction;
  }

  set direction(value: 'horizontal' | 'vertical') {
    this._direction = value;
    this.placeHandle();
  }

  /** A child of the slider's node. */
  get handle(): Node | null {
    return this._handle;
  }

  set handle(value: Node | null) {
    this._handle = value;
    this.placeHandle();
  }

  override onLoad(): void {
    // These two stay on while the slider is disabled, unlike the touch listeners, so the handle
    // keeps its place through a change of size.
    this.node.on('sizeChanged', this.placeHandle, this);
    this.node.on('anchorChanged', this.placeHandle, this);
    this.placeHandle();
  }

  override onEnable(): void {
    this.node.on('touchStart', this.onStart, this);
    this.node.on('touchMove', this.follow, this);
  }

  override onDisable(): void {
    this.node.off('touchStart', undefined, this);
    this.node.off('touchMove', undefined, this);
  }

  private onStart(touch: TouchEvent): void {
    // A list around the slider must not scroll with it.
    if (touches.takeOver(this.node)) this.follow(touch);
  }

  /**
   * The point counts from the node's anchor, so adding the anchor makes it count from the left or
   * lower edge. With a width of 400 and an anchor of 0.5, x = -100 gives -0.25 + 0.5 = 0.25.
   */
  private follow(touch: TouchEvent): void {
    const { node } = this;
    const point = pointOn(node, touch.point);
    if (!point) return;
    const before = this._progress;
    const along =
      this._direction === 'horizontal' ? point.x / node.width + node.anchorX : point.y / node.height + node.anchorY;
    this.progress = along;
    // Compares the values after clamping: a finger that wanders on beyond the end fires no further
    // events.
    if (this._progress !== before) this.events.emit('slide', this._progress);
  }

  /**
   * The reverse of `follow`: 0.25 at a width of 400 and an anchor of 0.5 gives x = -100. Only the
   * coordinate along the direction is written.
   */
  private placeHandle(): void {
    if (!this._handle) return;
    const { width, height, anchorX, anchorY } = this.node;
    if (this._direction === 'horizontal') this._handle.x = (this._progress - anchorX) * width;
    else this._handle.y = (this._progress - anchorY) * height;
  }
}

registerComponent('Slider', Slider);
