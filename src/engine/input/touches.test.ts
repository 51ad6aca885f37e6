import { beforeEach, expect, it } from 'vitest';
import { Mask } from '../draw/Mask';
import { director } from '../scene/Director';
import type { Node } from '../scene/Node';
import { drag, tap } from '../testing/finger';
import { emptyScreen, makeBox } from '../testing/scene';
import { Button } from '../widgets/Button';
import { InputBlocker } from '../widgets/InputBlocker';
import { observeClick, offClick, onClick } from './clicks';
import { LiftedNode } from './LiftedNode';
import { pauseTouches, resumeTouches } from './pausedTouches';
import type { TouchEvent } from './TouchEvent';
import { touches } from './TouchHub';

let root: Node;
let heard: string[];

beforeEach(() => {
  root = emptyScreen();
  heard = [];
  touches.offAll();
});

const note = (text: string) => () => heard.push(text);

function listen(node: Node, change?: (touch: TouchEvent) => void): Node {
  for (const kind of ['touchStart', 'touchMove', 'touchEnd', 'touchCancel'] as const)
    node.on(kind, touch => {
      heard.push(`${node.name}:${kind.slice(5)}`);
      change?.(touch);
    });
  return node;
}

it('gives a touch to the topmost node and its parents, and the hub hears first', () => {
  const under = listen(makeBox(root, 'under', 100, 100, 100, 100));
  const top = listen(makeBox(root, 'top', 100, 100, 100, 100));
  listen(makeBox(top, 'part', 0, 0, 50, 50));
  touches.on('touchStart', note('hub'));
  tap({ x: 100, y: 100 });
  expect(heard).toEqual(['hub', 'part:Start', 'top:Start', 'part:End', 'top:End']);
  under.siblingIndex = 9;
  heard = [];
  tap({ x: 100, y: 100 });
  expect(heard).toEqual(['hub', 'under:Start', 'under:End']);
});

it('lets single moments through to what lies beneath, which always hears an end', () => {
  makeBox(root, 'under', 100, 100, 100, 100);
  listen(root.children[0]!);
  listen(makeBox(root, 'catcher', 375, 667, 750, 1334), touch => {
    touch.passThrough = touch.kind !== 'touchEnd' || Math.abs(touch.point.x - touch.startPoint.x) < 30;
  });
  tap({ x: 100, y: 100 });
  expect(heard).toEqual(['catcher:Start', 'under:Start', 'catcher:End', 'under:End']);
  heard = [];
  drag({ x: 100, y: 100 }, { x: 300, y: 100 }, 1 / 60);
  expect(heard).toEqual([
    ...['catcher:Start', 'under:Start', 'catcher:Move', 'under:Move', 'catcher:End', 'under:Cancel'],
  ]);
});

it('keeps a touch with its target outside the area, and cancels it for a node that is switched off', () => {
  const node = listen(makeBox(root, 'node', 100, 100, 100, 100));
  const part = listen(makeBox(node, 'part', 0, 0, 50, 50));
  touches.press({ x: 100, y: 100 });
  touches.move({ x: 700, y: 700 });
  director.step(0.1);
  part.active = false;
  director.step(0.1);
  node.add(Button);
  touches.release({ x: 700, y: 700 });
  director.step(0.1);
  expect(heard).toEqual([...['part:Start', 'node:Start', 'part:Move', 'node:Move', 'part:Cancel', 'node:End']]);
});

it('tells everybody of one end, also when somebody takes the touch over as it ends', () => {
  const node = makeBox(root, 'node', 100, 100, 100, 100);
  listen(makeBox(node, 'part', 0, 0, 50, 50), ({ kind }) => kind === 'touchCancel' && touches.takeOver(node));
  listen(node);
  touches.press({ x: 100, y: 100 });
  touches.cancel();
  director.step(0.1);
  expect(heard).toEqual(['part:Start', 'node:Start', 'part:Cancel', 'node:Cancel']);
});

it('survives a target that is destroyed in the middle of a touch', () => {
  const node = listen(makeBox(root, 'node', 100, 100, 100, 100), () => node.destroy());
  listen(root);
  touches.press({ x: 100, y: 100 });
  touches.release({ x: 100, y: 100 });
  director.step(0.1);
  expect(heard).toEqual(['node:Start', 'Root:Start', 'Root:End']);
});

it('replaces the handler of clicks, and runs observers after whichever handler is there', () => {
  const node = makeBox(root, 'node', 100, 100, 100, 100);
  onClick(node, note('old'));
  const stop = observeClick(node, note('observer'));
  observeClick(node, note('once'), { once: true });
  onClick(node, () => {
    heard.push('new');
    node.destroy();
  });
  tap('Root/node');
  expect(heard).toEqual(['new', 'observer', 'once']);

  const other = makeBox(root, 'other', 100, 100, 100, 100);
  observeClick(other, note('observer'));
  offClick(other);
  tap(other);
  expect(heard.at(-1)).toBe('observer');
  stop();
});

it('clicks only where the finger goes down and up on the node', () => {
  const node = makeBox(root, 'node', 100, 100, 100, 100);
  onClick(node, note('click'));
  drag(node, { x: 300, y: 300 });
  drag({ x: 300, y: 300 }, node);
  expect(heard).toEqual([]);
  drag(node, { x: 140, y: 140 });
  expect(heard).toEqual(['click']);
});

it('does not press a row with the button in it, nor what listens around a button', () => {
  const row = makeBox(root, 'row', 375, 100, 700, 100);
  const button = makeBox(row, 'button', 0, 0, 100, 100);
  onClick(row, note('row'));
  onClick(button, note('button'));
  root.on('touchEnd', note('missed'));
  tap(button);
  expect(heard).toEqual(['button']);
  tap(row);
  expect(heard).toEqual(['button', 'row']);
  button.add(Button).interactable = false;
  tap(button);
  expect(heard).toEqual(['button', 'row', 'missed']);
  button.get(Button)!.enabled = false;
  tap({ x: 375, y: 100 });
  expect(heard).toEqual(['button', 'row', 'missed', 'row']);
});

it('switches a button off and on also while its screen is hidden', () => {
  const node = makeBox(root, 'node', 100, 100, 100, 100);
  onClick(node, note('click'));
  const button = node.add(Button);
  root.active = false;
  button.enabled = false;
  root.active = true;
  tap({ x: 100, y: 100 });
  expect(heard).toEqual([]);
  button.enabled = true;
  tap(node);
  expect(heard).toEqual(['click']);
});

it('lets a pressed button grow and gives back the exact scale, also one set meanwhile', () => {
  const node = makeBox(root, 'node', 100, 100, 100, 100);
  node.setScale(0.7);
  node.add(Button);
  touches.press({ x: 100, y: 100 });
  for (let i = 0; i < 10; i++) director.step(0.016);
  expect(node.scaleX).toBeGreaterThan(0.7);
  touches.release({ x: 100, y: 100 });
  for (let i = 0; i < 10; i++) director.step(0.016);
  expect(node.scaleX).toBe(0.7);
  touches.press({ x: 100, y: 100 });
  for (let i = 0; i < 10; i++) director.step(0.016);
  node.setScale(-2, 2);
  node.active = false;
  expect([node.scaleX, node.scaleY]).toEqual([-2, 2]);
});

it('blocks what lies beneath while the blocker is on, and pauses whole subtrees', () => {
  const under = makeBox(root, 'under', 100, 100, 100, 100);
  onClick(under, note('under'));
  const layer = makeBox(root, 'layer', 375, 667, 750, 1334);
  const button = makeBox(layer, 'button', 0, 0, 100, 100);
  onClick(button, note('button'));
  const blocker = layer.add(InputBlocker, { enabled: false });
  tap(under);
  blocker.enabled = true;
  expect(() => tap(under)).toThrow('"Root/layer" takes the touch');
  tap(button);
  pauseTouches(layer);
  tap(under);
  resumeTouches(layer);
  expect(() => tap(under)).toThrow();
  expect(heard).toEqual(['under', 'button', 'under']);
});

it.each([
  { shape: 'rect', inverted: false, taken: ['corner', 'middle'] },
  { shape: 'ellipse', inverted: false, taken: ['middle'] },
  { shape: 'rect', inverted: true, taken: ['outside'] },
] as const)('takes touches only where a mask shows the node: $shape, inverted $inverted', ({ taken, ...settings }) => {
  const window = makeBox(root, 'window', 300, 300, 100, 100);
  window.add(Mask, settings);
  onClick(makeBox(window, 'content', 0, 0, 400, 400), note('click'));
  const points = { corner: { x: 345, y: 345 }, middle: { x: 300, y: 300 }, outside: { x: 300, y: 400 } };
  const clicked = Object.entries(points).filter(([, point]) => {
    heard = [];
    tap(point);
    return heard.length;
  });
  expect(clicked.map(([name]) => name)).toEqual(taken);
});

it('lifts a live node to another layer and puts it back at its place', () => {
  const window = makeBox(root, 'window', 300, 300, 400, 400);
  window.setScale(0.5);
  const [first, button] = ['first', 'button', 'last'].map((name, i) => makeBox(window, name, i * 100, 0, 80, 80));
  onClick(button!, note('click'));
  const guide = makeBox(root, 'guide', 0, 0, 750, 1334, [0, 0]);
  const lifted = new LiftedNode(button!, guide);
  expect(button!.worldPosition).toEqual({ x: 350, y: 300 });
  expect(window.children).toHaveLength(3);
  expect(window.find('button')).toBe(button);
  tap('Root/guide/button');
  first!.destroy();
  lifted.putBack();
  expect(window.children.map(child => child.name)).toEqual(['button', 'last']);
  expect([button!.x, button!.y, button!.scaleX]).toEqual([100, 0, 1]);

  const again = new LiftedNode(button!, guide);
  window.destroy();
  tap(button!);
  expect(heard).toEqual(['click', 'click']);
  again.putBack();
  expect(button!.isValid).toBe(false);
});

it('drops taps made while the game is paused', () => {
  const node = makeBox(root, 'node', 100, 100, 100, 100);
  onClick(node, note('click'));
  director.paused = true;
  touches.press({ x: 100, y: 100 });
  touches.release({ x: 100, y: 100 });
  director.paused = false;
  director.step(0.1);
  expect(heard).toEqual([]);
});
