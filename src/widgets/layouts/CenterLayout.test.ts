import { expect, it } from 'vitest';
import { Node } from '../../engine/scene/Node';
import { makeBox } from '../../engine/testing/scene';
import { CenterHorizontalDirection, CenterLayout } from './CenterLayout';

/** Where the children of a layout end up, each 100 wide. */
function placed(count: number, width: number, settings: Partial<CenterLayout>, hidden = -1): number[] {
  const node = new Node('layout');
  node.setSize(width, 400);
  for (let i = 0; i < count; i++) makeBox(node, `${i}`, 0, 0, 100, 50).active = i !== hidden;
  node.add(CenterLayout, { spacingX: 10, ...settings }).apply();
  return node.children.filter(child => child.active).map(child => child.x);
}

it.each<[what: string, positions: number[], expected: number[]]>([
  ['one row', placed(3, 500, {}), [-110, 0, 110]],
  ['a hidden child takes no room', placed(3, 500, {}, 1), [-55, 55]],
  ['each row of a grid for itself', placed(8, 340, { flow: 'grid' }), [-110, 0, 110, -110, 0, 110, -55, 55]],
  ['equal paddings', placed(2, 500, { paddingLeft: 30, paddingRight: 30 }), [-55, 55]],
  ['a wide content shifts the row', placed(1, 500, { contentWidth: 200 }), [50]],
  [
    'a plain layout',
    placed(2, 500, { centerHorizontalDirection: CenterHorizontalDirection.LEFT_TO_RIGHT }),
    [-200, -90],
  ],
])('%s', (_what, positions, expected) => {
  expect(positions).toEqual(expected);
});
