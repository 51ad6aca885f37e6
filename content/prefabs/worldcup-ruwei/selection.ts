/*
 * Builds the screen of the qualifiers: a header with country, rank and time, a board below it and
 * round tabs at the bottom. The board holds the table and two notes, one without text and one for
 * a sole entrant who qualifies unopposed.
 */
import { board, emptyNote, headerPicture, iconButton, leftLabel, node, panel, slot, TOP_BAR, table } from '../../kit';
import { byName, QUALIFIER_ROW, qualifierRow, roundTabs } from '../../kit/tournament';

/**
 * The header starts 8 below the top bar and is 210 high, so it ends at TOP_BAR + 218; the board
 * begins at TOP_BAR + 226 to keep a gap of 8. A new header height has to move the board too.
 */
const screen = panel(
  'prefab_worldcup_ruwei',
  { view: 'WorldCupRuwei', title: '选拔赛', tone: 'red' },
  headerPicture(
    'head',
    { tone: 'red', header: ['ladder'], at: [0, 444], size: [726, 210], pin: { top: TOP_BAR + 8 } },
    node(
      'country',
      { at: [-296, 50] },
      slot('sprite_country', [68, 68]),
      leftLabel('label_title', '', { at: [48, 0], size: [340, 48], style: 'gold', fontSize: 38 }),
    ),
    leftLabel('label_rank', '', { at: [-330, -14], size: [370, 36], style: 'light', fontSize: 28 }),
    leftLabel('label_time', '', { at: [-330, -58], size: [370, 34], style: 'light', fontSize: 24 }),
    iconButton('btn_format', 'ui/icon/clipboard', '阵容', { at: [110, -38] }),
  ),
  board(
    'mid',
    { top: TOP_BAR + 226, bottom: 108 },
    table('table', { size: [680, 760], pin: { top: 28, bottom: 24 }, cell: QUALIFIER_ROW }),
    emptyNote('empty', '', 'spiral-calendar'),
    emptyNote('advance', '无人竞争，直接获得代表资格', 'trophy'),
  ),
  roundTabs('tabs', { at: [0, -612], pin: { bottom: 22 } }),
);

export const prefabs = byName(screen, qualifierRow('prefab_worldcup_ruwei_node'));
