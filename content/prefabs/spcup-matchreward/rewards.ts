/*
 * Builds the reward dialog for each generation and a single prize row.
 */
import { dialog, label, tabRow } from '../../kit';
import { byName, GENERATIONS, prizeRow, prizeTable } from '../../kit/tournament';

/**
 * The note and the stages tabs share one place at y -456. The tabs start hidden, so whoever shows
 * them must hide the note. prizeRow stands outside the map, as one row is enough.
 */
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
      prizeTable(-14, 780),
      label('label_note', '赛季结束后，按名次通过邮件发放', { at: [0, -456], style: 'hint', fontSize: 25 }),
      tabRow(
        'stages',
        [
          ['btnSaiDuan', '常规赛季'],
          ['btnFinal', '总决赛'],
        ],
        { at: [0, -456], tab: [200, 64], hidden: true },
      ),
    ),
  ),
  prizeRow(),
);
