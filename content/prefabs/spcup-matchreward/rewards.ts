import { dialog, label, listRow, ROW_WIDTH, rewardRow, slot, table, tabRow } from '../../kit';
import { byName, GENERATIONS, type Pair } from '../../kit/tournament';

const ROW: Pair = [ROW_WIDTH, 136];

export const prefabs = byName(
  ...GENERATIONS.map(suffix =>
    dialog(
      `prefab_spMatchReward${suffix}`,
      { size: [700, 1060], title: '赛事奖励', tone: 'purple', view: `SpMatchReward${suffix}` },
      tabRow(
        'btns',
        [
          ['btnChampion', '冠军杯', 'trophy'],
          ['btnUnion', '协会杯', 'sports-medal'],
        ],
        { at: [0, 426], tab: [250, 72] },
      ),
      table('tbList', { at: [0, -14], size: [660, 780], cell: ROW, gap: [0, 8] }),
      label('label_note', '赛季结束后，按名次通过邮件发放', { at: [0, -456], style: 'hint', fontSize: 25 }),
      tabRow(
        'stages',
        [
          ['btnSaiDuan', '常规赛段'],
          ['btnFinal', '总决赛'],
        ],
        { at: [0, -456], tab: [200, 64], hidden: true },
      ),
    ),
  ),
  listRow(
    'prefab_itemNode',
    { size: ROW },
    slot('iconSort', [78, 91], { at: [-226, 0] }),
    label('txtSort', '', { at: [-226, 0], size: [150, 42], style: 'strong' }),
    rewardRow('rewards', 3, { at: [296, 0], anchor: [1, 0.5], side: 104 }),
  ),
);
