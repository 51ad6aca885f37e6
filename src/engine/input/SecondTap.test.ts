import { afterEach, beforeEach, expect, it } from 'vitest';
import { director } from '../scene/Director';
import type { Node } from '../scene/Node';
import { tap } from '../testing/finger';
import { emptyScreen, makeBox } from '../testing/scene';
import { InputBlocker } from '../widgets/InputBlocker';
import { onClick } from './clicks';
import { SecondTap } from './SecondTap';
import { touches } from './TouchHub';

const PLACE = { x: 100, y: 100 };
let clicked: string[];

function button(name: string, click = () => {}): Node {
  const node = makeBox(director.scene, name, PLACE.x, PLACE.y, 100, 100);
  onClick(node, () => {
    clicked.push(name);
    click();
  });
  return node;
}

/** A finger that moves while it is down. */
function press(way: number): void {
  const end = { x: PLACE.x + way, y: PLACE.y };
  touches.press(PLACE);
  touches.move(end);
  touches.release(end);
  director.step(1 / 60);
}

beforeEach(() => {
  emptyScreen();
  clicked = [];
  touches.secondTap = new SecondTap();
});
afterEach(() => {
  touches.secondTap = undefined;
});

it('presses nothing that the first of two quick taps has brought under the finger, until it can have been seen', () => {
  button('cross', () => button('offer'));
  // Fingers tremble.
  for (const way of [20, 0, 20]) press(way);
  expect(clicked).toEqual(['cross']);
  for (let frames = 0; frames < 20; frames++) director.step(1 / 60);
  tap(PLACE);
  expect(clicked).toEqual(['cross', 'offer']);
});

it('lets quick taps on what stays there through, unless it does something else from now on', () => {
  const { secondTap } = touches;
  button('level', () => clicked.length === 3 && secondTap!.showsNew());
  for (let taps = 0; taps < 5; taps++) tap(PLACE);
  expect(clicked).toHaveLength(3);
});

/** It has lain there long enough to be seen. */
function cover(): Node {
  const node = makeBox(director.scene, 'cover', PLACE.x, PLACE.y, 100, 100);
  node.add(InputBlocker);
  for (let frames = 0; frames < 30; frames++) director.step(1 / 60);
  return node;
}

it('takes a tap on what a cover has hidden for a moment, also from who has just tapped the cover', () => {
  button('level');
  tap(PLACE);
  const modal = cover();
  tap(PLACE);
  modal.active = false;
  tap(PLACE);
  expect(clicked).toEqual(['level', 'level']);
});

it('presses no button that has just come back where the ground beneath it was tapped', () => {
  cover();
  const next = button('next', () => {
    next.active = false;
  });
  tap(PLACE);
  for (let frames = 0; frames < 30; frames++) director.step(1 / 60);
  tap(PLACE);
  next.active = true;
  tap(PLACE);
  expect(clicked).toEqual(['next']);
});

it('leaves a finger alone that drags what has just come', () => {
  const heard: string[] = [];
  button('cross', () => {
    const stick = button('stick');
    for (const kind of ['touchStart', 'touchMove', 'touchCancel'] as const) stick.on(kind, () => heard.push(kind));
  });
  tap(PLACE);
  press(60);
  expect(heard).toEqual(['touchStart', 'touchMove', 'touchCancel']);
});
