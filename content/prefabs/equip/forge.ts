/*
 * Lays out the forge, where a piece of equipment is improved, taken apart or given a new number.
 * The upper panel holds one area per job, the lower one the list of pieces and one row of buttons
 * per job. Areas and button rows use the same four names, so a single job name finds both. Every
 * area has a hint for when nothing is chosen and a hidden detail for the chosen piece. The list's
 * cells and the number window are prefabs of their own, tied to their tables by shared sizes.
 */
import {
  board,
  button,
  type Child,
  dialog,
  emptyNote,
  headerPicture,
  ITEM_CARD,
  itemCard,
  label,
  leftLabel,
  node,
  overlay,
  richText,
  row,
  sprite,
  table,
  tabRow,
  touchArea,
} from '../../kit';
import { changeLine } from '../../kit/squad/equip';
import type { ToneName } from '../../paint/palette';

/**
 * Five across take 5 × 132 + 4 × 4 = 676 of the list's 690, so there is little room to widen a
 * cell.
 */
const CELL: [number, number] = [132, 146];
/**
 * Four across take 4 × 126 + 3 × 14 = 546 of the 580 in the number window.
 */
const NUMBER_CELL: [number, number] = [126, 126];
const AREA: [number, number] = [726, 392];
const TOP = 150;
/**
 * The upper panel's top, its height and a gap of 8 give 150 + 392 + 8 = 550. The lower panel is
 * pinned there, so it follows a change to either value.
 */
const LIST_TOP = TOP + AREA[1] + 8;

/** What a tab shows above the list: what it is for, or the step in detail. */
const area = (name: string, [tone, icons, slogan, note]: [ToneName, string[], string, string], ...detail: Child[]) =>
  node(
    name,
    { hidden: name !== 'break' },
    node(
      'hint',
      {},
      headerPicture('picture', { at: [0, 48], size: [678, 246], tone, header: icons, slogan, note }),
      label('txt', '在下方选择一件装备', { at: [0, -126], style: 'strong' }),
    ),
    node('detail', { hidden: true }, ...detail),
  );

/** A piece as it is, and as it will be. */
const beforeAndAfter = (x: number, y: number, apart: number) => [
  sprite('glow', 'ui/glow', { at: [x + apart, y], size: [220, 220] }),
  itemCard('left', { at: [x - apart, y] }),
  sprite('arrow', 'ui/round/green/right', { at: [x, y], size: [50, 52] }),
  sprite('unknown', 'ui/slot', { at: [x + apart, y], size: [116, 116] }),
  itemCard('right', { at: [x + apart, y] }),
];

/**
 * The card lies at the node's origin, with the word to its left and the amount on a plate to its
 * right, so the position given is the card's.
 */
const cost = (at: [number, number]) =>
  node(
    'cost',
    { at },
    label('txt', '消耗', { at: [-100, 0], style: 'strong', fontSize: 27 }),
    itemCard('card', { scale: 0.8 }),
    sprite('plate', 'ui/panel/deep', { at: [128, 0], size: [140, 46] }),
    richText('rich_num', '', { at: [128, 0], align: 'center', fontSize: 27, color: '#ffffff' }),
  );

/** A line of cards that scrolls sideways. */
const strip = (name: string, y: number, text: string) => [
  sprite(`${name}Bg`, 'ui/panel/inset', { at: [0, y], size: [670, 112] }),
  label(`${name}Title`, text, { at: [-296, y], size: [64, 34], style: 'strong', fontSize: 26 }),
  table(name, {
    at: [34, y],
    size: [738, 140],
    scale: 0.78,
    horizontal: true,
    cell: [ITEM_CARD, ITEM_CARD],
    gap: [10, 0],
  }),
];

/**
 * Three buttons of 200 with gaps of 20 take 640 of the row's 660; a fourth would not fit. Every
 * row starts hidden, even the one for the area shown first, so code has to show a row when it
 * picks a job.
 */
const buttons = (name: string, ...all: [name: string, text: string, tone: ToneName][]) =>
  row(
    name,
    { size: [660, 76], gap: 20, hidden: true },
    all.map(([child, text, tone]) => button(child, text, { size: [200, 76], tone })),
  );

/**
 * The pins keep the list clear of its neighbours: the filter tabs end 24 + 62 = 86 below the
 * panel's top, and the buttons end 24 + 76 = 100 above its bottom.
 */
const list = table('list', { size: [690, 400], pin: { top: 96, bottom: 104 }, cell: CELL, perLine: 5, gap: [4, 0] });
const nothing = emptyNote('empty', '', 'running-shoe', { at: [0, 40] });
// Adds the button to the note, so it shows and hides along with it. The next step hangs the note
// in the list the same way. Both change the built objects in place and rely on the helpers having
// made a children array; without one, loading this module would throw.
nothing.children!.push(button('btnGoDrop', '没有材料，去抽取', { at: [0, -116], size: [320, 72], tone: 'yellow' }));
list.children!.push(nothing);

/**
 * The number in a name is what identifies the type, not the tab's place: the second tab is type4.
 * Tabs can be reordered freely as long as each name keeps its text.
 */
const FILTERS: [string, string][] = [
  ['type5', '全部'],
  ['type4', '前锋'],
  ['type0', '门将'],
  ['type3', '前腰'],
  ['type1', '后卫'],
  ['type2', '后腰'],
];

/**
 * Only the break area starts visible. In a before-and-after pair, the finished card is listed
 * after the empty slot and lies over it, so the slot shows while that card is hidden. The star
 * area puts a touch area exactly on its left card at [-130, 102]; moving the pair means moving it
 * too. A strip named chosen exists in two areas, so it must be looked up through its area. The
 * filter tabs and the material label share the top of the lower panel, and the label starts
 * hidden.
 */
export const prefabs = {
  'equipShop/prefab_equipForge': overlay(
    'prefab_equipForge',
    {},
    sprite(
      'bgTop',
      'ui/panel/window',
      { at: [0, 321], size: AREA, pin: { top: TOP } },
      node(
        'content',
        {},
        area(
          'break',
          ['purple', ['hammer', 'running-shoe', 'fire'], '装备突破', '提高等级上限与属性'],
          beforeAndAfter(-172, 100, 98),
          label('label_cap', '', { at: [168, 134], size: [310, 38], style: 'strong', fontSize: 28 }),
          changeLine('attr', '', { at: [168, 74], size: [330, 60] }),
          sprite(
            'chance',
            'ui/panel/deep',
            { at: [0, -10], size: [670, 58] },
            richText('rich_result', '', { align: 'center', color: '#ffffff' }),
          ),
          strip('chosen', -108, '材料'),
        ),
        area(
          'star',
          ['orange', ['glowing-star', 'running-shirt', 'gem-stone'], '装备升星', '星级越高，套装效果越强'],
          beforeAndAfter(0, 102, 130),
          touchArea('btnLeft', { at: [-130, 102], size: [ITEM_CARD, ITEM_CARD] }),
          changeLine('attr', '', { at: [0, -14], size: [520, 60] }),
          cost([-130, -112]),
          button('btnDecompose', '分解获取', { at: [196, -112], size: [190, 68], tone: 'blue' }),
        ),
        area(
          'decompose',
          ['green', ['recycling-symbol', 'rock', 'gem-stone'], '装备分解', '返还强化石与升星材料'],
          leftLabel('txt', '分解后装备将消失，穿戴中的会被卸下', { at: [-326, 140], style: 'hint', fontSize: 24 }),
          label('label_count', '', { at: [280, 140], size: [110, 36], style: 'strong', fontSize: 27 }),
          strip('chosen', 54, '分解'),
          sprite('arrow', 'ui/round/green/right', { at: [0, -27], size: [40, 42], angle: -90 }),
          strip('returns', -108, '获得'),
        ),
        area(
          'num',
          ['blue', ['running-shirt', 'label', 'crown'], '装备换号', '粉色装备可以更换号码'],
          beforeAndAfter(0, 102, 130),
          label('txt', '新号码', { at: [-130, -12], style: 'strong', fontSize: 27 }),
          button('btnNumber', '', { at: [50, -14], size: [220, 68], tone: 'night' }),
          cost([-34, -112]),
        ),
      ),
      sprite('fail', 'ui/word/red/突破失败', { at: [0, -108], size: [286, 90], hidden: true }),
    ),
    board(
      'bgBottom',
      { top: LIST_TOP, bottom: 118 },
      tabRow('filter', FILTERS, { tab: [110, 62], gap: 4, pin: { top: 24 } }),
      label('label_materials', '选择突破材料，越多成功率越高', {
        size: [600, 40],
        pin: { top: 36 },
        style: 'strong',
        fontSize: 28,
        hidden: true,
      }),
      list,
      node(
        'btns',
        { size: [660, 76], pin: { bottom: 24 } },
        buttons('break', ['btnCancel', '取消', 'red'], ['btnAuto', '自动选择', 'blue'], ['btnBreak', '突破', 'yellow']),
        buttons('star', ['btnCancel', '取消', 'red'], ['btnStar', '升星', 'yellow']),
        buttons('decompose', ['btnAuto', '自动选择', 'blue'], ['btnDecompose', '分解', 'yellow']),
        buttons('num', ['btnCancel', '取消', 'red'], ['btnNum', '换号', 'yellow']),
      ),
    ),
  ),

  'equipShop/prefab_equipForgeNode': touchArea(
    'prefab_equipForgeNode',
    { size: CELL },
    itemCard('node'),
    sprite(
      'hasEquiped',
      'ui/panel/dark',
      { at: [0, -28], size: [110, 28], hidden: true },
      label('txt', '', { size: [102, 26], style: 'light', fontSize: 19 }),
    ),
    sprite('mask', 'ui/panel/dark', { size: [ITEM_CARD, ITEM_CARD], opacity: 130, hidden: true }),
    sprite('tick', 'ui/round/green/check', { size: [68, 70], hidden: true }),
  ),

  'equipShop/prefab_numSelec': dialog(
    'prefab_numSelec',
    { size: [660, 680], title: '选择号码', tone: 'blue' },
    table('ItemList', { at: [0, -4], size: [580, 550], cell: NUMBER_CELL, perLine: 4, gap: [14, 10] }),
  ),

  'equipShop/prefab_numNode': touchArea(
    'prefab_numNode',
    { size: NUMBER_CELL },
    sprite('bg', 'texture/bg/sprite_item_bg2', { size: [120, 120] }),
    label('txt', '', { at: [0, 8], style: 'title', fontSize: 56 }),
    sprite(
      'none',
      'ui/panel/dark',
      { at: [0, -38], size: [100, 28] },
      label('txt', '未拥有', { style: 'light', fontSize: 20 }),
    ),
    sprite('selected', 'ui/select', { size: NUMBER_CELL, hidden: true }),
  ),
};
