import { color } from '../palette';
import type { RuleSet } from '../rules';
import { circle, path, star, svg } from '../svg';

/** What shines around a prize. */
export const rules: RuleSet = {
  common: [
    [
      /^ui\/sparkle$/,
      () =>
        svg(
          64,
          64,
          circle(32, 32, 16, { fill: color.gold, opacity: 0.35 }) + path(star(32, 32, 31, 8, 4), { fill: '#fffbe0' }),
        ),
    ],
  ],
};
