import { upTo } from '../../../src/names/upTo';
import {
  button,
  column,
  fameCard,
  iconButton,
  label,
  leftLabel,
  listRow,
  mask,
  node,
  overlay,
  PLAYER_CARD,
  pictureButton,
  playerCard,
  progressBar,
  redDot,
  rewardSlot,
  slot,
  sprite,
  table,
  tabRow,
  touchArea,
  use,
  viewComponents,
  windowFrame,
} from '../../kit';
import { figureStage } from '../../kit/activities/event';
import { tag } from '../../kit/competitions/competition';

const CELL: [number, number] = [200, 312];
const LEVEL_ROW: [number, number] = [540, 76];
const price = [use('PayCostCompt')];

const face = (name: string) => node(name, { hidden: true }, slot('sprite_role', [104, 104]));

const shooter = [
  figureStage('stage', { at: [0, 122], size: [640, 284] }),
  node(
    'player',
    { at: [-206, 122] },
    slot('sprite_shooter', [160, 240], { at: [0, 18] }),
    label('label_name', '', { at: [0, -118], size: [210, 36], style: 'gold', fontSize: 28 }),
  ),
  node(
    'choose',
    { at: [36, 122] },
    pictureButton(
      'btn_change',
      'ui/panel/inset',
      { at: [0, 56], size: [124, 124] },
      sprite('add', 'ui/round/green/plus', { size: [72, 75] }),
      face('choose'),
      face('chooseMR'),
      tag('tag', '选择球员', 'blue', { at: [0, -66], size: [132, 36] }),
    ),
    label('label_tip', '', { at: [0, -62], size: [260, 36], style: 'gold', fontSize: 28 }),
    label('label_note', '进度属于所选的球员', { at: [0, -102], style: 'light', fontSize: 21 }),
  ),
  iconButton('sprite_tequan_btn', 'ui/icon/credit-card', '点球特权', { at: [256, 60] }),
  touchArea(
    'btn_tequan_active',
    { at: [256, 194], size: [104, 116] },
    sprite('icon', 'ui/icon/crown', { at: [0, 12], size: [84, 84] }),
    label('txt', '我的特权', { at: [0, -42], style: 'light', fontSize: 23 }),
    tag('sprite_tequan_active', '', 'red', { at: [34, 42], size: [54, 32] }),
  ),
];

const pack = (n: number) =>
  pictureButton(
    `${n}`,
    'ui/panel/card',
    { at: [(n - 2.5) * 163, 0], size: [158, 270] },
    label('label_tip', '', { at: [0, 110], size: [138, 28], style: 'hint', fontSize: 21 }),
    column('rewards', { at: [0, 14], scale: 0.64, gap: 8 }, rewardSlot('reward1'), rewardSlot('reward2')),
    sprite('sprite_btn', `ui/btn/${n === 1 ? 'purple' : 'orange'}`, { at: [0, -100], size: [142, 56] }),
    label('label_cost', '', { at: [0, -96], size: [122, 36], style: 'button', fontSize: 26, components: price }),
  );

const oneKey = listRow(
  'oneKey',
  { at: [0, -362], size: [648, 96], tone: 'yellow' },
  leftLabel('label_tip', '', { at: [-302, 20], size: [410, 34], style: 'strong', fontSize: 26 }),
  leftLabel('label_price', '原价', { at: [-302, -20], style: 'hint' }),
  label('label_price_old', '', { at: [-204, -20], size: [96, 30], style: 'hint', components: price }),
  sprite('sprite_line', 'ui/white', { at: [-204, -20], size: [76, 3], color: '#c93a32' }),
  leftLabel('label_now', '现价', { at: [-130, -20], style: 'bad' }),
  leftLabel('label_price_new', '', { at: [-70, -20], size: [150, 34], style: 'bad', fontSize: 30, components: price }),
  button('btn_buy', '一键购买', { at: [218, 0], size: [184, 70], tone: 'orange' }),
);

const levelTable = node(
  'uplvtip',
  {},
  pictureButton('btn_tip', 'ui/round/blue/help', { at: [292, 308], size: [56, 59] }),
  pictureButton(
    'prpDetail',
    'ui/panel/dark',
    { size: [900, 1900], hidden: true },
    sprite(
      'node',
      'ui/panel/card',
      { at: [0, -40], size: [590, 900] },
      label('label_title', '点球等级效果', { at: [0, 406], style: 'strong' }),
      table('tableview', { at: [0, -28], size: [550, 800], cell: LEVEL_ROW, gap: [0, 4] }),
    ),
  ),
);

const candidates = (name: string) =>
  table(name, { at: [0, -30], size: [640, 680], cell: CELL, perLine: 3, gap: [12, 8], empty: '还没有可以主罚的球员' });

const choice = overlay(
  'choose',
  { hidden: true },
  mask(),
  windowFrame(
    'window',
    { size: [700, 1040], title: '', tone: 'blue' },
    tabRow(
      'btngroup',
      [
        ['btn_role', '我的球员', 'running-shoe'],
        ['btn_mingrentang', '名人堂', 'crown'],
      ],
      { at: [0, 416], tab: [250, 68] },
    ),
    sprite('sprite_lock', 'ui/mark/lock', { at: [234, 432], size: [40, 40] }),
    label('label_tip', '', { at: [0, 348], size: [620, 34], style: 'hint', fontSize: 24 }),
    candidates('tableview'),
    candidates('tableview_mingrentang'),
    button('btn_choose', '确定', { at: [0, -440] }),
  ),
);

const chosenMark = sprite(
  'choosed',
  'ui/panel/dark',
  { at: [0, 20], size: PLAYER_CARD, hidden: true },
  sprite('sprite_choose', 'ui/round/green/check', { size: [84, 88] }),
  label('label_tip', '', { size: [180, 36], style: 'gold', fontSize: 26 }),
);

export const prefabs = {
  prefab_dianqiu: overlay(
    'prefab_dianqiu',
    { components: viewComponents({ view: 'DianQiu' }) },
    mask(),
    windowFrame(
      'window',
      {
        size: [700, 1140],
        title: '点球大战',
        tone: 'night',
        header: ['goal-net', 'soccer-ball', 'gloves'],
        slogan: '十二码的较量',
        note: '每天免费一次，进球赢球员',
      },
      node(
        'lv_progress',
        { at: [0, 308] },
        progressBar('slider', { at: [56, 0], size: [380, 36], tone: 'yellow' }),
        leftLabel('label_name', '点球等级', { at: [-250, 0], style: 'strong', fontSize: 26 }),
        sprite(
          'lv',
          'ui/burst/orange',
          { at: [-290, 0], size: [72, 72] },
          label('label_lv', '', { style: 'button', fontSize: 28 }),
        ),
      ),
      shooter,
      node('products', { at: [0, -170] }, upTo(4).map(pack)),
      oneKey,
      button('btn_fight', '', { at: [0, -484], size: [270, 96] }, redDot([124, 40], 'sprite_tip')),
      leftLabel('label_times', '', { at: [150, -484], fontSize: 23 }),
      leftLabel('label_times2', '', { at: [264, -484], size: [60, 36], style: 'light', fontSize: 30 }),
      levelTable,
    ),
    choice,
  ),
  prefab_dainqiu_uplvText: listRow(
    'prefab_dainqiu_uplvText',
    { size: LEVEL_ROW },
    label('label_lv', '', { at: [-224, 0], style: 'gold' }),
    column(
      'txt',
      { at: [30, 0], size: [440, 60], gap: 0 },
      [1, 2].map(n => label(`label_txt${n}`, '', { size: [440, 30], fontSize: 23, align: 'left' })),
    ),
  ),
  prefab_dianqiu_choose_node: node(
    'prefab_dianqiu_choose_node',
    { size: CELL },
    playerCard('card', { at: [0, 20] }),
    chosenMark,
    sprite(
      'neednum',
      'ui/panel/inset',
      { at: [0, -136], size: [190, 36] },
      label('label_num', '', { size: [170, 30], fontSize: 23 }),
    ),
  ),
  prefab_dianqiu_choose_MRnode: node(
    'prefab_dianqiu_choose_MRnode',
    { size: CELL },
    fameCard('card', { at: [0, 20], scale: 0.8 }),
    chosenMark,
    progressBar('slider', { at: [0, -136], size: [186, 32], tone: 'yellow' }),
  ),
};
