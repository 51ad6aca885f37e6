import type { Container } from '../pixi';
import type { Component } from './Component';
import { Placement } from './Placement';
import { type ComponentClass, componentClass } from './registry';

/** A place in the scene with a name, components and children. */
export class Node extends Placement {
  name: string;
  private _data: Record<string, unknown> | null = null;

  private _parent: Node | null = null;
  private readonly _children: Node[] = [];
  private readonly components: Component[] = [];
  private drawings = 0;
  private _active = true;
  private _live = false;
  private ending: 'no' | 'running' | 'done' = 'no';

  constructor(name = '') {
    super();
    this.name = name;
  }

  /** Free fields for whoever owns the node. */
  get data(): Record<string, unknown> {
    this._data ??= {};
    return this._data;
  }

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

  /**
   * Moves the node under another one, as its last child. With `keepWorld` it stays where it is on the screen. Under a
   * destroyed parent it ends, too: late callbacks leave nothing behind.
   */
  setParent(parent: Node | null, options: { keepWorld?: boolean } = {}): void {
    if (parent === this._parent || this.ending !== 'no') return;
    if (parent && parent.ending !== 'no') return this.destroy();
    if (parent === this || parent?.isBelow(this)) throw new Error(`"${this.path}" can't hang below itself.`);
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

  addChild<T extends Node>(child: T): T {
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
      node = node._children.find(child => child.name === part && child.ending === 'no')?.found;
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

  /** Who is found at this place: another node while that one has been lifted away from here. */
  protected get found(): Node {
    return this;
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

  /** Adds a component and applies its settings before any of its hooks runs. On a destroyed node it ends at once. */
  add<T extends Component>(type: new () => T, settings?: Partial<T>): T {
    const component = new type();
    component.attachTo(this);
    if (settings) component.configure(settings);
    this.components.push(component);
    if (this.ending === 'no') component.settleActivity();
    else component.destroy();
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

  protected tellParent(): void {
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
  }
}
