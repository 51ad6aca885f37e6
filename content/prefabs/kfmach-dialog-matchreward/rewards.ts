/*
 * Builds a reward dialog for each suffix, with one row for each entry of PLACES.
 */
import { dialog, label, leftLabel, listRow, rewardRow, sprite, tabRow } from '../../kit';
import { byName, GENERATIONS } from '../../kit/tournament';

const PLACES = ['小组冠军', '小组亚军', '第3-8名'];

/**
 * Rows sit 168 apart and are 156 high, which leaves gaps of 12: their centres are 116, -52 and
 * -220. Index 0 becomes lineNode1 with medal 1 and the yellow tone. The hidden tags lie at the
 * same spot as label_note, so showing them means hiding the note.
 */
export const prefabs = byName(
  ...GENERATIONS.map(suffix =>
    dialog(
      `prefab_matchReward${suffix}`,
      { size: [660, 720], title: '赛事奖励', tone: 'blue', view: `KfMatchReward${suffix}` },
      label('label_note', '赛季结束后，按小组名次通过邮件发放', { at: [0, 250], style: 'hint', fontSize: 26 }),
      tabRow(
        'tags',
        [
          ['btn_champion', '总决赛'],
          ['btn_normal', '常规赛季'],
        ],
        { at: [0, 250], tab: [220, 70], hidden: true },
      ),
      PLACES.map((place, i) =>
        listRow(
          `lineNode${i + 1}`,
          { at: [0, 116 - i * 168], size: [580, 156], tone: i === 0 ? 'yellow' : undefined },
          sprite('medal', `ui/medal/${i + 1}`, { at: [-228, 0], size: [72, 84] }),
          leftLabel('txt', place, { at: [-176, 0], size: [170, 40], style: 'strong' }),
          rewardRow('rewards', 2, { at: [268, 0], anchor: [1, 0.5], side: 112 }),
        ),
      ),
    ),
  ),
);
