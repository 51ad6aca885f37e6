/*
 * Builds the match's status displays: the score bar with its buffs, the duel cards, the cheer
 * strip, the penalty score and two small switches. Most parts exist once for each side, made by
 * one builder whose `way` is -1 on the left and 1 on the right; multiplying an x by it mirrors the
 * place. Texts and portraits mostly start empty, and are meant to be filled through the node
 * names, which therefore must stay stable.
 */
import type { NodeData } from '../../../../src/engine/prefab/PrefabData';
import { upTo } from '../../../../src/names/upTo';
import { type Child, edge, label, masked, node, pressable, SCREEN, slot, sprite, use } from '../../../kit';
import { caption, matchSprite, OWNERS, SIDES } from '../../../kit/competitions/match';

/**
 * The name serves twice: pill `time` holds `label_time`. The text box starts at 18 - 75 = -57,
 * just right of the icon, which ends at -60.
 */
const pill = (name: string, icon: string, text: string): NodeData =>
  sprite(
    name,
    'ui/panel/dark',
    { at: [0, -14], size: [210, 46] },
    sprite('icon', `ui/icon/${icon}`, { at: [-78, 0], size: [36, 36] }),
    caption(`label_${name}`, text, [18, 0], [150, 36]),
  );

/**
 * Both pills take the same spot, so they can be read only one at a time. The buffs span 304 to
 * 368, between the score bar's end at 300 and the panel's edge at 375. The detail note hangs below
 * the pills: its top is at 48 - 170 + 65 = -57, theirs ends at -37.
 */
const info = edge(
  'prefab_battle_info',
  'top',
  { size: [750, 200] },
  pill('time', 'stopwatch', '00:00'),
  pill('round', 'soccer-ball', ''),
  node(
    'score',
    { at: [0, 48] },
    matchSprite('sprite_bg', 'bars/score_red_blue', { size: [600, 84] }),
    SIDES.map(([side, way]) => caption(`label_name_${side}`, '', [way * 180, 2], [180, 38])),
    caption('label_score', '0 : 0', [0, 2], [132, 58], { style: 'gold' }),
  ),
  node(
    'buff',
    { at: [0, 48] },
    SIDES.map(([side, way]) =>
      node(
        side,
        { at: [way * 336, 0], hidden: true },
        node('buff1', { size: [64, 64], components: [use('ButtonLong')] }, slot('sprite_buff', [60, 60])),
      ),
    ),
    sprite(
      'detail',
      'ui/panel/note',
      { at: [0, -170], size: [460, 130], hidden: true },
      caption('label_name', '', [0, 30], [400, 40], { style: 'gold' }),
      caption('label_intro', '', [0, -22], [410, 56], { fontSize: 24 }),
    ),
  ),
);

/** A switch below the score bar, at one edge of the screen. */
const toggle = (name: string, side: 'left' | 'right', button: string, ...children: Child[]): NodeData =>
  edge(
    name,
    'top',
    { size: [100, 66], pin: { top: 108, [side]: 6 } },
    node(
      button,
      { size: [100, 66], components: pressable },
      matchSprite('sprite_bg', 'sprite_battle_scale_bg', { size: [100, 66] }),
      ...children,
    ),
  );

/**
 * Full width of the health bar; its frame adds 5 on either side. The bar is anchored at its left
 * end, at -100.6, so a smaller width takes health away from the right while the left end stays
 * put.
 */
const BAR = 201.2;

/** One of the two players of a duel; `way` points to the edge of the screen at which the card stands. */
const duelCard = (name: string, tone: string, way: number): NodeData =>
  matchSprite(
    name,
    `bars/plate_${tone}`,
    { at: [way * 187, -16], size: [366, 140] },
    masked('head', { at: [way * 112, 24], size: [136, 172] }, slot('sprite_head', [172, 172])),
    sprite(
      'hp',
      'ui/bar/back',
      { at: [-way * 56, 26], size: [BAR + 10, 38] },
      sprite('sprite_hp', 'ui/bar/green', { at: [-BAR / 2, 0], anchor: [0, 0.5], size: [BAR, 28] }),
      caption('label_hp', '', [0, 0], [180, 32]),
    ),
    sprite(
      'info1',
      'ui/panel/dark',
      { at: [-way * 56, -24], size: [BAR + 10, 44] },
      caption('label_info', '', [0, 0], [194, 32], { color: '#ffe26b' }),
    ),
    node(
      'support',
      { at: [way * 24, 92] },
      upTo(5).map(k =>
        sprite(
          `node${k}`,
          `ui/tag/${tone}`,
          { at: [-way * (k - 1) * 45, 0], size: [44, 44] },
          slot('sprite_head', [40, 40]),
        ),
      ),
    ),
  );

/**
 * Each side holds a card for both owners on the same spot, as either team may stand there. A card
 * reaches from 187 - 183 = 4 to 370, and the versus sign, added last, covers the seam. Supporters
 * line up from the outer side inwards: on the right at 24, -21, -66, -111 and -156.
 */
const duel = edge(
  'prefab_battle_qte2',
  'bottom',
  { size: [750, 185], pin: { bottom: 90 } },
  SIDES.map(([side, way]) => OWNERS.map(([owner, tone]) => duelCard(`${side}_info_${owner}`, tone, way))),
  matchSprite('sprite_versus', 'bars/versus', { at: [0, -14], size: [64, 64] }),
);

/**
 * The picture is mirrored but the number is not. On the left, 26 + 36 = 62 keeps the number clear
 * of the picture, which begins at 72; on the right the picture is at the other end, so the number
 * can stand at 90.
 */
const cheerHalf = (name: string, way: number): NodeData =>
  node(
    name,
    { at: [way * 226, 0] },
    slot('sprite_bg', [270, 56]),
    slot('sprite_cheer', [52, 52], { at: [-way * 98, 4] }),
    caption('label_cheer', '', [0, 4], [104, 30]),
    caption('label_attrnum', '', [way < 0 ? 26 : 90, 4], [72, 32], { style: 'gold' }),
  );

/**
 * Marks run from left to right on both sides, at -64, -32, 0, 32 and 64 from the group's middle.
 * The left group thus ends at -136 + 64 + 15 = -57, clear of the score, whose box begins at -50.
 */
const kickMarks = (name: string, way: number): NodeData =>
  node(
    name,
    { at: [way * 136, 516] },
    upTo(5).map(k =>
      node(
        `point${k}`,
        { at: [(k - 3) * 32, 0] },
        matchSprite('sprite_point', 'dianqiu/sprite_point_white', { at: [0, 10], size: [30, 30] }),
        caption('label_point', `${k}`, [0, -19], [30, 22]),
      ),
    ),
  );

/**
 * The root is as large as the screen, so the heights count from its middle and not from its top
 * edge. Marks and score share the upper plate; the tip and the label for the kick in progress lie
 * on the strip under it.
 */
const shootout = edge(
  'prefab_battle_dianqiu',
  'top',
  { size: SCREEN },
  sprite('sprite_strip', 'ui/panel/dark', { at: [0, 458], size: [610, 42] }),
  sprite('sprite_bg', 'ui/panel/note', { at: [0, 518], size: [456, 84] }),
  SIDES.map(([side, way]) => kickMarks(`${side}_points`, way)),
  caption('label_score', '', [0, 520], [100, 50], { style: 'gold' }),
  caption('label_tip', '', [0, 457], [220, 34]),
  label('label_ing', '正在主罚', { at: [-170, 458], style: 'gold', fontSize: 23 }),
);

/**
 * The pins keep the rows apart: the switches end at 108 + 66 = 174, the score bar at 200, and the
 * cheer strip starts at 240.
 */
export const prefabs = {
  prefab_battle_info: info,
  prefab_battle_qte2: duel,
  prefab_battle_dianqiu: shootout,
  prefab_battle_scale: toggle(
    'prefab_battle_scale',
    'right',
    'btn_scale',
    caption('label_scale', '', [0, 3], [80, 36]),
  ),
  prefab_battle_auto: toggle('prefab_battle_auto', 'left', 'btn_auto', caption('txt', '自动', [0, 3], [80, 36])),
  prefab_battle_cheer: edge(
    'prefab_battle_cheer',
    'top',
    { size: [750, 60], pin: { top: 240 } },
    cheerHalf('host', -1),
    cheerHalf('guest', 1),
  ),
};
