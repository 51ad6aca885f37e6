/*
 * Describes the transfer market: the main view with three offers, the dialog with its rules, the
 * dialog with special players and the card for one of them. Offers are empty, hidden frames that
 * get their pictures, names and prices at run time. Several marks share one place, and it is left
 * to the views which of them is seen. Node names are the link to that code, so a renamed node can
 * no longer be found by its old name.
 */
import {
  button,
  column,
  dialog,
  edge,
  headerPicture,
  helpButton,
  itemCard,
  label,
  leftLabel,
  looseTitleBar,
  masked,
  node,
  panel,
  pictureButton,
  redDot,
  richText,
  slot,
  sprite,
  TOP_BAR,
  table,
  touchArea,
} from '../../kit';
import { positionTabs, rate } from '../../kit/society/market';

/**
 * Size of a cell in the table of special players and of the card that fills it, so the two must
 * agree. Four across take 4 × 150 + 3 × 8 = 624 of the table's 640.
 */
const SPECIAL_CELL: [number, number] = [150, 196];

/**
 * `n` runs from 1 to 3 and gives both the name and the place: 238 × (n - 2) puts `roleNode1` at
 * -238, `roleNode2` in the middle and `roleNode3` at 238. At 224 wide this leaves gaps of 14. A
 * fourth would be centred at 476, beyond a screen 750 wide. The player's picture is slightly
 * larger than `view` and is cut off by it. In the price box, the rate and the note of the lowest
 * price lie on the same line.
 */
const offer = (n: number) =>
  touchArea(
    `roleNode${n}`,
    { at: [238 * (n - 2), 10], size: [224, 540], hidden: true },
    slot('sprite_color', [224, 400], { at: [0, 66] }),
    masked('view', { at: [0, 80], size: [206, 340] }, slot('sprite_role', [230, 345], { at: [0, -14] })),
    slot('sprite_item', [130, 130], { at: [0, 84] }),
    sprite('sprite_nameBg', 'ui/panel/dark', { at: [0, -100], size: [204, 48] }),
    label('label_name', '', { at: [0, -100], size: [192, 40], style: 'light', fontSize: 27 }),
    slot('sprite_type', [62, 42], { at: [-72, 236] }),
    sprite('tag', null, { at: [62, 236], scale: 0.8 }),
    sprite('hasOn', 'ui/mark/on', { at: [-62, 190], size: [76, 40] }),
    sprite(
      'price',
      'ui/panel/dark',
      { at: [0, -198], size: [220, 112] },
      sprite('sprite_price', 'texture/res/sprite_icon_money', { at: [-74, 22], size: [50, 50] }),
      leftLabel('label_price', '', { at: [-44, 22], size: [144, 40], style: 'light', fontSize: 30 }),
      rate([-8, -26]),
      label('lowest', '历史最低价', { at: [0, -26], style: 'gold', fontSize: 25 }),
    ),
    label('label_tip', '', { at: [0, 30], size: [200, 70], style: 'gold', fontSize: 26 }),
    slot('sprite_hasGet', [190, 106], { at: [0, 60], angle: 12 }),
  );

/**
 * Plain text, tied to no game value: when the number of offers, the 30% or the limits change,
 * these lines must be changed by hand. They end up inside rich text, where an angle bracket would
 * start a tag.
 */
const RULES = [
  '每天零点会有三份新的转会信息，也可以花费钻石刷新。',
  '签约不一定成功，只有成功才支付转会费。球员越好越难签下，使用签约道具可提高30%的成功率。',
  '三次签约都失败后，还可以加价或者花钻石画大饼。',
  '联赛等级越高，越容易遇到好球员。特殊球员全服限量，每人只能签下一次。',
];

/**
 * Numbers the lines from 1, in the text and in the node names alike: the first is `rule1`. The
 * anchor is at the top, so the list starts at y 280 and grows downwards, and a longer list keeps
 * its first line in place.
 */
const rules = (name: string, lines: string[]) =>
  column(
    name,
    { at: [0, 280], anchor: [0.5, 1], size: [540, 500], gap: 14 },
    lines.map((line, i) =>
      richText(`rule${i + 1}`, `<color=#d8691a>${i + 1}.</color> ${line}`, {
        size: [540, 36],
        align: 'left',
        lineHeight: 36,
      }),
    ),
  );

/**
 * The refresh block and the sale button form one row at y -507, at x 150 and -150, but are held to
 * the bottom edge separately, so both must be moved together. The two rule lists lie at one place;
 * the second repeats all of the first and adds a fifth line. On the sign card, the signed mark and
 * the stock count also share a place, below the name.
 */
export const prefabs = {
  prefab_marketView: panel(
    'prefab_marketView',
    { view: 'MarketView', background: 'stadium' },
    headerPicture('sprite_header', {
      at: [0, 444],
      size: [726, 210],
      pin: { top: TOP_BAR + 8 },
      tone: 'blue',
      header: ['handshake', 'memo', 'money-with-wings'],
      slogan: '转会窗开启',
      note: '看准身价，签下心仪的球员',
    }),
    helpButton([318, 506], 'btn_detail', { pin: { top: 130 } }),
    sprite(
      'fanEffect',
      'ui/panel/dark',
      { at: [0, 308], size: [520, 46] },
      richText('txt', '', { align: 'center', color: '#ffffff' }),
    ),
    [1, 2, 3].map(offer),
    edge(
      'refresh',
      'bottom',
      { at: [150, -507], size: [300, 320] },
      pictureButton(
        'btn_refresh',
        'ui/btn/yellow',
        { size: [260, 92] },
        label('txt', '换一批', { at: [0, 4], style: 'button' }),
      ),
      sprite(
        'cost',
        'ui/panel/dark',
        { at: [0, 76], size: [160, 44] },
        sprite(
          'sprite_icon',
          'texture/res/sprite_icon_diam',
          { at: [-36, 0], size: [44, 44] },
          richText('richText_num', '', {
            at: [30, 0],
            anchor: [0, 0.5],
            align: 'left',
            color: '#ffffff',
            fontSize: 28,
          }),
        ),
      ),
      richText('richText_refreshTimes', '', { at: [0, -72], align: 'center', color: '#ffffff', fontSize: 24 }),
    ),
    button(
      'btn_sale',
      '出售球员',
      { at: [-150, -507], size: [260, 92], tone: 'blue', pin: { bottom: 114 } },
      redDot([118, 38], 'tip'),
    ),
    looseTitleBar('转会市场', 'blue'),
  ),
  prefab_marketDetail: dialog(
    'prefab_marketDetail',
    { size: [640, 720], title: '转会说明', tone: 'blue', view: 'MarketDetailView' },
    rules('content', RULES),
    rules('content_dlc1', [...RULES, '球队远征海外期间，转会市场照常开放。']),
    button('btn', '查看特殊球员', { at: [0, -284], size: [280, 80], tone: 'yellow' }),
  ),
  prefab_marketSpMember: dialog(
    'prefab_marketSpMember',
    { size: [700, 960], title: '特殊球员', tone: 'blue', view: 'MarketSpMember' },
    positionTabs('typeGroup', ['btnAll', 'btnQf', 'btnQy', 'btnHy', 'btnHw', 'btnMj'], 386),
    sprite('sprite_paper', 'ui/panel/inset', { at: [0, -52], size: [656, 790] }),
    table('tbList', {
      at: [0, -52],
      size: [640, 770],
      cell: SPECIAL_CELL,
      perLine: 4,
      gap: [8, 6],
      empty: '这个位置没有特殊球员',
    }),
  ),
  prefab_signCard: node(
    'prefab_signCard',
    { size: SPECIAL_CELL },
    itemCard('card', { at: [0, 32] }),
    sprite('mask', 'ui/panel/dark', { at: [0, 32], size: [120, 120] }),
    label('txtName', '', { at: [0, -50], size: [144, 32], style: 'strong', fontSize: 24 }),
    label('txtSigned', '已签约', { at: [0, -80], style: 'good', fontSize: 22 }),
    node('kucun', { at: [0, -80] }, label('label_num', '', { style: 'hint' })),
  ),
};
