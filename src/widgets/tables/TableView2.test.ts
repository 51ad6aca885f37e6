import { expect, it } from 'vitest';
import { scrollArea } from '../../../content/kit';
import { instantiate } from '../../engine/prefab/instantiate';
import { ScrollView } from '../../engine/widgets/ScrollView';
import { TableView2 } from './TableView2';
import { cellPrefab, middleOf } from './testTable';

it('names its cells by index and shows each entry once, also after the list has grown and shrunk', () => {
  const node = instantiate(scrollArea('list', { size: [210, 300] }), new Map(), 'test');
  const content = node.find('view/content')!;
  const scrollView = node.get(ScrollView)!;
  const table = node.add(TableView2, { row: 4, col: 2, interval_width: 10, offset_top: 5 });
  let count = 5;
  const gone: number[] = [];
  table.init(count, cellPrefab(100, 100), (cell, index) => {
    cell.active = index < count;
    if (index >= count) gone.push(index);
  });
  const names = () => content.children.filter(cell => cell.active).map(cell => cell.name);
  expect([names(), middleOf(content, 3), content.height]).toEqual([['0', '1', '2', '3', '4'], [160, 155], 305]);
  count = 30;
  table.reload(count);
  scrollView.scrollToBottom();
  expect(names()).toContain('29');
  scrollView.scrollToTop();
  expect(names().sort()).toEqual(['0', '1', '2', '3', '4', '5', '6', '7']);
  count = 6;
  table.reload(count);
  expect([names().length, gone]).toEqual([6, [6, 7]]);
});
