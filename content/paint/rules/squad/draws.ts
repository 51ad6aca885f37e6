/*
 * Paints the pictures of a draw: light, stage, bursts, result emblems and overlord titles. Numbers
 * captured from picture names pick a word with an icon or tone from the tables, and herald or
 * overlordTitle lays them out. Where a pattern admits more numbers than its table holds, a default
 * entry is used.
 */
import { icon } from '../../icon';
import { letters } from '../../lettering';
import { color, type Tone, tones } from '../../palette';
import type { RuleSet } from '../../rules';
import { circle, path, rect, star, svg } from '../../svg';
import { itemPicture } from '../items';

type Sign = [word: string, icon: string];

/**
 * The order matters, since the number in the picture's name is the index. Number 3 gives 门神, and
 * numbers above 6 give the first entry.
 */
const STYLES: Sign[] = [
  ['全能巨星', 'glowing-star'],
  ['重炮手', 'collision'],
  ['空霸', 'eagle'],
  ['门神', 'gloves'],
  ['铁闸', 'shield'],
  ['节拍器', 'anchor'],
  ['魔术师', 'magic-wand'],
];
/**
 * Indexed from 0 as well, but the rule admits only 0 to 4, so this list must keep five entries.
 */
const LINES: Sign[] = [
  ['门将', 'goal-net'],
  ['后卫', 'castle'],
  ['后腰', 'compass'],
  ['前腰', 'brain'],
  ['前锋', 'soccer-ball'],
];

const herald = async ([word, name]: Sign, tone: Tone) =>
  svg(
    420,
    420,
    path(star(210, 210, 202, 168, 14), { fill: tone.main, line: color.ink, width: 7 }) +
      circle(210, 210, 148, { fill: tone.light }) +
      (await icon(name, 210, 170, 170, 5)) +
      (await letters(word, 210, 304, 76, { maxWidth: 300 })),
  );

/**
 * The const assertion keeps this a pair of word and tone; a plain array literal would not fit the
 * type of OVERLORDS.
 */
const GOLD = ['黄金霸主', tones.yellow] as const;
const SILVER = ['白银霸主', tones.gray] as const;
const BRONZE = ['青铜霸主', tones.brown] as const;
/**
 * Two call types share each title. The numeric keys are stored as strings, so the captured text
 * finds them without conversion.
 */
const OVERLORDS: Record<string, readonly [string, Tone]> = {
  23: GOLD,
  29: GOLD,
  24: SILVER,
  30: SILVER,
  25: BRONZE,
  31: BRONZE,
};

/**
 * Call types outside the table get the blue 霸主之路 title.
 */
async function overlordTitle(callType: string) {
  const [word, tone] = OVERLORDS[callType] ?? ['霸主之路', tones.blue];
  return svg(
    560,
    130,
    path('M6 34H554L530 76 554 118H6L30 76Z', { fill: tone.dark, line: color.ink }) +
      rect(60, 12, 440, 96, 20, { fill: tone.main, line: color.ink, width: 5 }) +
      (await icon('crown', 126, 58, 76, 3)) +
      (await letters(word, 316, 60, 68)),
  );
}

/**
 * The disc stays opaque up to 0.55 of its radius, 110 of 200, and then fades to nothing at the
 * rim.
 */
const light = () =>
  svg(
    400,
    400,
    '<radialGradient id="light"><stop offset="0.55" stop-color="#fffdf0"/><stop offset="1" stop-color="#fff2a8" stop-opacity="0"/></radialGradient>' +
      circle(200, 200, 200, { fill: 'url(#light)' }),
  );

/**
 * Tones run from the outside in. Each later star is smaller and is painted over the one before, so
 * only a rim of that one stays visible. With six tones the last star has radii 36 and 22.
 */
const burst = (rings: Tone[]) =>
  svg(
    260,
    260,
    rings.map(({ main }, i) => path(star(130, 130, 126 - i * 18, 92 - i * 14, 12), { fill: main })).join(''),
  );

/** The stage on which featured players stroll; it narrows towards the back. */
const floor = () =>
  svg(
    720,
    280,
    path('M8 230H712V262Q712 274 700 274H20Q8 274 8 262Z', { fill: color.woodDark, line: color.ink }) +
      path('M210 8H510L712 230H8Z', { fill: color.pitchLight, line: color.ink }) +
      path('M224 22H496L672 216H48ZM360 22V216M270 118a90 36 0 1 0 180 0a90 36 0 1 0 -180 0', { line: color.white }),
  );

/**
 * Words missing here get the crown, the same icon as wangzi.
 */
const STAR_TASKS: Record<string, string> = { jiji: 'rocket', dama: 'horse-face', wangzi: 'crown' };

export const rules: RuleSet = {
  drop: [
    [/^texture\/light$/, light],
    [/^texture\/floor$/, floor],
    [/^texture\/bazhudrop\/burst_plain$/, () => burst([tones.orange, tones.yellow, tones.cream])],
    [
      /^texture\/bazhudrop\/burst_rainbow$/,
      () => burst([tones.red, tones.orange, tones.yellow, tones.green, tones.blue, tones.purple]),
    ],
    [/^texture\/sprite_result_special_liupai(\d+)$/, style => herald(STYLES[Number(style)] ?? STYLES[0]!, tones.red)],
    [/^texture\/sprite_result_special_line([0-4])$/, line => herald(LINES[Number(line)]!, tones.blue)],
    [/^texture\/bazhudrop\/sprite_(\d+)$/, overlordTitle],
    [
      /^texture\/chongxing\/sprite_chongxing_(\w+)$/,
      word => itemPicture(['glowing-star', STAR_TASKS[word] ?? 'crown']),
    ],
  ],
};
