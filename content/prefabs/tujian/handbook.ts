/*
 * Builds the card handbook: a panel with tabs, a grid of cards and a score strip, and a second
 * page listing the score levels. The prefabs for a grid card, a level row and a flying or loose
 * score star follow. The grid and the level list take their cell sizes from the same constants as
 * the prefabs that fill them. Several nodes share one place and start hidden, as alternatives for
 * the code that drives the view.
 */
import {
  board,
  button,
  itemCell,
  label,
  leftLabel,
  masked,
  panel,
  pressable,
  progressBar,
  redDot,
  row,
  slot,
  sprite,
  starGroup,
  table,
  tabRow,
  touchArea,
} from '../../kit';
import { moving } from '../../kit/dialogs/celebration';

/**
 * Four cards and three gaps of 8 take 4 * 164 + 24 = 680, which just fits the grid's width of 690.
 * A wider card would need a smaller perLine.
 */
const CARD: [number, number] = [164, 240];
/**
 * The height also sets the length of the vertical line in each level row.
 */
const LEVEL: [number, number] = [680, 220];
/**
 * Shared by the score strip and the coach strip, which replace each other. It reaches 24 + 116 =
 * 140 from the bottom, below the grid's bottom inset of 150, and ends at x = 131, just before the
 * claim button at 142.
 */
const FOOT = { at: [-104, -520] as [number, number], size: [470, 116] as [number, number], pin: { bottom: 24 } };
const POINT = 'ui/icon/glowing-star';

/**
 * The order is that of display, from forwards to goalkeeper and then coaches. The digit in the
 * name carries the type, so it does not match the tab's index: type4 comes first.
 */
const TABS: [string, string][] = [
  ['type4', '前锋'],
  ['type3', '前腰'],
  ['type2', '后腰'],
  ['type1', '后卫'],
  ['type0', '门将'],
  ['type5', '教练'],
];

/**
 * Kept apart from the panel because it is a whole page of the same extent as the main board. The
 * list stops 110 above the bottom, clear of the score plate, which reaches 26 + 72 = 98.
 */
const ladder = board(
  'ladder',
  {},
  table('list', { size: [690, 1060], pin: { top: 20, bottom: 110 }, cell: LEVEL }),
  sprite(
    'bottom',
    'ui/panel/night',
    { size: [420, 72], pin: { bottom: 26 } },
    sprite('point', POINT, { at: [-160, 2], size: [52, 52] }),
    label('txt', '收藏积分', { at: [-54, 2], style: 'light', fontSize: 30 }),
    label('label_score', '', { at: [106, 2], style: 'gold', fontSize: 38 }),
  ),
);

/**
 * The ladder is spread into a new object to start inactive, which leaves the constant itself
 * unchanged. On a card, the portrait is larger than its mask and shifted down by 32, so its top
 * stays in view and the lower part is cut off. In a level row the line is one unit longer than the
 * row, 221 against 220, so that neighbouring rows join without a seam. The hasGet tick is a child
 * of the package icon and disappears with it, while the chest is a separate node in the same
 * place.
 */
export const prefabs = {
  'tuJian/prefab_tujian': panel(
    'prefab_tujian',
    { view: 'TuJianView', title: '图鉴', tone: 'brown' },
    board(
      'board',
      {},
      tabRow('tabs', TABS, { tab: [110, 66], gap: 4, pin: { top: 24 } }),
      table('list', { size: [690, 940], pin: { top: 102, bottom: 150 }, cell: CARD, perLine: 4, gap: [8, 10] }),
      sprite(
        'score',
        'ui/panel/inset',
        { ...FOOT, components: pressable },
        sprite('point', POINT, { at: [-192, 16], size: [60, 60] }),
        progressBar('slider', { at: [-14, 16], size: [286, 38], tone: 'yellow' }),
        label('label_next', '', { at: [-40, -30], size: [360, 30], fontSize: 23 }),
        sprite('box', 'ui/icon/package', { at: [182, 4], size: [80, 80] }),
        sprite(
          'reward',
          'ui/icon/wrapped-gift',
          { at: [182, 4], size: [88, 88], components: moving('beckon') },
          sprite('dot', 'ui/dot', { at: [36, 36], size: [32, 32] }),
        ),
      ),
      sprite(
        'coach',
        'ui/panel/inset',
        { ...FOOT, hidden: true },
        sprite('point', 'texture/res/sprite_item_talent', { at: [-180, 0], size: [84, 84] }),
        leftLabel('label_level', '', { at: [-126, 20], size: [170, 38], style: 'strong' }),
        leftLabel('label_points', '', { at: [-126, -20], size: [170, 32], fontSize: 24 }),
        button('btnTalent', '天赋', { at: [140, 0], size: [150, 72], tone: 'purple' }, redDot([64, 28])),
      ),
      button('btnGet', '一键领取', { at: [242, -520], size: [200, 88], tone: 'yellow', pin: { bottom: 38 } }),
    ),
    { ...ladder, active: false },
  ),

  'tuJian/cardNode': touchArea(
    'cardNode',
    { size: CARD },
    slot('sprite_quality', CARD),
    masked('roleMask', { at: [0, 12], size: [148, 196] }, slot('sprite_role', [170, 255], { at: [0, -32] })),
    sprite('nameBg', 'ui/panel/dark', { at: [0, -92], size: [148, 38] }),
    label('txt_name', '', { at: [0, -92], size: [138, 30], style: 'light', fontSize: 22 }),
    starGroup('starGroup', { at: [0, -60], star: 28 }),
    slot('tag', [58, 36], { at: [-44, 94], hidden: true }),
    slot('season', [52, 30], { at: [44, 94], hidden: true }),
    sprite('coach', 'ui/icon/clipboard', { at: [-54, 58], size: [38, 38], hidden: true }),
    sprite(
      'claim',
      'ui/panel/dark',
      { at: [0, -30], size: [128, 56], hidden: true },
      sprite('icon', POINT, { at: [-34, 2], size: [50, 50], components: moving('beckon') }),
      label('txt', '', { at: [24, 0], size: [66, 36], style: 'gold', fontSize: 28 }),
    ),
    redDot([68, 106]),
  ),

  'tuJian/prefab_score': sprite('prefab_score', POINT, { size: [56, 56] }),

  'tuJian/prefab_lineNode': touchArea(
    'prefab_lineNode',
    { size: LEVEL },
    sprite(
      'line',
      'ui/white',
      { size: [26, LEVEL[1] + 1], color: '#d9b06c' },
      sprite('fill', 'ui/white', { size: [18, LEVEL[1] + 1], color: '#5fcb55', mode: 'filled', fill: 'vertical' }),
    ),
    sprite('disc', 'ui/round/cream', { at: [0, 10], size: [112, 116] }),
    sprite('icon', 'ui/icon/package', { at: [0, 14], size: [76, 76] }, sprite('hasGet', 'ui/tick', { size: [68, 68] })),
    sprite('chest', 'ui/icon/wrapped-gift', { at: [0, 16], size: [92, 92], components: moving('beckon') }),
    sprite(
      'score',
      'ui/tag/orange',
      { at: [0, -58], size: [130, 42] },
      label('txt', '', { size: [112, 34], style: 'light' }),
    ),
    row('rewards', { at: [206, 0], size: [252, 120], gap: 12 }, itemCell('reward1'), itemCell('reward2')),
  ),
};
