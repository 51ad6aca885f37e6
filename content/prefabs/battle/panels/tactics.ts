/*
 * Builds the tactics screen of a match and the screen that lists substitutions. The tactics screen
 * stacks a score header, a board with arrows and calls, a bar of control, the coaches of both
 * sides and the buttons for half-time. Both sides come from the same builders, with `way`
 * mirroring the places. Rows and columns of repeated parts are numbered from 1, and those numbers
 * are part of the node names.
 */
import type { NodeData } from '../../../../src/engine/prefab/PrefabData';
import { upTo } from '../../../../src/names/upTo';
import { area, button, edge, fill, node, overlay, SCREEN, slot, sprite, use } from '../../../kit';
import { caption, matchSprite, SIDES } from '../../../kit/competitions/match';

/**
 * The first `top` is the node's name, the second the screen edge it holds to. The side nodes have
 * room above their captions.
 */
const top = edge(
  'top',
  'top',
  { size: [750, 214] },
  sprite('sprite_bg', 'ui/panel/note', { at: [0, -4], size: [720, 184] }),
  SIDES.map(([side, way]) => node(side, { at: [way * 232, 20] }, caption('label_name', '', [0, -82], [220, 36]))),
  caption('label_score', '', [0, 4], [220, 110], { style: 'gold', outlineWidth: 6 }),
);

/**
 * Both calls take the same place and start hidden, so only one should be shown at a time.
 */
const call = (name: string, text: string, tone: string): NodeData =>
  sprite(
    name,
    `ui/ribbon/${tone}`,
    { at: [0, 150], size: [380, 92], hidden: true },
    caption('txt', text, [0, 9], [240, 50], { style: 'button' }),
  );

/**
 * The anchor is 0 for the left arrow and 1 for the right, so each is held at its own outer end:
 * the left one spans -130 to 170, the right one -170 to 130. Changing an arrow's width moves its
 * tip and not its tail.
 */
const sandbox = matchSprite(
  'sandbox',
  'zhanshu/board',
  { at: [0, 90], size: [748, 530] },
  node('points', {}),
  SIDES.map(([side, way]) =>
    slot(`sprite_arrow_${side}`, [300, 170], { at: [way * 130, 6.7], anchor: [(1 + way) / 2, 0.5], hidden: true }),
  ),
  call('att', '我方进攻', 'blue'),
  call('def', '我方防守', 'red'),
);

/**
 * Both bars cover the full 670 on one spot, and the right one is drawn later, so their fills
 * should add up to no more than the whole. The side's name is also passed as the text alignment,
 * so it must remain `left` or `right`.
 */
const control = sprite(
  'control',
  'ui/panel/note',
  { at: [0, -242], size: [730, 116] },
  sprite('sprite_bg', 'ui/bar/back', { at: [0, -24], size: [680, 38] }),
  SIDES.map(([side, way]) => [
    // The right bar is mirrored, and so fills from its own edge.
    slot(`sprite_bg_${side}`, [670, 28], { at: [0, -24], scale: [-way, 1], mode: 'filled', fill: 'horizontal' }),
    node(side, { at: [way * 176, 22] }, caption('label_info', '', [0, 0], [320, 34], { align: side })),
  ]),
);

/**
 * Seat 1 is the outermost on either side: on the right the seats stand at 108, 0 and -108, on the
 * left the other way round. Five stars of 22 that overlap by 3 take 110 - 12 = 98, which just fits
 * the row of 100.
 */
const coach = (slotNumber: number, way: number): NodeData =>
  node(
    `coach${slotNumber}`,
    { at: [way * (2 - slotNumber) * 108, 0], hidden: true },
    slot('sprite_bg', [100, 100]),
    slot('sprite_head', [86, 86], { at: [0, 2] }),
    slot('sprite_tag', [50, 30], { at: [-28, 40] }),
    caption('label_lv', '', [14, -26], [66, 24], { align: 'right' }),
    node(
      'stars',
      { at: [0, -50], size: [100, 22], components: [use('Layout', { flow: 'row', spacingX: -3, resize: true })] },
      upTo(5).map(k => sprite(`star${k}`, 'ui/star/light', { size: [22, 22] })),
    ),
  );

/** A button with a number on its corner. */
const restButton = (name: string, text: string, x: number, tone: 'green' | 'yellow'): NodeData =>
  button(
    name,
    text,
    { at: [x, 0], size: [270, 96], tone },
    sprite('sprite_count', 'ui/round/red', { at: [122, 36], size: [58, 60], mode: 'simple' }),
    caption('label_time', '', [122, 39], [44, 38]),
  );

/**
 * The blocker on the root stops touches from reaching the match below. The shade lies over the
 * large picture and under everything else. The groups are called `coachleft` and `coachright`,
 * built from the side's name. The half-time buttons reach up to -500 + 48 = -452, below the
 * coaches' stars, which end near -425.
 */
const panel = overlay(
  'prefab_battle_zhanshu',
  { components: [use('InputBlocker')] },
  slot('sprite_mask', [750, 1670]),
  area('sprite_shade', '#0b1a12', { size: SCREEN, pin: fill, alpha: 110 }),
  top,
  node(
    'mid',
    {},
    sprite('info', 'ui/panel/note', { at: [0, 408], size: [340, 70] }, caption('label_time', '', [0, 0], [300, 46])),
    sandbox,
    control,
    SIDES.map(([side, way]) =>
      node(
        `coach${side}`,
        { at: [way * 200, -364] },
        upTo(3).map(seat => coach(seat, way)),
      ),
    ),
    node('tip', { at: [0, 96], hidden: true }, slot('sprite_tip', [600, 325])),
    node(
      'middlerest',
      { at: [0, -500], hidden: true },
      restButton('btn_changerole', '调整阵容', -170, 'yellow'),
      restButton('btn_xiabanchang', '开始下半场', 170, 'green'),
    ),
  ),
  edge('bot', 'bottom', { size: [750, 130] }, button('btn_jump', '跳过比赛', { tone: 'blue', hidden: true })),
);

/**
 * The role goes into all three names, so both players can sit side by side in one row without a
 * clash. The one coming on gets a green name.
 */
const player = (role: 'from' | 'to', x: number): NodeData[] => [
  slot(`sprite_role_${role}`, [84, 84], { at: [x, 18] }),
  slot(`sprite_tag_${role}`, [48, 32], { at: [x - 42, 46] }),
  caption(`label_name_${role}`, '', [x, -40], [140, 30], { color: role === 'to' ? '#c8ffb0' : '#ffffff' }),
];

/**
 * Handed straight to `map`, which also passes an index; a second parameter added here would
 * receive that index unasked.
 */
const substitution = (k: number): NodeData =>
  node(
    `node${k}`,
    { size: [356, 140] },
    slot('sprite_bg', [356, 140]),
    player('from', -96),
    sprite('sprite_arrow', 'ui/round/green/right', { at: [0, 12], size: [52, 54] }),
    player('to', 100),
  );

/**
 * The columns wait outside the view, from 600 - 178 = 422 on. Five rows of 140 with gaps of 10
 * make a column 740 high. Here the shade carries the blocker, and being pinned to the screen it
 * stops touches everywhere.
 */
const substitutions = overlay(
  'prefab_battle_changerole',
  {},
  area('sprite_shade', '#0b1a12', { size: SCREEN, pin: fill, alpha: 235, components: [use('InputBlocker')] }),
  matchSprite('sprite_title', 'banner/title_换人调整', { at: [0, 470], size: [560, 130] }),
  SIDES.map(([side, way]) =>
    node(
      side,
      { at: [way * 600, 6], components: [use('Layout', { flow: 'column', spacingY: 10, resize: true })] },
      upTo(5).map(substitution),
    ),
  ),
);

/**
 * The small card mark sits on the upper right corner of the 42 wide node, and stays hidden until
 * needed.
 */
export const prefabs = {
  prefab_battle_zhanshu: panel,
  prefab_battle_zhanshu_node: node(
    'prefab_battle_zhanshu_node',
    {},
    slot('sprite_node', [42, 42]),
    slot('sprite_card', [20, 26], { at: [18, 16], hidden: true }),
  ),
  prefab_battle_changerole: substitutions,
};
