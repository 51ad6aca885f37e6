import type { TouchEvent } from '../input/TouchEvent';
import { touches } from '../input/TouchHub';
import { pointOn } from '../input/touchTargets';
import type { PointData } from '../pixi';
import { Component } from '../scene/Component';
import { Emitter } from '../scene/Emitter';
import type { Node } from '../scene/Node';
import { registerComponent } from '../scene/registry';
import { Layout } from './Layout';
import { ScrollAxis } from './ScrollAxis';

/** A finger that moves less than this, in design units, still taps. */
const SLOP = 10;

/**
 * A window (`view`) through which a larger node (`view/content`) is seen and moved. Offsets count from the upper left
 * corner; a direction that doesn't scroll keeps its place, whatever it is told.
 */
export class ScrollView extends Component {
  inertia = true;
  /** 0: glides on for ever; 1: stops at once. */
  brake = 0.75;
  elastic = true;
  /** Seconds in which it springs back. */
  bounceTime = 0.23;
  /** `scrolling` comes with every change of the content's place, whoever made it. */
  readonly events = new Emitter<{ scrolling: [] }>();

  private readonly x = new ScrollAxis('x');
  private readonly y = new ScrollAxis('y');
  private readonly axes = [this.x, this.y];
  private motion: 'none' | 'drag' | 'glide' | 'travel' = 'none';
  private travelTime = 0;
  private travelled = 0;
  private _content: Node | null = null;
  private window: Node | null = null;
  /** Where the finger was last, as seen from the window. */
  private grip: PointData | null = null;

  constructor() {
    super();
    this.y.enabled = true;
  }

  get horizontal(): boolean {
    return this.x.enabled;
  }

  set horizontal(value: boolean) {
    this.x.enabled = value;
  }

  get vertical(): boolean {
    return this.y.enabled;
  }

  set vertical(value: boolean) {
    this.y.enabled = value;
  }

  /** The moving node. Its parent is the window. */
  get content(): Node | null {
    if (!this._content?.isValid) this.content = this.node.find('view/content') ?? null;
    return this._content;
  }

  set content(value: Node | null) {
    if (value === this._content) return;
    this.unbind();
    const window = value?.parent ?? null;
    this._content = value;
    this.window = window;
    if (!value || !window) return;
    for (const axis of this.axes) axis.bind(value, window);
    for (const node of [value, window]) {
      node.on('sizeChanged', () => this.onResized(node), this.axes);
      node.on('anchorChanged', () => this.onResized(node), this.axes);
    }
  }

  /** How far the content has moved on from its upper left corner. */
  get offset(): PointData {
    return this.content ? { x: this.x.offset, y: this.y.offset } : { x: 0, y: 0 };
  }

  get maxOffset(): PointData {
    return this.content ? { x: this.x.max, y: this.y.max } : { x: 0, y: 0 };
  }

  /** Goes there in so many seconds; at once, and before the call returns, without them. */
  scrollToOffset(x: number, y: number, seconds = 0): void {
    if (!this.content) return;
    this.stop();
    // Rows that were added in this frame count.
    for (const layout of this.content.getAll(Layout)) layout.apply();
    const goals = [x, y];
    for (const [i, axis] of this.axes.entries()) {
      axis.from = axis.offset;
      axis.to = Number.isFinite(goals[i]) ? goals[i]! : axis.from;
    }
    this.travel(seconds);
  }

  scrollToTop(seconds = 0): void {
    this.scrollToOffset(this.offset.x, 0, seconds);
  }

  scrollToBottom(seconds = 0): void {
    this.scrollToOffset(this.offset.x, Number.MAX_VALUE, seconds);
  }

  scrollToLeft(seconds = 0): void {
    this.scrollToOffset(0, this.offset.y, seconds);
  }

  scrollToRight(seconds = 0): void {
    this.scrollToOffset(Number.MAX_VALUE, this.offset.y, seconds);
  }

  /** Ends every movement but that of the finger. */
  stop(): void {
    if (this.motion !== 'drag') this.motion = 'none';
    for (const axis of this.axes) axis.speed = 0;
  }

  override onLoad(): void {
    if (this.content) this.settle();
  }

  override onEnable(): void {
    this.node.on('touchStart', this.onTouchStart, this);
    this.node.on('touchMove', this.onTouchMove, this);
    this.node.on('touchEnd', this.onTouchOver, this);
    this.node.on('touchCancel', this.onTouchOver, this);
  }

  override onDisable(): void {
    for (const event of ['touchStart', 'touchMove', 'touchEnd', 'touchCancel'] as const)
      this.node.off(event, undefined, this);
    this.grip = null;
    if (this.motion === 'drag') this.motion = 'none';
  }

  override onDestroy(): void {
    this.unbind();
    this.events.offAll();
  }

  override update(dt: number): void {
    if (this.motion === 'none') return;
    if (this.motion === 'drag') for (const axis of this.axes) axis.measure(dt);
    else if (this.motion === 'glide') this.glideOn(dt);
    else this.travelOn(dt);
    this.announce();
  }

  /** Finds out when somebody else has moved the content. */
  override lateUpdate(): void {
    if (!this.content || !this.axes.some(axis => axis.hasMoved)) return;
    this.settle();
  }

  /** The window may be this component's own node, so the listeners for sizes have an owner of their own. */
  private unbind(): void {
    this._content?.offOwner(this.axes);
    this.window?.offOwner(this.axes);
  }

  private onTouchStart(touch: TouchEvent): void {
    this.grip = this.content && this.window ? pointOn(this.window, touch.point) : null;
    this.stop();
  }

  private onTouchMove(touch: TouchEvent): void {
    if (!this.grip || !this.content) return;
    if (this.motion !== 'drag' && !this.beginDrag(touch)) return;
    const point = this.window && pointOn(this.window, touch.point);
    if (!point) return;
    if (this.x.enabled) this.x.drag(point.x - this.grip.x, this.elastic);
    if (this.y.enabled) this.y.drag(point.y - this.grip.y, this.elastic);
    this.grip = point;
    this.announce();
  }

  private onTouchOver(): void {
    if (!this.grip) return;
    this.grip = null;
    if (this.motion === 'drag') for (const axis of this.axes) axis.measureRest();
    const glides = this.motion === 'drag' && this.inertia && this.brake < 1;
    this.motion = 'glide';
    if (!glides) this.springBack();
  }

  private beginDrag(touch: TouchEvent): boolean {
    const x = Math.abs(touch.point.x - touch.startPoint.x);
    const y = Math.abs(touch.point.y - touch.startPoint.y);
    const along = Math.max(this.x.enabled ? x : 0, this.y.enabled ? y : 0);
    if (along < SLOP) return false;
    // A list in a list leaves movements across its own direction to the outer one.
    if (along < Math.max(x, y) && this.isInsideCrossingView()) return false;
    if (!touches.takeOver(this.node)) return false;
    this.motion = 'drag';
    return true;
  }

  private isInsideCrossingView(): boolean {
    for (let at = this.node.parent; at; at = at.parent) {
      const outer = at.get(ScrollView);
      if (outer?.enabled && (this.x.enabled ? outer.vertical : outer.horizontal)) return true;
    }
    return false;
  }

  private glideOn(dt: number): void {
    const friction = this.brake / (1 - this.brake);
    const moving = this.axes.map(axis => axis.glide(dt, friction, this.elastic));
    if (!moving.includes(true)) this.springBack();
  }

  private springBack(): void {
    this.motion = 'none';
    if (this.axes.every(axis => !axis.enabled || axis.isInRange)) return;
    for (const axis of this.axes) {
      axis.speed = 0;
      axis.from = axis.offset;
      axis.to = axis.from;
    }
    this.travel(this.elastic ? this.bounceTime : 0);
  }

  private travel(seconds: number): void {
    this.motion = 'travel';
    this.travelTime = Math.max(seconds, 0) || 0;
    this.travelled = 0;
    if (!this.travelTime) this.travelOn(0);
    this.announce();
  }

  private travelOn(dt: number): void {
    this.travelled += dt;
    const left = this.travelTime > 0 ? Math.max(0, 1 - this.travelled / this.travelTime) : 0;
    // The goal is measured anew: the content may have grown or shrunk on the way.
    for (const axis of this.axes) {
      const to = axis.clamp(axis.to);
      if (axis.enabled) axis.offset = to + (axis.from - to) * left ** 3;
    }
    if (!left) this.motion = 'none';
  }

  private onResized(node: Node): void {
    for (const axis of this.axes) if (axis.enabled) axis.keepOffset(node);
    this.settle();
  }

  /** Leaves no gap where nothing is moving, and tells of what has moved. */
  private settle(): void {
    if (this.motion === 'none' && !this.grip) for (const axis of this.axes) if (axis.enabled) axis.moveIntoRange();
    this.announce();
  }

  private announce(): void {
    if (!this.axes.some(axis => axis.hasMoved)) return;
    for (const axis of this.axes) axis.remember();
    this.events.emit('scrolling');
  }
}

registerComponent('ScrollView', ScrollView);
