import { touches } from '../input/TouchHub';
import type { PointData } from '../pixi';
import { director } from '../scene/Director';
import { screen } from '../scene/Screen';
import { findShown } from '../testing/findShown';
import * as finger from '../testing/finger';
import { textOf } from '../testing/textOf';

// Browser tests and screenshots work a running page with these; see announceReady. Nodes are named as for `findShown`.

/** Seconds that are played at a stretch before loads and replies get their turn. */
const STRETCH = 0.1;
/** How far the stick is drawn, how near is there, and after how many frames without headway a walk is given up. */
const STEERING = { reach: 80, near: 14, patience: 15 };

const nextFrame = () => new Promise(requestAnimationFrame);

/** Whether such a node shows. */
export const find = (name: string): boolean => findShown(name) !== undefined;

/** What a player reads on such a node. */
export function read(name: string): string | undefined {
  const node = findShown(name);
  return node && textOf(node);
}

/** Where such a node stands in its world. */
export const placeOf = (name: string) => findShown(name)?.worldPosition;

/** Taps a node as a finger would; throws when a finger could not reach it. */
export const tap = (name: string): void => finger.tap(findShown(name) ?? name);

/** Plays so many seconds of the game as fast as the machine can. */
export async function play(seconds: number): Promise<void> {
  for (let left = seconds; left > 0; left -= STRETCH) {
    finger.play(Math.min(left, STRETCH));
    await new Promise(done => setTimeout(done));
  }
}

/** Draws a finger from the middle of the screen, or from a point of it, by so much, and holds it there for so many seconds. */
export async function drag(dx: number, dy: number, seconds: number, x = screen.width / 2, y = screen.height / 2) {
  touches.press({ x, y });
  for (const share of [0.25, 0.5, 0.75, 1]) {
    await play(STRETCH / 2);
    touches.move({ x: x + dx * share, y: y + dy * share });
  }
  await play(seconds);
  touches.release({ x: x + dx, y: y + dy });
}

/** Where such a node stands in its parent. */
export function place(name: string): PointData | undefined {
  const node = findShown(name);
  return node && { x: node.x, y: node.y };
}

/** Holds the joystick, for as long as it takes in real time, until a figure is at a place or gets no nearer to it. */
export async function steer(figure: string, goal: PointData): Promise<void> {
  const node = findShown(figure)!;
  const stick = { x: screen.width / 2, y: screen.height * 0.3 };
  touches.press(stick);
  for (let best = Infinity, stalled = 0; node.isValid && stalled < STEERING.patience; ) {
    const [dx, dy] = [goal.x - node.x, goal.y - node.y];
    const left = Math.hypot(dx, dy);
    [best, stalled] = left < best - 1 ? [left, 0] : [best, stalled + 1];
    if (left <= STEERING.near) break;
    touches.move({ x: stick.x + (dx / left) * STEERING.reach, y: stick.y + (dy / left) * STEERING.reach });
    await nextFrame();
  }
  touches.release(stick);
}

/** From now on, only `picture` draws. */
export function stopDrawing(): void {
  director.drawsEveryFrame = false;
}

/** As `play`, and nothing is drawn meanwhile. */
export async function playUnseen(seconds: number): Promise<void> {
  const { drawsEveryFrame } = director;
  stopDrawing();
  await play(seconds);
  director.drawsEveryFrame = drawsEveryFrame;
}

/** Draws the scene as it stands, without moving it on. */
export const draw = (): void => director.draw();

/** The present frame as the data address of a PNG. The game loses no time over it. */
export async function picture(): Promise<string> {
  const { paused } = director;
  director.paused = true;
  director.draw();
  const address = document.querySelector('canvas')!.toDataURL();
  await nextFrame();
  await nextFrame();
  director.paused = paused;
  return address;
}
