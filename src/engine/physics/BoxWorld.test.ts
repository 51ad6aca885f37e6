import { beforeEach, expect, it } from 'vitest';
import { director } from '../scene/Director';
import { Node } from '../scene/Node';
import { Box } from './Box';
import { boxWorld } from './BoxWorld';

const STEP = 1 / 60;

function box(name: string, x: number, y: number, settings: Partial<Box> = {}, width = 20, height = 20): Box {
  const owner = director.scene.addChild(new Node(`${name} owner`));
  const node = owner.addChild(new Node(name));
  node.setPosition(x, y);
  node.setSize(width, height);
  return node.add(Box, settings);
}

function walker(x = 0, y = 0) {
  const walker = box('walker', x, y, { moving: true });
  const log: string[] = [];
  walker.events.on('contactBegin', other => log.push(`+${other.node.name}`));
  walker.events.on('contactEnd', other => log.push(`-${other.node.name} of ${other.ownerName}`));
  return { walker, log };
}

beforeEach(() => {
  director.scene.destroyChildren();
  director.step(STEP);
  boxWorld.setStep(STEP, 1);
});

it('walks by velocity, slides along walls and passes sensors', () => {
  const { walker: w, log } = walker();
  box('wall', 40, 0, {}, 20, 400);
  box('spot', 15, 60, { sensor: true });
  w.velocity = { x: 6, y: 6 };
  for (let i = 0; i < 30; i++) director.step(STEP);
  expect(w.node.x).toBeCloseTo(20);
  expect(w.node.y).toBeCloseTo(60);
  expect(log).toEqual(['+wall', '+spot']);
  w.velocity = { x: -6, y: 0 };
  for (let i = 0; i < 30; i++) director.step(STEP);
  expect(w.node.x).toBeCloseTo(-40);
  expect(log.slice(2).sort()).toEqual(['-spot of spot owner', '-wall of wall owner']);
});

it.each([
  { maxSubSteps: 1, frame: 1 / 30, way: 60 },
  { maxSubSteps: 2, frame: 1 / 30, way: 120 },
  { maxSubSteps: 1, frame: 1 / 60, way: 120 },
  { maxSubSteps: 1, frame: 1 / 120, way: 120 },
])('drops the time beyond $maxSubSteps steps in frames of $frame s', ({ maxSubSteps, frame, way }) => {
  const { walker: w } = walker();
  boxWorld.setStep(STEP, maxSubSteps);
  w.velocity.x = 6;
  for (let time = 0; time < 1 - frame / 2; time += frame) director.step(frame);
  expect(Math.abs(w.node.x - way)).toBeLessThan(2.1);
});

it('reports boxes that are switched on, off or destroyed around a standing one', () => {
  const { walker: w, log } = walker();
  const chest = box('chest', 5, 0, { sensor: true });
  const grass = box('grass', 5, 0, { sensor: true, enabled: false });
  director.step(STEP);
  expect(log).toEqual(['+chest']);
  grass.enabled = true;
  director.step(STEP);
  expect(log).toEqual(['+chest', '+grass']);
  log.length = 0;
  chest.node.parent!.destroy();
  grass.node.active = false;
  director.step(STEP);
  expect(log).toEqual(['-chest of chest owner', '-grass of grass owner']);
  log.length = 0;
  grass.node.active = true;
  director.step(STEP);
  w.enabled = false;
  w.enabled = true;
  director.step(STEP);
  expect(log).toEqual(['+grass', '-grass of grass owner', '+grass']);
});

it('lets a listener end the boxes that are still to be reported', () => {
  const { walker: w, log } = walker();
  const boxes = [box('first', 0, 5, { sensor: true }), box('second', 0, 5, { sensor: true })];
  w.events.on('contactBegin', () => {
    for (const other of boxes) other.node.destroy();
  });
  director.step(STEP);
  director.step(STEP);
  expect(log).toEqual(['+first', '-first of first owner']);
});

it('neither stops at nor touches the boxes of another world', () => {
  const { walker: w, log } = walker();
  const other = new Node('other world');
  other.layer = 4;
  other.addChild(new Node('wall')).add(Box, { width: 20, height: 400, offsetX: 40 });
  director.scene.addChild(other);
  w.velocity = { x: 6, y: 0 };
  for (let i = 0; i < 30; i++) director.step(STEP);
  expect(w.node.x).toBeCloseTo(60);
  expect(log).toEqual([]);
});
