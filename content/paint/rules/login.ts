/*
 * Draws the lamps, the age notice and the notice button of the login screen, and the two parts of
 * a control stick. Most pictures are fixed; only the lamp reads something from its path, the digit
 * of the server's state. The stick's parts are separate pictures, a base of 200 and a knob of 96,
 * and sit in the `common` module rather than with the login.
 */
import { icon } from '../icon';
import { letters } from '../lettering';
import { color, type ToneName, tones } from '../palette';
import type { RuleSet } from '../rules';
import { circle, ellipse, rect, svg } from '../svg';

/** Lamps of game servers: not open yet, open, busy, closed for work. */
const lamps: Record<string, ToneName> = { '1': 'gray', '2': 'green', '4': 'orange', '5': 'red' };

/**
 * The lamp's pattern admits every digit but the table has four of them, so a state such as 3 turns
 * gray through the fallback.
 */
export const rules: RuleSet = {
  loginsdk: [
    [
      /^server\/icon_point(\d)$/,
      state =>
        svg(
          36,
          36,
          circle(18, 18, 14, { fill: tones[lamps[state] ?? 'gray'].main, line: color.ink }) +
            ellipse(14, 13, 4, 3, { fill: color.white, opacity: 0.8 }),
        ),
    ],
    [
      /^sprite_agelimit$/,
      async () =>
        svg(
          90,
          116,
          rect(3, 3, 84, 110, 12, { fill: tones.blue.main, line: color.ink }) +
            rect(9, 74, 72, 32, 6, { fill: color.white }) +
            (await letters('8+', 45, 40, 50, { lineWidth: 4 })) +
            (await letters('适龄提示', 45, 90, 17, { fill: tones.blue.dark, lineWidth: 0 })),
        ),
    ],
    [
      /^btn_notice$/,
      async () =>
        svg(92, 106, (await icon('megaphone', 46, 42, 74, 3)) + (await letters('公告', 46, 90, 26, { lineWidth: 4 }))),
    ],
  ],
  common: [
    [
      /^ui\/stick\/base$/,
      () => svg(200, 200, circle(100, 100, 94, { fill: '#17241c', line: color.white, width: 6, opacity: 0.45 })),
    ],
    [
      /^ui\/stick\/knob$/,
      async () =>
        svg(
          96,
          96,
          circle(48, 48, 43, { fill: color.cream, line: color.ink }) + (await icon('soccer-ball', 48, 48, 66)),
        ),
    ],
  ],
};
