import { expect, it } from 'vitest';
import { scrollArea } from '../../../content/kit';
import { instantiate } from '../../engine/prefab/instantiate';
import type { Node } from '../../engine/scene/Node';
import { play } from '../../engine/testing/finger';
import { cellPrefab, middleOf, range, shown } from '../tables/testTable';
import { ListView } from './ListView';

const cell = cellPrefab(100, 100);

it.each([false, true])('binds cells to entries and takes them along, sideways: %s', horizontal => {
  const node = instantiate(scrollArea('list', { size: [300, 300], horizontal }), new Map(), 'test');
  const content = node.find('view/content')!;
  const list = ListView.create<string>(node, undefined, { width: 100, height: 100 });
  list.template = cell;
  list.setSpacing(10);
  list.setUpdateCell((cell: Node, data) => {
    cell.data.shows = data;
  });
  const datas = range(0, 50).map(String);
  let entrances = 0;
  list.bindData(datas, true, () => entrances++);
  expect(horizontal ? content.width : content.height).toBe(5490);
  list.setCurrentIndex(20);
  expect(middleOf(content, 20)[horizontal ? 0 : 1]).toBe(150);
  expect(list.getNodeData(list.getCellAtIndex(20)!)).toBe('20');
  expect(list.getCellAtIndex(20)!.data.shows).toBe('20');
  list.bindData(['a', 'b']);
  expect(shown(content)).toEqual([0, 1]);
  play(0.5);
  expect([entrances, content.opacity, node.find('mask')!.active]).toEqual([1, 255, false]);
});
