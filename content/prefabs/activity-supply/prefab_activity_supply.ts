/*
 * Lays out a dialog with three meals side by side, each claimed with its own button. MEALS
 * supplies the cards, bubbles and claim buttons, and x puts the parts of one meal in the same
 * column although they sit in different branches of the tree. The buttons and times are gathered
 * under btnGroup, apart from the cards they appear on, so moving a column means going through x
 * rather than editing one node.
 */
import { button, claimButton, dialog, label, leftLabel, listRow, node, richText, sprite } from '../../kit';

/**
 * The order sets both the column and the number in meal1, bubble1 and btnGet1. The third entry is
 * treated differently below: its card is purple, its bubble holds label_intro instead of
 * label_num, and its time is wrapped in time3 together with a lock.
 */
const MEALS = [
  ['早餐', 'croissant'],
  ['正餐', 'bento-box'],
  ['夜宵', 'steaming-bowl'],
] as const;

/**
 * Indexes 0, 1 and 2 give -216, 0 and 216. The cards are 206 wide, so a gap of 10 is left between
 * neighbours.
 */
const x = (i: number) => (i - 1) * 216;
const time = (name: string, at: [number, number]) => label(name, '', { at, size: [170, 32], fontSize: 24 });

/**
 * btn_getLast lies over label_hint, at -384 against -382, and starts hidden, so the hint has the
 * place until the button is shown. The name label_num is used under top_txt, under the first two
 * bubbles and inside btn_getLast, so a lookup has to start from the right parent.
 */
export default dialog(
  'prefab_activity_supply',
  {
    view: 'Supply',
    size: [700, 940],
    title: '体力补给',
    header: ['bento-box', 'cup-with-straw', 'high-voltage'],
    slogan: '吃饱才能赢球',
    note: '按时来餐厅，免费领体力',
  },
  listRow(
    'top_txt',
    { at: [0, 206], size: [640, 72], tone: 'yellow' },
    sprite(
      'sprite_vip',
      'ui/tag/orange',
      { at: [-246, 0], size: [120, 44] },
      label('txt', '贵宾', { at: [-20, 0], style: 'light' }),
      label('label_vipnum', '', { at: [30, 0], style: 'light' }),
    ),
    leftLabel('txt', '每份补给的体力再加', { at: [-176, 0] }),
    leftLabel('label_num', '', { at: [66, 0], style: 'good', fontSize: 30 }),
    button('btn_goto', '前往', { at: [240, 0], size: [130, 56], tone: 'blue' }),
  ),
  MEALS.map(([name, picture], i) => [
    listRow(
      `meal${i + 1}`,
      { at: [x(i), -56], size: [206, 424], tone: i < 2 ? 'green' : 'purple' },
      label('txt', name, { at: [0, 176], style: 'strong' }),
      sprite('picture', `ui/icon/${picture}`, { at: [0, 10], size: [140, 140] }),
    ),
    sprite(
      `bubble${i + 1}`,
      'ui/panel/dark',
      { at: [x(i), 60], size: [184, 44] },
      sprite('icon', 'texture/res/sprite_icon_energy', { at: [-70, 2], size: [48, 48] }),
      label(i < 2 ? 'label_num' : 'label_intro', '', { at: [20, 0], size: [132, 34], style: 'light' }),
    ),
  ]),
  label('label_hint', '错过的体力，次日还能找回', { at: [0, -382], size: [256, 32], style: 'hint' }),
  node(
    'btnGroup',
    {},
    MEALS.map((_, i) => claimButton(`btnGet${i + 1}`, { at: [x(i), -212] })),
    time('txtTime1', [x(0), -146]),
    time('txtTime2', [x(1), -146]),
    node(
      'time3',
      { at: [x(2), -146] },
      time('txtTime3', [0, 0]),
      sprite('lock', 'ui/mark/lock', { at: [62, 50], size: [48, 48] }),
    ),
    button(
      'btn_getLast',
      '找回昨日体力',
      { at: [0, -384], size: [280, 76], tone: 'orange', hidden: true },
      sprite('bubble', 'ui/burst/red', { at: [150, 22], size: [76, 76] }, label('label_num', '', { style: 'light' })),
    ),
  ),
  richText('richtxt_tip', '', { at: [0, -304], size: [620, 36], align: 'center', fontSize: 24 }),
);
