/*
 * Builds the red prize dialog, a prize table with a fixed slogan and a note about delivery by
 * mail, along with the prize row.
 */
import { dialog } from '../../kit';
import { byName, prizeRow, prizeTable } from '../../kit/tournament';

export const prefabs = byName(
  dialog(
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
    prizeTable(-98, 824),
  ),
  prizeRow(),
);
