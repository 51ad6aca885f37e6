/*
 * Checks tables whose entries have their own heights: when the height callback is asked, when a
 * known height is kept, and where cells then stand. Expected values are worked out from line
 * starts, and a cell's middle lies half its height below the start of its line. The last case
 * covers the automatic line count instead.
 */
import { expect, it } from 'vitest';
import type { Node } from '../../engine/scene/Node';
import { play } from '../../engine/testing/finger';
import { emptyScreen } from '../../engine/testing/scene';
import { TableView } from './TableView';
import { cellPrefab, makeTable, middleOf, range, shown } from './testTable';

const cell = cellPrefab(100, 90);

it('moves the entries below one that unfolds', () => {
  const { table, content } = makeTable(TableView, {
    size: [100, 600],
    cell: [100, 90],
    type: 'TableView',
    settings: { isAutoHeight: true },
  });
  // Counts calls of the height callback, to tell a kept height from one asked for again.
  let asked = 0;
  let rowHeight = 91;
  const heightOf = () => {
    asked++;
    return rowHeight;
  };
  table.init(10, cell, () => {}, heightOf);
  expect([content.height, middleOf(content, 4)[1]]).toEqual([910, 4 * 91 + 45]);
  table.updateItemHeight(3, 215);
  // Entry 3 grows by 215 - 91 = 124, so the content and the middle of entry 4 both move by 124,
  // while entry 3 itself stays.
  expect([content.height, middleOf(content, 3)[1], middleOf(content, 4)[1]]).toEqual([1034, 3 * 91 + 45, 4 * 91 + 169]);
  expect(asked).toBe(10);
  table.removeItem(3);
  // The height of 215 leaves with its entry; the nine others are still known.
  expect(content.height).toBe(9 * 91);
  table.reload2(4);
  expect([content.height, shown(content)]).toEqual([4 * 91, range(0, 4)]);
  rowHeight = 100;
  table.reload2(4);
  // `reload2` keeps the known heights, so the new row height isn't seen until `reload` forgets
  // them and asks four times.
  expect([asked, content.height]).toEqual([10, 4 * 91]);
  table.reload(4);
  expect([asked, content.height, middleOf(content, 1)[1]]).toEqual([14, 400, 145]);
  table.reload(4, 'same');
  table.updateItemHeight(0, 150);
  table.reload(4, 'same');
  // With tag and count unchanged `reload` returns before it drops the heights: 150 + 3 * 100.
  expect(content.height).toBe(450);
  table.isUseHeightCache = false;
  rowHeight = 200;
  table.reload2(4);
  expect([content.height, middleOf(content, 1)[1]]).toEqual([800, 245]);
});

it('places a cell that its filler has made higher', () => {
  const { table, content } = makeTable(TableView, {
    size: [100, 600],
    cell: [100, 90],
    type: 'TableView',
    settings: { isAutoHeight: true },
  });
  const fill = (row: Node) => {
    row.height = 200;
  };
  table.init(3, cell, fill, () => 200);
  // The cell is placed again after the filler has run, so entry 1 has its middle at 200 + 100.
  expect(range(0, 3).map(index => middleOf(content, index)[1])).toEqual([100, 300, 500]);
});

it('covers the view whatever the heights, and scrolls to an entry', () => {
  const { node, table, content, scrollView } = makeTable(TableView, {
    size: [100, 600],
    cell: [100, 90],
    gap: [0, 10],
    type: 'TableView',
    settings: { isAutoHeight: true },
  });
  const heights = range(0, 200).map(i => (i < 100 ? 500 : 20));
  table.init(
    200,
    cell,
    () => {},
    i => heights[i]!,
  );
  emptyScreen().addChild(node);
  let done = 0;
  table.scrollToIndex(150, 0.2, () => done++);
  play(0.3);
  // A hundred lines of 500 and fifty of 20 lie above, each with its gap of 10.
  expect([done, scrollView.offset.y]).toEqual([1, 100 * 510 + 50 * 30]);
  expect(shown(content)).toEqual(expect.arrayContaining(range(150, 170)));
});

it('counts the lines in view', () => {
  const { table } = makeTable(TableView, {
    size: [100, 600],
    cell: [100, 90],
    gap: [0, 10],
    type: 'TableView',
    settings: { isAutoViewCount: true },
  });
  table.init(200, cell, () => {});
  // 600 / 100 gives 6 lines, and 3 are added.
  expect(table.viewLineNum).toBe(9);
});
