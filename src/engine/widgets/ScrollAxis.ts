import type { Node } from '../scene/Node';

/** Beyond its range a gliding content loses this much more speed, as a rate per second. */
const EDGE_FRICTION = 25;
/** How far the content can be pulled beyond its ends, as a part of the window: a wild flick never takes it out of sight. */
const SLACK = 0.3;
/** Slower than this, in units per second, counts as standing. */
const SLOWEST = 20;
/** Seconds over which the finger's speed is averaged: its last moment before it leaves is often a still one. */
const SPEED_MEMORY = 0.06;

/**
 * One direction of a scroll view. The offset says how far the content has moved on from its start, which is the left or
 * the upper edge. The content may have any anchor.
 */
export class ScrollAxis {
  enabled = false;
  /** Units of offset per second. */
  speed = 0;
  /** Where a scroll by code began, and where it goes. */
  from = 0;
  to = 0;

  private content: Node | null = null;
  private window: Node | null = null;
  private dragged = 0;
  private seenOffset = 0;
  private seenPosition = 0;

  constructor(private readonly direction: 'x' | 'y') {}

  bind(content: Node, window: Node): void {
    this.content = content;
    this.window = window;
    this.remember();
  }

  get offset(): number {
    return this.direction === 'x' ? this.startPosition - this.position : this.position - this.startPosition;
  }

  set offset(value: number) {
    if (!this.content) return;
    this.content[this.direction] = this.startPosition + (this.direction === 'x' ? -value : value);
  }

  /** The largest offset that leaves no gap behind the content's end. */
  get max(): number {
    if (!this.content || !this.window) return 0;
    const free =
      this.direction === 'x'
        ? this.content.width * this.content.scaleX - this.window.width
        : this.content.height * this.content.scaleY - this.window.height;
    return Math.max(0, free) || 0;
  }

  clamp(offset: number): number {
    return Math.min(Math.max(offset, 0), this.max) || 0;
  }

  get isInRange(): boolean {
    // Rounding errors of a placed content must not start a correction.
    return Math.abs(this.offset - this.clamp(this.offset)) < 0.01;
  }

  moveIntoRange(): void {
    if (!this.isInRange) this.offset = this.clamp(this.offset);
  }

  get hasMoved(): boolean {
    return !Object.is(this.position, this.seenPosition);
  }

  remember(): void {
    this.seenPosition = this.position;
    this.seenOffset = this.offset;
  }

  /**
   * After a change of size: the list stays as the player saw it. A place that code has just written is kept, and so is
   * that of a content which hangs by its end, because it grows at its start.
   */
  keepOffset(resized: Node): void {
    if (this.hasMoved) return;
    const hangsByEnd =
      this.content && (this.direction === 'x' ? this.content.anchorX === 1 : this.content.anchorY === 0);
    if (resized === this.content && hangsByEnd) return;
    this.offset = this.seenOffset;
  }

  /** Follows the finger, reluctantly beyond the range. */
  drag(distance: number, elastic: boolean): void {
    const change = this.direction === 'x' ? -distance : distance;
    const before = this.offset;
    this.pull(before + (this.isInRange ? change : change / 2));
    if (!elastic) this.moveIntoRange();
    this.dragged += this.offset - before;
  }

  /** Works out the finger's speed once a frame. */
  measure(seconds: number): void {
    if (seconds <= 0) return;
    const now = this.dragged / seconds;
    this.speed = this.speed ? now + (this.speed - now) * Math.exp(-seconds / SPEED_MEMORY) : now;
    this.dragged = 0;
  }

  /** After the last movement of a finger that was lifted before the frame was over. */
  measureRest(): void {
    if (this.dragged) this.measure(1 / 60);
  }

  /** Moves on with falling speed. False when it stands. */
  glide(seconds: number, friction: number, elastic: boolean): boolean {
    if (!this.enabled || Math.abs(this.speed) < SLOWEST) return false;
    if (!this.pull(this.offset + this.speed * seconds)) this.speed = 0;
    if (this.isInRange) this.speed *= Math.exp(-friction * seconds);
    else if (elastic) this.speed *= Math.exp(-(friction + EDGE_FRICTION) * seconds);
    else {
      this.moveIntoRange();
      this.speed = 0;
    }
    return true;
  }

  /** False when that is too far. */
  private pull(to: number): boolean {
    const slack = SLACK * ((this.direction === 'x' ? this.window?.width : this.window?.height) ?? 0);
    const reached = Math.min(Math.max(to, -slack), this.max + slack);
    this.offset = reached;
    return reached === to;
  }

  /** The content's coordinate at offset 0. */
  private get startPosition(): number {
    const { content, window } = this;
    if (!content || !window) return 0;
    if (this.direction === 'x') return content.anchorX * content.width * content.scaleX - window.anchorX * window.width;
    return (1 - window.anchorY) * window.height - (1 - content.anchorY) * content.height * content.scaleY;
  }

  private get position(): number {
    return this.content?.[this.direction] ?? 0;
  }
}
