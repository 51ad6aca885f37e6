/*
 * Checks both recycling lists by scrolling a view and stepping the director, since both leave work
 * to later frames. The shared prefab carries a row that counts its own loading and remembers its
 * entry, which shows whether nodes are reused, and a label from which the order of items is read.
 * Each test starts with a new window and a count of zero.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { Logger } from '../../core/log/Logger';
import { Label } from '../../engine/draw/text/Label';
import { Prefab } from '../../engine/prefab/Prefab';
import { director } from '../../engine/scene/Director';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { emptyScreen, makeBox } from '../../engine/testing/scene';
import { Layout } from '../../engine/widgets/Layout';
import { ScrollView } from '../../engine/widgets/ScrollView';
import { ListViewCtrl } from './ListViewCtrl';
import { LoopList } from './LoopList';
import { ShowNode } from './ShowNode';

let made = 0;

class Row extends ShowNode {
  shown: unknown;

  override onLoad(): void {
    made++;
  }

  override initShow(entry: unknown): void {
    this.shown = entry;
  }
}
registerComponent('TestRow', Row);

const prefab = new Prefab(
  'test',
  'row',
  { name: 'row', width: 200, height: 100, components: [{ type: 'TestRow' }, { type: 'Label' }] },
  new Map(),
);

let scroll: ScrollView;
let content: Node;

/** A window of 200 x 300. */
beforeEach(() => {
  made = 0;
  const node = makeBox(emptyScreen(), 'list', 375, 600, 200, 300);
  content = makeBox(makeBox(node, 'view', 0, 0, 200, 300), 'content', 0, 150, 200, 300, [0.5, 1]);
  scroll = node.add(ScrollView);
});

it('shows only what is in view, with nodes that go round', () => {
  content.add(Layout, { flow: 'column', resize: true });
  const list = scroll.node.add(LoopList, { scrollView: scroll });
  const shown = () => content.getAllBelow(Row).map(row => row.shown);
  const size = { width: 200, height: 100 };
  list.initData(
    Array.from({ length: 50 }, (_, i) => i),
    prefab,
    size,
  );
  director.step(0.02);
  director.step(0.02);
  // The fourth one touches the lower edge.
  expect(shown()).toEqual([0, 1, 2, 3]);
  for (const y of [1000, 2000, 3050]) scroll.scrollToOffset(0, y);
  // Ten steps make 0.2 seconds, longer than the 0.1 by which LoopList may put off its last pass.
  // The window then covers 3050 to 3350, which cuts entries 30 to 33.
  for (let i = 0; i < 10; i++) director.step(0.02);
  expect(shown()).toEqual([30, 31, 32, 33]);
  expect(made).toBeLessThanOrEqual(5);

  scroll.scrollToTop();
  list.initData([{ size: { width: 200, height: 250 } }, 'b', 'c'], prefab, size);
  for (let i = 0; i < 10; i++) director.step(0.02);
  // 250 + 100 + 100 gives 450. The window ends at 300, inside 'b' (250 to 350), while 'c' begins
  // at 350.
  expect([content.height, shown().length]).toEqual([450, 2]);
});

it('sends items that leave the view round to the other end', () => {
  const error = vi.spyOn(Logger, 'error').mockImplementation(() => {});
  const settings = { scrollView: scroll, itemTemplate: prefab, spawnCount: 8, totalCount: 30, bufferZone: 300 };
  const list = scroll.node.add(ListViewCtrl, settings);
  const texts = () =>
    [...content.children].sort((a, b) => b.y - a.y).map(item => item.get(Label)!.text.replace('item_', ''));
  expect([content.height, texts().join('')]).toEqual([3000, '01234567']);
  scroll.scrollToOffset(0, 500);
  director.step(0.2);
  // Eight items of 100 make a way round of 800. At offset 500 the first three stand 600, 500 and
  // 400 above the view's middle, beyond the zone of 300, and drop by 800. The fourth stands at
  // exactly 300 and stays.
  expect(texts().join('')).toBe('34567012');
  scroll.scrollToTop();
  director.step(0.2);
  expect(texts().join('')).toBe('01234567');
  // 29 would be below the minimum of 30, so this logs an error and changes nothing. After addItem
  // the same call goes from 31 back to 30.
  list.removeItem();
  expect([list.totalCount, error.mock.calls.length]).toEqual([30, 1]);
  list.addItem();
  list.removeItem();
  expect([list.totalCount, content.height]).toEqual([30, 3000]);
});
