/*
 * Draws the film, position labels, half markers, arrows, tags and step titles of player growth,
 * and passes player heads on to portrait. The rules choose by picture name and hand captured text
 * to the painters as strings, so digits are compared as strings or turned into indexes. Two
 * patterns are built from the catalogues when the module loads, so a new skin or great member
 * needs no new rule here.
 */
import { greatMembers } from '../../../catalogue/squad/greatMembers';
import { skins } from '../../../catalogue/squad/skins';
import { letters } from '../../lettering';
import { lookOf } from '../../looks';
import { color, type ToneName, tones } from '../../palette';
import type { Painter, RuleSet } from '../../rules';
import { path, rect, svg } from '../../svg';
import { positionTag } from '../cards';
import { portrait } from '../people';

/** One picture of a film, with its holes at both sides. */
const film: Painter = () => {
  // Six rows 26 apart put the last holes at y 144 to 160. The columns at x 9 and 175 flank the
  // picture, which spans 24 to 172.
  const holes = [0, 1, 2, 3, 4, 5].flatMap(row =>
    [9, 175].map(x => rect(x, 14 + row * 26, 12, 16, 3, { fill: color.cream })),
  );
  return svg(
    196,
    176,
    rect(2, 2, 192, 172, 14, { fill: '#34304a', line: color.ink }) +
      holes.join('') +
      rect(24, 10, 148, 156, 6, { fill: color.sky }) +
      rect(24, 112, 148, 54, 6, { fill: color.pitchLight }),
  );
};

const POSITIONS: [string, ToneName][] = [
  ['门将', 'yellow'],
  ['后场', 'blue'],
  ['中场', 'green'],
  ['前场', 'red'],
  ['通用', 'purple'],
];

const videoPositions: Painter = async positions => {
  // The digit is a zero-based index: 0 gives 门将, and 5 to 9 fall back to 通用.
  const [word, tone] = POSITIONS[Number(positions)] ?? POSITIONS[4]!;
  return svg(
    76,
    38,
    rect(2, 2, 72, 34, 12, { fill: tones[tone].main, line: color.ink }) + (await letters(word, 38, 19, 24)),
  );
};

const tag = (tone: ToneName) => svg(120, 36, rect(2, 2, 116, 32, 12, { fill: tones[tone].main, line: color.ink }));

/** The half of a match in which a skill acts. */
const half: Painter = async number => {
  const [word, tone] = number === '1' ? ['上', tones.blue] : ['下', tones.red];
  return svg(40, 40, rect(2, 2, 36, 36, 12, { fill: tone.main, line: color.ink }) + (await letters(word, 20, 20, 24)));
};

const arrow: Painter = () =>
  svg(48, 48, path('M6 17H24V6L43 24 24 42V31H6Z', { fill: tones.green.main, line: color.ink }));

const stepTitle: Painter = async step =>
  svg(360, 100, await letters(step === '1' ? '升星成功' : '进阶成功', 180, 50, 72, { fill: color.gold }));

/**
 * Joins the names into one anchored alternation, such as sprite_(a|b). They go in unescaped, so
 * they must hold no characters special to a regular expression.
 */
const iconsOf = (things: readonly { pic: string }[]) =>
  new RegExp(`^texture/res/sprite_(${things.map(({ pic }) => pic).join('|')})$`);
/**
 * The role follows the spread so that it replaces a role that lookOf may have set.
 */
const legendHead: Painter = pic => portrait({ ...lookOf(pic), role: 'legend' }, 'head');

/** Pictures of the screens on which players grow. */
export const rules: RuleSet = {
  role: [[/^textures\/sprite_position_type(\d)$/, positionTag]],
  common: [
    [/^texture\/skillvideo\/film$/, film],
    [/^texture\/skillvideo\/sprite_pos(\d)$/, videoPositions],
    [/^texture\/res\/sprite_right_arrow$/, arrow],
    [/^texture\/bg\/sprite_upStar_([12])$/, stepTitle],
    [iconsOf(skins), pic => portrait(lookOf(pic), 'head')],
    [/^texture\/res\/sprite_(m\d+)$/, pic => portrait(lookOf(pic), 'head')],
    [iconsOf(greatMembers), legendHead],
    [/^role\/mingrentangPiece\/sprite_(.+)_jiban$/, legendHead],
    [/^role\/sprite_skillTag_(\d)$/, kind => tag(kind === '1' ? 'red' : 'blue')],
    [/^texture\/icon\/sprite_skilltag_([12])$/, half],
  ],
};
