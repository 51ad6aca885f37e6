/*
 * Checks which cells are alive, where they stand and how often they are filled while a table is
 * scrolled, reloaded, changed and destroyed. The shared filler logs each index and also writes it
 * on the node, so a reused cell that still shows its former entry can be found. A clock moved by
 * hand makes filling seem slow where slices matter.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { Logger } from '../../core/log/Logger';
import { director } from '../../engine/scene/Director';
import type { Node } from '../../engine/scene/Node';
import { drag, play } from '../../engine/testing/finger';
import { emptyScreen } from '../../engine/testing/scene';
import { TableView3 } from './TableView3';
import { cellPrefab, clock, makeTable, middleOf, range, shown } from './testTable';

const cell = cellPrefab(100, 100);
let calls: number[];
/**
 * Reads `calls` at each run, so a test may put a new array there to count from zero.
 */
const fill = (node: Node, index: number) => {
  calls.push(index);
  node.data.shows = index;
};
beforeEach(() => {
  calls = [];
});

/** One column in a view of four rows. */
const column = () => makeTable(TableView3, { size: [100, 400], cell: [100, 100] });

it('shows the first page within `init`, also outside the scene', () => {
  const { table, content } = column();
  table.init(10000, cell, fill);
  // A view of four rows needs a fifth cell once the top row is cut; the other 9995 entries get
  // none.
  expect(shown(content)).toEqual(range(0, 5));
  expect(calls).toEqual(range(0, 5));
  expect(content.height).toBe(1_000_000);
  expect(table.isLastItemGenerated()).toBe(false);
});

it.each([
  { horizontal: false, second: [160, 50], third: [50, 160] },
  { horizontal: true, second: [50, 160], third: [160, 50] },
])('places cells in lines, whatever their anchor: %j', ({ horizontal, second, third }) => {
  const size: [number, number] = [210, 210];
  const { table, content } = makeTable(TableView3, { size, cell: [100, 100], perLine: 2, gap: [10, 10], horizontal });
  table.init(7, cell, fill);
  expect([0, 1, 2].map(index => middleOf(content, index))).toEqual([[50, 50], second, third]);
  // Seven entries make four lines, and the last gap is taken off: 4 * 110 - 10.
  expect(horizontal ? content.width : content.height).toBe(430);
});

it('leaves no row blank and no cell stale, however fast the list moves', () => {
  const screen = emptyScreen();
  const { node, table, content, scrollView } = column();
  screen.addChild(node);
  // The drags below run at x 375, so the table has to be there to take them.
  node.setPosition(375, 667);
  table.init(1000, cell, fill);
  const expectCovered = () => {
    const { y } = scrollView.offset;
    // Rows that touch the view, kept within the list because a pull can carry the offset past
    // either end. At y 250 these are rows 2 to 6.
    const seen = range(Math.max(0, Math.floor(y / 100)), Math.min(1000, Math.ceil((y + 400) / 100)));
    expect(shown(content)).toEqual(expect.arrayContaining(seen));
    for (const child of content.children) if (child.active) expect(shown(content)).toContain(child.data.shows);
  };
  for (const [from, to] of [
    [600, 860],
    [500, 860],
    [860, 500],
  ] as const) {
    drag({ x: 375, y: from }, { x: 375, y: to }, 0.05);
    // Checks after each single frame, as a row that is blank for just one frame would otherwise go
    // unnoticed.
    for (let i = 0; i < 40; i++) {
      director.step(1 / 60);
      expectCovered();
    }
  }
  for (const line of [700, 999, 3]) {
    table.setScrollVertiacl(line);
    // No frame passes between the jump and this check, so the cells have to be there when the call
    // returns.
    expectCovered();
    expect(shown(content)).toContain(line);
  }
  // Hidden cells are children too, so this shows that scrolling reuses nodes instead of adding
  // more.
  expect(content.children.length).toBeLessThanOrEqual(5);
});

it('fills a longer view than it was made for', () => {
  const { table, content } = column();
  table.init(100, cell, fill);
  // The table listens for the size of the content's parent, so no scroll or reload is needed.
  content.parent!.height = 700;
  expect(shown(content)).toEqual(expect.arrayContaining(range(0, 7)));
});

it('reload begins anew, but refreshes in place when the count stays', () => {
  const { table, content, scrollView } = column();
  table.init(0, cell, fill);
  expect(content.children).toHaveLength(0);
  table.reload(20);
  expect(shown(content)).toEqual(range(0, 5));
  table.setScrollVertiacl(10);
  expect(scrollView.offset.y).toBe(10 * 100);
  const cells = [...content.children];
  calls = [];
  table.reload(20, 'a');
  // The count is the same but the tag is new: the five cells are filled again where they are.
  // Repeating tag 'a' then does nothing, and 'b' fills them once more.
  expect(new Set(calls)).toEqual(new Set(shown(content)));
  table.reload(20, 'a');
  expect(calls).toHaveLength(5);
  table.reload(20, 'b');
  expect(calls).toHaveLength(10);
  expect(content.children).toEqual(cells);
  table.reload(21);
  // Another count makes `reload` destroy the old cells and go back to the start, which leaves the
  // offset at 1, not 0.
  expect(cells.every(node => !node.isValid)).toBe(true);
  expect(shown(content)).toEqual(range(0, 5));
  expect(scrollView.offset.y).toBe(1);
  table.reload(0);
  expect([content.children.length, table.isLastItemGenerated()]).toEqual([0, false]);
});

it('reload2 keeps the place and the cells', () => {
  const { table, content, scrollView } = column();
  table.init(20, cell, fill);
  scrollView.scrollToOffset(0, 1000);
  const cells = new Set(content.children);
  table.reload2(30);
  expect([scrollView.offset.y, shown(content)]).toEqual([1000, range(10, 15)]);
  table.reload2(8);
  // The first line is held at 8 - 5 = 3, so that five lines stay alive at the end of the list.
  expect(shown(content)).toEqual(range(3, 8));
  table.reload2(3);
  expect([scrollView.offset.y, shown(content)]).toEqual([0, range(0, 3)]);
  table.reload2(0);
  table.reload2(5);
  expect(shown(content)).toEqual(range(0, 5));
  // The cells hidden by `reload2(0)` are taken up again, so no node has been added or replaced.
  expect(new Set(content.children)).toEqual(cells);
});

it('closes the gap of a removed entry and grows at its end', () => {
  const { table, content } = column();
  const names = ['a', 'b', 'c', 'd', 'e', 'f', 'g'];
  table.init(7, cell, (node, index) => {
    node.data.shows = names[index];
  });
  // The names change first, because `removeItem` fills a cell for the entry that comes into view.
  // Cells that move up are only placed anew and keep their looks.
  names.splice(1, 1);
  table.removeItem(1);
  // Children aren't in list order once cells are reused, so they are sorted from top to bottom.
  const seen = [...content.children].sort((a, b) => b.y - a.y).map(node => node.data.shows);
  expect(seen).toEqual(['a', 'c', 'd', 'e', 'f']);
  names.length = 2;
  table.reload2(2);
  names.push('x');
  table.expand(3);
  expect(shown(content)).toEqual([0, 1, 2]);
});

it('makes cells in slices, one a frame, and none for an older request', () => {
  const { table, content } = makeTable(TableView3, { size: [100, 2000], cell: [100, 100] });
  const slow = (node: Node, index: number) => {
    fill(node, index);
    // More than the 1 ms that a work may take in one frame, so each slice ends after one cell.
    clock.advance(10);
  };
  table.init(100, cell, slow);
  expect(calls).toEqual([0]);
  play(1 / 60);
  expect(calls).toEqual([0, 1]);
  table.reload(40);
  // Raises the version while the work of `reload(40)` is still waiting; that work then stops at
  // its next step without making a cell.
  table.reload2(15);
  play(0.5);
  expect(shown(content)).toEqual(range(0, 15));
  table.reload(100);
  // A work whose owner is no longer valid is dropped before its next slice.
  table.node.destroy();
  calls = [];
  play(0.1);
  expect(calls).toEqual([]);
});

it('goes on after a filler that throws or asks for another list', () => {
  const error = vi.spyOn(Logger, 'error').mockImplementation(() => {});
  const { table, content } = column();
  table.init(10, cell, (_node, index) => {
    if (index === 1) throw new Error('no data');
  });
  // The error is caught for each cell, so entry 1 keeps its cell and the entries after it are
  // still filled.
  expect(shown(content)).toEqual(range(0, 5));
  expect(error).toHaveBeenCalledExactlyOnceWith(expect.any(Error), 'update show item error. dataIndex:{}', 1);
  table.init(10, cell, (_node, index) => {
    // The check of the count stops the filler from reloading again when index 2 of the new list is
    // filled. The outer work finds its version outdated and ends.
    if (index === 2 && table.dataCount === 10) table.reload(4);
  });
  expect(shown(content)).toEqual(range(0, 4));
});
