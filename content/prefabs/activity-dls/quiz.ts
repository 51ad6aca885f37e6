/*
 * Describes the node trees of a daily football quiz: the start page, rules, question page, result
 * overlay and record table with its row. Nothing runs here beyond building the trees. Labels
 * created with empty text and nodes created hidden are left for the view class named beside each
 * screen. Small builders make the parts that repeat, and the score card is built once for the
 * start page and again for the result overlay, so both have the same child names.
 */
import { upTo } from '../../../src/names/upTo';
import {
  button,
  type Child,
  dialog,
  headerPicture,
  iconButton,
  label,
  leftLabel,
  listRow,
  mask,
  node,
  overlay,
  pictureButton,
  progressBar,
  rulesWindow,
  sprite,
  table,
  viewComponents,
} from '../../kit';
import { summerScreen } from '../../kit/activities/summer';
import { tag } from '../../kit/competitions/competition';
import { banner, moving, tapToGoOn } from '../../kit/dialogs/celebration';

/**
 * Cell size of the record table and also the size of the row prefab, so the two can't drift apart.
 * Nine rows fit the table's height of 700: 9 × 72 + 8 gaps of 6 make 696.
 */
const DAY_ROW: [number, number] = [580, 72];
/**
 * Name, heading and centre x of each record column. The dialog turns them into head_ labels and
 * the row prefab into label_ labels at the same x, so a column moved here stays under its heading.
 */
const COLUMNS = [
  ['date', '日期', -180],
  ['reward', '获得代币', 20],
  ['accuracy', '正确率', 200],
] as const;

/**
 * The rows sit 72 apart and are 62 high, which leaves 10 between them: their centres are at 44,
 * -28 and -100, above the total at -194. The card starts hidden. Extra children come last; the
 * result overlay uses this to put a caption at the height of the accuracy figure, y 190.
 */
const scoreSheet = (y: number, ...children: Child[]) =>
  sprite(
    'result',
    'ui/panel/card',
    { at: [0, y], size: [660, 520], hidden: true },
    label('label_accuracy', '', { at: [0, 190], style: 'gold', fontSize: 56 }),
    label('label_counts', '', { at: [0, 116], size: [600, 40], fontSize: 28 }),
    [
      ['base', '完成奖励'],
      ['correct', '答对奖励'],
      ['star', '星级奖励'],
    ].map(([name, text], i) => [
      sprite(`line_${name}`, 'ui/panel/inset', { at: [0, 44 - i * 72], size: [580, 62] }),
      leftLabel(`name_${name}`, text, { at: [-264, 44 - i * 72], fontSize: 28 }),
      label(`label_${name}`, '', { at: [264, 44 - i * 72], anchor: [1, 0.5], align: 'right', style: 'strong' }),
    ]),
    label('label_total', '', { at: [0, -194], style: 'good', fontSize: 38 }),
    ...children,
  );

/**
 * Has the size and place of the start page's score card, so the welcome, the closing notice and
 * the score cover the same area. All three start hidden and are meant to be seen one at a time.
 */
const notice = (name: string, icon: string, text: string) =>
  sprite(
    name,
    'ui/panel/card',
    { at: [0, -10], size: [660, 520], hidden: true },
    sprite('glow', 'ui/glow', { at: [0, 60], size: [400, 400] }),
    sprite('picture', `ui/bigIcon/${icon}`, { at: [0, 60], size: [240, 240] }),
    label('txt', text, { at: [0, -160], size: [580, 50], style: 'strong' }),
  );

/**
 * n counts from 1 to 4, since it picks the letter out of 'ABCD' and the height: option 1 sits at
 * 0, option 3 at -212. The chosen sprite is the first child so that the letter and text are drawn
 * over it. Its frame stands out 6 on each side, which still fits the gap of 10 between rows.
 */
const option = (n: number) =>
  pictureButton(
    `${n}`,
    'ui/panel/row',
    { at: [0, (1 - n) * 106], size: [680, 96] },
    sprite(
      'chosen',
      'ui/row/yellow',
      { size: [680, 96], hidden: true },
      sprite('frame', 'ui/select', { size: [692, 108] }),
    ),
    sprite(
      'letter',
      'ui/round/blue',
      { at: [-286, 0], size: [62, 65] },
      label('sign', 'ABCD'[n - 1], { at: [0, 3], style: 'button' }),
    ),
    leftLabel('txt', '', { at: [-236, 0], size: [480, 70], style: 'strong', fontSize: 29 }),
    sprite('sprite_right', 'ui/round/green/check', { at: [290, 0], size: [60, 63], hidden: true }),
    sprite('sprite_wrong', 'ui/round/red/close', { at: [290, 0], size: [60, 63], hidden: true }),
  );

/**
 * Every star is created hidden at the same x of 0, so it must be given its place along the bar
 * before it is shown. The light star lies exactly over the dark one and pops when it is turned on.
 */
const star = (n: number) =>
  sprite(
    `star${n}`,
    'texture/card/sprite_card_star_dark',
    { at: [0, 8.1], size: [68, 68], hidden: true },
    sprite('light', 'texture/card/sprite_card_star_light', { size: [68, 68], hidden: true, components: moving('pop') }),
    label('label_reward', '', { at: [0, 54], style: 'gold', fontSize: 26 }),
    label('label_accuracy', '', { at: [0, -54], style: 'light', fontSize: 24 }),
  );

/**
 * The last part of each key repeats the root name passed to the builder, so rename both together.
 * On the question page the explanation card covers the area of the confirm button, as it spans y
 * -470 to -210 and the button sits at -300; the two belong to different steps of a question.
 */
export const prefabs = {
  'zhyx/prefab_dls_zhyx': summerScreen(
    'prefab_dls_zhyx',
    { view: 'DLSZHYX', title: '足球问答', tone: 'night' },
    node(
      'mid',
      {},
      headerPicture('header', {
        at: [0, 436],
        size: [726, 210],
        tone: 'blue',
        header: ['light-bulb', 'books', 'pencil'],
        slogan: '你真的懂球吗',
        note: '每天十道题，答得越准代币越多',
      }),
      notice('welcome', 'thinking-face', '规则、战术和球场常识，都在题里'),
      notice('end', 'chequered-flag', '本期问答已经结束'),
      scoreSheet(-10),
      button('sprite_btn', '', { at: [0, -400], size: [300, 100], tone: 'yellow' }),
      iconButton('btn_tip', 'ui/icon/open-book', '玩法说明', { at: [-276, -400] }),
      iconButton('sprite_record', 'ui/icon/ledger', '答题记录', { at: [276, -400] }),
    ),
  ),
  'zhyx/prefab_dls_zhyx_rules': rulesWindow(
    'prefab_dls_zhyx_rules',
    { tone: 'night' },
    '每天可以答题一次，答完全部题目才能获得代币。',
    '每天0点更新10道题，前一天没有答完的题目不能再答。',
    '完成答题有基础奖励，每答对一题另有奖励，正确率达到星级还有星级奖励。',
    '获得的代币是这三项奖励的总和。',
  ),
  'zhyx/prefab_dls_zhyx_answer': summerScreen(
    'prefab_dls_zhyx_answer',
    { view: 'DLSZHYXAnswer', title: '足球问答', tone: 'night' },
    node(
      'mid',
      {},
      sprite('paper', 'ui/panel/card', { at: [0, 380], size: [700, 240] }),
      tag('plate', '', 'orange', { at: [0, 498], size: [180, 52] }),
      label('label_progress', '', { at: [0, 499], style: 'light', fontSize: 30 }),
      label('label_question', '', { at: [0, 370], size: [620, 160], style: 'strong', fontSize: 33, lineHeight: 48 }),
      node('answer', { at: [0, 190] }, upTo(4).map(option)),
      button('sprite_btn', '确认答案', { at: [0, -300], size: [300, 96], tone: 'yellow' }),
      sprite(
        'right',
        'ui/panel/card',
        { at: [0, -340], size: [700, 260] },
        label('label_title', '', { at: [0, 84], style: 'gold', fontSize: 34 }),
        label('label_story', '', { at: [0, -26], size: [620, 140], fontSize: 28, lineHeight: 40 }),
        button('btn_next', '下一题', { at: [0, -200], size: [300, 96] }),
      ),
    ),
  ),
  'zhyx/prefab_dls_zhyx_result': overlay(
    'prefab_dls_zhyx_result',
    { components: viewComponents({ view: 'DLSZHYXResult' }) },
    mask('sprite_mask', 248),
    banner('答题完成', 480),
    node(
      'progress',
      { at: [0, 290] },
      progressBar('bar', { size: [595, 36], tone: 'yellow', textName: false }),
      upTo(5).map(star),
    ),
    scoreSheet(-80, leftLabel('name_accuracy', '正确率', { at: [-264, 190], fontSize: 28 })),
    tapToGoOn(-440),
  ),
  'zhyx/prefab_dls_zhyx_record': dialog(
    'prefab_dls_zhyx_record',
    { view: 'DLSZHYXRecord', size: [660, 860], title: '答题记录', tone: 'night' },
    COLUMNS.map(([name, text, x]) => label(`head_${name}`, text, { at: [x, 336], style: 'strong', fontSize: 27 })),
    table('ItemList', {
      at: [0, -46],
      size: [600, 700],
      cell: DAY_ROW,
      gap: [0, 6],
      empty: ['还没有答过题', 'pencil'],
    }),
  ),
  'zhyx/prefab_dls_zhyx_record_node': listRow(
    'prefab_dls_zhyx_record_node',
    { size: DAY_ROW },
    COLUMNS.map(([name, , x]) => label(`label_${name}`, '', { at: [x, 0], fontSize: 27 })),
  ),
};
