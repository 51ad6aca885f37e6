/*
 * Checks names, places and refills of a two-column grid while its list grows and shrinks.
 */
import { expect, it } from 'vitest';
import { TableView2 } from './TableView2';
import { cellPrefab, makeTable, middleOf } from './testTable';

it('names its cells by index and shows each entry once, also after the list has grown and shrunk', () => {
  const { table, content, scrollView } = makeTable(TableView2, {
    size: [210, 300],
    cell: [100, 100],
    perLine: 2,
    gap: [10, 0],
    margin: { top: 5 },
    type: 'TableView2',
  });
  // The filler compares with this variable, so it has to change before each `reload`.
  let count = 5;
  const gone: number[] = [];
  table.init(count, cellPrefab(100, 100), (cell, index) => {
    cell.active = index < count;
    if (index >= count) gone.push(index);
  });
  const names = () => content.children.filter(cell => cell.active).map(cell => cell.name);
  // Entry 3 is second in the second row: x 110 + 50, y 5 + 100 + 50.
  expect([names(), middleOf(content, 3), content.height]).toEqual([['0', '1', '2', '3', '4'], [160, 155], 305]);
  count = 30;
  table.reload(count);
  scrollView.scrollToBottom();
  expect(names()).toContain('29');
  scrollView.scrollToTop();
  expect(names().sort()).toEqual(['0', '1', '2', '3', '4', '5', '6', '7']);
  count = 6;
  table.reload(count);
  // Cells 6 and 7 are still in view when `reload` starts, so the filler gets their indices first.
  expect([names().length, gone]).toEqual([6, [6, 7]]);
});
