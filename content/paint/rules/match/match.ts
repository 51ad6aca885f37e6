/*
 * Paints the large words for a match's turns and results, the backgrounds of its grounds and an
 * animated flame. The table `calls` is turned into one rule per row when the module loads, with
 * `call` making a painter that holds the row's word and colours. Letters shrink with the word's
 * length: two characters get the full 170, four get 430 / 4 = 107.5.
 */
import { hash } from '../../hash';
import { letters } from '../../lettering';
import { color } from '../../palette';
import type { Painter, RuleSet } from '../../rules';
import { scene } from '../../scenes';
import { path, rays, svg } from '../../svg';

/** A word in large letters before rays, as a match shows its turns and its end. */
const call =
  (text: string, fill: string, light: string): Painter =>
  async () =>
    svg(
      480,
      260,
      `<radialGradient id="g"><stop offset=".45" stop-color="${light}"/><stop offset="1" stop-color="${light}" stop-opacity="0"/></radialGradient>` +
        `<g transform="translate(240 130) scale(1 .54)"><circle r="200" fill="url(#g)" opacity=".7"/>${path(rays(0, 0, 240, 16), { fill: 'url(#g)' })}</g>` +
        (await letters(text, 240, 132, Math.min(170, 430 / [...text].length), { fill, line: color.ink })),
    );

/**
 * Each pattern is put into a RegExp as it stands, between `texture/` and the end of the name, so
 * its spelling decides which request it answers.
 */
const calls: [pattern: string, text: string, fill: string, light: string][] = [
  ['result/sprite_battle_result_win', '胜利', '#ffe26b', '#ffb03a'],
  ['result/sprite_battle_result_lose', '失败', '#b9d4ea', '#4a6a8a'],
  ['result/sprite_battle_result_equal', '平局', '#d7f5c8', '#5fcb55'],
  ['turn/spirte_battle_turn_att', '我方进攻', '#ffd0b0', '#f4614e'],
  ['turn/spirte_battle_turn_def', '我方防守', '#cfeaff', '#4db4f2'],
  ['zhanshu/sprite_battle_zhanshu_start', '比赛开始', '#ffe26b', '#5fcb55'],
  ['zhanshu/sprite_battle_zhanshu_midrest', '中场休息', '#cfeaff', '#4db4f2'],
  ['zhanshu/sprite_battle_zhanshu_end', '比赛结束', '#ffe26b', '#f4614e'],
  ['zhanshu/sprite_battle_zhanshu_dqdz', '点球大战', '#ffe26b', '#a86ae6'],
  ['zhanshu/sprite_battle_zhanshu_hart', '垃圾时间', '#cfeaff', '#a86ae6'],
];

/** The grounds on which matches are played. */
const grounds = ['stadium', 'night', 'goal'];

/** A flame in eight frames. */
const flame: Painter = number => {
  // Eight frames make one full turn of the sine, so the frame after the eighth equals the first
  // and the loop has no jump.
  const phase = (Number(number) / 8) * 2 * Math.PI;
  // Moves a point by at most 10 to either side; adding the height makes tall and short tongues
  // lean at different moments.
  const sway = (height: number) => Math.sin(phase + height / 30) * 10;
  // The foot stays fixed at 140 while the tip and the right flank sway.
  const tongue = (width: number, height: number, fill: string, line?: string) =>
    path(
      `M${75 - width} 140Q${75 - width - 6} ${150 - height * 0.5} ${75 + sway(height) - 10} ${156 - height}Q${75 + sway(height / 2) + 8} ${150 - height * 0.6} ${75 + width} 140Q${75 + width} 172 75 172T${75 - width} 140Z`,
      { fill, line, width: 5 },
    );
  // Largest first, since the smaller and brighter tongues must lie on top.
  return svg(150, 180, tongue(48, 142, '#f4614e', color.ink) + tongue(34, 104, '#ff9838') + tongue(20, 66, '#ffe26b'));
};

/**
 * A ground's key that is a number picks by remainder, so 4 gives index 1, `night`. Words, and also
 * 0, go through `hash`, which gives the same ground for the same key.
 */
export const rules: RuleSet = {
  common: [[/^texture\/bg\/sprite_fire_anim_(\d)$/, flame]],
  any: [
    ...calls.map(([name, text, fill, light]): [RegExp, Painter] => [
      new RegExp(`^texture/${name}$`),
      call(text, fill, light),
    ]),
    [
      /sprite_battle_zhanshu_bg(?:field_)?([^_]+)$/,
      key => scene(grounds[(Number(key) || hash(key)) % grounds.length]!),
    ],
  ],
};
