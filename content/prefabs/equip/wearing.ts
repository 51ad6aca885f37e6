/*
 * Lays out the windows for a worn item: its details, the list to choose from, one cell of a list,
 * and the question asked before taking an item off somebody else. The same head block,
 * `equipHead`, appears in the three dialogs under the name `head`. Texts left empty and nodes
 * marked hidden are the parts that depend on the item or its wearer.
 */
import {
  button,
  caption,
  dialog,
  itemCard,
  label,
  leftLabel,
  node,
  redDot,
  richText,
  row,
  slot,
  sprite,
  table,
  touchArea,
} from '../../kit';
import { equipHead, suitBlock } from '../../kit/squad/equip';
import type { ToneName } from '../../paint/palette';

/**
 * Shared by the table `ItemList` and the prefab `prefab_equipNode`, so that a cell fills exactly
 * the space the table reserves. Four to a line with gaps of 10 take 574 of the table's 604.
 */
const CELL: [number, number] = [136, 148];
/**
 * The size of the four buttons in the row at the foot of the detail window.
 */
const BUTTON: [number, number] = [142, 80];

/**
 * The red dot is placed from the button's middle: [60, 32] lies just inside the top right corner,
 * which is at [71, 40].
 */
const action = (name: string, text: string, tone: ToneName) =>
  button(name, text, { size: BUTTON, tone }, redDot([60, 32]));

/**
 * Starts hidden. `self` and `other` get no position of their own and so share one place on the
 * cell; showing both at once would stack them.
 */
const wearerMark = (name: string, text: string, tone: ToneName) =>
  sprite(
    name,
    `ui/tag/${tone}`,
    { size: [116, 38], hidden: true },
    label('txt', text, { size: [104, 30], style: 'light', fontSize: 22 }),
  );

/**
 * In the list window `head` and `label_hint` share the spot on the card at the top, and `head`
 * starts hidden, so whoever shows it must hide the hint. `btn_upLv` is written out instead of
 * going through `action` because it also carries a `cost` plate above it. In the confirm window
 * the empty `txt` comes before 正穿着这件装备 and completes the sentence.
 */
export const prefabs = {
  prefab_equipDetail: dialog(
    'prefab_equipDetail',
    { size: [680, 940], title: '装备', tone: 'blue', view: 'EquipDetail' },
    node(
      'body',
      { hidden: true },
      equipHead('head', { at: [0, 334] }),
      sprite('sprite_attr', 'ui/panel/inset', { at: [0, 214], size: [600, 68] }),
      richText('rich_attr', '', { at: [-276, 214], anchor: [0, 0.5], fontSize: 30 }),
      button('btn_reset', '重置', { at: [222, 214], size: [140, 58], tone: 'blue' }),
      leftLabel('label_intro', '', { at: [-292, 154], size: [584, 32], style: 'hint' }),
      suitBlock('suit', { at: [0, -66], size: [608, 380] }),
      row(
        'btns',
        { at: [0, -380], size: [600, 80], gap: 12 },
        action('btn_wear', '', 'blue'),
        button(
          'btn_upLv',
          '',
          { size: BUTTON },
          sprite(
            'cost',
            'ui/panel/deep',
            { at: [0, 64], size: [146, 38] },
            slot('icon', [40, 40], { at: [-56, 0] }),
            richText('rich_num', '', { at: [16, 0], align: 'center', fontSize: 22, color: '#ffffff' }),
          ),
          redDot([60, 32]),
        ),
        action('btn_break', '突破', 'purple'),
        action('btn_star', '升星', 'yellow'),
      ),
    ),
  ),

  prefab_equipListView: dialog(
    'prefab_equipListView',
    { size: [680, 1000], title: '选择装备', tone: 'blue', view: 'EquipListView' },
    sprite('sprite_worn', 'ui/panel/card', { at: [0, 354], size: [620, 176] }),
    equipHead('head', { at: [0, 356], hidden: true }),
    label('label_hint', '', { at: [0, 356], size: [540, 40], style: 'hint', fontSize: 28 }),
    caption('title', '可穿戴', { at: [0, 236] }),
    sprite('sprite_paper', 'ui/panel/inset', { at: [0, -78], size: [620, 572] }),
    table('ItemList', {
      at: [0, -78],
      size: [604, 556],
      cell: CELL,
      perLine: 4,
      gap: [10, 0],
      empty: ['没有适合他的装备', 'running-shoe'],
    }),
    button('btn_forge', '去锻造', { at: [0, -422], tone: 'yellow' }),
  ),

  prefab_equipNode: touchArea(
    'prefab_equipNode',
    { size: CELL },
    itemCard('node'),
    sprite('mask', 'ui/panel/dark', { size: [120, 120], opacity: 150, hidden: true }),
    wearerMark('self', '已穿戴', 'green'),
    wearerMark('other', '他人穿戴', 'orange'),
  ),

  prefab_equipConfirm: dialog(
    'prefab_equipConfirm',
    { size: [660, 520], title: '更换装备', tone: 'orange', view: 'EquipConfirm' },
    equipHead('head', { at: [0, 120] }),
    row(
      'wearer',
      { at: [0, -2], size: [500, 40], gap: 6 },
      label('txt', '', { style: 'bad', fontSize: 28 }),
      label('rest', '正穿着这件装备', { fontSize: 28 }),
    ),
    label('label_question', '要从他身上卸下，给当前球员穿戴吗？', { at: [0, -50], fontSize: 28 }),
    button('btn_equip', '穿戴', { at: [-150, -166] }),
    button('btn_cancel', '取消', { at: [150, -166], tone: 'red' }),
  ),
};
