/*
 * Draws the pictures of a match guess as SVG: its state labels, its grounds, two shields for
 * unknown teams and the buttons. A rule's pattern captures a word from the sprite's path, and the
 * painter takes that word as its key for tone and text. Both modules in the exported table share
 * one list of rules, and `guess` adds the buttons to it.
 */
import { icon } from '../../icon';
import { letters } from '../../lettering';
import { color, type ToneName, tones } from '../../palette';
import type { Painter, Rule, RuleSet } from '../../rules';
import { shield } from '../../shields';
import { raised } from '../../surfaces';
import { rect, svg } from '../../svg';

const STATES: Record<string, [string, ToneName]> = {
  close: ['未开赛', 'blue'],
  open: ['进行中', 'orange'],
  right: ['已猜中', 'green'],
  wrong: ['未猜中', 'gray'],
};

/** Behind a right pick, a pick that is open or wrong, and the outcome that was missed. */
const GROUNDS: Record<string, ToneName> = { right: 'green', ping: 'yellow', wrong: 'red' };

const state: Painter = async name => {
  // There is no fallback here: the first pattern in `results` admits just the four keys of STATES,
  // so a new state needs an entry in both.
  const [words, tone] = STATES[name];
  const plate = rect(2, 2, 120, 36, 18, { fill: tones[tone].main, line: color.ink, width: 3 });
  return svg(124, 40, plate + (await letters(words, 62, 20, 24)));
};

const ground: Painter = name =>
  svg(196, 62, rect(2, 2, 192, 58, 16, { fill: tones[GROUNDS[name]].light, line: tones[GROUNDS[name]].dark }));

const unknownTeam: Painter = async side =>
  svg(
    200,
    200,
    shield(1, side === 'zhuchang' ? tones.blue : tones.red, tones.cream) + (await icon('soccer-ball', 100, 96, 90, 3)),
  );

const results: Rule[] = [
  [/^(?:caipiao\/)?sprite_(?:open_)?state_(close|open|right|wrong)$/, state],
  [/^(?:caipiao\/)?sprite_open_(right|ping|wrong)$/, ground],
  [/^(?:team\/)?(zhuchang|kechang)$/, unknownTeam],
];

export const rules: RuleSet = {
  guess: [
    ...results,
    [
      /^match\/sprite_btn_(?:left|mid|right)([12])$/,
      look => svg(196, 62, raised(196, 62, 18, look === '2' ? tones.orange : tones.cream, 6)),
    ],
  ],
  shareguess: results,
};
