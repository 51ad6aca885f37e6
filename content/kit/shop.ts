import type { NodeData } from '../../src/engine/prefab/PrefabData';
import { button } from './button';
import { type NodeOptions, node, use } from './node';
import { slot, sprite } from './sprite';
import { label } from './text';

export const SHOP_CELL: [number, number] = [216, 300];

/** The corner mark of reduced goods: tenths of the price, or `must` for what nobody should miss. */
export const discountMark = (at: [number, number]): NodeData =>
  sprite(
    'discount',
    'ui/mark/discount',
    { at, size: [68, 68], hidden: true },
    label('txt_num', '', { at: [-9, 3], size: [34, 34], style: 'light', fontSize: 26 }),
    sprite('must', 'ui/mark/must', { size: [68, 68], hidden: true }),
  );

/** An article of a shop with its stock and price, with every child that the card factory fills. */
export const shopCell = (name: string, options: NodeOptions = {}): NodeData =>
  node(
    name,
    { size: SHOP_CELL, ...options },
    sprite(
      'node',
      'ui/panel/card',
      { size: [204, 290], components: [use('Button')] },
      label('label_name', '', { at: [-8, 114], size: [152, 34], style: 'strong', fontSize: 25 }),
      sprite('sprite_frame', 'texture/bg/sprite_item_bg1', { at: [0, 30], size: [124, 124] }),
      sprite('sprite_card', null, { at: [0, 30] }),
      sprite('sprite_spice', 'ui/mark/piece', { at: [46, 74], size: [40, 40], hidden: true }),
      label('label_num', '', { at: [54, -16], anchor: [1, 0.5], style: 'light', fontSize: 25, align: 'right' }),
      label('label_remain', '', { at: [0, -52], size: [180, 28], style: 'hint', fontSize: 21 }),
      sprite(
        'cost',
        'ui/btn/yellow',
        { at: [0, -100], size: [176, 64] },
        slot('sprite_res', [42, 42], { at: [-48, 4] }),
        label('label_num', '', { at: [20, 4], size: [96, 44], style: 'button', fontSize: 27 }),
      ),
      sprite('sprite_bg_hasBuy', 'ui/panel/dark', { size: [196, 282], hidden: true }),
      sprite('soldOut', 'ui/stamp/sold', { size: [170, 96], angle: 12, hidden: true }),
    ),
    discountMark([80, 126]),
  );

/** The state marks of a card in a list that is chosen from: `appoint`, `hasOn` and `select`. */
export const selectionMarks = (name: string, size: [number, number], options: NodeOptions = {}): NodeData =>
  node(
    name,
    { size, ...options },
    sprite('appoint', 'ui/mark/appoint', { size: [110, 56], hidden: true }),
    sprite('hasOn', 'ui/mark/on', { size: [110, 56], hidden: true }),
    sprite('select', 'ui/mark/chosen', { size: [80, 80], hidden: true }),
  );

/** The three states of a reward's button: `txt` and a `goto` sign, set by the common helper. */
export const claimButton = (name: string, options: NodeOptions = {}): NodeData =>
  button(
    name,
    '领取',
    { size: [168, 72], tone: 'yellow', ...options },
    sprite('goto', 'ui/glyph/right', { at: [62, 4], size: [30, 30], hidden: true }),
  );
