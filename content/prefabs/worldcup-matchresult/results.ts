import { dialog, headerPicture, leftLabel, listRow, ROW_WIDTH, richText, sprite, table } from '../../kit';
import { framedHead } from '../../kit/worldCup';

const LINE: [number, number] = [ROW_WIDTH, 84];

export const prefabs = {
  prefab_matchResult: dialog(
    'prefab_matchResult',
    { view: 'WorldMatchResult', size: [700, 900], title: '我的战绩', tone: 'red' },
    headerPicture(
      'card',
      { tone: 'red', header: ['globe-showing-americas'], at: [0, 306], size: [650, 180] },
      framedHead([-238, 0], 130),
      leftLabel('label_name', '', { at: [-154, 40], size: [280, 42], style: 'gold', fontSize: 34 }),
      leftLabel('label_server', '', { at: [-154, -4], size: [280, 32], style: 'light', fontSize: 23 }),
      leftLabel('label_union', '', { at: [-154, -40], size: [280, 32], style: 'light', fontSize: 23 }),
    ),
    table('table', {
      at: [0, -108],
      size: [650, 620],
      cell: LINE,
      gap: [0, 8],
      empty: ['还没有参加过世界大赛', 'trophy'],
    }),
  ),
  prefab_lineNode: listRow(
    'prefab_lineNode',
    { size: LINE },
    sprite('icon', 'ui/icon/trophy', { at: [-274, 0], size: [52, 52] }),
    leftLabel('label_match', '', { at: [-234, 0], size: [320, 38], style: 'strong', fontSize: 27 }),
    richText('rich_rank', '', { at: [210, 0], align: 'center', fontSize: 30 }),
  ),
};
