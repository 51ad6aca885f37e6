/*
 * Describes a carousel page with eight tasks in two groups, a reward at the foot and a stamp over
 * everything once all is done.
 */
import { caption, itemCard, leftLabel, listRow, node, sprite } from '../../kit';
import { carouselPage, rewardFoot } from '../../kit/activities/offers';

/**
 * Distance between task rows; at a height of 60 they keep 6 between them.
 */
const PITCH = 66;
/** So much lower than its rows, as the frame of the tutorial stands out: it would cover the rows beside them. */
const FRAME = 50;

/** Tasks below a heading. */
const stage = (name: string, heading: string, count: number, y: number) => {
  // Full height of the group: 242 for three tasks, 374 for five. Rows and heading are placed from
  // this value, not from the smaller node size.
  const height = count * PITCH + 44;
  return node(
    name,
    { at: [0, y], size: [600, height - FRAME] },
    caption('heading', heading, { at: [0, height / 2 - 20] }),
    Array.from({ length: count }, (_, i) =>
      listRow(
        `task${i + 1}`,
        { at: [0, height / 2 - 76 - i * PITCH], size: [600, 60] },
        sprite('box', 'ui/box', { at: [-262, 0], size: [40, 40] }),
        sprite('sprite_finish', 'ui/tick', { at: [-260, 4], size: [46, 46], hidden: true }),
        leftLabel('label_mission', '', { at: [-226, 0], size: [500, 38], fontSize: 27 }),
      ),
    ),
  );
};

/**
 * The groups meet without overlapping: three tasks around 168 end at 47, and five around -140
 * begin there. A changed count needs new y values.
 */
export default carouselPage(
  'prefab_leagueopen',
  {
    view: 'LeagueOpen',
    title: '联赛筹备',
    tone: 'blue',
    header: ['clipboard', 'stadium', 'trophy'],
    slogan: '进军大师联赛',
    note: '完成计划书上的八件事',
  },
  stage('content2', '赛场成绩', 3, 168),
  stage('content1', '球队建设', 5, -140),
  rewardFoot(-404, itemCard('rewardPos')),
  sprite('sprite_finish', 'ui/stamp/red/筹备完成', { size: [380, 206], angle: 10, hidden: true }),
);
