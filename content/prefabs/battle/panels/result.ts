/*
 * Builds the screen that closes a match: verdict, stars and score on top, and below them a choice
 * of boxes for rank, fans, points, rewards or advice. The exported clip pops in the verdict and
 * then the stars, finding them by node path. The boxes overlap and start hidden, so the code that
 * fills the screen has to show the fitting one. Helpers for rows, bars and boxes keep them alike.
 */
import type { ClipData } from '../../../../src/engine/prefab/ClipData';
import type { NodeData } from '../../../../src/engine/prefab/PrefabData';
import { upTo } from '../../../../src/names/upTo';
import { button, type Child, label, mask, node, overlay, richText, slot, sprite, use } from '../../../kit';
import { caption, matchSprite, playing, SIDES, track } from '../../../kit/competitions/match';

/**
 * The plate, the names, the goals and the labels all hang on this height, so the score moves as
 * one.
 */
const SCORE_Y = 120;

/**
 * Holds the scale at 0 until `at`, then grows to 1 within 0.35 s, passing it slightly on the way.
 * Without the key at 0 the growth would begin too early.
 */
const popIn = (path: string, at: number) =>
  ['scaleX', 'scaleY'].map(axis => track(path, axis, [0, 0], [at, 0, 'backOut'], [at + 0.35, 1]));

/**
 * The verdict starts at 0.05 s and the stars at 0.35, 0.55 and 0.75 s, so the last one settles at
 * 1.1 s. The tracks change scale only; whether `stars` is shown is decided elsewhere.
 */
export const clips: Record<string, ClipData> = {
  verdict: {
    tracks: [...popIn('sprite_result', 0.05), ...upTo(3).flatMap(k => popIn(`stars/sprite_star${k}`, 0.15 + 0.2 * k))],
  },
};

/** What a match has changed; each kind of match shows one of these. */
const box = (name: string, y: number, height: number, ...children: Child[]): NodeData =>
  sprite(name, 'ui/panel/night', { at: [0, y], size: [680, height], hidden: true }, ...children);

/**
 * The frame leaves 5 around the bar. The bar is anchored at its left end, at -242 for a width of
 * 484, so changing its width moves just the right end.
 */
const progress = (at: [number, number], width: number, tone: string): NodeData =>
  sprite(
    'progress',
    'ui/bar/back',
    { at, size: [width + 10, 31] },
    sprite('sprite_progress_slide', `ui/bar/${tone}`, { at: [-width / 2, 0], anchor: [0, 0.5], size: [width, 21] }),
    caption('label_member', '', [0, 0], [width - 40, 30]),
  );

/**
 * Each side holds both wordings, for the user and for the opponent, on one spot, since the user's
 * team may be on either side; one of the two has to be hidden. The nested arrays go into the
 * overlay as they are.
 */
const score = [
  matchSprite('sprite_score_bg', 'bars/score_blue_red_wide', { at: [0, SCORE_Y], size: [600, 112] }),
  SIDES.map(([side, way]) => [
    richText(`rich_score_${side}`, '', { at: [way * 90, SCORE_Y], fontSize: 66, color: '#ffffff', align: 'center' }),
    caption(`label_name_${side}_user`, '我方', [way * 220, SCORE_Y], [84, 40]),
    caption(`label_name_${side}_guest`, '对手', [way * 220, SCORE_Y], [84, 40]),
  ]),
  label('label_score_mid', ':', { at: [0, SCORE_Y + 4], style: 'gold', fontSize: 66 }),
  label('label_dianqiudazhan', '点球大战', { at: [0, SCORE_Y + 72], style: 'gold', fontSize: 26, hidden: true }),
];

/**
 * Gives x -130, 0 and 130 with angles 14, 0 and -14; the middle star is larger and stands 24
 * higher, which makes an arch.
 */
const stars = node(
  'stars',
  { at: [0, 510], hidden: true },
  upTo(3).map(k =>
    slot(`sprite_star${k}`, k === 2 ? [140, 140] : [110, 110], {
      at: [(k - 2) * 130, k === 2 ? 24 : 0],
      angle: (2 - k) * 14,
    }),
  ),
);

/**
 * Rows are numbered from 0 here, unlike the stars. Their heights 102, -20 and -142 leave 10
 * between rows of 112. The blocker on a row keeps a tap beside its button from passing through to
 * what lies beneath.
 */
const tips = node(
  'xunlian',
  { at: [0, -250], hidden: true },
  caption('label_title', '这样做能让球队更强', [0, 190], [500, 38], { style: 'gold' }),
  [0, 1, 2].map(i =>
    sprite(
      `line${i}`,
      'ui/panel/card',
      { at: [0, 102 - i * 122], size: [680, 112], components: [use('InputBlocker')] },
      slot('sprite_line', [84, 84], { at: [-276, 2] }),
      label('label_tip', '', { at: [-32, 2], size: [380, 76], align: 'left' }),
      button('btn_goto', '前往', { at: [246, 2], size: [150, 72], tone: 'yellow' }),
    ),
  ),
);

/**
 * The caption ends at -180 + 120 = -60; values placed by the caller must stay right of that.
 */
const hotLine = (name: string, text: string, y: number, ...children: Child[]): NodeData =>
  node(name, { at: [0, y] }, caption('txt', text, [-180, 0], [240, 38], { align: 'left' }), ...children);

/**
 * Two rows use the name `label_score`, so a lookup has to go through the row.
 */
const points = (name: string, x: number, width = 240): NodeData =>
  caption(name, '', [x, 0], [width, 40], { style: 'gold' });

/**
 * The narrow width of 110 makes room for the arrow: the old value ends at 145, the arrow covers
 * 154 to 190, and the new value begins at 201.
 */
const hot = box(
  'hot',
  -170,
  250,
  hotLine('mission', '关卡积分', 72, points('label_score', 175)),
  hotLine('score', '净胜球奖励', 2, points('label_score', 175)),
  hotLine(
    'point',
    '最高积分',
    -68,
    points('label_before', 90, 110),
    sprite('sprite_arrow', 'ui/glyph/right', { at: [172, 0], size: [36, 36] }),
    points('label_after', 256, 110),
  ),
);

/**
 * Badge, name and server stand in one column for each team, 200 from the middle.
 */
const teams = node(
  'kfmatch',
  { at: [0, -30], hidden: true },
  matchSprite('sprite_versus', 'bars/versus', { at: [0, 20], size: [110, 110] }),
  SIDES.map(([side, way]) => {
    // Labels are named after host and guest but badges after the side; this line ties the left
    // side to the host.
    const team = way < 0 ? 'host' : 'guest';
    return [
      node(`${side}_badge`, { at: [way * 200, 30] }),
      caption(`label_${team}_name`, '', [way * 200, -76], [300, 42]),
      caption(`label_${team}_server`, '', [way * 200, -120], [300, 32], { color: '#cfeaff' }),
    ];
  }),
);

/**
 * The inner node is called `rank` too, so the labels for the change are at `rank/rank`. The new
 * rank is anchored at its left end, and grows away from the arrow however long it gets.
 */
const rank = box(
  'rank',
  -170,
  250,
  slot('sprite_rank', [140, 140], { at: [-252, 6] }),
  slot('sprite_rankfont', [60, 44], { at: [-252, -52] }),
  caption('label_rank', '', [-50, 70], [250, 44], { style: 'gold', align: 'left' }),
  caption('label_change', '', [230, 70], [170, 44], { align: 'right' }),
  progress([72, 16], 484, 'yellow'),
  node(
    'rank',
    { at: [72, -54] },
    caption('label_from', '', [-166, 0], [160, 38]),
    sprite('sprite_arrow', 'ui/glyph/right', { at: [-62, 0], size: [36, 36] }),
    richText('rich_to', '', { at: [-30, 0], anchor: [0, 0.5], fontSize: 29, color: '#ffffff' }),
  ),
);

/**
 * The button hangs under the box: its top is at -150 + 38 = -112, while the box ends at -85.
 */
const fans = box(
  'dsls',
  -120,
  170,
  sprite('sprite_fans', 'ui/icon/megaphone', { at: [-246, 30], size: [66, 66] }),
  caption('txt', '球迷等级', [-128, 30], [150, 42]),
  caption('label_lv', '', [2, 30], [104, 44], { style: 'gold' }),
  sprite('sprite_arrow', 'texture/res/arrow_up', { at: [80, 32], size: [44, 44], hidden: true }),
  caption('label_change', '', [196, 30], [150, 44], { align: 'right' }),
  progress([0, -34], 540, 'orange'),
  button('btn_goto', '查看冲榜奖励', { at: [0, -150], size: [270, 76], tone: 'yellow', hidden: true }),
);

/**
 * Five empty cells named 1 to 5 wait for their items. The scale draws a cell of 120 at 98.4.
 */
const reward = node(
  'reward',
  { at: [0, -142], hidden: true },
  node(
    'rewards',
    { size: [520, 100], components: [use('Layout', { flow: 'row', spacingX: 8, resize: true })] },
    upTo(5).map(k => node(`${k}`, { size: [120, 120], scale: 0.82 })),
  ),
);

/**
 * The mask comes first, so all else is drawn on it. The condition and `txtWin` take nearly the
 * same height, 16 and 14. The closing hint at -580 stays below the lowest box content, the third
 * row of advice, which ends at -448.
 */
export const prefabs = {
  prefab_battle_result: overlay(
    'prefab_battle_result',
    { components: [playing('verdict')] },
    mask('sprite_mask', 240),
    slot('sprite_result', [560, 303], { at: [0, 330] }),
    stars,
    score,
    sprite(
      'condition',
      'ui/panel/note',
      { at: [0, 16], size: [620, 62], hidden: true },
      caption('label_condition', '', [0, 0], [570, 36]),
    ),
    caption('txtWin', '', [0, 14], [400, 46], { style: 'gold' }),
    tips,
    hot,
    teams,
    rank,
    fans,
    reward,
    caption('label_close', '点击空白处继续', [0, -580], [400, 34]),
  ),
};
