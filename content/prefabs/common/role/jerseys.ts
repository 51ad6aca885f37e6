/*
 * Describes the windows and cells for numbered jerseys: the full collection with its star rows, a
 * single jersey's detail, the choice of a wearer, and the choice of a jersey for a player. Each
 * entry is a tree of kit nodes built once at load, with empty texts and slots where the content
 * varies. A window holds a table that knows just a cell size, and the cell itself is a separate
 * prefab. The two are tied by the size constants they share. Parts that depend on state are
 * declared together, some of them hidden from the start.
 */
import {
  button,
  dialog,
  emptyNote,
  itemCard,
  label,
  leftLabel,
  listRow,
  node,
  pressable,
  redDot,
  richText,
  slot,
  sprite,
  starGroup,
  table,
  touchArea,
  use,
  WINDOW_HEADER,
} from '../../../kit';
import { jerseyCard, wordTag } from '../../../kit/squad/jersey';

/**
 * Cell size of the collection table and root size of its star row. With the gap of 8 a row takes
 * 164, so five rows need 812 of the table's 846.
 */
const ROW: [number, number] = [640, 156];
/**
 * Shared by the wearer table and the player cell. Four to a line with gaps of 4 take 4 * 148 + 3 *
 * 4 = 604 of the 620 available; a wider cell soon needs a smaller `perLine`.
 */
const WEARER: [number, number] = [148, 178];
/**
 * Width and height of one choice in the sideways list. Three with gaps of 10 take 590 of 616, and
 * the height of 290 must stay within the list's 306.
 */
const CHOICE: [number, number] = [190, 290];

/**
 * Several nodes share one spot and stand for different states: the two tags in `chuanqi`, or
 * `hasByOn` and `btn_off` at [0, -98]. Moving one means moving its partner. In the jersey choice,
 * `content` stands beside `detail`, not inside it, so hiding `detail` and its paper leaves the
 * list alone; both are centred on y -174 and have to move together.
 */
export const prefabs = {
  'role/cloth/prefab_clothTotalView': dialog(
    'prefab_clothTotalView',
    {
      size: [700, 1100],
      title: '号码球衣',
      tone: 'blue',
      header: ['running-shirt', 'crown', 'thread'],
      slogan: '穿上号码，习得绝技',
      note: '集齐碎片即可合成与升星',
      view: 'ClothTotalView',
    },
    table('ItemList', {
      at: [0, 12 - WINDOW_HEADER / 2],
      size: [660, 846],
      cell: ROW,
      gap: [0, 8],
      empty: ['还没有号码球衣', 'running-shirt'],
    }),
  ),

  'role/cloth/prefab_clothUpStarNode': listRow(
    'prefab_clothUpStarNode',
    { size: ROW },
    slot(
      'sprite_cloth',
      [128, 128],
      { at: [-238, 2], components: pressable },
      node(
        'chuanqi',
        {},
        wordTag('sprite_jiesuo', '传奇之路', 'purple', [0, -52]),
        wordTag('sprite_tag', '传奇', 'orange', [0, -52]),
      ),
      redDot([52, 50], 'sprite_tip'),
    ),
    leftLabel('label_name', '', { at: [-160, 26], size: [190, 40], style: 'strong', fontSize: 28 }),
    starGroup('starGroup', { at: [-160, -22], anchor: [0, 0.5], star: 36 }),
    sprite(
      'add',
      'ui/socket',
      { at: [86, 2], size: [96, 96], components: pressable },
      sprite('icon', 'ui/round/green/plus', { size: [52, 54] }),
      itemCard('card', { scale: 0.82 }),
    ),
    sprite(
      'cost',
      'ui/panel/deep',
      { at: [228, 42], size: [140, 36] },
      sprite('icon', 'ui/mark/piece', { at: [-54, 0], size: [36, 36] }),
      richText('rich_num', '', { at: [14, 0], align: 'center', fontSize: 23, color: '#ffffff' }),
    ),
    button('btn_star', '', { at: [228, -20], size: [150, 70], tone: 'yellow' }, redDot([64, 28])),
  ),

  'role/cloth/prefab_clothDetail': dialog(
    'prefab_clothDetail',
    { size: [700, 450], title: '号码详情', tone: 'blue', view: 'ClothDetail' },
    jerseyCard('clothCard', { at: [0, -16] }),
  ),

  'role/cloth/prefab_clothTotalRoleView': dialog(
    'prefab_clothTotalRoleView',
    { size: [690, 900], title: '选择球员', tone: 'blue', view: 'ClothTotalRoleView' },
    sprite('sprite_paper', 'ui/panel/inset', { at: [0, -16], size: [636, 796] }),
    table('ItemList', {
      at: [0, -16],
      size: [620, 776],
      cell: WEARER,
      perLine: 4,
      gap: [4, 6],
      empty: '没有位置合适的球员',
    }),
  ),

  'role/cloth/prefab_roleNode': touchArea(
    'prefab_roleNode',
    { size: WEARER },
    itemCard('card', { at: [0, 22] }),
    label('label_name', '', { at: [0, -66], size: [140, 30], fontSize: 23 }),
    wordTag('hasOn', '有号码', 'blue', [0, -8]),
    sprite(
      'unlock',
      'ui/panel/dark',
      { at: [0, 22], size: [120, 120], hidden: true },
      sprite('icon', 'ui/mark/lock', { at: [0, 16], size: [48, 48] }),
      label('txt', '', { at: [0, -28], size: [110, 28], style: 'light', fontSize: 21 }),
    ),
  ),

  'role/cloth/prefab_clothView': dialog(
    'prefab_clothView',
    { size: [700, 980], title: '选择号码', tone: 'blue', view: 'ClothView' },
    node(
      'detail',
      { hidden: true },
      jerseyCard(
        'clothCard',
        { at: [0, 216], size: [640, 430] },
        wordTag('sprite_tag', '传奇', 'orange', [-216, 184]),
        button('btn_change', '切换形态', { at: [-216, -90], size: [160, 60], tone: 'purple', hidden: true }),
      ),
      sprite('sprite_paper', 'ui/panel/inset', { at: [0, -174], size: [640, 322] }),
    ),
    node(
      'content',
      { at: [0, -174] },
      table('clothList', { size: [616, 306], cell: CHOICE, horizontal: true, gap: [10, 0] }),
    ),
    emptyNote('label_none', '还没有适合他的号码球衣', 'running-shirt'),
    button('btn_confirm', '穿上', { at: [0, -402], hidden: true }),
  ),

  'role/cloth/prefab_clothNode': node(
    'prefab_clothNode',
    { size: CHOICE },
    sprite(
      'btn_cloth',
      'ui/panel/card',
      { size: [184, 284], components: [use('Button', { press: 'none' })] },
      slot('sprite_cloth', [130, 130], { at: [0, 62] }),
    ),
    sprite('selected', 'ui/select', { size: CHOICE, hidden: true }),
    starGroup('starGroup', { at: [0, -12], star: 30 }),
    label('label_name', '', { at: [0, -46], size: [168, 32], style: 'strong', fontSize: 24 }),
    wordTag('hasOn', '穿着中', 'green', [-38, 114]),
    wordTag('hasByOn', '他人穿着', 'orange', [0, -98]),
    button('btn_off', '脱下', { at: [0, -98], size: [130, 56], tone: 'red', hidden: true }),
  ),
};
