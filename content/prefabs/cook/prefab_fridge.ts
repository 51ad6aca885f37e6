/*
 * Builds the fridge window: 18 shelf places above and 10 bag places below, both numbered from 1
 * and laid out by the same grid function. Foods, counts and progress are left empty for code to
 * fill. The hint's text tells the player to choose a food below and then slide a finger over free
 * places above.
 */
import { upTo } from '../../../src/names/upTo';
import { label, node, panel, progressBar, richText, slot, sprite, touchArea } from '../../kit';

/** The place of the n-th of a grid around its middle, from 1. */
function inGrid(n: number, [columns, rows]: [number, number], [width, height]: [number, number]): [number, number] {
  // Counts from 0 along a line first: in six columns, n = 8 gives column 1 and row 1.
  const [column, row] = [(n - 1) % columns, Math.floor((n - 1) / columns)];
  // Row 0 is the highest, since y grows upwards. On the shelf n = 8 lies at (1 - 2.5) × 106 = -159
  // and (1 - 1) × 180 = 0.
  return [(column - (columns - 1) / 2) * width, ((rows - 1) / 2 - row) * height];
}

/**
 * The node's name is the bare number. The slot is as wide as the grid's step, so neighbours in a
 * line touch without a gap.
 */
const shelfSlot = (n: number) =>
  node(
    String(n),
    { at: inGrid(n, [6, 3], [106, 180]), size: [106, 130] },
    sprite('sprite_grid', 'ui/round/blue/plus', { size: [64, 67] }),
    slot(
      'item',
      [100, 100],
      { hidden: true },
      label('label_num', '', { at: [32, -32], style: 'light' }),
      progressBar('slider', { at: [0, 62], size: [92, 20], barName: 'progress', textName: false }),
    ),
  );

/**
 * Starts hidden, unlike a shelf place, so unused cards do not show.
 */
const bagSlot = (n: number) =>
  touchArea(
    `rawGrid${n}`,
    { at: inGrid(n, [5, 2], [126, 168]), size: [120, 156], hidden: true },
    sprite('sprite_bg', 'ui/panel/card', { size: [120, 156] }),
    sprite('sprite_selected', 'ui/select', { size: [128, 164], hidden: true }),
    slot(
      'item',
      [96, 96],
      { at: [0, 20] },
      label('label_num', '', { at: [20, -32], style: 'light', fontSize: 24 }),
      node('name', { at: [0, -68] }, label('label_name', '', { size: [108, 30], fontSize: 23 })),
    ),
  );

/**
 * `label_none` takes the same place as the bag's grid and stands in for it when there is no food.
 */
export default panel(
  'prefab_fridge',
  { view: 'FridgeView', title: '冰箱', tone: 'blue' },
  sprite(
    'sprite_fridge',
    'cook:textures/sprite_fridge',
    { at: [0, -54], size: [710, 1160] },
    sprite(
      'board',
      'ui/panel/inset',
      { at: [0, 504], size: [640, 84] },
      richText('richtext_intro', '', { align: 'center', fontSize: 28 }),
    ),
    node('top', { at: [0, 150], size: [640, 520] }, upTo(18).map(shelfSlot)),
    label('label_hint', '选好食物，用手指划过空位', { at: [0, -154], style: 'strong', fontSize: 27 }),
    node('bottom', { at: [0, -370] }, upTo(10).map(bagSlot)),
    label('label_none', '背包里没有食物，去快递里找找吧', { at: [0, -370], style: 'hint', fontSize: 27, hidden: true }),
  ),
  sprite('hand', 'guide/hand', { at: [-230, 250], size: [110, 110], hidden: true }),
);
