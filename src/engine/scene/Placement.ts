import { NodeView } from '../draw/batch/NodeView';
import { Matrix, type PointData } from '../pixi';
import { Emitter } from './Emitter';
import type { NodeEvents } from './NodeEvents';

const DEGREES = Math.PI / 180;

/** A place as it is read: a copy, which moves nothing when it is changed. */
type Place = Readonly<PointData>;

/**
 * Where a node stands and how much room it takes. Positions are in design units with y upwards, angles in degrees
 * counter-clockwise. A node stands where its anchor is, and its children are placed relative to that point, so that a
 * change of size or anchor moves no child.
 */
export abstract class Placement extends Emitter<NodeEvents> {
  /** The library's object that carries this node's transform, opacity and visibility. Only drawing components touch it. */
  readonly view = new NodeView();
  /** Bit mask of the cameras that see it. What counts is the layer of a world, a child of the scene's root. */
  layer = 1;
  private _width = 0;
  private _height = 0;
  private _anchorX = 0.5;
  private _anchorY = 0.5;
  private _opacity = 255;

  abstract get parent(): Placement | null;

  /** Size, anchor or place among the siblings have changed: layouts arrange anew. */
  protected abstract tellParent(): void;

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

  get position(): Place {
    return { x: this.view.x, y: this.view.y };
  }

  set position(value: Place) {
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

  /** 0, 0 is the lower left corner of the node's area and 1, 1 the upper right one. */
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

  get worldPosition(): Place {
    return this.toWorld({ x: 0, y: 0 });
  }

  /** The node stays where it is while a parent is scaled to nothing. */
  set worldPosition(value: Place) {
    const place = this.parent ? this.parent.toLocal(value) : value;
    if (Number.isFinite(place.x + place.y)) this.position = place;
  }

  toWorld(local: Place): PointData {
    return this.worldMatrix().apply(local, { x: 0, y: 0 });
  }

  /** The point as seen from this node's anchor. */
  toLocal(world: Place): PointData {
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
  contains(world: Place): boolean {
    const point = this.toLocal(world);
    const x = point.x + this._anchorX * this._width;
    const y = point.y + this._anchorY * this._height;
    return x >= 0 && y >= 0 && x <= this._width && y <= this._height;
  }

  /** From this node's space to the world's. Worked out on each call: right at any moment of the frame. */
  worldMatrix(): Matrix {
    const matrix = new Matrix();
    for (let at: Placement | null = this; at; at = at.parent) {
      at.view.updateLocalTransform();
      matrix.prepend(at.view.localTransform);
    }
    return matrix;
  }

  /** A mirrored place is told by a negative `scaleX`, as figures that turn around expect it. */
  protected setWorldMatrix(world: Matrix): void {
    const { a, b, c, d, tx, ty } = this.parent ? world.prepend(this.parent.worldMatrix().invert()) : world;
    if (!Number.isFinite(a + b + c + d + tx + ty)) return;
    const side = a * d < b * c ? -1 : 1;
    this.setPosition(tx, ty);
    this.setScale(side * Math.hypot(a, b), Math.hypot(c, d));
    this.view.rotation = Math.atan2(side * b, side * a);
  }
}
