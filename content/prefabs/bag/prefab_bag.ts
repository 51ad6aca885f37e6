/*
 * Builds the bag window: three tabs, a fridge button and a scrolling item grid on an inset sheet.
 * The grid shares the sheet's centre and is 18 narrower and 20 lower, which leaves a rim of 9 and
 * 10.
 */
import { dialog, iconButton, node, sprite, table, tabRow } from '../../kit';

/**
 * Four cells of 120 with three gaps of 32 take 576 of the grid's 630, so a fifth column would not
 * fit.
 */
export default dialog(
  'prefab_bag',
  { size: [700, 980], at: [0, -24], title: '背包', tone: 'brown', view: 'Bag' },
  node(
    'btnGroup',
    { at: [-60, 386] },
    tabRow(
      'bg',
      [
        ['btnNormal', '道具', 'backpack'],
        ['btnPiece', '碎片', 'puzzle-piece'],
        ['btnEquip', '装备', 'running-shoe'],
      ],
      { tab: [166, 70] },
    ),
  ),
  iconButton('btn_fridge', 'ui/icon/ice', '冰箱', { at: [264, 390], scale: 0.8 }),
  sprite('sprite_paper', 'ui/panel/inset', { at: [0, -60], size: [648, 792] }),
  table('ItemList', {
    at: [0, -60],
    size: [630, 772],
    cell: [120, 120],
    perLine: 4,
    gap: [32, 38],
    margin: { top: 16, bottom: 40 },
    empty: ['这里还空着', 'backpack'],
  }),
);
