import type { ScrollViewSettings } from '../../src/engine/prefab/ComponentSettings';
import type { ComponentData, NodeData } from '../../src/engine/prefab/PrefabData';
import { type Child, fill, type NodeOptions, node, use, withChildren } from './node';
import { masked, sprite } from './sprite';
import { label } from './text';
import type { TableSettings } from './WidgetSettings';

interface ScrollOptions extends NodeOptions {
  size: [width: number, height: number];
  horizontal?: boolean;
  scroll?: ScrollViewSettings;
  /** Components of the content node, for instance a layout. */
  contentComponents?: ComponentData[];
  /** Length of the content along its axis; the view's own when absent. */
  length?: number;
}

/**
 * A scrolling area: `view/content`, the content standing at the view's upper left corner. Where the area is pinned to
 * edges, the view follows its size.
 */
export function scrollArea(name: string, options: ScrollOptions, ...children: Child[]): NodeData {
  const { size, horizontal = false, scroll, contentComponents, length, components = [], ...place } = options;
  const [width, height] = size;
  const content: [number, number] = horizontal ? [length ?? width, height] : [width, length ?? height];
  return node(
    name,
    {
      ...place,
      size,
      components: [use('ScrollView', { horizontal, vertical: !horizontal, ...scroll }), ...components],
    },
    masked(
      'view',
      { size, pin: place.pin && fill },
      node(
        'content',
        { at: [-width / 2, height / 2], size: content, anchor: [0, 1], components: contentComponents },
        ...children,
      ),
    ),
  );
}

export interface TableOptions extends Omit<ScrollOptions, 'contentComponents' | 'length'> {
  /** Size of the cell prefab's root. */
  cell: [width: number, height: number];
  perLine?: number;
  /** Between cells. */
  gap?: [x: number, y: number];
  /** Around the cells. Sides that are left out centre a vertical table's columns. */
  margin?: { left?: number; right?: number; top?: number; bottom?: number };
  type?: 'TableView3' | 'TableView' | 'TableView2';
  settings?: { isAutoHeight?: boolean; isAutoViewCount?: boolean };
  /** What the child `empty` says, and its icon; `RecordList` shows it while the list has no entry. */
  empty?: string | [text: string, icon: string];
}

/** A picture with a line of text, for a list that has nothing to show. Hidden at first. */
export const emptyNote = (name: string, text: string, icon = 'goal-net', options: NodeOptions = {}): NodeData =>
  node(
    name,
    { size: [420, 280], hidden: true, ...options },
    sprite('picture', `ui/empty/${icon}`, { at: [0, 30], size: [260, 220] }),
    label('txt', text, { at: [0, -112], size: [420, 40], style: 'hint', fontSize: 27 }),
  );

/**
 * A recycled table. It sets its content's anchor without moving it and measures each scroll from there, so the content
 * stands at the view's upper left corner from the start.
 */
export function table(name: string, options: TableOptions): NodeData {
  const { cell, perLine = 1, gap = [0, 0], margin = {}, type = 'TableView3', settings, empty, ...scroll } = options;
  const [width, height] = scroll.size;
  const across = perLine * cell[0] + (perLine - 1) * gap[0];
  const down = perLine * cell[1] + (perLine - 1) * gap[1];
  // A horizontal TableView3 counts to the middle of its first row.
  const toMiddle = type === 'TableView3' ? cell[1] / 2 : 0;
  const besides = scroll.horizontal
    ? { marginTop: (margin.top ?? Math.max(0, (height - down) / 2)) + toMiddle, marginLeft: margin.left ?? 0 }
    : { marginLeft: margin.left ?? Math.max(0, (width - across) / 2), marginTop: margin.top ?? 0 };
  const pitch = scroll.horizontal ? cell[0] + gap[0] : cell[1] + gap[1];
  const table: TableSettings = {
    ...besides,
    marginRight: margin.right ?? 0,
    marginBottom: margin.bottom ?? 0,
    cellWidthSpace: gap[0],
    cellHeightSpace: gap[1],
    maxPerLine: perLine,
    // The line that scrolls in at the end while one is still leaving at the start.
    viewLineNum: Math.ceil((scroll.horizontal ? width : height) / pitch) + 1,
  };
  const component = type === 'TableView2' ? plainTable(table) : use(type, { ...table, ...settings });
  const area = scrollArea(name, { ...scroll, components: [component, ...(scroll.components ?? [])] });
  if (!empty) return area;
  const [text, icon] = typeof empty === 'string' ? [empty] : empty;
  return withChildren(area, emptyNote('empty', text, icon));
}

/** The same under the names of the plain table. */
const plainTable = (table: TableSettings): ComponentData =>
  use('TableView2', {
    row: table.viewLineNum!,
    col: table.maxPerLine!,
    interval_width: table.cellWidthSpace,
    interval_height: table.cellHeightSpace,
    offset_left: table.marginLeft,
    offset_top: table.marginTop,
  });

interface ChatListOptions extends NodeOptions {
  size: [width: number, height: number];
  /** Rows that are kept alive at least. */
  rows: number;
  gap?: number;
  /** For rows that are anchored at their left edge. */
  fromLeft?: boolean;
}

/** A chat list: rows of any height, the middle of each below that of the content. */
export function chatList(name: string, options: ChatListOptions): NodeData {
  const { size, rows, gap = 12, fromLeft, components = [], ...place } = options;
  const content = node('content', {
    at: [fromLeft ? -size[0] / 2 : 0, size[1] / 2],
    size,
    anchor: [fromLeft ? 0 : 0.5, 1],
  });
  return node(
    name,
    {
      ...place,
      size,
      components: [
        use('ScrollView', { vertical: true, horizontal: false }),
        use('ListView3', { row: rows, interval_height: gap }),
        ...components,
      ],
    },
    masked('view', { size, pin: place.pin && fill }, content),
  );
}

interface LineOptions extends NodeOptions {
  gap?: number;
  align?: 'start' | 'center' | 'end';
}

type Line = (name: string, options: LineOptions, ...children: Child[]) => NodeData;

const line =
  (flow: 'row' | 'column'): Line =>
  (name, { gap = 12, align = 'center', components = [], ...place }, ...children) => {
    const spacing = flow === 'row' ? { spacingX: gap } : { spacingY: gap };
    const layout = use('Layout', { flow, ...spacing, align, resize: true });
    return node(name, { ...place, components: [layout, ...components] }, ...children);
  };

/** Children side by side around the node's anchor, closing up over hidden ones. */
export const row = line('row');

/** Children one below the other around the node's anchor, closing up over hidden ones; they hang down from [0.5, 1]. */
export const column = line('column');

/** Dots `spot1`, `spot2` … for the pages of something; `showPageDots` works them. */
export const pageDots = (name: string, count: number, options: NodeOptions = {}): NodeData =>
  row(
    name,
    { size: [200, 22], gap: 14, ...options },
    Array.from({ length: count }, (_, i) =>
      sprite(
        `spot${i + 1}`,
        'texture/icon/sprite_spot_0',
        { size: [22, 22], hidden: true },
        sprite('curSpot', 'texture/icon/sprite_spot_1', { size: [26, 26], hidden: true }),
      ),
    ),
  );
