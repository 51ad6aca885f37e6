/*
 * Builds the football guessing dialog as one node tree with four hidden pages, a tab row and two
 * ticket counters. Tab names repeat the page names after btn_, so btn_match goes with match. The
 * guess page holds three hidden pages of its own, so showing it also needs list, change or open to
 * be shown. The help window is built apart and joined to the dialog's children at export.
 */
import {
  button,
  type Child,
  dialog,
  editBox,
  helpButton,
  label,
  leftLabel,
  node,
  pictureButton,
  podium,
  RANK_ROW,
  rankRow,
  rulesWindow,
  SHOP_CELL,
  sprite,
  table,
  tabRow,
} from '../../kit';
import { QUIZ_ROW } from '../../kit/competitions/quiz';
import { TICKET_ROW } from './rows';

const page = (name: string, ...children: Child[]) => node(name, { hidden: true }, ...children);

const counter = (name: string, x: number, item: string) =>
  sprite(
    name,
    'ui/panel/dark',
    { at: [x, 494], size: [200, 44] },
    sprite('icon', `texture/res/sprite_${item}`, { at: [-80, 2], size: [54, 54] }),
    label('label_num', '', { at: [20, 0], size: [140, 34], style: 'light' }),
  );

const title = (text = '') => label('label_title', text, { at: [0, 438], size: [440, 34] });
const back = button('btn_back', '返回', { at: [-266, 438], size: [112, 54], tone: 'blue' });

/**
 * The table's top edge stays at 406 and floor is its bottom edge, so centre and height both follow
 * from floor. With -294 the centre is 56 and the height 700, which ends 6 above the stake bar's
 * top at -300. With -456 the list runs down to where that bar would end.
 */
const list = (cell: [number, number], floor: number, empty?: [string, string]) =>
  table('table', { at: [0, (406 + floor) / 2], size: [650, 406 - floor], cell, gap: [0, 8], empty });

/**
 * The stake controls and btn_none share one line, and btn_none spans x -160 to 160, so it covers
 * btn_clear and part of the input when both are shown. Neither starts hidden here. The input takes
 * at most 7 characters.
 */
const stakeBar = (clear: string, place: string) =>
  sprite(
    'bot',
    'ui/panel/night',
    { at: [0, -378], size: [650, 156] },
    leftLabel('label_count', '', { at: [-300, 42], size: [150, 34], style: 'light', fontSize: 24 }),
    leftLabel('label_odds', '', { at: [-140, 42], size: [190, 34], style: 'light', fontSize: 24 }),
    leftLabel('label_win', '', { at: [62, 42], size: [244, 34], style: 'gold', fontSize: 25 }),
    node(
      'stake',
      { at: [0, -26] },
      pictureButton('btn_reduce', 'ui/round/blue/minus', { at: [-282, 0], size: [54, 57] }),
      editBox('input', { at: [-190, 0], size: [122, 56], maxLength: 7, fontSize: 26 }),
      pictureButton('btn_add', 'ui/round/blue/plus', { at: [-98, 0], size: [54, 57] }),
      button('btn_all', '全部', { at: [-14, 0], size: [100, 60], tone: 'blue' }),
    ),
    button('btn_clear', clear, { at: [100, -26], size: [112, 66], tone: 'red' }),
    button('btn_play', place, { at: [236, -26], size: [144, 70], tone: 'yellow' }),
    sprite(
      'btn_none',
      'ui/btn/gray',
      { at: [0, -26], size: [320, 68] },
      label('txt', '请选择比赛结果', { at: [0, 4], style: 'button', fontSize: 27 }),
    ),
  );

const help = rulesWindow(
  'help',
  { view: undefined, close: false, tone: 'purple', size: [640, 760] },
  '每场比赛可以选择主胜、平局或客胜。同时选择多场，倍率相乘，全部猜中才算获胜。',
  '竞猜先消耗竞猜券，不足时消耗竞猜积分；每天的投入有上限。',
  '猜中后按倍率获得竞猜积分，可在商店兑换道具，并计入本月排行。',
  '竞猜单里的比赛开始之前，可以修改或撤销，投入原样退回。',
  '带礼盒的焦点赛事会赠送竞猜券，别忘了领取。',
);

const { children = [], ...root } = dialog(
  'prefab_guess',
  { view: 'Guess', size: [700, 1160], at: [0, -20], title: '足球竞猜', tone: 'purple' },
  counter('res2', -210, 'icon_lotteryticket2'),
  counter('res1', 14, 'icon_lotteryticket1'),
  helpButton([286, 486]),
  page('match', title(), list(QUIZ_ROW, -294, ['暂时没有比赛', 'stadium']), stakeBar('清空', '竞猜')),
  page(
    'guess',
    page('list', title(), list(TICKET_ROW, -456, ['还没有竞猜单', 'ticket'])),
    page('change', title(), back, list(QUIZ_ROW, -294), stakeBar('撤单', '确认')),
    page('open', title('竞猜详情'), back, list(QUIZ_ROW, -456)),
  ),
  page('shop', table('table', { at: [0, 0], size: [660, 912], cell: SHOP_CELL, perLine: 3, gap: [4, 4] })),
  page(
    'rank',
    sprite('sprite_stage', 'ui/panel/night', { at: [0, 262], size: [650, 384] }),
    podium('top', { at: [0, 258] }),
    table('table', { at: [0, -138], size: [650, 400], cell: RANK_ROW, gap: [0, 8] }),
    rankRow('own', { at: [0, -402], tone: 'yellow' }),
  ),
  tabRow(
    'menu',
    [
      ['btn_match', '赛事', 'soccer-ball'],
      ['btn_guess', '记录', 'ticket'],
      ['btn_shop', '商店', 'shopping-cart'],
      ['btn_rank', '排行', 'trophy'],
    ],
    { at: [0, -508], tab: [156, 72] },
  ),
);

/**
 * help is already a built node, so it is switched off through its active field and not through the
 * hidden option. The const assertion keeps the type as the literal false.
 */
export default { ...root, children: [...children, { ...help, active: false as const }] };
