import { icon } from '../../icon';
import { letters } from '../../lettering';
import { color, tones } from '../../palette';
import { findRule, type Rule, type RuleSet } from '../../rules';
import { circle, rect, svg } from '../../svg';
import { header } from '../screens';

/** The picture that another path draws. */
function like(path: string, module = 'common') {
  const { painter, parts } = findRule(module, path)!;
  return painter(...parts);
}

/** The plates of a bracket: of a team that is in, of one that is out, and the user's. */
const PLATES = [
  [color.cream, color.sand],
  ['#d5d9dc', '#9aa1a6'],
  [tones.yellow.light, tones.yellow.dark],
];

const plate = ([fill, line]: string[]) =>
  svg(48, 48, rect(2, 2, 44, 44, 12, { fill, line, width: 3 }), [16, 16, 16, 16]);

const second = async (digit: string) =>
  svg(
    200,
    200,
    circle(100, 100, 92, { fill: tones.red.main, line: color.ink, width: 8 }) + (await letters(digit, 100, 100, 130)),
  );

/** The picture of an announcement; the second generation's has another tone. */
const poster = (first: keyof typeof tones, later: keyof typeof tones, icons: string[]): Rule[] => [
  [/^bg(2?)$/, isLater => header(tones[isLater ? later : first], 580, 300, icons)],
];

/** The background of the cup's finals. */
const finals = (path: RegExp): Rule[] => [[path, () => like('ui/bg/orange')]];

/** What the screens of all tournaments name, each in its own module. */
export const rules: RuleSet = {
  any: [
    [/^sprite_time_(\d)$/, second],
    [/^taotai\/sprite_bg_node([123])$/, kind => plate(PLATES[Number(kind) - 1])],
    [/^(?:sprite_index|sort_)([123])$/, place => like(`ui/medal/${place}`)],
    [
      /^jingcai\/sprite_(reduce|add)(_gray|)$/,
      (way, gray) => like(`ui/round/${gray ? 'gray' : 'blue'}/${way === 'add' ? 'plus' : 'minus'}`),
    ],
    [/^sprite_bg_(dark|light)$/, shade => like(shade === 'dark' ? 'ui/panel/inset' : 'ui/panel/card')],
  ],
  common: [[/^ui\/prize\/([\w-]+)$/, async name => svg(420, 420, await icon(name, 210, 210, 380, 7))]],
  battleresult: [[/^sprite_battle_result_\w+$/, path => like(`texture/result/${path}`, 'battle')]],
  'kfmach-dialog-tip': poster('green', 'blue', ['stadium', 'shield', 'soccer-ball']),
  'spcup-tip': poster('red', 'purple', ['trophy', 'sports-medal', 'soccer-ball']),
  'worldcup-tip': poster('red', 'red', ['trophy', 'globe-showing-americas', 'fireworks']),
  'spcup-enter': finals(/^final\/sprite_bg$/),
  'spcup-ruwei': finals(/^sprite_bg$/),
  'spcup-cup': finals(/^(?:xiaozu\/sprite_bg|taotai\/sprite_bg2)$/),
};
