/*
 * Builds the player roster panel, the card prefab used in its lists, and the windows for raising
 * cards to a higher quality. The panel stacks three card tables in one area between the position
 * tabs and the action buttons, and only the first is visible at the start. Sizes are reckoned from
 * the top and navigation bars, so the board, tables and button rows move together.
 */
import {
  board,
  button,
  dialog,
  iconButton,
  label,
  NAV_BAR,
  type node,
  panel,
  ROLE_CARD,
  redDot,
  richText,
  roleCard,
  row,
  SMALL_PLAYER_CARD,
  sprite,
  TOP_BAR,
  tab,
  table,
} from '../../kit';
import { materialWindow } from '../../kit/squad/growth';

/**
 * The order fixes the node names, `Toggle1` to `Toggle8`, so a new tab in the middle renames those
 * after it. Texts longer than two characters get the wider tab.
 */
const TABS = ['全部', '前锋', '前腰', '后腰', '后卫', '门将', '教练', '名人堂'];
/**
 * Node name, icon and caption, in the order shown from left to right.
 */
const BUTTONS = [
  ['btn_tujian', 'open-book', '图鉴'],
  ['btn_autoUp', 'up-arrow', '一键进阶'],
  ['btn_formation', 'soccer-ball', '阵容'],
  ['btn_coach', 'clipboard', '阵型训练'],
  ['btn_qiuyi', 't-shirt', '号码球衣'],
  ['btn_skillVideo', 'film-projector', '技能录像'],
] as const;
/**
 * Each margin is 18 more than the board's own, which keeps the cards inside its edge.
 */
const MARGINS = { top: TOP_BAR + 100, bottom: NAV_BAR + 156 };

/**
 * The height is worked out for a screen 1334 high, and the pins carry the same margins for other
 * heights. Tables start hidden unless told otherwise, since they all cover one area.
 */
const cards = (name: string, empty: string, hidden = true) =>
  table(name, {
    size: [706, 1334 - MARGINS.top - MARGINS.bottom],
    pin: MARGINS,
    cell: ROLE_CARD,
    perLine: 3,
    gap: [2, 6],
    margin: { top: 4 },
    empty,
    hidden,
  });

/**
 * Splits the children off so that the red dot can be added after them in the export, without
 * changing the built card. The empty default keeps the spread valid if the card has none.
 */
const { children: cardParts = [], ...card } = roleCard('prefab_roleCard');

/** Any card of a quality. */
const pile = (name: string, quality: number, at: [number, number], count: ReturnType<typeof node>) =>
  sprite(
    name,
    `role/smallBg/sprite_quality_${quality}`,
    { at, size: SMALL_PLAYER_CARD },
    sprite('sprite_shape', 'ui/mark/player', { at: [0, 22], size: [110, 110] }),
    sprite('sprite_plate', 'ui/panel/deep', { at: [0, -60], size: [116, 46] }),
    count,
  );

/**
 * Row 1 turns quality 2 into 3, and row 2 turns 3 into 4. Rows 214 high at y 196 and -30 leave a
 * gap of 12.
 */
const advanceRow = (n: number, y: number) => [
  sprite(`sprite_row${n}`, 'ui/panel/inset', { at: [0, y], size: [540, 214] }),
  pile(`ori${n}`, n + 1, [-150, y], richText('txt_num', '', { at: [0, -60], align: 'center', fontSize: 34 })),
  sprite(`arrow${n}`, 'ui/round/green/right', { at: [0, y], size: [68, 71] }),
  pile(`result${n}`, n + 2, [150, y], label('txt_num', '', { at: [0, -60], style: 'gold', fontSize: 34 })),
];

/**
 * Keys beginning with `upStar/` include a folder that the root node's name leaves out.
 */
export const prefabs = {
  prefab_role: panel(
    'prefab_role',
    { view: 'RoleView', title: '', back: false, background: 'locker' },
    board('board', { top: TOP_BAR + 82, bottom: NAV_BAR + 138 }),
    row(
      'ToggleGroup',
      { size: [726, 68], gap: 2, pin: { top: TOP_BAR + 10 } },
      TABS.map((text, k) => tab(`Toggle${k + 1}`, text, { size: [text.length > 2 ? 108 : 87, 68] })),
    ),
    cards('table_view', '这个位置还没有球员', false),
    cards('coachView', '还没有教练'),
    cards('mingrentangView', '名人堂虚位以待'),
    row(
      'btnGroup',
      { size: [720, 116], gap: 16, pin: { bottom: NAV_BAR + 18 } },
      BUTTONS.map(([name, icon, text]) => iconButton(name, `ui/icon/${icon}`, text)),
    ),
  ),
  prefab_roleCard: { ...card, children: [...cardParts, redDot([102, 158])] },
  'upStar/prefab_upStarList': materialWindow('prefab_upStarList', 'RoleUpStarList'),
  'upStar/prefab_upStarAuto': dialog(
    'prefab_upStarAuto',
    { size: [620, 760], title: '一键进阶', view: 'RoleUpStarAuto' },
    advanceRow(1, 196),
    advanceRow(2, -30),
    label('label_hint', '每3名同位置的陪练球员合为1名更高品质的陪练', { at: [0, -172], size: [550, 32], fontSize: 24 }),
    label('label_safe', '可升星、已培养、上阵或任职的球员不会被消耗', {
      at: [0, -208],
      size: [550, 30],
      style: 'hint',
    }),
    button('btn_cancel', '取消', { at: [-140, -296], tone: 'red' }),
    button('btn_confirm', '进阶', { at: [140, -296] }),
  ),
};
