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

const ICON = 44;

/** One tab: `selected` is shown while it is the chosen one. */
export const tab = (
  name: string,
  text: string,
  { icon, ...options }: NodeOptions & { size: [number, number]; icon?: string },
): NodeData =>
  sprite(
    name,
    'ui/tab/off',
    { ...options, components: [use('Button', { press: 'none' }), ...(options.components ?? [])] },
    sprite('selected', 'ui/tab/on', { size: options.size, hidden: true }),
    icon !== undefined && sprite('icon', `ui/icon/${icon}`, { at: [34 - options.size[0] / 2, 4], size: [ICON, ICON] }),
    label('txt', text, {
      at: [icon ? ICON / 2 : 0, 3],
      size: [options.size[0] - 24 - (icon ? ICON : 0), options.size[1] - 20],
      style: 'strong',
      fontSize: 28,
    }),
    redDot([options.size[0] / 2 - 12, options.size[1] / 2 - 10]),
  );

/** A row (or column) of tabs around its middle; `tabs` are node names with their texts, and icons if wanted. */
export function tabRow(
  name: string,
  tabs: [name: string, text: string, icon?: string][],
  options: TabOptions = {},
): NodeData {
  const { tab: size = [160, 70], vertical = false, gap = 8, ...place } = options;
  const pitch = (vertical ? size[1] : size[0]) + gap;
  const first = ((tabs.length - 1) * pitch) / 2;
  const total = tabs.length * pitch - gap;
  return node(
    name,
    { size: vertical ? [size[0], total] : [total, size[1]], ...place },
    ...tabs.map(([child, text, icon], i) => {
      const step = first - i * pitch;
      return tab(child, text, { size, icon, at: vertical ? [0, step] : [-step, 0] });
    }),
  );
}
