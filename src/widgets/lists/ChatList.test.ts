import { beforeEach, expect, it } from 'vitest';
import { chatList } from '../../../content/kit';
import { instantiate } from '../../engine/prefab/instantiate';
import type { Node } from '../../engine/scene/Node';
import { drag, play } from '../../engine/testing/finger';
import { emptyScreen } from '../../engine/testing/scene';
import { ScrollView } from '../../engine/widgets/ScrollView';
import { cellPrefab, middleOf, range, shown } from '../tables/testTable';
import { ListView2 } from './ListView2';
import { ListView3 } from './ListView3';

const template = cellPrefab(500, 80);
/** Most rows are not as high as the template. */
const heightOf = (index: number) => 40 + ((index * 53) % 160);
const total = (count: number) => range(0, count).reduce((sum, index) => sum + heightOf(index) + 10, 0);

let fills: number;
const fill = (node: Node, index: number) => {
  fills++;
  node.height = heightOf(index);
};

function makeChat() {
  const screen = emptyScreen();
  const node = screen.addChild(instantiate(chatList('chat', { size: [500, 600], rows: 6, gap: 10 }), new Map(), ''));
  node.setPosition(375, 667);
  const content = node.find('view/content')!;
  return { node, content, chat: node.get(ListView3)!, scrollView: node.get(ScrollView)! };
}

/** Where the upper edge of a row is, from that of the view. */
const topOf = (content: Node, index: number) => middleOf(content, index)[1] - heightOf(index) / 2;

function expectCovered(content: Node): void {
  const rows = shown(content);
  expect(rows).toEqual(range(rows[0]!, rows.at(-1)! + 1));
  for (const index of rows.slice(1))
    expect(topOf(content, index)).toBeCloseTo(topOf(content, index - 1) + heightOf(index - 1) + 10);
  expect(topOf(content, rows[0]!)).toBeLessThan(1);
  expect(topOf(content, rows.at(-1)!) + heightOf(rows.at(-1)!) + 10).toBeGreaterThan(599);
}

beforeEach(() => {
  fills = 0;
});

it('opens at the last entry without filling all of them', () => {
  const { chat, content, scrollView } = makeChat();
  chat.init(2000, template, fill);
  expectCovered(content);
  expect(shown(content).at(-1)).toBe(1999);
  expect(scrollView.offset.y).toBeCloseTo(scrollView.maxOffset.y);
  expect(fills).toBeLessThan(30);
});

it('keeps what the reader sees while the heights of older entries become known', () => {
  const { chat, content } = makeChat();
  chat.init(60, template, fill);
  for (let i = 0; i < 30; i++) {
    const row = shown(content).find(index => topOf(content, index) > 0)!;
    const before = topOf(content, row);
    content.y -= 35;
    play(1 / 60);
    if (shown(content)[0] === 0) break;
    expect(topOf(content, row)).toBeCloseTo(before + 35);
    expectCovered(content);
  }
  for (let i = 0; i < 10; i++) drag({ x: 375, y: 900 }, { x: 375, y: 420 }, 0.05);
  play(3);
  expectCovered(content);
  expect([shown(content)[0], topOf(content, 0)]).toEqual([0, 0]);
  expect(content.height).toBeCloseTo(total(60));
});

it('follows new entries only for a reader of the last one', () => {
  const { chat, content } = makeChat();
  chat.init(0, template, fill);
  expect(content.height).toBe(0);
  const showsEnd = () => topOf(content, chat.dataCount - 1) + heightOf(chat.dataCount - 1) + 10;
  for (let i = 0; i < 20; i++) chat.add(heightOf(i));
  play(0.5);
  expect(showsEnd()).toBeCloseTo(600);
  chat.add(80);
  play(0.5);
  expect(showsEnd()).toBeCloseTo(600);
  drag({ x: 375, y: 800 }, { x: 375, y: 400 });
  play(3);
  const rows = shown(content);
  const tops = rows.map(index => topOf(content, index));
  chat.add(80);
  play(0.5);
  expect(rows.map(index => topOf(content, index))).toEqual(tops);
  chat.add(80, true);
  play(0.5);
  expect(showsEnd()).toBeCloseTo(600);
  chat.clear();
  expect([content.children.length, content.height]).toEqual([0, 0]);
});

it('can open at the first entry', () => {
  const { node, content } = makeChat();
  const chat = node.add(ListView2, { row: 6, interval_height: 10 });
  chat.init(30, template, fill);
  expect([shown(content)[0], topOf(content, 0)]).toEqual([0, 0]);
});
