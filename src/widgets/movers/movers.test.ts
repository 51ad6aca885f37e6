/*
 * Checks the movers by their positions after a known time. MoveTo and MoveTranslate run in the
 * director's scene, in frames of 0.05 seconds, and MoveTo's callbacks are noted in the order of
 * their calls. MoveRigidBody and NavLine sit on nodes outside the scene and are updated by hand,
 * because their results depend on the number of frames.
 */
import { expect, it, vi } from 'vitest';
import { director } from '../../engine/scene/Director';
import { Node } from '../../engine/scene/Node';
import { MoveRigidBody } from './MoveRigidBody';
import { MoveTo } from './MoveTo';
import { MoveTranslate } from './MoveTranslate';
import { NavLine } from './NavLine';

function moving(settings: Partial<MoveTo>) {
  const calls: string[] = [];
  const note = (name: string) => () => void calls.push(name);
  const node = director.scene.addChild(new Node());
  node.add(MoveTo, {
    speed: 4,
    onChange: note('change'),
    onStart: note('start'),
    onComplete: note('complete'),
    ...settings,
  });
  return { node, calls };
}

function pass(seconds: number): void {
  for (let i = 0; i < Math.round(seconds * 20); i++) director.step(0.05);
}

// The seconds are the way divided by the speed of 4: 10 / 4 = 2.5, and (10 - 2) / 4 = 2 with the
// offset. The test looks 0.1 seconds before that and 0.1 after.
it.each<[what: string, settings: Partial<MoveTo>, seconds: number, end: number[]]>([
  ['onto its target', { target: { x: 6, y: 8 } }, 2.5, [6, 8]],
  ['short of it', { target: { x: 10, y: 0 }, offset: 2 }, 2, [8, 0]],
  ['beside it', { target: { x: 8, y: 0 }, offsetVector: { x: 0, y: 6 } }, 2.5, [8, 6]],
  ['to the ground below it', { target: { x: 8, y: 6 }, hasYAxis: false }, 2, [8, 0]],
])('moves %s and goes', (_what, settings, seconds, end) => {
  const { node, calls } = moving(settings);
  pass(seconds - 0.1);
  expect(calls).toEqual(['change', 'start']);
  pass(0.2);
  expect(calls).toEqual(['change', 'start', 'complete']);
  expect([node.x, node.y].map(value => Number(value.toFixed(3)))).toEqual(end);
  expect(node.get(MoveTo)).toBeUndefined();
});

it('ends at once when it is there, or when its target is gone', () => {
  const target = director.scene.addChild(new Node());
  // The way of 1 is within the offset of 2, so a leg is announced but not started. The other mover
  // loses its target before its first frame and completes without a leg.
  const there = moving({ target: { x: 1, y: 0 }, offset: 2 });
  const lost = moving({ target });
  target.destroy();
  pass(0.05);
  expect([there.calls, lost.calls]).toEqual([['change', 'complete'], ['complete']]);
});

it('follows a target that moves, and waits without speed', () => {
  vi.spyOn(console, 'assert').mockImplementation(() => {});
  const target = director.scene.addChild(new Node());
  target.x = 100;
  const { node, calls } = moving({ target });
  // Speed 0 trips the assertion in update, hence the silenced console. The leg starts, but update
  // returns before it moves the node or counts down the time.
  const still = moving({ target, speed: 0 });
  pass(1);
  // After a second at speed 4 the node is at x 4. The new leg goes straight up by 4 and takes
  // another second, with two frames to spare.
  target.setPosition(node.x, 4);
  pass(1.1);
  expect([node.x.toFixed(3), node.y, calls.at(-1)]).toEqual(['4.000', 4, 'complete']);
  expect([still.node.x, still.calls.includes('complete')]).toEqual([0, false]);
});

it('moves in the directions of the world', () => {
  const parent = director.scene.addChild(new Node());
  parent.angle = 90;
  const node = parent.addChild(new Node());
  node.add(MoveTranslate, { velocity: { x: 1, y: 0 }, speed: 10 });
  pass(1);
  expect(node.worldPosition.x).toBeCloseTo(10);
});

it('drives a body up to its top speed, and stops it before it turns about', () => {
  const body = new Node().add(MoveRigidBody);
  const step = () => {
    const { x } = body.node;
    body.update(0.01);
    return Math.round((body.node.x - x) / 0.01);
  };
  body.velocity = { x: 1, y: 0, z: 0 };
  // Each frame first damps the motion by 0.5 ** 0.01, about 0.993, then adds one unit: 1, 1.993,
  // 2.979 and so on. Rounding hides the loss, and the cap holds it at 5.
  expect(Array.from({ length: 7 }, step)).toEqual([1, 2, 3, 4, 5, 5, 5]);
  // The opposite sign on x clears the motion, so the next frame starts from 0 and gives -1 instead
  // of about 4.
  body.velocity = { x: -1, y: 0, z: 0 };
  expect(step()).toBe(-1);
});

it('lays a line of arrows from a figure to its goal, and follows every fifth frame', () => {
  const line = new Node().add(NavLine, { player: new Node(), mesh: new Node() });
  line.show({ x: 0, y: 100 });
  line.player!.y = 40;
  // show() has laid 100. Four updates leave that alone, and the fifth brings the frame count back
  // to 0 and measures 100 - 40 = 60.
  const lengths = Array.from({ length: 5 }, () => {
    line.update(0.01);
    return line.node.width;
  });
  expect([line.node.angle, lengths]).toEqual([90, [100, 100, 100, 100, 60]]);
});
