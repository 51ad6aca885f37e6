/*
 * Builds the front page of a club, along with the table row and the gift dialog that belong to it.
 * The page stacks the star players, the gifts and the league table from the top down, with a
 * training ground pinned to the bottom edge. Scripts sit on the root and on two of the figures,
 * while the ground's goal, ball and spot are plain sprites, the spot with a sensor box.
 */
import type { ComponentData, NodeData } from '../../../src/engine/prefab/PrefabData';
import {
  badge,
  button,
  dialog,
  edge,
  editBox,
  fill,
  itemCard,
  label,
  node,
  pictureButton,
  playerCard,
  row,
  SCREEN,
  screenBackground,
  script,
  skeleton,
  slot,
  sprite,
  table,
  titleBar,
  use,
} from '../../kit';

/**
 * Used both as the cell of the league table and as the size of the `club/row` prefab, which must
 * agree. The width is what the 716 wide league panel leaves between its insets of 24 on either
 * side.
 */
const ROW: [number, number] = [668, 76];

/**
 * `at` and `pin` describe the same place on a screen of 750 by 1334: 667 - 112 - 96 = 459 for the
 * middle, and 750 - 17 - 17 = 716 for the width. Change them together. The cards are centred on
 * the third, from x = -280 to 280.
 */
const stars = sprite(
  'stars',
  'ui/panel/dark',
  { at: [0, 459], size: [716, 192], pin: { top: 112, left: 17, right: 17 } },
  ...[0, 1, 2, 3, 4].map(i => playerCard(`star${i}`, { at: [(i - 2) * 140, 0], scale: 0.65 })),
);

/**
 * Starts 10 below the stars, which end at 112 + 192 = 304. The cards are counted from the left, at
 * -284, -172, -60 and 52, which leaves the right side to the button.
 */
const gifts = sprite(
  'gifts',
  'ui/panel/window',
  { at: [0, 284], size: [716, 138], pin: { top: 314, left: 17, right: 17 } },
  ...[0, 1, 2, 3].map(i => itemCard(`gift${i}`, { at: [-284 + i * 112, 4], scale: 0.84 })),
  button('btn_gifts', '领取奖励', { at: [226, 2], size: [214, 84], tone: 'yellow' }),
);

/**
 * Pinned at top and bottom, unlike the two panels above it: 1334 - 463 - 475 gives the height of
 * 396. The bottom inset of 475 keeps it 5 clear of the ground, which is 470 high.
 */
const league = sprite(
  'league',
  'ui/panel/window',
  { at: [0, 6], size: [716, 396], pin: { top: 463, bottom: 475, left: 17, right: 17 } },
  label('label_title', '联赛积分榜', { pin: { top: 20, left: 34 }, style: 'strong', fontSize: 28 }),
  label('label_round', '第 18 轮', { pin: { top: 24, right: 34 }, style: 'hint' }),
  table('list', { pin: { left: 24, right: 24, top: 62, bottom: 18 }, size: [668, 316], cell: ROW, gap: [0, 6] }),
);

/** Somebody who stands on the ground with the node's anchor. Code turns the `body` only. */
const figure = (
  name: string,
  body: string,
  at: [number, number],
  options: { skin?: string; components?: ComponentData[] } = {},
): NodeData => {
  // Either may be left out: the manager has no skin and the coach no components, and undefined is
  // then passed on. The `body` argument picks the skeleton's path, while the node itself is called
  // `body` for every figure.
  const { skin, components } = options;
  return node(
    name,
    { at, size: [100, 150], anchor: [0.5, 0], components },
    sprite('shadow', 'ui/shadow', { size: [96, 30] }),
    skeleton('body', `playerspine:spine/${body}/player`, { skin }),
    sprite(
      'bubble',
      'ui/bubble',
      { at: [0, 160], anchor: [0.5, 0], size: [160, 84], hidden: true },
      label('txt', '', { at: [0, 49], fontSize: 24 }),
    ),
  );
};

/** The training ground at the foot of the screen. */
const ground = edge(
  'ground',
  'bottom',
  { size: [750, 470] },
  node(
    'grass',
    { at: [0, 40], size: [750, 390] },
    sprite('goal', 'ui/icon/goal-net', { at: [284, 90], size: [150, 150] }),
    sprite('spot', 'ui/spot', { at: [244, -134], size: [230, 84], components: [use('Box', { sensor: true })] }),
    node(
      'figures',
      {},
      figure('striker', 'football_body_a', [-268, -14], {
        skin: 'tou/2',
        components: [use('Button'), script('Striker')],
      }),
      sprite('ball', 'ui/icon/soccer-ball', { at: [-206, 4], size: [42, 42] }),
      figure('coach', 'city_body_changxiu', [92, -112], { skin: 'tou/laoban' }),
      figure('manager', 'user_body_avatar', [-10, -140], {
        components: [use('Box', { moving: true, width: 60, height: 24 }), script('Manager')],
      }),
    ),
  ),
  editBox('input_words', { at: [-92, -186], size: [520, 76], placeholder: '对球员们说点什么', maxLength: 14 }),
  button('btn_say', '喊话', { at: [266, -186], size: [176, 82], tone: 'blue' }),
);

/** The front page of a club: the gallery's first screen, with everything on it at work. */
export default node(
  'club',
  { size: SCREEN, pin: fill, components: [script('ClubHouse')] },
  screenBackground('stadium'),
  ground,
  stars,
  gifts,
  league,
  titleBar('绿茵俱乐部', { back: false }),
  pictureButton('btn_list', 'ui/round/yellow/menu', { at: [320, 614], size: [76, 80], pin: { top: 12, right: 18 } }),
);

/**
 * In a row, `medal` and `txt_rank` share one place, so they are alternatives for showing the rank.
 * The dialog repeats the names `gift0` to `gift3` of the front page, here spaced by a `row`
 * instead of by hand.
 */
export const prefabs: Record<string, NodeData> = {
  'club/row': sprite(
    'row',
    'ui/panel/row',
    { size: ROW },
    node('medal', { at: [-292, 0] }, slot('icon', [58, 58])),
    label('txt_rank', '', { at: [-292, 0], size: [60, 40], style: 'strong' }),
    badge('badge', { at: [-222, 0] }),
    label('txt_name', '', { at: [-172, 0], size: [230, 40], anchor: [0, 0.5], style: 'strong', align: 'left' }),
    label('txt_games', '', { at: [152, 0], size: [170, 32], style: 'hint' }),
    label('txt_points', '', { at: [282, 0], size: [80, 40], style: 'good', fontSize: 32 }),
  ),
  'club/gifts': dialog(
    'gifts',
    { size: [620, 470], title: '今日奖励', view: 'GiftDialog' },
    row('cards', { at: [0, 66], size: [540, 120], gap: 18 }, ...[0, 1, 2, 3].map(i => itemCard(`gift${i}`))),
    label('label_tip', '明天还有一份，记得来领！', { at: [0, -56] }),
    button('btn_ok', '收下', { at: [0, -146] }),
  ),
};
