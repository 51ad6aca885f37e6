import {
  area,
  label,
  leftLabel,
  type NodeOptions,
  node,
  type Pair,
  prefabRef,
  redDot,
  richText,
  script,
  scrollArea,
  sprite,
  use,
} from '../../kit';

const MODULE = 'bxdialogsdk';
const ROW = 620;
export const INK = '#333333';

/** Children one below the other, as long as they are together. */
const stacked = (gap: number, top = 10) => [
  use('Layout', { flow: 'column', spacingY: gap, paddingTop: top, paddingBottom: top, resize: true, align: 'center' }),
];

/** A text of any length: `view/content/RichText`. */
export const scrollingText = (options: NodeOptions & { size: Pair }, text = '') =>
  scrollArea(
    'ScrollView',
    { ...options, contentComponents: stacked(0, 16) },
    richText('RichText', text, {
      at: [options.size[0] / 2, 0],
      size: [options.size[0] - 30, 40],
      fontSize: 26,
      lineHeight: 38,
      color: INK,
    }),
  );

export const groupedList = (name: string, options: NodeOptions & { size: Pair }) => {
  const [header, item, detail] = ['Header', 'Item', 'DetailRow'].map(part => prefabRef(MODULE, `rows/${part}`));
  return scrollArea(name, {
    ...options,
    contentComponents: stacked(6),
    components: [script('BXListView', { header, item, detail })],
  });
};

export const bannerList = (name: string, options: NodeOptions & { size: Pair }) =>
  scrollArea(name, {
    ...options,
    contentComponents: stacked(14),
    components: [script('BXImageListView', { item: prefabRef(MODULE, 'rows/ImageItem') })],
  });

export const downArrow = (name: string, at: [number, number]) =>
  sprite(name, `${MODULE}:ui/bx_down_arrow`, { at, size: [28, 18] });

export const prefabs = {
  'rows/Header': area(
    'Header',
    '#f0f0f0',
    { size: [ROW + 90, 58] },
    leftLabel('Title', '', { at: [-ROW / 2, 0], size: [ROW, 40], fontSize: 25, color: '#777777' }),
  ),
  'rows/Item': node(
    'Item',
    { size: [ROW, 72] },
    leftLabel('Title', '', { at: [-ROW / 2, 0], size: [440, 44], fontSize: 28, color: INK }),
    label('Subtitle', '', {
      at: [ROW / 2 - 44, 0],
      anchor: [1, 0.5],
      size: [150, 36],
      align: 'right',
      fontSize: 24,
      color: '#888888',
    }),
    downArrow('Icon', [ROW / 2 - 16, 0]),
    area('Separator', '#dcdcdc', { at: [0, -36], size: [ROW, 2] }),
  ),
  'rows/DetailRow': node(
    'DetailRow',
    { size: [ROW, 36], anchor: [0.5, 1] },
    leftLabel('Label', '', { at: [-ROW / 2 + 16, -18], size: [130, 34], fontSize: 23, color: '#888888' }),
    richText('Content', '', {
      at: [-ROW / 2 + 146, 0],
      anchor: [0, 1],
      size: [ROW - 150, 36],
      fontSize: 23,
      lineHeight: 36,
      color: INK,
    }),
  ),
  'rows/ImageItem': node(
    'ImageItem',
    { size: [728, 243] },
    area('Image', '#ffffff', { size: [728, 243] }),
    area(
      'Failed',
      '#cccccc',
      { size: [728, 243], hidden: true },
      label('txt', '图片加载失败\nImage Load Failed', { size: [400, 90], color: '#666666' }),
    ),
    redDot([344, 102], 'RedDot'),
  ),
};
