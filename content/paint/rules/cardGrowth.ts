import { letters } from '../lettering';
import { color, type ToneName, tones } from '../palette';
import type { Painter, RuleSet } from '../rules';
import { rect, svg } from '../svg';

/** One picture of a film, with its holes at both sides. */
const film: Painter = () => {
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
  const [word, tone] = POSITIONS[Number(positions)] ?? POSITIONS[4]!;
  return svg(
    76,
    38,
    rect(2, 2, 72, 34, 12, { fill: tones[tone].main, line: color.ink }) + (await letters(word, 38, 19, 24)),
  );
};

/** Pictures of the screens on which players grow. */
export const rules: RuleSet = {
  common: [
    [/^texture\/skillvideo\/film$/, film],
    [/^texture\/skillvideo\/sprite_pos(\d)$/, videoPositions],
  ],
};
