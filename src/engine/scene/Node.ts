import { NodeView } from '../draw/batch/NodeView';
import { type Container, Matrix, type PointData } from '../pixi';
import type { Component } from './Component';
import { Emitter } from './Emitter';
import type { NodeEvents } from './NodeEvents';
import { type ComponentClass, componentClass } from './registry';

const DEGREES = Math.PI / 180;

/**
 * A place in the scene: a name, a transform, components and children. Positions are in design units with y upwards,
 * angles in degrees counter-clockwise. A node stands where its anchor is, and its children are placed relative to that
 * point, so that a change of size or anchor moves no child.
 */
export class Node extends Emitter<NodeEvents> {
  name: string;
  /** The library's object that carries this node's transform, opacity and visibility. Only drawing components touch it. */
  readonly view: NodeView;
  private _data: Record<string, unknown> | null = null;

  private _parent: Node | null = null;
  private readonly _children: Node[] = [];
  private readonly components: Component[] = [];
  private drawings = 0;
  private _active = true;
  private _live = false;
  private _layer = 1;
  private _width = 0;
  private _height = 0;
  private _anchorX = 0.5;
  private _anchorY = 0.5;
  private _opacity = 255;
  private ending: 'no' | 'running' | 'done' = 'no';

  constructor(name = '') {
    super();
    this.name = name;
    this.view = new NodeView();
  }

  /** Free fields for whoever owns the node. */
  get data(): Record<string, unknown> {
    this._data ??= {};
    return this._data;
  }

  // --- Tree ---

  get parent(): Node | null {
    return this._parent;
  }

  set parent(value: Node | null) {
    this.setParent(value);
  }

  get children(): readonly Node[] {
    return this._children;
  }

  /** The place among the siblings. Values out of range are clamped; an unchanged one costs nothing. */
  get siblingIndex(): number {
    return this._parent ? this._parent._children.indexOf(this) : 0;
  }

  set siblingIndex(value: number) {
    const siblings = this._parent?._children;
    if (!siblings || siblings[value] === this) return;
    const to = Math.max(0, Math.min(value, siblings.length - 1));
    const from = siblings.indexOf(this);
    if (from === to) return;
    siblings.splice(from, 1);
    siblings.splice(to, 0, this);
    this._parent!.view.setChildIndex(this.view, this._parent!.drawings + to);
    this.tellParent();
  }

  /** Moves the node under another one, as its last child. With `keepWorld` it stays where it is on the screen. */
  setParent(parent: Node | null, options: { keepWorld?: boolean } = {}): void {
    if (parent === this._parent || this.ending !== 'no') return;
    if (parent && (parent.ending !== 'no' || parent === this || parent.isBelow(this))) return;
    const world = options.keepWorld ? this.worldMatrix() : null;
    this.leaveParent();
    this._parent = parent;
    if (parent) {
      parent._children.push(this);
      parent.view.addChild(this.view);
      parent.emit('childAdded', this);
    }
    if (world) this.setWorldMatrix(world);
    this.refreshActivity();
  }

  addChild(child: Node): Node {
    child.setParent(this);
    return child;
  }

  isBelow(other: Node): boolean {
    for (let node = this._parent; node; node = node._parent) if (node === other) return true;
    return false;
  }

  /** The node at a path such as 'window/content/day7', also below inactive nodes. */
  find(path: string): Node | undefined {
    let node: Node | undefined = this;
    for (const part of path.split('/')) {
      if (part === '') continue;
      node = node._children.find(child => child.name === part && child.ending === 'no');
      if (!node) return undefined;
    }
    return node;
  }

  /** The names from below the scene's root down to this node, as tutorials and tests write them. */
  get path(): string {
    return this._parent && !this._parent.isSceneRoot ? `${this._parent.path}/${this.name}` : this.name;
  }

  /** Visits this node and all below it, parents first. */
  walk(visit: (node: Node) => void): void {
    visit(this);
    for (const child of this._children.slice()) child.walk(visit);
  }

  // --- Activity ---

  get active(): boolean {
    return this._active;
  }

  set active(value: boolean) {
    if (value === this._active || this.ending !== 'no') return;
    this._active = value;
    this.view.visible = value;
    this.refreshActivity();
    this.tellParent();
  }

  /** True while the node is in the scene and neither it nor a parent is switched off. */
  get activeInHierarchy(): boolean {
    return this._live;
  }

  /** False once the node is destroyed. It is still usable in the end hooks of its own components. */
  get isValid(): boolean {
    return this.ending !== 'done';
  }

  /** Whether this is the top of a running scene. */
  protected get isSceneRoot(): boolean {
    return false;
  }

  /** Ends the node with all its components and children before it returns. Ending it twice is harmless. */
  destroy(): void {
    if (this.ending !== 'no') return;
    this.setLive(false);
    this.ending = 'running';
    for (const component of this.components.slice()) component.destroy();
    for (const child of this._children.slice()) child.destroy();
    this.leaveParent();
    this.ending = 'done';
    this.emit('destroyed');
    this.offAll();
    this.view.destroy();
  }

  destroyChildren(): void {
    for (const child of this._children.slice()) child.destroy();
  }

  // --- Components ---

  /** Adds a component and applies its settings before any of its hooks runs. */
  add<T extends Component>(type: new () => T, settings?: Partial<T>): T {
    const component = new type();
    component.attachTo(this);
    if (settings) component.configure(settings);
    this.components.push(component);
    component.settleActivity();
    return component;
  }

  /** The first component of a class, also by a base class, or by registered name. */
  get<T extends Component>(type: ComponentClass<T>): T | undefined;
  get(name: string): Component | undefined;
  get(type: ComponentClass | string): Component | undefined {
    const cls = typeof type === 'string' ? componentClass(type) : type;
    return cls && this.components.find(component => component instanceof cls);
  }

  getOrAdd<T extends Component>(type: new () => T): T {
    return this.get(type) ?? this.add(type);
  }

  getAll<T extends Component>(type: ComponentClass<T>): T[] {
    return this.components.filter((component): component is T => component instanceof type);
  }

  /** Every component of a class on this node and below it, parents first. */
  getAllBelow<T extends Component>(type: ComponentClass<T>): T[] {
    const found: T[] = [];
    this.walk(node => found.push(...node.getAll(type)));
    return found;
  }

  /** For `Component.destroy` only. */
  forget(component: Component): void {
    const at = this.components.indexOf(component);
    if (at >= 0) this.components.splice(at, 1);
  }

  // --- Transform ---

  get x(): number {
    return this.view.x;
  }

  set x(value: number) {
    this.view.x = value;
  }

  get y(): number {
    return this.view.y;
  }

  set y(value: number) {
    this.view.y = value;
  }

  get position(): PointData {
    return { x: this.view.x, y: this.view.y };
  }

  set position(value: PointData) {
    this.view.position.set(value.x, value.y);
  }

  setPosition(x: number, y: number): void {
    this.view.position.set(x, y);
  }

  get angle(): number {
    return this.view.rotation / DEGREES;
  }

  set angle(value: number) {
    this.view.rotation = value * DEGREES;
  }

  get scaleX(): number {
    return this.view.scale.x;
  }

  set scaleX(value: number) {
    this.view.scale.x = value;
  }

  get scaleY(): number {
    return this.view.scale.y;
  }

  set scaleY(value: number) {
    this.view.scale.y = value;
  }

  setScale(x: number, y = x): void {
    this.view.scale.set(x, y);
  }

  get width(): number {
    return this._width;
  }

  set width(value: number) {
    this.setSize(value, this._height);
  }

  get height(): number {
    return this._height;
  }

  set height(value: number) {
    this.setSize(this._width, value);
  }

  setSize(width: number, height: number): void {
    if (width === this._width && height === this._height) return;
    this._width = width;
    this._height = height;
    this.view.nodeResized();
    this.emit('sizeChanged');
    this.tellParent();
  }

  get anchorX(): number {
    return this._anchorX;
  }

  get anchorY(): number {
    return this._anchorY;
  }

  setAnchor(x: number, y: number): void {
    if (x === this._anchorX && y === this._anchorY) return;
    this._anchorX = x;
    this._anchorY = y;
    this.view.nodeResized();
    this.emit('anchorChanged');
    this.tellParent();
  }

  /** From 0 to 255; fades everything below the node too. */
  get opacity(): number {
    return this._opacity;
  }

  set opacity(value: number) {
    this._opacity = Math.max(0, Math.min(255, value));
    this.view.alpha = this._opacity / 255;
  }

  /** Bit mask of the worlds this node belongs to: a camera draws the layers of its own mask. */
  get layer(): number {
    return this._layer;
  }

  set layer(value: number) {
    if (value === this._layer) return;
    this._layer = value;
    this.emit('layerChanged');
  }

  get worldPosition(): PointData {
    return this.toWorld({ x: 0, y: 0 });
  }

  set worldPosition(value: PointData) {
    this.position = this._parent ? this._parent.toLocal(value) : value;
  }

  toWorld(local: PointData): PointData {
    return this.worldMatrix().apply(local, { x: 0, y: 0 });
  }

  /** The point as seen from this node's anchor. */
  toLocal(world: PointData): PointData {
    return this.worldMatrix().applyInverse(world, { x: 0, y: 0 });
  }

  /** The upright rectangle around the node's own area, in world units. */
  worldBounds(): { x: number; y: number; width: number; height: number } {
    const left = -this._anchorX * this._width;
    const bottom = -this._anchorY * this._height;
    const matrix = this.worldMatrix();
    const corners = [
      [left, bottom],
      [left + this._width, bottom],
      [left, bottom + this._height],
      [left + this._width, bottom + this._height],
    ].map(([x, y]) => matrix.apply({ x: x!, y: y! }, { x: 0, y: 0 }));
    const xs = corners.map(corner => corner.x);
    const ys = corners.map(corner => corner.y);
    const x = Math.min(...xs);
    const y = Math.min(...ys);
    return { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
  }

  /** Whether a point in world units lies in the node's own area. */
  contains(world: PointData): boolean {
    const point = this.toLocal(world);
    const x = point.x + this._anchorX * this._width;
    const y = point.y + this._anchorY * this._height;
    return x >= 0 && y >= 0 && x <= this._width && y <= this._height;
  }

  /** From this node's space to the world's. Worked out on each call: right at any moment of the frame. */
  worldMatrix(): Matrix {
    const matrix = new Matrix();
    for (let node: Node | null = this; node; node = node._parent) {
      node.view.updateLocalTransform();
      matrix.prepend(node.view.localTransform);
    }
    return matrix;
  }

  // --- Drawing ---

  /** Puts a container of the drawing library under the node's children. Sprites and labels need none. */
  attachDrawing(drawing: Container): void {
    this.view.addChildAt(drawing, this.drawings);
    this.drawings++;
  }

  detachDrawing(drawing: Container): void {
    if (drawing.parent !== this.view) return;
    this.view.removeChild(drawing);
    this.drawings--;
  }

  private setWorldMatrix(world: Matrix): void {
    const local = this._parent ? world.prepend(this._parent.worldMatrix().invert()) : world;
    this.view.setFromMatrix(local);
  }

  /** Layouts arrange anew when a child takes more or less room. */
  private tellParent(): void {
    this._parent?.emit('childChanged', this);
  }

  private leaveParent(): void {
    const parent = this._parent;
    if (!parent) return;
    this._parent = null;
    parent._children.splice(parent._children.indexOf(this), 1);
    parent.view.removeChild(this.view);
    parent.emit('childRemoved', this);
  }

  /** For the scene's root and for changes of activity or place: starts and stops what stands below. */
  protected refreshActivity(): void {
    this.setLive(this._active && (this.isSceneRoot || !!this._parent?._live));
  }

  private setLive(live: boolean): void {
    if (live === this._live) return;
    this._live = live;
    // A hook may switch this node again; the later change then has the last word.
    for (const component of this.components.slice()) if (this._live === live) component.settleActivity();
    for (const child of this._children.slice()) if (this._live === live) child.refreshActivity();
    if (this._live === live) this.emit('activityChanged', live);
  }
}
