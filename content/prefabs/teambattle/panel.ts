/*
 * Builds the team battle screen as static node trees: the main panel, one row of its opponent list
 * and the rules window. The main panel holds a hidden mission page with a formation carousel, an
 * info strip and a table. The table reserves space by a cell size, and the row prefab is built to
 * that same size. Texts given as empty strings are slots to be filled at run time, so node names
 * are the contract with the code that fills them.
 */
import { upTo } from '../../../src/names/upTo';
import {
  board,
  fill,
  helpButton,
  label,
  leftLabel,
  listRow,
  node,
  panel,
  pictureButton,
  ROW_WIDTH,
  rewardRow,
  rulesWindow,
  SCREEN,
  slot,
  sprite,
  table,
  touchArea,
  use,
} from '../../kit';
import { darkPlate, lightText } from '../../kit/competitions/competition';

/**
 * Serves as both the table's cell size and the row prefab's size, so the two can't drift apart.
 */
const ARMY_ROW: [number, number] = [ROW_WIDTH, 132];

/**
 * The middle card, n = 2, sits at 0 in full size, while 1 and 3 sit at -204 and 204, shrunk to
 * 0.8. A side card then ends at 204 + 80 = 284, which leaves room for the arrows, whose inner
 * edges are at 296.
 */
const formation = (n: number) =>
  touchArea(
    `formation${n}`,
    { at: [204 * (n - 2), 0], size: [200, 280], scale: n === 2 ? 1 : 0.8 },
    slot('sprite_formation', [170, 196]),
    sprite('sprite_lock', 'ui/mark/lock', { size: [60, 60] }),
    label('label_top', '', { at: [0, 120], style: 'button', fontSize: 28 }),
    label('label_formation', '', { at: [0, -120], style: 'light' }),
  );

/**
 * The pins stack from the top: the formations take 120 to 410, the infos 418 to 534, and the board
 * starts at 544. A change to one height means moving the parts below it.
 */
const mission = node(
  'prefab_teambattle_mission',
  { size: SCREEN, pin: fill, hidden: true },
  node(
    'formations',
    { at: [0, 400], size: [726, 290], pin: { top: 120 } },
    upTo(3).map(formation),
    pictureButton('btn_left', 'ui/round/yellow/left', { at: [-328, 0], size: [64, 67] }),
    pictureButton('btn_right', 'ui/round/yellow/right', { at: [328, 0], size: [64, 67] }),
  ),
  darkPlate(
    'infos',
    { at: [0, 190], size: [716, 116], pin: { top: 418 } },
    node('stars', { at: [-334, 26] }, lightText('rich_star', { anchor: [0, 0.5] })),
    node('rewards', { at: [-334, -24] }, lightText('rich_reward', { anchor: [0, 0.5], fontSize: 22 })),
    node(
      'times',
      { at: [180, 26] },
      lightText('rich_num', {}),
      label('label_tip', '', { at: [0, -50], style: 'light', fontSize: 20 }),
    ),
    helpButton([318, 0], 'btn_tip'),
  ),
  board(
    'missions',
    { top: 544 },
    table('tableview', { size: [680, 720], pin: { top: 26, bottom: 24 }, cell: ARMY_ROW, gap: [0, 8] }),
  ),
);

/**
 * Puts stars 1, 2 and 3 at x = 20, 62 and 104, so the row grows rightwards from its parent's
 * origin. The lit star is a child covering the dark one, so showing or hiding 'light' is enough to
 * switch it.
 */
const star = (n: number) =>
  sprite(
    `sprite_star${n}`,
    'texture/card/sprite_card_star_dark',
    { at: [42 * n - 22, 0], size: [42, 42] },
    sprite('light', 'texture/card/sprite_card_star_light', { size: [42, 42] }),
  );

/**
 * In the row, the lock and label_tip occupy the same place as the stars, so the two sets are
 * alternatives. The mask comes last, to dim the finished row.
 */
export const prefabs = {
  prefab_teambattle: panel(
    'prefab_teambattle',
    { view: 'TeamBattle', title: '组队赛', tone: 'blue', background: 'locker' },
    node('mission', { size: SCREEN, pin: fill }, mission),
  ),
  prefab_teambattle_missionnode: listRow(
    'prefab_teambattle_missionnode',
    { size: ARMY_ROW, components: [use('Button', { press: 'none' })] },
    leftLabel('label_name', '', { at: [-296, 28], style: 'strong' }),
    node('stars', { at: [-296, -24] }, upTo(3).map(star)),
    sprite('sprite_lock', 'ui/mark/lock', { at: [-278, -24], size: [38, 38] }),
    leftLabel('label_tip', '', { at: [-252, -24], style: 'hint' }),
    sprite(
      'teams',
      'ui/tag/blue',
      { at: [-86, -24], size: [130, 38] },
      label('label_num', '', { at: [-42, 1], style: 'gold', fontSize: 24 }),
      label('txt', '队等待', { at: [14, 1], style: 'light', fontSize: 21 }),
    ),
    rewardRow('rewards', 3, { at: [302, 0], anchor: [1, 0.5], side: 86 }),
    darkPlate('sprite_mask', { size: ARMY_ROW, opacity: 130 }),
  ),
  prefab_rules: rulesWindow(
    'prefab_rules',
    {},
    '两位经理组成一支球队：一人派出前场球员，一人派出后场球员。阵型和教练由队长决定，各人只能调整自己的半场。',
    '每天开放一组对手，战胜一支才能挑战下一支。净胜几球就得几颗星，最多3颗。',
    '当天对手的星数越多，每场胜利的奖励越丰厚。',
    '体力和次数在开球时才会扣除。',
  ),
};
