/*
 * Checks how Layout and PinnedEdges place and size nodes. Some tests ask for the result directly,
 * with `apply` or `alignBelow` on a tree outside the scene; others change something and let one
 * frame of the director settle it. The expected numbers follow from the anchor, which is the
 * middle of a box unless a test gives another.
 */
import { beforeEach, expect, it } from 'vitest';
import { Tween } from '../motion/tween/Tween';
import { director } from '../scene/Director';
import type { Node } from '../scene/Node';
import { screen } from '../scene/Screen';
import { emptyScreen, makeBox } from '../testing/scene';
import { Layout, type Size } from './Layout';
import { alignBelow, PinnedEdges } from './PinnedEdges';

let root: Node;
beforeEach(() => {
  // One test below makes the window smaller, so the size is set again each time.
  screen.setWindow(750, 1334);
  root = emptyScreen();
});

const placesOf = (node: Node) => node.children.map(child => [child.x, child.y]);

// The box is 250 by 300 with three children of 100 by 50. The resized row is 3 * 100 + 2 * 10 =
// 320 wide, so the first middle is at -160 + 50 = -110. Without `resize` the aligned row starts at
// -125 and its third child sticks out. The column is 20 + 3 * 50 + 2 * 10 = 190 high. The grid
// fits two in a line, as three would need 320; cells of 250 leave room for one.
it.each([
  {
    name: 'row',
    settings: { flow: 'row', spacingX: 10, resize: true },
    size: [320, 300],
    places: [
      [-110, 7],
      [0, 7],
      [110, 7],
    ],
  },
  {
    name: 'aligned row',
    settings: { flow: 'row', align: 'end' },
    size: [250, 300],
    places: [
      [-75, -125],
      [25, -125],
      [125, -125],
    ],
  },
  {
    name: 'column',
    settings: { flow: 'column', spacingY: 10, paddingTop: 20, resize: true },
    size: [250, 190],
    places: [
      [7, 50],
      [7, -10],
      [7, -70],
    ],
  },
  {
    name: 'grid',
    settings: { flow: 'grid', spacingX: 10, spacingY: 10, resize: true },
    size: [250, 110],
    places: [
      [-75, 30],
      [35, 30],
      [-75, -30],
    ],
  },
  {
    name: 'grid of cells',
    settings: { flow: 'grid', cellWidth: 250, cellHeight: 60 },
    size: [250, 300],
    places: [
      [0, 120],
      [0, 60],
      [0, 0],
    ],
  },
] as const)('arranges a $name', ({ settings, size, places }) => {
  const node = makeBox(null, 'box', 0, 0, 250, 300);
  // The 7 is a mark: where it is still there afterwards, the layout has left that coordinate
  // alone.
  for (const name of ['a', 'b', 'c']) makeBox(node, name, 7, 7, 100, 50);
  const layout = node.add(Layout, settings);
  layout.apply();
  expect([node.width, node.height]).toEqual(size);
  expect(placesOf(node)).toEqual(places);
});

it('closes up over hidden children, and settles nested layouts and edges within the frame', () => {
  const outer = makeBox(root, 'outer', 0, 0, 0, 100, [0, 0.5]);
  outer.add(Layout, { resize: true });
  const inner = makeBox(outer, 'inner', 0, 0, 0, 100, [0, 0.5]);
  inner.add(Layout, { resize: true });
  const cells = ['a', 'b', 'c'].map(name => makeBox(inner, name, 0, 0, 100, 100, [0, 0.5]));
  const frame = makeBox(outer, 'frame', 0, 0, 50, 50, [0, 0.5]);
  const line = makeBox(frame, 'line', 0, 0, 1, 1);
  line.add(PinnedEdges, { left: 5, right: 5 });
  director.step(0.016);
  // The inner row is 300 wide and the frame 50, which makes 350. The line gets 50 - 5 - 5 = 40.
  // Each result depends on another one, yet a single step must be enough for all.
  expect([outer.width, frame.x, line.width]).toEqual([350, 300, 40]);
  cells[1]!.active = false;
  frame.width = 80;
  director.step(0.016);
  // Without the hidden cell the inner row is 200 wide, so the frame moves to 200 and the outer row
  // becomes 200 + 80 = 280.
  expect([cells[2]!.x, outer.width, frame.x, line.width]).toEqual([100, 280, 200, 70]);
  // A disabled layout no longer closes gaps: the last cell stays at 100 although the first is
  // hidden.
  inner.get(Layout)!.enabled = false;
  cells[0]!.active = false;
  director.step(0.016);
  expect(cells[2]!.x).toBe(100);
});

it('lets a subclass build on the horizontal pass', () => {
  class Shifted extends Layout {
    protected override placeHorizontally(children: readonly Node[], width: number): Size {
      const size = super.placeHorizontally(children, width);
      for (const child of children) child.x += 1000;
      return size;
    }
  }
  const node = makeBox(null, 'box', 0, 0, 300, 100);
  makeBox(node, 'a', 0, 0, 100, 100);
  node.add(Shifted).apply();
  // The row starts at -150, so the child's middle is at -100 before the subclass adds its 1000.
  expect(node.children[0]!.x).toBe(900);
  expect(node.get(Layout)).toBeInstanceOf(Shifted);
});

it('pins edges to the parent, or to the screen where the parent has no size', () => {
  const plain = makeBox(root, 'plain', 0, 0, 0, 0);
  const full = makeBox(plain, 'full', 0, 0, 10, 10);
  full.add(PinnedEdges, { left: 0, right: 0, top: 20, bottom: 0 });
  const corner = makeBox(full, 'corner', 0, 0, 100, 50, [0, 0]);
  corner.add(PinnedEdges, { right: 10, centerY: 5 });
  // `plain` has no size, so the screen of 750 by 1334 counts. 20 off the top leaves 1314, with the
  // middle at 657. No frame has passed: the edges are applied as soon as they are added.
  expect([full.width, full.height, full.x, full.y]).toEqual([750, 1314, 375, 657]);
  // The right edge belongs at 375 - 10 = 365, and the node is 100 wide with its anchor at the
  // left: 265. Its middle belongs at 5, so its lower edge is at 5 - 25 = -20.
  expect([corner.x, corner.y]).toEqual([265, -20]);
  screen.setWindow(750, 1000);
  director.step(0.016);
  expect(full.height).toBe(980);
});

it('follows a margin that is tweened, and leaves a node alone that was only moved', () => {
  const node = makeBox(root, 'node', 0, 0, 100, 100);
  const edges = node.add(PinnedEdges, { bottom: 0 });
  // Moves the node without touching its margins. Neither a frame nor hiding and showing the root
  // may pull it back.
  node.y = -2000;
  director.step(0.016);
  root.active = false;
  root.active = true;
  director.step(0.016);
  expect(node.y).toBe(-2000);
  new Tween(edges).to(0.1, { bottom: -150 }).start();
  for (let i = 0; i < 10; i++) director.step(0.016);
  // The changed margin places the node again: a lower edge at -150 plus half the height of 100.
  expect(node.y).toBe(-100);
});

it('aligns a whole tree before it is in the scene', () => {
  const view = makeBox(null, 'view', 0, 0, 750, 1000);
  const mid = makeBox(view, 'mid', 0, 0, 10, 10);
  const list = makeBox(mid, 'list', 0, 0, 10, 10);
  // The child gets its edges before its parent does. The list can only come out right if
  // `alignBelow` sizes `mid` first: 1000 - 200 = 800, then 800 - 200 = 600.
  for (const node of [list, mid]) node.add(PinnedEdges, { top: 100, bottom: 100 });
  alignBelow(view);
  expect([mid.height, list.height]).toEqual([800, 600]);
});
