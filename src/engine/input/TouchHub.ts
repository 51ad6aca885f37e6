import type { PointData } from '../pixi';
import { director } from '../scene/Director';
import { Emitter } from '../scene/Emitter';
import type { Node } from '../scene/Node';
import { areTouchesPaused } from './pausedTouches';
import type { SecondTap } from './SecondTap';
import { TouchEvent, type TouchKind } from './TouchEvent';
import { touchTargets } from './touchTargets';

/** The nodes that heard one touch start: the one under the finger, then its parents. */
type Chain = readonly Node[];

/** A finger that has moved so far may be about to drag something. */
const SLOP = 10;
/** One that has moved so far has tapped nothing. */
const SWIPE = 80;

type HubEvents = Record<TouchKind, [touch: TouchEvent]>;

/**
 * Brings the touches of the one finger to the nodes. The hub's own listeners hear each moment before any node does, and
 * swallow nothing. Whoever heard a touch start hears exactly one end of it: `touchEnd`, or `touchCancel` when something
 * else has taken the touch, the node was switched off, or a listener kept the end to itself.
 */
export class TouchHub extends Emitter<HubEvents> {
  private queue: { kind: TouchKind; point: PointData }[] = [];
  /** From the topmost down: more than one where a touch was let through. */
  private chains: Chain[] = [];
  /** Those who have heard the start and no end yet. */
  private readonly hearing = new Set<Node>();
  private start: PointData = { x: 0, y: 0 };
  private last: PointData = { x: 0, y: 0 };
  private down = false;
  private _owner: Node | null = null;
  /** The game's guard against taps that come too soon. */
  secondTap?: SecondTap;
  /** The running touch came too soon to be a tap: nodes hear of it only if the finger moves. */
  private isNoTap = false;

  /** The node that has taken the running touch over for a drag. */
  get owner(): Node | null {
    return this._owner;
  }

  get isDown(): boolean {
    return this.down;
  }

  /** Where the finger last came down. */
  get startPoint(): PointData {
    return this.start;
  }

  /** The nodes that the running touch was given to, from the topmost down; their parents hear of it too. */
  get takers(): Node[] {
    return this.openChains().map(chain => chain[0]!);
  }

  /** Points are in design units from the lower left corner of the screen. Everything arrives in the next input phase. */
  press(point: PointData): void {
    this.push('touchStart', point);
  }

  move(point: PointData): void {
    const newest = this.queue.at(-1);
    if (newest?.kind === 'touchMove') newest.point = point;
    else this.push('touchMove', point);
  }

  release(point: PointData): void {
    this.push('touchEnd', point);
  }

  cancel(): void {
    this.push('touchCancel', this.queue.at(-1)?.point ?? this.last);
  }

  /**
   * Makes the running touch a drag of this node: everything below it and beneath it hears a cancel, and nobody clicks.
   * Parents go on hearing of the touch. False when another node was first.
   */
  takeOver(node: Node): boolean {
    if (this._owner) return this._owner === node;
    if (!this.hearing.has(node)) return false;
    this._owner = node;
    const at = this.chains.findIndex(chain => chain.includes(node));
    const own = this.chains[at]!;
    this.cancelFor([...own.slice(0, own.indexOf(node)), ...this.chains.slice(at + 1).flat()]);
    return true;
  }

  /** Brings what has arrived to the nodes: at the start of each frame, or earlier when the page wants its answer at once. */
  step(): void {
    if (director.paused) return;
    this.dropLostNodes();
    for (let next = this.queue.shift(); next; next = this.queue.shift()) this.handle(next.kind, next.point);
  }

  private push(kind: TouchKind, point: PointData): void {
    // A tap on a paused game is not kept for later; the end of an older touch is.
    if (director.paused && kind === 'touchStart') return;
    this.queue.push({ kind, point });
  }

  private handle(kind: TouchKind, point: PointData): void {
    if (kind === 'touchStart') return this.handleStart(point);
    if (!this.down) return;
    this.dropLostNodes();
    const touch = this.moment(kind, point);
    this.emit(kind, touch);
    const way = Math.hypot(point.x - this.start.x, point.y - this.start.y);
    if (kind === 'touchMove') {
      if (this.isNoTap && !this.chains.length && way > SLOP) this.begin(this.start);
      return this.passDown(touch);
    }
    this.down = false;
    if (kind === 'touchEnd') {
      if (this._owner || way > SWIPE) this.secondTap?.forget();
      else if (!this.isNoTap) this.secondTap?.follow(this.start, this.takers[0]);
      // A finger that trembles clicks nothing either.
      if (this._owner || !this.isNoTap) this.passDown(touch);
    }
    // Who was not told of the end.
    this.cancelFor([...this.hearing]);
    this.chains = [];
    this._owner = null;
  }

  private handleStart(point: PointData): void {
    if (this.down) this.handle('touchCancel', this.last);
    this.down = true;
    this.start = point;
    this.last = point;
    this.emit('touchStart', this.moment('touchStart', point));
    this.isNoTap = !!this.secondTap?.isUnseen(point);
    if (!this.isNoTap) this.begin(point);
  }

  private begin(point: PointData): void {
    const touch = new TouchEvent('touchStart', point, point, { x: 0, y: 0 });
    for (const target of touchTargets(point)) {
      if (this.hearing.has(target) || !target.activeInHierarchy) continue;
      const chain = withParents(target).filter(node => !this.hearing.has(node));
      this.chains.push(chain);
      this.tell(chain, touch);
      if (this._owner || !touch.passThrough) return;
    }
  }

  private moment(kind: TouchKind, point: PointData): TouchEvent {
    const delta = { x: point.x - this.last.x, y: point.y - this.last.y };
    this.last = point;
    return new TouchEvent(kind, point, this.start, delta);
  }

  /** Down to what lies beneath, as far as it is let through. */
  private passDown(touch: TouchEvent): void {
    for (const chain of this.openChains()) {
      this.tell(chain, touch);
      if (!touch.passThrough) return;
    }
  }

  /** Tells a node and its parents until one of them stops it. */
  private tell(chain: Chain, touch: TouchEvent): void {
    touch.aimAt(chain[0]!);
    for (const node of chain) {
      if (!this.takesPart(node, touch.kind)) continue;
      node.emit(touch.kind, touch);
      if (touch.stopped) return;
    }
  }

  /** A start opens the node's part in the touch, an end closes it. */
  private takesPart(node: Node, kind: TouchKind): boolean {
    if (kind === 'touchStart') this.hearing.add(node);
    return kind === 'touchEnd' ? this.hearing.delete(node) : this.hearing.has(node);
  }

  private cancelFor(nodes: Chain): void {
    if (!nodes.length) return;
    const touch = new TouchEvent('touchCancel', this.last, this.start, { x: 0, y: 0 }, nodes[0]);
    for (const node of nodes) if (this.hearing.delete(node)) node.emit('touchCancel', touch);
  }

  /** Nodes that were switched off, destroyed or paused under the finger. Their parents keep the touch. */
  private dropLostNodes(): void {
    this.cancelFor([...this.hearing].filter(node => !node.activeInHierarchy || areTouchesPaused(node)));
  }

  private openChains(): Chain[] {
    return this.chains.map(chain => chain.filter(node => this.hearing.has(node))).filter(chain => chain.length);
  }
}

function withParents(node: Node): Node[] {
  const chain: Node[] = [];
  for (let at: Node | null = node; at; at = at.parent) chain.push(at);
  return chain;
}

export const touches = new TouchHub();

director.onPhase('input', () => touches.step());
