import { worldToScreen } from '../draw/cameras';
import { RichText } from '../draw/richtext/RichText';
import { Label } from '../draw/text/Label';
import { takesClicks } from '../input/clicks';
import { touches } from '../input/TouchHub';
import { touchTargets } from '../input/touchTargets';
import type { PointData } from '../pixi';
import { director } from '../scene/Director';
import type { Node } from '../scene/Node';
import { screen } from '../scene/Screen';

/** A node, its path from below the scene's root, or a point of the screen. */
export type FingerTarget = Node | string | PointData;

const FRAME = 1 / 60;

/** Where a finger tries to hit a node, as shares of its size: the middle first, then around it. */
const SPOTS = [0.5, 0.3, 0.7, 0.1, 0.9].flatMap(y => [0.5, 0.3, 0.7, 0.1, 0.9].map(x => ({ x, y })));

/**
 * A finger for tests. It reaches only what a player could: it refuses nodes that are hidden, off the screen or covered,
 * and names what lies over them. `step` moves the game on by one frame.
 */
export function makeFinger(step: (seconds: number) => void = seconds => director.step(seconds)) {
  const play = (seconds: number) => {
    for (let left = seconds; left > FRAME / 2; left -= FRAME) step(FRAME);
  };

  /** Presses for so many seconds, by default one frame, and lets go. */
  const tap = (target: FingerTarget, seconds = FRAME): void => {
    const node = nodeOf(target);
    const point = node ? spotOn(node) : (target as PointData);
    touches.press(point);
    step(FRAME);
    if (node && !isReached(node)) {
      const reason = obstacle(node, point);
      touches.cancel();
      step(FRAME);
      throw new Error(`"${node.path}" can't be tapped: ${reason}`);
    }
    play(seconds - FRAME);
    if (node && isReached(node) && !touchTargets(point).some(taker => isFor(node, taker))) {
      touches.cancel();
      step(FRAME);
      throw new Error(`"${node.path}" can't be tapped: it is moving.`);
    }
    touches.release(point);
    step(FRAME);
  };

  /** Draws from one place to another in so many seconds, and lets go there. */
  const drag = (from: FingerTarget, to: FingerTarget, seconds = 0.2): void => {
    const start = pointOf(from);
    const end = pointOf(to);
    const frames = Math.max(1, Math.round(seconds / FRAME));
    touches.press(start);
    step(FRAME);
    for (let i = 1; i <= frames; i++) {
      touches.move({ x: start.x + ((end.x - start.x) * i) / frames, y: start.y + ((end.y - start.y) * i) / frames });
      step(FRAME);
    }
    touches.release(end);
    step(FRAME);
  };

  return { tap, drag, play };
}

export const { tap, drag, play } = makeFinger();

/** A point of the screen at which a finger reaches the node, if there is one. */
export function reachableSpot(node: Node): PointData | undefined {
  return spotsOn(node).find(point => isFor(node, touchTargets(point)[0]));
}

function nodeOf(target: FingerTarget): Node | null {
  if (typeof target !== 'string') return 'isValid' in target ? target : null;
  const node = director.scene.find(target);
  if (!node) throw new Error(`There is no node "${target}".`);
  return node;
}

function pointOf(target: FingerTarget): PointData {
  const node = nodeOf(target);
  return node ? spotOn(node) : (target as PointData);
}

/** The first spot of the node that the finger reaches, else any that is on the screen. */
function spotOn(node: Node): PointData {
  if (!node.activeInHierarchy) throw new Error(`"${node.path}" can't be touched: it isn't shown.`);
  const spot = reachableSpot(node) ?? spotsOn(node)[0];
  if (!spot) throw new Error(`"${node.path}" can't be touched: it lies outside the screen.`);
  return spot;
}

const spotsOn = (node: Node): PointData[] =>
  SPOTS.map(share => screenPoint(node, share)).filter(point => point !== null);

function screenPoint(node: Node, share: PointData): PointData | null {
  const local = { x: (share.x - node.anchorX) * node.width, y: (share.y - node.anchorY) * node.height };
  const point = worldToScreen(node, node.toWorld(local));
  const isSeen = point && point.x >= 0 && point.y >= 0 && point.x <= screen.width && point.y <= screen.height;
  return isSeen ? point : null;
}

/**
 * Whether a touch that `taker` gets is one on the node: on itself, a plain part of it, the button it is a part of, or the
 * one that it is written on.
 */
function isFor(node: Node, taker: Node | undefined): boolean {
  if (!taker) return false;
  if (taker === node || isWrittenOn(node, taker)) return true;
  if (node.isBelow(taker)) return takesClicks(taker);
  if (!taker.isBelow(node)) return false;
  for (let at = taker; at !== node; at = at.parent!) if (takesClicks(at)) return false;
  return true;
}

/** Rows have a button as their ground, and texts beside it. */
function isWrittenOn(node: Node, ground: Node): boolean {
  const isText = !!(node.get(Label) ?? node.get(RichText));
  const isBehind = ground.parent === node.parent && ground.siblingIndex < node.siblingIndex;
  return isText && isBehind && takesClicks(ground);
}

/** After the press: whether the node or the button around it has heard of it. */
function isReached(node: Node): boolean {
  return touches.takers.some(taker => isFor(node, taker));
}

function obstacle(node: Node, point: PointData): string {
  const taker = touches.takers[0];
  if (!taker) return 'nothing there takes a touch.';
  if (node.isBelow(taker)) return `only "${taker.path}" around it takes touches.`;
  return `"${taker.path}" takes the touch at ${Math.round(point.x)}, ${Math.round(point.y)}.`;
}
