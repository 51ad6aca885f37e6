/*
 * Lays out the ranking dialog: a podium, a table for the list, the player's own row and three
 * tabs.
 */
import { dialog, podium, RANK_ROW, rankRow, sprite, table, tabRow } from '../../kit';

/**
 * The own row starts hidden and lies under the table, whose lower edge is at -336.
 */
export default dialog(
  'prefab_rank',
  { view: 'RankView', size: [700, 1160], at: [0, -20], title: '排行榜', titleName: 'txt_title', tone: 'orange' },
  sprite('sprite_stage', 'ui/panel/night', { at: [0, 336], size: [650, 390] }),
  podium('top', { at: [0, 330] }),
  table('ItemList', { at: [0, -102], size: [650, 468], cell: RANK_ROW, gap: [0, 8] }),
  rankRow('userInfo', { at: [0, -400], tone: 'yellow', hidden: true }),
  tabRow(
    'btnGroup',
    [
      ['btnPower', '战力', 'fire'],
      ['btnMission', '征程', 'world-map'],
      ['btnMatch', '联赛', 'trophy'],
    ],
    { at: [0, -506], tab: [200, 72] },
  ),
);
