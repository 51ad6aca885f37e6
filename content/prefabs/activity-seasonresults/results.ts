/*
 * Describes the season results window, the line used in its notes, and a dialog of servers with
 * its row. The window has four tabs but only two panes: the results, visible at first, and one
 * hidden list of notes. The results pane stacks three placements, the season reward and the
 * closing time. Texts given as '' are filled at run time.
 */
import {
  button,
  dialog,
  helpButton,
  label,
  leftLabel,
  listRow,
  node,
  pressable,
  ROW_WIDTH,
  richText,
  slot,
  sprite,
  table,
  tabRow,
} from '../../kit';
import { closingUp } from '../../kit/activities/activity';
import { EVENT_TOP, eventWindow, listBetween } from '../../kit/activities/event';
import { poolLabel, withNote } from '../../kit/activities/season';

/**
 * Size of the note lines and the server lines alike, so a change here affects both lists and both
 * row prefabs.
 */
const LINE: [number, number] = [ROW_WIDTH, 68];
/**
 * Keys name the value labels, and the caption labels add '_title' to them. The order here is the
 * order from left to right.
 */
const PLACES = { txt_zuxie: '足协名次', txt_myServer: '本服名次', txt_allServer: '全服名次' };

/**
 * With (i - 1) * 206 the three placements fall at x -206, 0 and 206. The two reward nodes fill the
 * same row as alternatives: the first shows a cup and its reward and starts visible, the second
 * says that nothing was won and starts hidden.
 */
const results = node(
  'results',
  {},
  listRow(
    'top',
    { at: [0, 146], size: [ROW_WIDTH, 156] },
    Object.entries(PLACES).map(([name, title], i) => [
      label(`${name}_title`, title, { at: [(i - 1) * 206, 42], style: 'hint', fontSize: 26 }),
      label(name, '', { at: [(i - 1) * 206, -18], size: [180, 70], style: 'gold', fontSize: 56 }),
    ]),
  ),
  listRow(
    'mid',
    { at: [0, -150], size: [ROW_WIDTH, 410], tone: 'yellow' },
    label('title', '赛季奖励', { at: [0, 162], style: 'strong' }),
    node(
      'node_reward_1',
      {},
      sprite('glow', 'ui/glow', { at: [-150, -20], size: [340, 340] }),
      slot('img_cup', [220, 220], { at: [-150, -20] }),
      poolLabel([140, 40]),
      richText('txt_reward', '', { at: [140, -36], align: 'center', fontSize: 36 }),
      label('note', '奖励已通过邮件发放', { at: [140, -104], style: 'hint' }),
    ),
    node(
      'node_reward_2',
      { hidden: true },
      sprite('picture', 'ui/empty/trophy', { at: [0, 10], size: [260, 220] }),
      label('txt', '上赛季没有赢得卡池，新赛季继续加油', { at: [0, -140], style: 'hint', fontSize: 27 }),
    ),
    helpButton([274, 160], 'btn_tip'),
  ),
  node(
    'bot',
    { at: [0, -432] },
    leftLabel('title', '公示截止', { at: [-312, 22], style: 'hint', fontSize: 24 }),
    leftLabel('txt_time', '', { at: [-312, -16], size: [380, 38], style: 'strong', fontSize: 28 }),
    button('btn_serverList', '同组区服', { at: [212, 0], size: [200, 76], tone: 'blue' }),
  ),
);

/**
 * The notes list begins 16 below the tabs. A note line carries both a heading ribbon and a
 * pressable row, so whatever fills it has to choose between them. Each of the two has a txt_title
 * of its own, which must be found through node_title or node_content. In the server dialog, lines
 * of 68 with a gap of 8 let the 400 high table show about five.
 */
export const prefabs = {
  prefab_seasonResults: withNote(
    eventWindow(
      'prefab_seasonResults',
      {
        view: 'SeasonResults',
        title: '赛季成绩',
        tone: 'purple',
        header: ['chart-increasing', 'sports-medal'],
        slogan: '赛季落幕',
        note: '回顾战绩，迎接新的赛季',
        isTimed: false,
      },
      tabRow(
        'tabGroup',
        [
          ['btnResults', '赛季结算'],
          ['btnKeep', '保留内容'],
          ['btnReset', '重置内容'],
          ['btnRework', '调整内容'],
        ],
        { at: [0, EVENT_TOP - 36], tab: [156, 64], components: [closingUp] },
      ),
      node('content', {}, results, listBetween('notes', [EVENT_TOP - 84], LINE, { hidden: true })),
    ),
  ),
  prefab_noteNode: node(
    'prefab_noteNode',
    { size: LINE },
    sprite(
      'node_title',
      'ui/tag/purple',
      { at: [-210, -6], size: [220, 50] },
      label('txt_title', '', { size: [190, 40], style: 'light' }),
    ),
    listRow(
      'node_content',
      { size: LINE, components: pressable },
      leftLabel('txt_title', '', { at: [-292, 0], size: [500, 40], fontSize: 28 }),
      sprite('icon', 'ui/round/blue/search', { at: [280, 0], size: [44, 46] }),
    ),
  ),
  prefab_mergaServerList: dialog(
    'prefab_mergaServerList',
    { view: 'MergaServerList', title: '同组区服', tone: 'purple', size: [700, 520] },
    table('tbview', { at: [0, -16], size: [650, 400], cell: LINE, gap: [0, 8], empty: '没有其他区服' }),
  ),
  prefab_serverNode: listRow(
    'prefab_serverNode',
    { size: LINE },
    label('txtName', '', { size: [560, 40], style: 'strong', fontSize: 28 }),
  ),
};
