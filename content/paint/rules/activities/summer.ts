import { color, toneOf } from '../../palette';
import type { RuleSet } from '../../rules';
import { spotScene } from '../../spot/scene';
import { circle, svg } from '../../svg';

const ring = (tone: string) =>
  svg(
    70,
    70,
    circle(35, 35, 29, { line: color.ink, width: 11 }) + circle(35, 35, 29, { line: toneOf(tone).main, width: 6 }),
  );

export const rules: RuleSet = {
  'activity-dls': [
    [/^zhaocha\/texture\/mission\/bundle\d\/sprite_(\d+)_(top|bot)$/, (level, half) => spotScene(Number(level), half)],
    [/^zhaocha\/texture\/ring_(\w+)$/, ring],
  ],
};
