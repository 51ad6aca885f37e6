import { type TableOptions, table } from '../../../content/kit';
import '../../engine/components';
import { setPlatform } from '../../engine/platform/current';
import { HeadlessPlatform } from '../../engine/platform/HeadlessPlatform';
import { VirtualClock } from '../../engine/platform/VirtualClock';
import { instantiate } from '../../engine/prefab/instantiate';
import { Prefab } from '../../engine/prefab/Prefab';
import type { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { ComponentClass } from '../../engine/scene/registry';
import { ScrollView } from '../../engine/widgets/ScrollView';
import { TableView3Item } from './TableView3Item';

export const clock = new VirtualClock();
setPlatform(new HeadlessPlatform({ clock }));

export const cellPrefab = (width: number, height: number) =>
  new Prefab('test', 'cell', { name: 'cell', width, height, children: [{ name: 'icon' }] }, new Map());

/** A table as the content declares it, outside the scene. */
export function makeTable<T extends Component>(type: ComponentClass<T>, options: TableOptions) {
  const node = instantiate(table('list', options), new Map(), 'test');
  const content = node.find('view/content')!;
  return { node, content, table: node.get(type)!, scrollView: node.get(ScrollView)! };
}

/** The shown indices from the lowest on. */
export const shown = (content: Node): number[] =>
  content.children
    .filter(cell => cell.active)
    .map(cell => cell.get(TableView3Item)!.index)
    .sort((a, b) => a - b);

/** Where a cell's middle lies, seen from the upper left corner of the view. */
export function middleOf(content: Node, index: number): [x: number, y: number] {
  const cell = content.children.find(child => child.get(TableView3Item)!.index === index)!;
  const view = content.parent!;
  const x = content.x + cell.x + (0.5 - cell.anchorX) * cell.width + view.anchorX * view.width;
  const y = content.y + cell.y + (0.5 - cell.anchorY) * cell.height - (1 - view.anchorY) * view.height;
  return [x, -y];
}

export const range = (from: number, to: number): number[] => Array.from({ length: to - from }, (_, i) => from + i);
