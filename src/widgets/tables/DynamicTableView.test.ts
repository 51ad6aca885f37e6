/*
 * Runs a table of 120 entries in three heights through scrolling, a change of size and a change of
 * order. Every cell is marked with the kind it was made for, and the fill callback notes each
 * index where that mark differs from the entry's kind. The list of mismatches is checked once, at
 * the end, and so covers both reloads.
 */
import { expect, it } from 'vitest';
import { scrollArea } from '../../../content/kit';
import { instantiate } from '../../engine/prefab/instantiate';
import type { Node } from '../../engine/scene/Node';
import { ScrollView } from '../../engine/widgets/ScrollView';
import { DynamicTableView } from './DynamicTableView';
import { cellPrefab, middleOf, shown } from './testTable';

const sizes = { title: 50, card: 200, note: 100 };
type Kind = keyof typeof sizes;

it('gives a cell only to entries of its type', () => {
  const node = instantiate(scrollArea('list', { size: [100, 300] }), new Map(), 'test');
  const content = node.find('view/content')!;
  const table = node.add(DynamicTableView, { cellHeightSpace: 10, viewLineNum: 2 });
  const kinds: Kind[] = [];
  const infos = () => kinds.map(type => ({ type, size: { width: 100, height: sizes[type] } }));
  for (let i = 0; i < 40; i++) kinds.push('note', 'title', 'card');
  const records = infos();
  const create = (index: number) => {
    const cell = cellPrefab(100, sizes[kinds[index]!]).instantiate();
    cell.data.kind = kinds[index];
    return cell;
  };
  const wrong: number[] = [];
  const fill = (cell: Node, index: number) => {
    if (cell.data.kind !== kinds[index]) wrong.push(index);
  };
  table.init(120, records, fill, create);
  // Three entries with their gaps take 100 + 50 + 200 + 30 = 380, and the last gap is left out.
  // The card's middle lies at 110 + 60 + 100 = 270.
  expect([content.height, middleOf(content, 2)[1]]).toEqual([40 * 380 - 10, 110 + 60 + 100]);
  for (let y = 0; y < 15000; y += 170) node.get(ScrollView)!.scrollToOffset(0, y);
  expect(shown(content)).toContain(118);
  const cells = [...content.children];
  // The record is changed in place, and reload has to take up the new height while it keeps the
  // same cells in the same order.
  records[0]!.size.height += 40;
  table.reload(120);
  expect([content.children, content.height]).toEqual([cells, 40 * 380 + 30]);
  records[0]!.size.height -= 40;
  expect(content.children.length).toBeLessThan(10);
  kinds.reverse();
  // The callbacks read the reversed kinds, so the records must be replaced to match before the
  // table reloads. Splicing keeps the array that init was given.
  records.splice(0, 120, ...infos());
  table.reload2(120);
  expect(shown(content).length).toBeGreaterThan(1);
  expect(wrong).toEqual([]);
});
