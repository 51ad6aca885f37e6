import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { pictureButton, pressable } from '../button';
import { itemCell } from '../card';
import { scrollArea } from '../list';
import { type Child, type NodeOptions, node, use } from '../node';
import { progressBar } from '../progress';
import { listRow, ROW_WIDTH } from '../rows';
import { redDot, slot, sprite } from '../sprite';
import { label, richText } from '../text';

export const SHOP_CELL: [number, number] = [216, 326];

/** The corner mark of reduced goods: tenths of the price, or `must` for what nobody should miss. */
export const discountMark = (at: [number, number]): NodeData =>
  sprite(
    'discount',
    'ui/mark/discount',
    { at, size: [68, 68], hidden: true },
    label('txt_num', '', { at: [-9, 3], size: [34, 34], style: 'light', fontSize: 26 }),
    sprite('must', 'ui/mark/must', { size: [68, 68], hidden: true }),
  );

/** An article of a shop with its stock and price, with every child that the card factory and `fillGoodsCell` fill. */
export const shopCell = (name: string, options: NodeOptions = {}): NodeData =>
  node(
    name,
    { size: SHOP_CELL, ...options },
    sprite(
      'node',
      'ui/panel/card',
      { size: [204, 316], components: pressable },
      sprite('sprite_title', 'ui/panel/inset', { at: [0, 126], size: [180, 38] }),
      label('label_name', '', { at: [0, 126], size: [164, 32], style: 'strong', fontSize: 23 }),
      sprite('sprite_frame', 'texture/bg/sprite_item_bg1', { at: [0, 42], size: [124, 124] }),
      sprite('sprite_card', null, { at: [0, 42] }),
      sprite('sprite_spice', 'ui/mark/piece', { at: [46, 86], size: [40, 40], hidden: true }),
      label('label_num', '', { at: [54, -4], anchor: [1, 0.5], style: 'light', fontSize: 25, align: 'right' }),
      label('label_remain', '', { at: [0, -38], size: [180, 28], style: 'hint', fontSize: 21 }),
      sprite(
        'cost',
        'ui/btn/yellow',
        { at: [0, -86], size: [176, 64] },
        slot('sprite_res', [42, 42], { at: [-48, 4] }),
        label('label_num', '', { at: [20, 4], size: [96, 44], style: 'button', fontSize: 27 }),
      ),
      sprite('sprite_bg_hasBuy', 'ui/panel/dark', { size: [196, 308], hidden: true }),
      sprite('soldOut', 'ui/stamp/sold', { size: [170, 96], angle: 12, hidden: true }),
      sprite(
        'lock',
        'ui/panel/dark',
        { size: [196, 308], hidden: true },
        sprite('icon', 'ui/mark/lock', { at: [0, 42], size: [72, 72] }),
        label('lb1', '', { at: [0, -28], size: [180, 60], style: 'light', fontSize: 24 }),
      ),
      redDot([82, -58], 'tip'),
    ),
    label('txtTime', '', { at: [0, -133], size: [180, 26], style: 'hint', fontSize: 20 }),
    discountMark([-70, 80]),
  );

/** Minus, a bar with the count, and plus; `CountChooser` works it. */
export const countChooser = (name: string, options: NodeOptions = {}): NodeData =>
  node(
    name,
    { size: [480, 68], ...options },
    progressBar('slider', { size: [320, 42], tone: 'yellow', textName: 'label_count' }),
    pictureButton('btn_minus', 'ui/round/blue/minus', { at: [-206, 0], size: [66, 69] }),
    pictureButton('btn_add', 'ui/round/blue/plus', { at: [206, 0], size: [66, 69] }),
  );

/** A `shopCell` with the marks of equipment: its jersey number `numBg`, and the slot `equipPiece` that a piece is for. */
export function equipmentShopCell(name: string): NodeData {
  const { children = [], ...cell } = shopCell(name);
  const number = label('txt', '', { size: [38, 28], style: 'light', fontSize: 20 });
  const marks = [
    sprite('numBg', 'ui/tag/blue', { at: [42, 86], size: [42, 30], hidden: true }, number),
    slot('equipPiece', [44, 44], { at: [-40, 2], hidden: true }),
  ];
  return { ...cell, children: [...children, ...marks] };
}

export const TWO_TRACK_ROW: [number, number] = [ROW_WIDTH, 132];
const TRACK_COLUMNS = [-210, 10, 200];

/** A step of a free and a paid track, whose cards `fillTrackRow` fills. The children say at x = -210 what it takes. */
export const twoTrackRow = (name: string, ...children: Child[]): NodeData =>
  listRow(
    name,
    { size: TWO_TRACK_ROW },
    ...children,
    itemCell('lowCard', { at: [TRACK_COLUMNS[1]!, 0], scale: 0.86 }),
    itemCell('hightCard', { at: [TRACK_COLUMNS[2]!, 0], scale: 0.86 }),
  );

/** The heads of the three columns of such rows. */
export const twoTrackHeads = (heads: [string, string, string], options: NodeOptions): NodeData =>
  node(
    'heads',
    { size: [ROW_WIDTH, 36], ...options },
    heads.map((head, i) => label(`head${i + 1}`, head, { at: [TRACK_COLUMNS[i]!, 0], style: 'strong', fontSize: 26 })),
  );

/** Something for money: its picture `sprite_item`, its amount `label_num` and its price `label_cost`. Hidden at first. */
export const productCell = (name: string, picture: string | null, ...children: Child[]): NodeData =>
  sprite(
    name,
    'ui/panel/card',
    { size: [208, 276], hidden: true, components: pressable },
    sprite('sprite_item', picture, { at: [0, 44], size: [160, 160] }),
    richText('label_num', '', { at: [0, -40], align: 'center', color: '#ffffff', fontSize: 22 }),
    sprite('sprite_btn', 'ui/btn/orange', { at: [0, -94], size: [176, 62] }),
    label('label_cost', '', {
      at: [0, -90],
      size: [150, 42],
      style: 'button',
      fontSize: 28,
      components: [use('PayCostCompt')],
    }),
    ...children,
  );

/** Such cells, three in a line. */
export const productGrid = (
  name: string,
  options: NodeOptions & { size: [number, number] },
  cells: NodeData[],
): NodeData =>
  scrollArea(
    name,
    {
      ...options,
      contentComponents: [use('Layout', { flow: 'grid', spacingX: 14, spacingY: 12, paddingLeft: 14, resize: true })],
    },
    cells,
  );
