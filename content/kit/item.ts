import type { NodeData } from '../../src/engine/prefab/PrefabData';
import { button, pictureButton } from './button';
import { itemCard } from './card';
import { emptyNote, row, scrollArea } from './list';
import { type Child, type NodeOptions, node, use, withChildren } from './node';
import { listRow } from './rows';
import { slot, sprite } from './sprite';
import { label, leftLabel, richText } from './text';

const WIDTH = 580;

/** The top of a dialog about one item: `card`, `label_name`, the count `label_num`, and a hidden `btn_detail`. */
export const itemHeading = (name: string, options: NodeOptions, ...children: Child[]): NodeData =>
  node(
    name,
    { size: [WIDTH, 150], ...options },
    sprite('glow', 'ui/glow', { at: [-214, 0], size: [210, 210], opacity: 200 }),
    itemCard('card', { at: [-214, 0], scale: 1.1 }),
    leftLabel('label_name', '', { at: [-124, 34], size: [340, 46], style: 'strong', fontSize: 35 }),
    leftLabel('label_num', '', { at: [-124, -12], size: [250, 34] }),
    pictureButton('btn_detail', 'ui/round/blue/search', { at: [256, 34], size: [58, 61], hidden: true }),
    ...children,
  );

/** A word between two lines, which heads a part of a window. */
export const caption = (name: string, text: string, options: NodeOptions = {}): NodeData => {
  const [width] = options.size ?? [WIDTH];
  const length = (width - 200) / 2;
  return node(
    name,
    options,
    [-1, 1].map(side =>
      sprite(side < 0 ? 'left' : 'right', 'ui/line', { at: [(side * (width - length)) / 2, 0], size: [length, 4] }),
    ),
    label('txt', text, { size: [180, 36], style: 'strong', fontSize: 27 }),
  );
};

const way = (name: string) =>
  listRow(
    name,
    { at: [WIDTH / 2, 0], size: [WIDTH, 88], hidden: true },
    sprite('icon', 'ui/icon/round-pushpin', { at: [-246, 0], size: [52, 52] }),
    leftLabel('label_task', '', { at: [-210, 0], size: [320, 40], style: 'strong', fontSize: 27 }),
    button('btn_goto', '前往', { at: [200, 0], size: [150, 66] }),
  );

/** Five lines with the ways to get an item; `showGetWays` fills them. */
export function getWays(name: string, height: number, options: NodeOptions = {}): NodeData {
  const contentComponents = [use('Layout', { flow: 'column', spacingY: 8, resize: true })];
  const lines = [1, 2, 3, 4, 5].map(i => way(`line${i}`));
  const area = scrollArea(name, { ...options, size: [WIDTH, height], contentComponents }, lines);
  return withChildren(area, emptyNote('empty', '留意各类活动和奖励吧', 'compass'));
}

/** What is to be paid: the currency `sprite_res` and the amount `rich_cost`. */
export const priceLine = (name: string, text: string, options: NodeOptions = {}): NodeData =>
  row(
    name,
    { size: [300, 52], gap: 8, ...options },
    label('txt', text, { fontSize: 28 }),
    slot('sprite_res', [52, 52]),
    richText('rich_cost', '', { fontSize: 32 }),
  );
