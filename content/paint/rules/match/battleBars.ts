/*
 * Draws the score bar, tactics board, arrows, buttons and result signs of a match. The rules hand
 * captured words to the painters, which turn colour names into tones or look up a text and an
 * icon. Optional groups in a pattern serve as flags, such as the wide score field or the guest's
 * arrow. Shapes with two sides are drawn once and then mirrored or turned, so an edit to one side
 * changes the other as well.
 */
import { glyph } from '../../glyphs';
import { icon } from '../../icon';
import { letters } from '../../lettering';
import { color, type Tone, toneOf, tones } from '../../palette';
import type { Painter, RuleSet } from '../../rules';
import { raised, sheet } from '../../surfaces';
import { circle, group, path, rect, star, svg } from '../../svg';
import { numberShirt } from '../items';
import { branchTone } from '../squad/legends';
import { starMark } from '../ui';

const INK = { line: color.ink };

const plate = ({ main, dark }: Tone): string => svg(80, 80, sheet(80, 80, 18, main, dark), [26, 26, 26, 26]);

/**
 * The corner radius is half the height, which rounds the ends fully. The highlight is 14 narrower
 * than the bar, so the width has to be more than that; 40 by 18 leaves a strip of 26.
 */
const filling = ({ main, light }: Tone, width: number, height: number): string =>
  rect(0, 0, width, height, height / 2, { fill: main }) + rect(7, 3, width - 14, height / 5, 2, { fill: light });

/** Two wings in the teams' colours around a dark field for the score. */
const scoreBoard: Painter = (left, right, wide) => {
  // `wide` is the captured `_wide`, or undefined without it. The dark field then spans 144 to 456
  // at its top instead of 216 to 384.
  const half = wide ? 156 : 84;
  const wing = ({ main, light }: Tone) =>
    path('M4 10H300V74H26Z', { fill: main, ...INK }) + path('M14 17H300V30H18Z', { fill: light, opacity: 0.7 });
  // The right wing is the left one mirrored, x becoming 600 - x, so both end at 300. The dark
  // field comes last because it has to cover that seam.
  return svg(
    600,
    84,
    wing(toneOf(left)) +
      group('translate(600 0) scale(-1 1)', wing(toneOf(right))) +
      path(`M${300 - half} 3H${300 + half}l-14 78H${314 - half}Z`, { fill: color.night, ...INK }),
  );
};

const versus: Painter = async () =>
  svg(
    190,
    190,
    path(star(95, 95, 90, 62, 10), { fill: tones.orange.main, line: color.ink, width: 6 }) +
      (await letters('VS', 95, 95, 92, { fill: '#ffe26b' })),
  );

const options: Record<string, [text: string, icon: string]> = {
  tuishe: ['推射', 'bullseye'],
  choushe: ['抽射', 'fire'],
  lingkong: ['凌空', 'comet'],
  touqiu: ['头球', 'soccer-ball'],
  ganrao: ['干扰', 'megaphone'],
  pujiu: ['扑救', 'gloves'],
  attleft: ['射左', 'up-left-arrow'],
  attright: ['射右', 'up-right-arrow'],
  defleft: ['扑左', 'left-arrow'],
  defright: ['扑右', 'right-arrow'],
  huxian: ['弧线', 'rainbow'],
  zhixian: ['直线', 'rocket'],
  zhihui: ['指挥', 'megaphone'],
  zhuanzhu: ['专注', 'eyes'],
};

const option: Painter = async name => {
  // A name outside the table still gets a usable button, with a general word and the ball.
  const [text, sign] = options[name] ?? ['选择', 'soccer-ball'];
  return svg(230, 76, (await icon(sign, 52, 38, 52, 3)) + (await letters(text, 146, 38, 54)));
};

const skillStates: Record<string, string> = {
  used_red: '不可用',
  forbid_red: '被封印',
  forbid_gk: '限高球',
  forbid_dm: '限地面',
};

/**
 * A state that the table lacks reads the same as `used_red`. The band and its word share one
 * group, so they tilt together around the centre of the disc.
 */
const skillState: Painter = async state =>
  svg(
    128,
    128,
    circle(64, 64, 61, { fill: '#17241c', opacity: 0.6 }) +
      group(
        'rotate(-14 64 64)',
        rect(6, 44, 116, 42, 9, { fill: tones.red.dark, line: color.white, width: 3 }),
        await letters(skillStates[state] ?? '不可用', 64, 65, 31, { lineWidth: 0 }),
      ),
  );

const kicks: Record<string, [fill: string, sign?: string]> = {
  white: [color.cream],
  red: [tones.red.main, 'close'],
  green: [tones.green.main, 'check'],
};

const kick: Painter = name => {
  // The lookup relies on the rule's pattern, which admits just the three keys above. White has no
  // sign, so it stays a plain disc.
  const [fill, sign] = kicks[name]!;
  return svg(48, 48, circle(24, 24, 21, { fill, ...INK }) + (sign ? glyph(sign, 8, 8, 32, color.white) : ''));
};

const board: Painter = () => {
  const chalk = { line: '#ffffffcc', width: 4 };
  // The markings of the left end only; the last group below mirrors them, x becoming 748 - x, so
  // the line at 20 lands on 728, the right edge of the field.
  const end = rect(20, 148, 104, 220, 0, chalk) + rect(20, 208, 42, 100, 0, chalk) + path('M124 220q36 38 0 76', chalk);
  // A stripe is a tenth of the field's width of 708, and the step is two tenths, so five light
  // stripes alternate with the darker ground.
  const stripes = Array.from({ length: 5 }, (_, i) =>
    rect(20 + i * 141.6, 12, 70.8, 500, 0, { fill: color.pitchLight }),
  );
  return svg(
    748,
    530,
    sheet(748, 530, 22, color.pitch, color.woodDark, 5) +
      `<g opacity=".5">${stripes.join('')}</g>` +
      rect(20, 18, 708, 486, 4, chalk) +
      path('M374 18V504', chalk) +
      circle(374, 258, 66, chalk) +
      end +
      group('translate(748 0) scale(-1 1)', end),
  );
};

/** Blue points to the right and red to the left; the second of each is the guest's, and points the other way. */
const arrow: Painter = (name, second) => {
  const { main, light } = toneOf(name);
  const shape =
    path('M6 70 190 48V8L294 85 190 162V122L6 100Z', { fill: main, line: color.white, width: 7, opacity: 0.92 }) +
    path('M110 66l22 19-22 19M156 62l26 23-26 23', { line: light, width: 10 });
  // The shape is drawn pointing right and is flipped when the two sides differ. Blue alone
  // compares true with true and stays; red alone compares false with true and turns left. With the
  // captured `2` the right side becomes false, so blue turns left and red stays.
  return svg(300, 170, (name === 'blue') === !second ? shape : group('translate(300 0) scale(-1 1)', shape));
};

const dot: Painter = name => {
  const { main, light } = toneOf(name);
  return svg(
    48,
    48,
    circle(24, 24, 21, { fill: color.white, ...INK, width: 3 }) +
      circle(24, 24, 15, { fill: main }) +
      circle(19, 19, 5, { fill: light }),
  );
};

const versusHalf: Painter = (name, side) => {
  const { main, dark, light } = toneOf(name);
  // The shape starts at -10, outside the canvas, so the gold line doesn't show along the outer
  // edge.
  const shape =
    path('M-10 5H574L534 265H-10Z', { fill: dark, line: color.gold, width: 8 }) +
    path('M0 12H420L380 258H0Z', { fill: main }) +
    path('M0 12H420l-4 22H0Z', { fill: light, opacity: 0.6 });
  // A half turn around the centre, not a mirror: the slanted edge keeps its direction, so the two
  // halves can lie against each other. It also brings the light band to the bottom of the right
  // half.
  return svg(580, 270, side === 'left' ? shape : group('rotate(180 290 135)', shape));
};

/**
 * Makes a painter for one fixed icon, whatever the path captured. The training rule picks its icon
 * first and so calls the new painter at once.
 */
const sign =
  (name: string): Painter =>
  async () =>
    svg(96, 96, await icon(name, 48, 48, 80, 3));

/**
 * The first entry only fills index 0, so that a level is its own index: 4 gives IV. Levels above 5
 * find nothing and are written in digits by the rule.
 */
const NUMERALS = ['', 'I', 'II', 'III', 'IV', 'V'];
/**
 * Also indexed from 1; a number past the end falls back to the bullseye in the rule.
 */
const TRAINING = ['', 'bullseye', 'running-shoe', 'shield'];

/** The bars, boards and buttons of a match. */
export const rules: RuleSet = {
  battle: [
    [/^texture\/bars\/score_([a-z]+)_([a-z]+)(_wide)?$/, scoreBoard],
    [/^texture\/bars\/versus$/, versus],
    [/^texture\/(?:bars\/plate|(?:cheer|changerole)\/sprite_bg)_(\w+)$/, tone => plate(toneOf(tone))],
    [
      /^texture\/sprite_battle_scale_bg(2?)$/,
      on => svg(100, 66, raised(100, 66, 20, on ? tones.yellow : tones.night, 6)),
    ],
    [/^texture\/buff\/sprite_/, sign('flexed-biceps')],
    [/^texture\/cheer\/sprite_guwu$/, sign('megaphone')],
    [/^texture\/dianqiu\/sprite_point_(white|red|green)$/, kick],
    [/^texture\/qte\/skillname\/sprite_qte_name_(\w+)$/, option],
    [/^texture\/qte\/sprite_qte_skill_(\w+)$/, skillState],
    [/^texture\/qte\/sprite_qte_team_(\w+)$/, owner => plate(owner === 'user' ? tones.blue : tones.red)],
    [/^texture\/qte\/sprite_skillbg_(\w+)$/, state => plate(state === 'unuse' ? tones.red : tones.gray)],
    [
      /^texture\/qte\/sprite_qte_hp_(\w+)$/,
      owner => svg(40, 18, filling(owner === 'user' ? tones.blue : tones.red, 40, 18), [10, 8, 10, 8]),
    ],
    [
      /^texture\/qte\/no_skill$/,
      async () =>
        svg(122, 122, circle(61, 61, 57, { fill: tones.gray.dark, ...INK }) + (await letters('无技能', 61, 61, 31))),
    ],
    [/^texture\/zhanshu\/board$/, board],
    [/^texture\/zhanshu\/sprite_battle_zhanshu_sandbox_arrow_(red|blue)(2?)$/, arrow],
    [/^texture\/zhanshu\/sprite_battle_zhanshu_sandbox_point_(\w+)$/, dot],
    [/^texture\/zhanshu\/sprite_battle_zhanshu_bg_(\w+)$/, tone => svg(670, 28, filling(toneOf(tone), 670, 28))],
    [
      /^texture\/zhanshu\/sprite_card_(\w+)$/,
      tone => svg(20, 26, rect(1.5, 1.5, 17, 23, 3, { fill: toneOf(tone).main, ...INK, width: 3 })),
    ],
    [/^texture\/interluderank\/sprite_(\w+)_(left|right)$/, versusHalf],
    [
      /^texture\/covers\/centre$/,
      () => svg(460, 460, circle(230, 230, 220, { fill: color.pitchDark, line: color.white, width: 14, opacity: 0.8 })),
    ],
    [/^texture\/result\/sprite_battle_star_light$/, () => starMark(color.gold, '#fff0a8', 140)],
    [/^texture\/result\/sprite_battle_star_dark$/, () => starMark('#6d675e', '#8d8478', 140)],
    [/^texture\/result\/sprite_battle_result_xunlian(\d)$/, k => sign(TRAINING[Number(k)] ?? 'bullseye')()],
  ],
  common: [
    [
      /^texture\/cqnumber\/sprite_number(\d+)_(\d)$/,
      async (number, variant) => svg(260, 260, group('scale(2.6)', await numberShirt(number, branchTone(variant)))),
    ],
    [
      /^texture\/res\/arrow_(up|down)$/,
      way => svg(48, 48, glyph(way, 0, 0, 48, way === 'up' ? '#14ff00' : '#ff0e0e', color.ink)),
    ],
  ],
  matchcommon: [
    [/^lv(\d+)$/, async k => svg(60, 44, await letters(NUMERALS[Number(k)] ?? k, 30, 22, 34, { maxWidth: 50 }))],
  ],
};
