import { dialog, podium, RANK_ROW, rankRow, table } from '../../kit';

const ROW = { rewards: 1 };

export const prefabs = {
  prefab_rankhuache: dialog(
    'prefab_rankhuache',
    { view: 'RankHuaChe', size: [700, 1140], title: '花车人气榜', tone: 'orange' },
    podium('top', { at: [0, 330] }),
    table('ItemList', { at: [0, -136], size: [660, 556], cell: RANK_ROW, gap: [0, 6] }),
    rankRow('userInfo', { ...ROW, at: [0, -482], tone: 'yellow', hidden: true }),
  ),
  prefab_lineNode: rankRow('prefab_lineNode', ROW),
};
