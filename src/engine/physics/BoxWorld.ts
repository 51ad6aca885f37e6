import { Matrix } from '../pixi';
import { director } from '../scene/Director';
import type { Node } from '../scene/Node';
import { type Area, freeWayX, freeWayY, moved, touches } from './Area';
import type { Box } from './Box';

/** Design pixels a second for a velocity of 1. */
const UNIT = 20;
/** Frames are never quite as long as a step; this share of one may be missing. */
const TOLERANCE = 0.05;

interface Change {
  box: Box;
  other: Box;
  begins: boolean;
}

/** Where a node stands in the world, as one report has found it. */
interface Place {
  matrix: Matrix;
  report: number;
}

/** Kept from report to report: there is one in every frame, also behind a match. */
const places = new WeakMap<Node, Place>();

/** Boxes have most of their way to the root in common, so that each node is looked at once a report. */
function placeOf(node: Node, report: number): Matrix {
  let place = places.get(node);
  if (!place) {
    place = { matrix: new Matrix(), report: -1 };
    places.set(node, place);
  }
  if (place.report === report) return place.matrix;
  node.view.updateLocalTransform();
  place.matrix.copyFrom(node.view.localTransform);
  if (node.parent) place.matrix.prepend(placeOf(node.parent, report));
  place.report = report;
  return place.matrix;
}

/** All boxes that are switched on. There is no gravity. */
export class BoxWorld {
  private readonly boxes = new Set<Box>();
  /** For each box that listens: what it touches. */
  private readonly contacts = new Map<Box, Set<Box>>();
  /** Boxes that were switched off since the last report. */
  private readonly left = new Set<Box>();
  private fixedStep = 1 / 60;
  private maxSubSteps = 1;
  private waiting = 0;
  private reports = 0;

  /** Time beyond this many steps of a frame is dropped: on slow devices the world runs slower. */
  setStep(fixedStep: number, maxSubSteps: number): void {
    this.fixedStep = fixedStep;
    this.maxSubSteps = maxSubSteps;
  }

  add(box: Box): void {
    this.boxes.add(box);
  }

  remove(box: Box): void {
    this.boxes.delete(box);
    this.left.add(box);
  }

  step(dt: number): void {
    this.waiting += dt;
    const due = Math.floor(this.waiting / this.fixedStep + TOLERANCE);
    const steps = Math.min(due, this.maxSubSteps);
    this.waiting = Math.max(0, this.waiting - due * this.fixedStep);
    if (steps) this.move(steps);
    this.report();
  }

  private move(steps: number): void {
    const walkers = [...this.boxes].filter(box => box.moving && (box.velocity.x || box.velocity.y));
    for (const walker of walkers) {
      const walls = [...this.boxes].filter(box => box.solid && box.layer === walker.layer).map(box => box.area());
      for (let i = 0; i < steps; i++) this.walk(walker, walls);
    }
  }

  private walk(box: Box, walls: readonly Area[]): void {
    const way = UNIT * this.fixedStep;
    const area = box.area();
    const x = freeWayX(area, box.velocity.x * way, walls);
    const y = freeWayY(moved(area, x, 0), box.velocity.y * way, walls);
    const place = box.node.worldPosition;
    box.node.worldPosition = { x: place.x + x, y: place.y + y };
  }

  /** Finds all changes first: listeners may switch, move and destroy boxes. */
  private report(): void {
    const changes: Change[] = [];
    this.reports++;
    for (const box of this.contacts.keys()) changes.push(...this.changesOf(box));
    for (const box of this.boxes)
      if (!this.contacts.has(box) && this.isListening(box)) changes.push(...this.changesOf(box));
    this.left.clear();
    for (const change of changes) this.tell(change);
  }

  private isListening(box: Box): boolean {
    return box.events.has('contactBegin') || box.events.has('contactEnd');
  }

  private changesOf(box: Box): Change[] {
    const touched = this.boxes.has(box) ? this.touchedBy(box) : [];
    if (!touched.length && !this.contacts.has(box)) return [];
    const before = [...(this.contacts.get(box) ?? [])];
    // What was switched off and on again has been left, too.
    const stays = before.filter(other => touched.includes(other) && !this.left.has(other) && !this.left.has(box));
    return [
      ...before.filter(other => !stays.includes(other)).map(other => ({ box, other, begins: false })),
      ...touched.filter(other => !stays.includes(other)).map(other => ({ box, other, begins: true })),
    ];
  }

  private touchedBy(box: Box): Box[] {
    const own = box.area(placeOf(box.node, this.reports));
    const touched: Box[] = [];
    for (const other of this.boxes)
      if (other !== box && other.layer === box.layer && touches(own, other.area(placeOf(other.node, this.reports))))
        touched.push(other);
    return touched;
  }

  private tell({ box, other, begins }: Change): void {
    if (!begins) {
      const known = this.contacts.get(box);
      known?.delete(other);
      if (!known?.size) this.contacts.delete(box);
      box.events.emit('contactEnd', other);
      return;
    }
    // An earlier listener may have ended one of them.
    if (!this.boxes.has(box) || !this.boxes.has(other)) return;
    this.contacts.set(box, (this.contacts.get(box) ?? new Set()).add(other));
    box.events.emit('contactBegin', other);
  }
}

export const boxWorld = new BoxWorld();

director.onPhase('physics', dt => boxWorld.step(dt));
