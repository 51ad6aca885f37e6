/*
 * Drives a ScrollView with simulated fingers and frames and checks where its content ends up. The
 * tests build their lists with `makeList`, move them by a drag, a scroll call or a direct write to
 * a node, and then read the offset. Gliding, springing back and timed scrolls need frames to pass,
 * which `play` and `director.step` provide; a scroll call without seconds is finished when it
 * returns.
 */
import { beforeEach, expect, it } from 'vitest';
import { onClick } from '../input/clicks';
import { touches } from '../input/TouchHub';
import { director } from '../scene/Director';
import type { Node } from '../scene/Node';
import { drag, play, tap } from '../testing/finger';
import { emptyScreen, makeBox } from '../testing/scene';
import { Layout } from './Layout';
import { ScrollView } from './ScrollView';

let root: Node;
beforeEach(() => {
  root = emptyScreen();
});

/** A window of 400 by 400 in the middle of the screen, over a content of the given size. */
function makeList(parent: Node | null, height: number, anchor: [number, number] = [0.5, 1], width = 400) {
  const node = makeBox(parent, 'list', parent === root ? 375 : 0, parent === root ? 667 : 0, 400, 400);
  // The names matter: the ScrollView finds its content by the path `view/content` below its own
  // node.
  const window = makeBox(node, 'view', 0, 0, 400, 400);
  const content = makeBox(window, 'content', 0, 0, width, height, anchor);
  const view = node.add(ScrollView);
  let moves = 0;
  view.events.on('scrolling', () => {
    moves++;
  });
  // `moves` is handed out as a function, because a plain number would stay at the count it had
  // here.
  return { node, window, content, view, moves: () => moves };
}

// The window's upper edge is at y = 200. With a height of 1000, the content's y at offset 0 is 200
// - (1 - anchorY) * 1000, which gives 200, -300 and -800. The bottom is 1000 - 400 = 600 further
// up.
it.each([
  { anchor: [0.5, 1] as [number, number], top: 200, bottom: 800 },
  { anchor: [0, 0.5] as [number, number], top: -300, bottom: 300 },
  { anchor: [1, 0] as [number, number], top: -800, bottom: -200 },
])('measures offsets from the upper left corner whatever the anchor: $anchor', ({ anchor, top, bottom }) => {
  const { view, content } = makeList(null, 1000, anchor);
  view.scrollToTop();
  expect(content.y).toBeCloseTo(top);
  // Only the vertical direction is enabled by default, so the -317 is ignored and `content.x`
  // stays 0.
  view.scrollToOffset(-317, 100);
  expect(view.offset.y).toBeCloseTo(100);
  expect(content.x).toBe(0);
  view.scrollToBottom();
  expect(content.y).toBeCloseTo(bottom);
  expect(view.maxOffset.y).toBe(600);
});

// Goes through the sources of movement one by one: finger, glide, timed scroll, a write to the
// node, and changes of size. In between it makes sure that a list at rest is silent.
it('tells of every move, whoever made it', () => {
  const { view, content, window, moves } = makeList(root, 1000);
  director.step(0.016);
  let before = moves();
  const expectMove = () => {
    expect(moves()).toBeGreaterThan(before);
    before = moves();
  };
  drag('Root/list', { x: 375, y: 767 });
  expectMove();
  play(0.1);
  expectMove();
  play(5);
  before = moves();
  play(1);
  expect(moves()).toBe(before);
  view.scrollToOffset(0, 300, 0.2);
  play(0.1);
  expectMove();
  play(0.2);
  expect(view.offset.y).toBeCloseTo(300);
  before = moves();
  // Nobody tells the view of this write. It compares the content's place with the remembered one
  // in `lateUpdate`, so a frame has to pass before the event comes.
  content.y += 50;
  director.step(0.016);
  expectMove();
  // A change of size is answered at once, without a frame. The offset was 350, but the largest is
  // now 500 - 400 = 100.
  content.height = 500;
  expectMove();
  expect(view.offset.y).toBeCloseTo(100);
  // The offset stays 100, yet the event is due: the window's upper edge sinks from 200 to 150, and
  // the content's y goes with it from 300 to 250.
  window.height = 300;
  expectMove();
  expect(view.offset.y).toBeCloseTo(100);
});

it('glides after a flick, springs back at the end, and stands still under a tap', () => {
  const { view } = makeList(root, 3000);
  drag({ x: 375, y: 600 }, { x: 375, y: 800 }, 0.1);
  const released = view.offset.y;
  play(0.3);
  expect(view.offset.y).toBeGreaterThan(released + 50);
  // The touch alone ends the glide. Lifting the finger without a drag starts no new one.
  tap({ x: 375, y: 667 });
  const stopped = view.offset.y;
  play(0.5);
  expect(view.offset.y).toBe(stopped);

  view.scrollToTop();
  // Pulling down at the top goes beyond the range, where the content follows at half the finger's
  // distance and by no more than 0.3 * 400 = 120.
  drag({ x: 375, y: 800 }, { x: 375, y: 600 }, 0.1);
  expect(view.offset.y).toBeLessThan(-50);
  play(2);
  expect(view.offset.y).toBeCloseTo(0);
  // Without elasticity each movement of the finger is put back into the range at once, so no time
  // has to pass before the check.
  view.elastic = false;
  drag({ x: 375, y: 800 }, { x: 375, y: 600 }, 0.1);
  expect(view.offset.y).toBeCloseTo(0);
});

it('never flies out of sight, however wild the flick', () => {
  const { view } = makeList(root, 3000);
  view.scrollToOffset(0, 900);
  // Two fast flicks towards the top, from an offset of 900. A glide that reaches the slack of 120
  // beyond the edge loses its speed there, so the offset stays above -200 in every frame.
  drag({ x: 375, y: 800 }, { x: 375, y: 500 }, 0.02);
  drag({ x: 375, y: 800 }, { x: 375, y: 500 }, 0.02);
  for (let i = 0; i < 60; i++) {
    play(1 / 60);
    expect(view.offset.y).toBeGreaterThan(-200);
  }
  expect(view.offset.y).toBeCloseTo(0);
});

it('takes the touch away from a cell when a drag begins', () => {
  const { content } = makeList(root, 1000);
  const cell = makeBox(content, 'cell', 0, -200, 400, 400);
  const heard: string[] = [];
  onClick(cell, () => heard.push('click'));
  onClick(root, () => heard.push('screen'));
  cell.on('touchCancel', () => heard.push('cancel'));
  // The cell's middle is at y = 667, so this is a way of 33, more than the 10 that still count as
  // a tap. The cell is cancelled and gets no click.
  drag(cell, { x: 375, y: 700 });
  expect(heard).toEqual(['cancel']);
  // The cell has moved along to about 700, which leaves a way of 7: a tap again.
  drag(cell, { x: 375, y: 707 });
  expect(heard).toEqual(['cancel', 'click']);
});

it('goes on with a drag whose cell is destroyed under the finger', () => {
  const { content, view } = makeList(root, 3000);
  const cell = makeBox(content, 'cell', 0, -200, 400, 400);
  onClick(cell, () => {});
  // The first movement of the list removes the very node on which the touch began. The remaining
  // way up to 200 must still reach the view.
  view.events.once('scrolling', () => cell.destroy());
  drag(cell, { x: 375, y: 867 });
  expect(view.offset.y).toBeGreaterThan(150);
});

it('leaves movements across a list in a list to the outer one', () => {
  const outer = makeList(root, 400, [0, 1], 2000);
  outer.view.horizontal = true;
  outer.view.vertical = false;
  outer.view.scrollToLeft();
  const inner = makeList(outer.content, 1000);
  inner.node.setPosition(200, -200);
  // 75 across and 10 up. The 10 would be enough for the inner list to begin, but the larger part
  // runs across it and an outer list scrolls that way, so it holds back.
  drag({ x: 375, y: 600 }, { x: 300, y: 610 });
  expect([outer.view.offset.x > 50, inner.view.offset.y]).toEqual([true, 0]);
  play(3);
  const x = outer.view.offset.x;
  // Now 100 up and 10 across: the inner list takes the touch, and the outer offset must stay
  // exactly the same.
  drag({ x: 300, y: 600 }, { x: 310, y: 700 });
  expect([outer.view.offset.x, inner.view.offset.y > 50]).toEqual([x, true]);
});

it('never loses the content, whatever is written to it', () => {
  const { view, content } = makeList(root, 1000);
  director.step(0.016);
  // NaN counts as a move because places are compared with `Object.is`, and `clamp` turns it into
  // 0. The two large values end at 600 and at 0.
  for (const y of [Number.NaN, 99999, -99999]) {
    content.y = y;
    director.step(0.016);
    expect([0, 600]).toContain(Math.round(view.offset.y));
  }
  // A goal that isn't finite keeps the present offset, and a NaN duration counts as 0.
  view.scrollToOffset(Number.NaN, Number.NaN, Number.NaN);
  // A brake of 1 would make the friction 1 / 0, so the view must skip the glide altogether when
  // the finger leaves.
  view.brake = 1;
  drag({ x: 375, y: 600 }, { x: 375, y: 700 });
  play(0.5);
  expect(Number.isFinite(content.y)).toBe(true);
  content.height = 0;
  expect(view.offset.y).toBeCloseTo(0);
});

it('counts rows that were added in the same frame', () => {
  const { view, content } = makeList(null, 0);
  content.add(Layout, { flow: 'column', resize: true });
  for (let i = 0; i < 10; i++) makeBox(content, `row${i}`, 0, 0, 400, 100);
  // The content's height is still 0 unless its Layout runs first. `scrollToOffset` applies it,
  // which gives 10 * 100 - 400 = 600 without a frame.
  view.scrollToBottom();
  expect(view.offset.y).toBeCloseTo(600);
  expect(touches.isDown).toBe(false);
});
