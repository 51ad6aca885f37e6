import { expect, it } from 'vitest';
import { Node } from '../../scene/Node';
import { Label } from './Label';

function label(settings: Partial<Label>, width = 0, height = 0): Label {
  const node = new Node('label');
  node.setSize(width, height);
  return node.add(Label, { fontSize: 50, ...settings });
}

it('gives its node the size of the text in the same call, outside the scene too', () => {
  const text = label({ text: '一二' });
  const { width, height } = text.node;
  expect([width, height]).toEqual([92, 63]);
  text.text = '一二三四\n五';
  expect([text.node.width, text.node.height]).toEqual([2 * width, 2 * height]);
});

it('wraps at the width of its node and lets the height follow', () => {
  const text = label({ text: '一二三四五', overflow: 'grow' }, 100, 20);
  expect([text.node.width, text.node.height]).toEqual([100, 3 * 63]);
  text.node.width = 500;
  expect(text.node.height).toBe(63);
});

it('keeps the node as it is when the text has to fit', () => {
  for (const overflow of ['shrink', 'clamp'] as const) {
    const { node } = label({ text: '一二三四五六七八九十', overflow }, 100, 40);
    expect([node.width, node.height]).toEqual([100, 40]);
  }
});
