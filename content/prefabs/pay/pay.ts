/*
 * Lays out the shop: one panel with four tabs, whose pages for recharging, gift packs, month cards
 * and the week card lie on top of each other in one content area. The pages share one fixed size,
 * and two helpers turn distances from the page top into centre-based positions, so strips and
 * lists stack without hand-made sums. The row prefabs for the pack and week tables and the window
 * for an opened privilege are exported beside the panel.
 */
import { upTo } from '../../../src/names/upTo';
import {
  board,
  type Child,
  column,
  discountMark,
  fill,
  itemCard,
  label,
  leftLabel,
  listRow,
  mask,
  moneyButton,
  type NodeOptions,
  node,
  PACK_ROW,
  PANEL_HEADER,
  panel,
  productCell,
  productGrid,
  redDot,
  rewardRow,
  richText,
  row,
  SCREEN,
  script,
  slot,
  sprite,
  TWO_TRACK_ROW,
  tab,
  table,
  tabRow,
  touchArea,
  twoTrackHeads,
  twoTrackRow,
} from '../../kit';
import { banner, confetti, moving, tapToGoOn, turningGlow } from '../../kit/dialogs/celebration';
import type { ToneName } from '../../paint/palette';

/** What the board leaves below its tabs. */
const [WIDTH, HEIGHT] = [680, 860];
/**
 * The four pages spread or pass these options, so they cover the same area and start hidden; one
 * of them has to be shown before the content area has anything in it.
 */
const PAGE = { size: [WIDTH, HEIGHT], pin: fill, hidden: true } satisfies NodeOptions;
/**
 * Gives the area left under a strip of height `top`. `below(66)` is 794 high with its centre at
 * -33, so it runs from 364 down to the page bottom at -430. The pins repeat the same margins,
 * which keeps the fixed size and the pinned size in agreement.
 */
const below = (top: number): NodeOptions & { size: [number, number] } => ({
  at: [0, -top / 2],
  size: [WIDTH, HEIGHT - top],
  pin: { top, bottom: 0 },
});
/**
 * Places something `height` high so that its upper edge is `top` under the page top. `atTop(14,
 * 30)` gives y 401, whose upper edge at 416 is 14 below 430. It returns no size, so a caller that
 * sets one must use the same height.
 */
const atTop = (top: number, height: number, x = 0): NodeOptions => ({
  at: [x, (HEIGHT - height) / 2 - top],
  pin: { top },
});
/**
 * Picture numbers stop at 10, so diamond cells 10 to 22 share the largest heap. The nine credit
 * card cells stay under that limit.
 */
const heap = (icon: string, slotNumber: number) => `pay:textures/heap/${icon}/${Math.min(slotNumber, 10)}`;

/**
 * Neither badge is marked hidden here, so a product without a double bonus or a free extra needs
 * them switched off when the cell is filled.
 */
const diamonds = (n: number) =>
  productCell(
    `node${n}`,
    heap('gem-stone', n),
    sprite(
      'sprite_double',
      'ui/burst/red',
      { at: [-66, 102], size: [76, 76], angle: 10 },
      label('txt', '双倍', { style: 'light', fontSize: 22 }),
    ),
    sprite(
      'free',
      'ui/panel/dark',
      { at: [44, 112], size: [104, 32] },
      sprite('icon', 'texture/res/sprite_icon_lotteryticket1', { at: [-36, 0], size: [36, 36] }),
      label('label_num', '', { at: [16, 0], size: [62, 28], style: 'light', fontSize: 21 }),
    ),
  );

/**
 * Both faces have the size of the switch that holds them and no position of their own, so they lie
 * on one spot.
 */
const switchFace = (name: string, text: string) =>
  sprite(name, 'ui/btn/blue', { size: [180, 56] }, label('txt', text, { at: [0, 3], style: 'light', fontSize: 24 }));

/**
 * The two grids get the same area under the 56 high switch, with 10 units between. They overlap
 * just as the two switch faces do, so one grid and one face are meant to be seen at a time.
 */
const recharge = node(
  'prefab_chongzhi',
  PAGE,
  leftLabel('label_hint', '充值可提升贵宾等级', { ...atTop(14, 30, -324), style: 'hint', fontSize: 24 }),
  touchArea(
    'btn_switch',
    { ...atTop(0, 56, 238), size: [180, 56] },
    switchFace('sprite_pay_switch', '购买钻石'),
    switchFace('sprite_paypoint_switch', '购买点券'),
  ),
  productGrid('pay', below(66), upTo(22).map(diamonds)),
  productGrid(
    'paypoint',
    below(66),
    upTo(9).map(n => productCell(`node${n}`, heap('credit-card', n))),
  ),
);

/**
 * The tabs end 60 below the page top and the table starts at 72. The table's cell size is also the
 * root size of `prefab_tehui_node`, so both must change together.
 */
const packs = node(
  'prefab_tehui',
  PAGE,
  tabRow(
    'tags',
    [
      ['btnSeason', '赛季'],
      ['btnDaily', '每日'],
      ['btnWeek', '每周'],
      ['btnTimelimit', '限时'],
    ],
    { ...atTop(4, 56), tab: [140, 56] },
  ),
  table('tableview', { ...below(72), cell: PACK_ROW, gap: [0, 10] }),
);

/**
 * The card inside is named `reward` each time; only the parent, `must` or `daily`, tells the two
 * apart.
 */
const gift = (name: string, text: string, x: number) =>
  node(name, { at: [x, 0] }, itemCard('reward', { scale: 0.72 }), label('label', text, { at: [0, -62], fontSize: 21 }));

/**
 * `type` picks both the card picture and the place: types 1, 2 and 3 land at y 286, 0 and -286.
 * With rows 274 high that leaves 12 between them, so two cards must not share a type. The buy
 * button and the hidden in-force stamp have the same position, as one replaces the other.
 */
const monthCard = (name: string, type: number, title: string, tone: ToneName, ...children: Child[]) =>
  listRow(
    name,
    { at: [0, 286 * (2 - type)], size: [656, 274], tone },
    sprite('card', `privilege/spirte_privilege_${type}`, { at: [-206, 8], size: [204, 136] }),
    label('label_name', title, { at: [-206, 102], style: 'gold', fontSize: 34 }),
    node(
      'txt',
      { at: [-206, -94] },
      label('txt1', '', { at: [-26, 0], fontSize: 24 }),
      label('txt2', '', { at: [56, 0], size: [60, 40], style: 'strong' }),
    ),
    node(
      'intro',
      { at: [-76, 98] },
      [1, 2].map(n =>
        leftLabel(`effect${n}`, '', { at: [0, 42 * (1 - n)], size: [380, 34], style: 'strong', fontSize: 26 }),
      ),
    ),
    node('reward', { at: [-30, -36] }, gift('must', '立即获得', 0), gift('daily', '每日邮寄', 102)),
    moneyButton('btn_active', { at: [222, -46], size: [180, 76] }, redDot([82, 30], 'sprite_tip')),
    sprite('inForce', 'ui/stamp/green/生效中', { at: [222, -46], size: [160, 90], angle: 8, hidden: true }),
    children,
  );

/**
 * Three cards and two gaps take 846 of the 860 units of page height, so a fourth card would not
 * fit at this size.
 */
const monthCards = node(
  'prefab_tequan',
  PAGE,
  monthCard('normal', 1, '普通月卡', 'blue'),
  monthCard('luxury', 2, '至尊月卡', 'yellow', sprite('tag', 'ui/mark/must', { at: [-296, 62], size: [64, 64] })),
  monthCard('season', 3, '赛季卡', 'purple'),
);

/**
 * The distances from the page top follow on from each other: the upper row ends at 156, the column
 * heads run from 166 to 202, and the table starts at 208. `down` has the full page size because
 * `below` reckons from the page, not from what is left of it.
 */
const weekCard = node(
  'prefab_weekcard',
  PAGE,
  listRow(
    'top',
    { ...atTop(0, 156), size: [656, 156], tone: 'orange' },
    node(
      'tequantitle',
      { at: [-304, 0] },
      leftLabel('label_tequan', '', { at: [0, 44], size: [410, 40], style: 'strong' }),
      leftLabel('label_tequan2', '', { at: [0, 2], size: [410, 32], fontSize: 24 }),
    ),
    richText('richtxt_time', '', { at: [-304, -42], anchor: [0, 0.5], align: 'left', color: '#ffffff', fontSize: 24 }),
    moneyButton('btn_buyweekcard', { at: [216, 0], size: [184, 80] }),
  ),
  twoTrackHeads(['日期', '免费奖励', '周卡奖励'], atTop(166, 36)),
  node(
    'down',
    { size: [WIDTH, HEIGHT], pin: fill },
    table('tabelView', { ...below(208), cell: TWO_TRACK_ROW, gap: [0, 8] }),
  ),
);

/**
 * Listed in the same order as the pages inside `content`. Four tabs of 160 with gaps of 8 fill the
 * 664 wide group exactly, so a fifth needs new widths.
 */
const TABS = [
  ['btn_chongzhi', '充值'],
  ['btn_tehui', '特惠礼包'],
  ['btn_tequan', '月卡'],
  ['btn_weekcard', '周卡'],
] as const;

/**
 * The fixed positions in `prefab_pay` suit a board 984 high: 102 above the pages, 860 for the
 * pages and 22 below. The pins state the same margins, so a changed page height means changing the
 * positions as well. In `prefab_tehui_node` the `hasGet` label takes the place of the buy button
 * and starts hidden.
 */
export const prefabs = {
  prefab_pay: panel(
    'prefab_pay',
    {
      view: 'PayView',
      title: '商城',
      tone: 'blue',
      header: ['gem-stone', 'wrapped-gift', 'crown'],
      slogan: '助力冠军之路',
      note: '每档首次充值，钻石翻倍',
    },
    node(
      'mid_bot',
      { size: SCREEN, pin: fill },
      board(
        'sprite_bg',
        { top: PANEL_HEADER },
        row(
          'tabGroup',
          { at: [0, 435], size: [664, 70], gap: 8, pin: { top: 22 } },
          TABS.map(([name, text]) => tab(name, text, { size: [160, 70] })),
        ),
        node(
          'content',
          { at: [0, -40], size: [WIDTH, HEIGHT], pin: { top: 102, bottom: 22 } },
          recharge,
          packs,
          monthCards,
          weekCard,
        ),
      ),
    ),
  ),
  prefab_tehui_node: listRow(
    'prefab_tehui_node',
    { size: PACK_ROW },
    sprite('sprite_title', 'ui/tag/orange', { at: [-306, 64], anchor: [0, 0.5], size: [330, 48] }),
    leftLabel('txt_name', '', { at: [-290, 65], size: [296, 40], style: 'light', fontSize: 27 }),
    rewardRow('cardGroup', 3, { at: [-298, -26], anchor: [0, 0.5], side: 108 }),
    label('txt_tip', '', { at: [206, 40], size: [190, 30], fontSize: 23 }),
    moneyButton('btn_buy', { at: [206, -26], size: [184, 74] }, redDot([84, 30])),
    discountMark([56, 64]),
    sprite('sprite_mask', 'ui/panel/dark', { size: PACK_ROW, opacity: 90, hidden: true }),
    label('hasGet', '', { at: [206, -26], style: 'button', hidden: true }),
  ),
  prefab_line_weekreward: twoTrackRow(
    'prefab_line_weekreward',
    richText('richtxt_day', '', { at: [-210, 0], align: 'center', fontSize: 34 }),
  ),
  prefab_privilege_open: node(
    'prefab_privilege_open',
    { size: SCREEN, pin: fill, components: [script('PayPrivilegeView')] },
    mask('sprite_mask', 225),
    turningGlow([0, 210], 620),
    slot('sprite_privilege_icon', [390, 260], { at: [0, 210], components: moving('pop') }),
    banner('特权已开启', 450),
    confetti([0, 300]),
    column(
      'provileges',
      { at: [0, -30], size: [540, 132], gap: 12 },
      upTo(2).map(n =>
        sprite(
          `provilege${n}`,
          'ui/tag/green',
          { size: [540, 60] },
          richText('ruch_provileges', '', { align: 'center', color: '#ffffff', fontSize: 30 }),
        ),
      ),
    ),
    row(
      'rewards',
      { at: [0, -220], size: [540, 120], gap: 20 },
      upTo(4).map(n =>
        node(
          `reward${n}`,
          { size: [120, 120] },
          itemCard('item'),
          label('label_tip', '', { at: [0, -84], style: 'light', fontSize: 24 }),
        ),
      ),
    ),
    tapToGoOn(-440),
  ),
};
