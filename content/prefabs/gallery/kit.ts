/*
 * Composes a sample screen of daily tasks from the kit's parts, with made-up texts and values. It
 * goes down the board in order: tabs, entry icons, cards, three tasks, a block of buttons in
 * different tones, and last a price button, an input box and a check box.
 */
import {
  button,
  checkBox,
  claimButton,
  editBox,
  iconButton,
  itemCard,
  label,
  node,
  panel,
  priceButton,
  progressBar,
  rewardSlot,
  row,
  sprite,
  tabRow,
} from '../../kit';
import type { ToneName } from '../../paint/palette';

/**
 * The order sets the place in a grid of three columns: `blue`, at index 3, opens the second line
 * at [-220, -48]. The grid knows two lines, so a seventh tone would land on top of the fourth.
 */
const tones: ToneName[] = ['green', 'yellow', 'red', 'blue', 'purple', 'gray'];

/**
 * Rows are 128 apart and 118 high, which leaves 10 between them. The progress is made up from the
 * index, 0.3, 0.6 and 0.9, so a fourth task would go past 1. The caller casts its list to pairs
 * because TypeScript would infer `string[][]`, which does not fit this parameter.
 */
const task = (i: number, [icon, text]: [string, string]) =>
  sprite(
    `task${i}`,
    'ui/panel/row',
    { at: [0, 60 - i * 128], size: [660, 118] },
    sprite('icon', `ui/icon/${icon}`, { at: [-270, 0], size: [84, 84] }),
    label('txt_name', text, { at: [-210, 26], anchor: [0, 0.5], style: 'strong' }),
    progressBar('progress', { at: [-74, -24], size: [270, 32], value: 0.3 + i * 0.3 }),
    claimButton('btn_get', { at: [232, 0] }),
  );

/** A screen put together from the kit, to see at a glance that its parts fit. */
export default panel(
  'kit',
  { title: '每日任务' },
  sprite('sprite_board', 'ui/panel/window', { at: [0, -50], size: [720, 1130] }),
  tabRow(
    'tabs',
    [
      ['tab1', '任务'],
      ['tab2', '成就'],
      ['tab3', '宝箱'],
      ['tab4', '兑换'],
    ],
    { at: [0, 452] },
  ),
  row(
    'entries',
    { at: [0, 330], size: [600, 116], gap: 30 },
    iconButton('btn1', 'ui/icon/trophy', '联赛'),
    iconButton('btn2', 'ui/icon/crossed-swords', '竞技场'),
    iconButton('btn3', 'ui/icon/shopping-cart', '转会市场'),
    iconButton('btn4', 'ui/icon/wrapped-gift', '福利'),
  ),
  row('cards', { at: [0, 198], size: [600, 120], gap: 14 }, itemCard('card1'), itemCard('card2'), rewardSlot('card3')),
  ...(
    [
      ['soccer-ball', '进行3场联赛'],
      ['running-shoe', '训练一名球员'],
      ['handshake', '给好友赠送体力'],
    ] as [string, string][]
  ).map((entry, i) => task(i, entry)),
  node(
    'buttons',
    { at: [0, -380] },
    ...tones.map((tone, i) =>
      button(`btn_${tone}`, '按钮', { tone, size: [200, 78], at: [((i % 3) - 1) * 220, i < 3 ? 40 : -48] }),
    ),
  ),
  priceButton('btn_buy', 'icon_diam', '1280', { at: [-220, -536] }),
  editBox('input', { at: [50, -536], size: [270, 70], placeholder: '输入兑换码' }),
  checkBox('check', { at: [250, -536], checked: true }),
);
