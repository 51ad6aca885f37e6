import type { NodeData } from '../../../../src/engine/prefab/PrefabData';
import {
  below,
  button,
  type Child,
  caption,
  countChooser,
  dialog,
  itemHeading,
  node,
  richText,
  sprite,
  table,
  use,
} from '../../../kit';

const useBar = (y: number, ...more: Child[]) =>
  node(
    'use',
    { at: [0, y], size: [580, 190] },
    countChooser('count', { at: [0, 48] }),
    button('btn_use', '使用', { at: [0, -42] }),
    more,
  );

const intro = (y: number) => [
  sprite('sprite_intro', 'ui/panel/inset', { at: [0, y], size: [580, 88] }),
  richText('rich_intro', '', { at: [0, y], size: [536, 68], fontSize: 25, lineHeight: 34 }),
];

interface BoxParts {
  heading?: NodeData;
  bar?: NodeData[];
}

const box = (view: string, contents: string, { heading, bar = [] }: BoxParts = {}) =>
  dialog(
    `prefab_${view}`,
    { size: [660, 900], title: '宝箱详情', tone: 'orange', view },
    itemHeading('item', { at: [0, 314] }, heading),
    intro(188),
    caption('contentsTitle', contents, { at: [0, 112] }),
    table('contents', {
      at: [0, -66],
      size: [580, 300],
      cell: [120, 120],
      perLine: 4,
      gap: [24, 24],
      margin: { top: 12 },
    }),
    useBar(-322, bar),
  );

const dragging = [
  node(
    'drag',
    { at: [0, 48], size: [310, 60], components: [use('Slider', { handle: below('handle') })] },
    sprite('handle', 'ui/icon/soccer-ball', { size: [46, 46] }),
  ),
  button('btn_min', '最少', { at: [-210, -42], size: [130, 64], tone: 'blue' }),
  button('btn_max', '最多', { at: [210, -42], size: [130, 64], tone: 'blue' }),
];

export const prefabs = {
  'item/prefab_itemCasualDetail': box('itemCasualDetail', '可能获得', {
    heading: button('btn_odds', '概率', { at: [214, -30], size: [140, 62], tone: 'blue' }),
  }),
  'item/prefab_itemManualDetail': box('itemManualDetail', '任选一份', { bar: dragging }),
  'item/prefab_itemManualMixDetail': box('itemManualMixDetail', '任选一份'),
  'item/prefab_itemMixShowDetail': box('itemMixShowDetail', '任选一份'),
  'item/prefab_itemSliderDetail': dialog(
    'prefab_itemSliderDetail',
    { size: [660, 560], title: '碎片合成', tone: 'purple', view: 'ItemSliderDetail' },
    itemHeading('item', { at: [0, 144] }),
    intro(16),
    useBar(-146),
  ),
};
