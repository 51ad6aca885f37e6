/*
 * Builds the club hall: a podium of three players above a board with two pages, information and
 * technology, switched by tabs at the bottom. It also holds the row of the technology table, the
 * window for changing the emblem and the cell of that window's grid. The pages are assembled from
 * small functions that turn an index into a name and a position. One animation clip is exported
 * beside the prefabs, and the technology row refers to it by name.
 */
import type { ClipData } from '../../../src/engine/prefab/ClipData';
import {
  area,
  board,
  button,
  caption,
  clipRef,
  fill,
  label,
  leftLabel,
  listRow,
  looseTitleBar,
  mask,
  type NodeOptions,
  node,
  pictureButton,
  podiumSteps,
  progressBar,
  redDot,
  richText,
  SCREEN,
  screenBackground,
  script,
  skeleton,
  slot,
  sprite,
  TOP_BAR,
  table,
  tabRow,
  touchArea,
  use,
  windowFrame,
} from '../../kit';

/** A tab's page on the lowest screen. */
const PAGE: [number, number] = [726, 708];

/**
 * The node stands on top of its step, so the player and the names use fixed offsets. The points
 * belong on the front of the step and are measured from its foot: with a height of 100 the icon is
 * at 29 - 100 = -71, which is 29 above the foot. Only first place gets the gold name.
 */
const topPlayers = podiumSteps(({ place, x, top, height }) =>
  node(
    `role${place}`,
    { at: [x, top] },
    node('player', { at: [0, -12] }, skeleton('player', 'playerspine:spine/user_body_avatar/player')),
    label('txtName', '', { at: [0, 196], size: [196, 34], style: place === 1 ? 'gold' : 'light', fontSize: 26 }),
    label('txtLv', '', { at: [0, 168], style: 'light', fontSize: 20 }),
    sprite('merit', 'texture/res/sprite_icon_FAcontribution', { at: [-54, 29 - height], size: [34, 34] }),
    label('txtPoint', '', { at: [14, 28 - height], size: [100, 30], style: 'light', fontSize: 23 }),
  ),
);

/**
 * Places 1, 2 and 3 land at y = 112, 0 and -112. With rows of 104 that leaves gaps of 8 and
 * centres the list on its parent.
 */
const club = (place: number) =>
  listRow(
    `node${place}`,
    { at: [0, 112 - (place - 1) * 112], size: [660, 104] },
    label('txtSort', '', { at: [-286, 0], style: 'gold', fontSize: 40 }),
    touchArea('head', { at: [-200, 0], size: [80, 80] }, slot('icon', [76, 76])),
    leftLabel('txtName', '', { at: [-146, 18], size: [250, 36], style: 'strong', fontSize: 27 }),
    leftLabel('txtLv', '', { at: [-146, -20], style: 'hint' }),
    node(
      'zhanli',
      { at: [150, 20] },
      leftLabel('txt', '战力', { at: [-30, 0], style: 'hint' }),
      leftLabel('txtNum', '', { at: [26, 0], size: [140, 32] }),
    ),
    leftLabel('label_active', '活跃', { at: [120, -20], style: 'hint' }),
    leftLabel('txtHy', '', { at: [176, -20], size: [140, 32] }),
  );

/**
 * The value label is named 'txt' in each fact, so it is reached through the fact's own name. It
 * starts 56 to the right of the title, which leaves room for a title of two characters.
 */
const fact = (name: string, text: string, x: number) =>
  node(name, { at: [x, -14] }, leftLabel('title', text, { style: 'hint' }), leftLabel('txt', '', { at: [56, 0] }));

/**
 * Positions add up through nested groups: btnName is at 412 inside a node at -156, so it appears
 * at x = 256. The ranking group is centred on -92, which puts the three clubs at 20, -92 and -204,
 * between the caption and the pinned hint.
 */
const info = node(
  'infoContent',
  { size: PAGE, pin: fill },
  label('hint', '贡献最高的经理可以修改足协的名称和会徽', {
    at: [0, -310],
    size: [660, 34],
    pin: { bottom: 28 },
    style: 'hint',
  }),
  node(
    'bg',
    {},
    node(
      'playerContent',
      { at: [0, 232] },
      node(
        'info',
        {},
        touchArea(
          'btnHead',
          { at: [-250, -6], size: [150, 150] },
          slot('sprite_head', [146, 146]),
          sprite('mark', 'ui/icon/pencil', { at: [58, -52], size: [42, 42] }),
        ),
        node(
          'name',
          { at: [-156, 38] },
          leftLabel('txtName', '', { size: [330, 46], style: 'strong', fontSize: 36 }),
          button('btnName', '改名', { at: [412, 0], size: [130, 60], tone: 'blue' }),
        ),
        fact('txtLv', '等级', -156),
        fact('txtId', '编号', 30),
      ),
      progressBar('slider', { at: [82, -62], size: [480, 34], barName: 'progress', textName: 'txt' }),
    ),
    caption('title', '最强俱乐部', { at: [0, 104], size: [660, 36] }),
    node('rank', { at: [0, -92] }, node('view', {}, node('content', {}, [1, 2, 3].map(club)))),
  ),
);

/**
 * The cell size repeats that of prefab_science_lineNode, so change both together.
 */
const science = node(
  'scienceContent',
  { size: PAGE, pin: fill },
  label('hint', '领取等级奖励后，该级科技对全队生效', {
    at: [0, 324],
    size: [660, 34],
    pin: { top: 28 },
    style: 'hint',
  }),
  table('tableView', { at: [0, -24], size: [680, 642], pin: { top: 72, bottom: 24 }, cell: [660, 190] }),
);

/**
 * The inner bar is turned by -90 degrees, so its size is given as 95 by 16 to cover an outline of
 * 16 by 95. The turn brings its left end to the top, which makes a horizontal fill run downwards.
 * One row uses two of these, centred at 47.5 and -47.5, and together they span the full 190 with
 * the level badge over their joint.
 */
const halfLine = (name: string, y: number) =>
  area(
    name,
    '#d9b06c',
    { at: [-270, y], size: [16, 95] },
    // Filled from the top down.
    area('progress', '#5fcb55', { size: [95, 16], angle: -90, mode: 'filled', fill: 'horizontal' }),
  );

/**
 * The options are spread after the default size, so a caller can override it as well as add a
 * position, visibility or components.
 */
const rewardBubble = (name: string, options: NodeOptions) =>
  sprite(
    name,
    'ui/bubble',
    { size: [136, 66], ...options },
    richText('txt', '', { at: [0, 6], align: 'center', fontSize: 23 }),
  );

/**
 * Gives x = -40, 96 and 232 for 1, 2 and 3. The middle one matches the centre of the row's
 * background at 96.
 */
const tech = (index: number) =>
  touchArea(
    `tech${index}`,
    { at: [index * 136 - 176, 0], size: [120, 150] },
    sprite('bg', 'texture/bg/sprite_item_bg3', { at: [0, 16], size: [104, 104] }),
    slot('skill', [76, 76], { at: [0, 16] }),
    label('txt', '', { at: [0, -56], size: [130, 30], fontSize: 22 }),
  );

/**
 * Scale and height rise together until 0.5 and are back at the start value by 0.9, so the loop
 * repeats without a jump. The y values are positions, not offsets: while playing, the bubble moves
 * between 46 and 62 whatever y the prefab gives it. Moving the bubble therefore means changing
 * this track too.
 */
export const clips: Record<string, ClipData> = {
  rewardBounce: {
    loop: true,
    tracks: (
      [
        ['scaleX', 0.9, 1.2],
        ['scaleY', 0.9, 1.2],
        ['y', 46, 62],
      ] as const
    ).map(([property, low, high]) => ({
      property,
      keys: [
        { time: 0, value: low },
        { time: 0.5, value: high },
        { time: 0.9, value: low },
      ],
    })),
  },
};

/**
 * The technology row has two bubbles in one spot: a still one and a hidden one with the clip set
 * to play on load, so swapping their visibility switches the bounce without starting a clip by
 * hand. The clipRef arguments must keep matching the clip's key above. In the emblem window, four
 * cells of 136 with gaps of 6 take 562 of the 584 available, and prefab_head_node has the size of
 * such a cell.
 */
export const prefabs = {
  prefab_unionView: node(
    'prefab_unionView',
    { size: SCREEN, pin: fill, components: [script('UnionView')] },
    screenBackground('blue'),
    node('topBg', { at: [0, 370], size: [750, 360], pin: { top: TOP_BAR + 32 } }, topPlayers),
    board('content', { top: 506, bottom: 120 }, info, science),
    tabRow(
      'bottom',
      [
        ['btnInfo', '足协信息', 'classical-building'],
        ['btnScience', '足协科技', 'microscope'],
      ],
      { at: [0, -606], tab: [260, 80], pin: { bottom: 24 } },
    ),
    looseTitleBar('足协大厅', 'blue'),
  ),
  prefab_science_lineNode: node(
    'prefab_science_lineNode',
    { size: [660, 190] },
    listRow('bg', { at: [96, 0], size: [452, 174] }),
    halfLine('slider1', 47.5),
    halfLine('slider2', -47.5),
    pictureButton(
      'level',
      'ui/round/blue',
      { at: [-270, 0], size: [92, 96] },
      sprite('can', 'ui/round/yellow', { size: [100, 104], hidden: true }),
      label('txtLv', '', { at: [0, 4], size: [76, 40], style: 'button', fontSize: 28 }),
      sprite('lock', 'ui/mark/lock', { at: [30, -32], size: [40, 40], hidden: true }),
    ),
    node('techContent', {}, [1, 2, 3].map(tech)),
    rewardBubble('reward', { at: [-187, 56] }),
    rewardBubble('rewardAnimNode', {
      at: [-187, 56],
      hidden: true,
      components: [use('ClipPlayer', { clips: [clipRef('union-ui', 'rewardBounce')], playOnLoad: true })],
    }),
  ),
  prefab_unionHeadChange: node(
    'prefab_unionHeadChange',
    { size: SCREEN, pin: fill, components: [script('UnionHeadChange')] },
    mask(),
    windowFrame(
      'bg',
      { size: [660, 860], title: '更换会徽', tone: 'blue' },
      node('head', { at: [0, 280] }, sprite('glow', 'ui/glow', { size: [240, 240] }), slot('sprite_head', [160, 160])),
      sprite('paper', 'ui/panel/inset', { at: [0, -34], size: [600, 440] }),
      table('ItemList', { at: [0, -34], size: [584, 420], cell: [136, 136], perLine: 4, gap: [6, 4] }),
      richText('richtext_cd', '', { at: [0, -282], align: 'center', fontSize: 23 }),
      button('btnChange', '更换', { at: [0, -354] }),
    ),
  ),
  prefab_head_node: node(
    'prefab_head_node',
    { size: [136, 136] },
    touchArea(
      'btnNode',
      { size: [132, 132] },
      slot('sprite_head', [112, 112]),
      sprite('selected', 'ui/select', { size: [134, 134], hidden: true }),
      redDot([48, 48], 'tip'),
    ),
  ),
};
