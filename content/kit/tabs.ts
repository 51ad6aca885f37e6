import type { NodeData } from '../../src/engine/prefab/PrefabData';
import { type NodeOptions, node, use } from './node';
import { redDot, sprite } from './sprite';
import { label } from './text';

interface TabOptions extends NodeOptions {
  /** Of one tab. */
  tab?: [width: number, height: number];
  vertical?: boolean;
  gap?: number;
}

/** One tab: `selected` is shown while it is the chosen one. */
export const tab = (name: string, text: string, options: NodeOptions & { size: [number, number] }): NodeData =>
  sprite(
    name,
    'ui/tab/off',
    { ...options, components: [use('Button', { press: 'none' }), ...(options.components ?? [])] },
    sprite('selected', 'ui/tab/on', { size: options.size, hidden: true }),
    label('txt', text, {
      at: [0, 3],
      size: [options.size[0] - 24, options.size[1] - 20],
      style: 'strong',
      fontSize: 28,
    }),
    redDot([options.size[0] / 2 - 12, options.size[1] / 2 - 10]),
  );

/** A row (or column) of tabs around its middle; `tabs` are node names with their texts. */
export function tabRow(name: string, tabs: [name: string, text: string][], options: TabOptions = {}): NodeData {
  const { tab: size = [160, 70], vertical = false, gap = 8, ...place } = options;
  const pitch = (vertical ? size[1] : size[0]) + gap;
  const first = ((tabs.length - 1) * pitch) / 2;
  const total = tabs.length * pitch - gap;
  return node(
    name,
    { size: vertical ? [size[0], total] : [total, size[1]], ...place },
    ...tabs.map(([child, text], i) => {
      const step = first - i * pitch;
      return tab(child, text, { size, at: vertical ? [0, step] : [-step, 0] });
    }),
  );
}
