import { dialog, label, listRow, ROW_WIDTH, rewardRow, slot, table } from '../../kit';

const ROW: [number, number] = [ROW_WIDTH, 124];

export const prefabs = {
  prefab_worldMatchReward: dialog(
    'prefab_worldMatchReward',
    {
      view: 'WorldMatchReward',
      size: [700, 1080],
      title: '赛事奖励',
      tone: 'red',
      header: ['trophy', 'gem-stone'],
      slogan: '为国争光',
      note: '赛事结束后通过邮件发放',
    },
    table('table', { at: [0, -98], size: [650, 824], cell: ROW, gap: [0, 8] }),
  ),
  prefab_itemNode: listRow(
    'prefab_itemNode',
    { size: ROW },
    slot('sprite_rank', [76, 88], { at: [-220, 0] }),
    label('label_rank', '', { at: [-220, 0], size: [170, 44], style: 'strong' }),
    rewardRow('rewards', 3, { at: [-60, 0], anchor: [0, 0.5], side: 98 }),
  ),
};
