/*
 * Builds the popularity ranking of clubs and of single players in one dialog. Two tabs choose
 * between them; each kind has its own podium at the same place, while both share the table and its
 * row prefab. A single row builder serves the table and the viewer's own place, so the two keep
 * the same columns.
 */
import {
  label,
  leftLabel,
  listRow,
  node,
  podium,
  podiumSteps,
  type RowOptions,
  slot,
  sprite,
  table,
  tabRow,
  touchArea,
} from '../../kit';
import { clubDialog, power, tappable } from '../../kit/society/club';

/**
 * Also the table's cell size, so rows and cells agree.
 */
const ROW: [number, number] = [640, 108];
/**
 * Shared by the own row and the message for those without a club; both start hidden, as one stands
 * in for the other.
 */
const OWN_Y = -490;

/**
 * Each row carries both a `club` and a `player` block over the same area, so whoever fills it must
 * show just one. The rank number and the unranked text share a place in the same way. Later
 * options win over the default size.
 */
const line = (name: string, options: RowOptions = {}) =>
  listRow(
    name,
    { size: ROW, ...options },
    label('rank', '', { at: [-266, 0], size: [88, 44], style: 'strong', fontSize: 34 }),
    label('unranked', '未上榜', { at: [-266, 0], size: [88, 32], style: 'hint', hidden: true }),
    node(
      'club',
      {},
      tappable('flag', 82, [-172, 1]),
      leftLabel('name', '', { at: [-116, 20], size: [240, 38], style: 'strong', fontSize: 27 }),
      leftLabel('lv', '', { at: [-116, -20], size: [70, 30], style: 'hint' }),
      power([-44, -20], 130),
    ),
    node(
      'player',
      { at: [-78, 0] },
      touchArea('head', { at: [-94, 1], size: [100, 100], scale: 0.82 }),
      node('club', { at: [-18, 20] }, slot('flag', [38, 38])),
      leftLabel('name', '', { size: [240, 38], style: 'strong', fontSize: 27 }),
    ),
    sprite(
      'plate',
      'ui/panel/inset',
      { at: [222, 0], size: [160, 48] },
      sprite('icon', 'ui/icon/trophy', { at: [-70, 2], size: [54, 54] }),
    ),
    label('value', '', { at: [238, 0], size: [112, 36], style: 'strong', fontSize: 26 }),
  );

/**
 * Positions count from the top of each step. The value label subtracts the step's height: at a
 * height of 100 it lies at -72, which is 28 above the foot.
 */
const clubs = node(
  'clubs',
  { at: [0, 268] },
  podiumSteps(({ place, x, top, height }) =>
    node(
      `club${place}`,
      { at: [x, top], hidden: true },
      slot('flag', [116, 116], { at: [0, 56] }),
      label('name', '', { at: [0, 166], size: [196, 32], style: place === 1 ? 'gold' : 'light', fontSize: 24 }),
      label('power', '', { at: [0, 132], size: [170, 28], fontSize: 22 }),
      label('value', '', { at: [0, 28 - height], size: [170, 30], style: 'light', fontSize: 23 }),
    ),
  ),
);

/**
 * The own row's upper edge is at -436, 14 below the table.
 */
export const prefabs = {
  prefab_rank_unionteam: clubDialog(
    'prefab_rank_unionteam',
    { size: [700, 1150], title: '人气赛排行', tone: 'orange', view: 'RankUnionTeam' },
    tabRow(
      'tabs',
      [
        ['clubs', '俱乐部', 'shield'],
        ['players', '个人', 'crown'],
      ],
      { at: [0, 484], tab: [220, 66] },
    ),
    clubs,
    podium('players', { at: [0, 268] }),
    table('table', { at: [0, -172], size: [650, 500], cell: ROW, gap: [0, 6] }),
    line('own', { at: [0, OWN_Y], tone: 'yellow', hidden: true }),
    label('noClub', '你还没有加入俱乐部', { at: [0, OWN_Y], style: 'strong', hidden: true }),
  ),
  prefab_rank_unionteam_node: line('prefab_rank_unionteam_node'),
};
