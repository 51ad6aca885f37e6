/*
 * Builds three screens of the qualifiers for each generation: the ranking panel, the list of teams
 * that went through and the list of teams that signed up. The rows are separate prefabs, made once
 * at the end without a suffix. Tables take their cell size from the same kit that makes the rows.
 */
import {
  button,
  dialog,
  edge,
  emptyNote,
  node,
  panel,
  RANK_ROW,
  rankRow,
  sprite,
  TOP_BAR,
  table,
  tabRow,
} from '../../kit';
import { byName, GENERATIONS, line, QUALIFIER_ROW, qualifierRow } from '../../kit/tournament';

/**
 * The pins keep the bands apart on screens of any height: the head ends at TOP_BAR + 178 and mid
 * starts at TOP_BAR + 187. Inside mid, the tabs end at 92 and the tables start at 109. Both tables
 * fill the same place, one for each tab, so only one should show. Two nodes are named bot, one
 * within mid and one at the screen's edge.
 */
const qualifiers = (suffix: string) =>
  panel(
    `prefab_spcup_ruwei${suffix}`,
    { view: `SPCupRuwei${suffix}`, title: '入围赛', tone: 'purple' },
    sprite(
      'head',
      'ui/header/purple/726x170/crossed-swords/trophy',
      { at: [0, 464], size: [726, 170], pin: { top: TOP_BAR + 8 } },
      node('rank', {}, line('label_rank', '', [-150, 26], 370, 40, { style: 'gold', align: 'left' })),
      line('label_time', '', [-150, -32], 370, 28, { align: 'left' }),
    ),
    sprite(
      'mid',
      'ui/panel/note',
      { at: [0, -90], size: [726, 920], pin: { top: TOP_BAR + 187, bottom: 117 } },
      tabRow(
        'top',
        [
          ['btn1', '排名赛'],
          ['btn2', '席位争夺赛'],
        ],
        { at: [0, 404], tab: [280, 72], pin: { top: 20 } },
      ),
      [1, 2].map(kind =>
        table(`tableview${kind}`, {
          at: [0, 6],
          size: [680, 690],
          pin: { top: 109, bottom: 121 },
          cell: QUALIFIER_ROW,
          gap: [0, 4],
        }),
      ),
      line('label_tip', '', [0, 40], 640, 32),
      node(
        'bot',
        { at: [0, -398], size: [726, 84], pin: { bottom: 20 } },
        line('label_tip1', '', [-130, 16], 400, 23, { align: 'left' }),
        line('label_tip2', '胜者进入冠军杯', [-130, -18], 400, 23, { align: 'left' }),
        button('btn_format', '调整阵容', { at: [224, 0], size: [220, 78], tone: 'blue' }),
      ),
    ),
    edge('bot', 'bottom', { size: [750, 112] }, button('btn_upgrade', '晋级名单', { size: [260, 82], tone: 'yellow' })),
  );

/**
 * The table starts at y 374, just under the tabs, which end at 390. The unInfo note is for the
 * time before the qualifiers are over, when there is nothing to list.
 */
const qualified = (suffix: string) =>
  dialog(
    `prefab_qualifiersList${suffix}`,
    { size: [700, 1060], title: '晋级名单', tone: 'purple', view: `QualifiersListView${suffix}` },
    tabRow(
      'btnGroup',
      [
        ['btnGuanjun', '冠军杯', 'trophy'],
        ['btnZulian', '协会杯', 'sports-medal'],
      ],
      { at: [0, 426], tab: [250, 72] },
    ),
    table('ItemList', { at: [0, -56], size: [660, 860], cell: RANK_ROW, gap: [0, 8] }),
    emptyNote('unInfo', '入围赛结束后公布', 'hourglass-not-done'),
  );

/**
 * The yellow userInfo row stands outside the table, so it stays in view while the list scrolls. It
 * starts hidden.
 */
const signedUp = (suffix: string) =>
  dialog(
    `prefab_entryList${suffix}`,
    { size: [700, 1060], title: '报名名单', tone: 'purple', view: `EntryListView${suffix}` },
    table('ItemList', { at: [0, 46], size: [660, 820], cell: RANK_ROW, gap: [0, 8] }),
    rankRow('userInfo', { at: [0, -436], tone: 'yellow', icon: 'fire', hidden: true }),
  );

/**
 * flatMap is needed because each suffix yields three prefabs and byName takes them as one flat
 * list.
 */
export const prefabs = byName(
  ...GENERATIONS.flatMap(suffix => [qualifiers(suffix), qualified(suffix), signedUp(suffix)]),
  qualifierRow('prefab_spcup_ruwei_node'),
  rankRow('prefab_spcup_rank_node', { icon: 'fire' }),
);
