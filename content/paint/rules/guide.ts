/*
 * Draws the hand, arrow, ring and frame of the tutorial. The patterns capture nothing, so each
 * path has one fixed picture. The ring and the frame stroke the same outline more than once,
 * widest first: 18 of white under 10 of gold leaves 4 of white on either side.
 */
import { icon } from '../icon';
import { color, tones } from '../palette';
import type { RuleSet } from '../rules';
import { circle, group, path, rect, svg } from '../svg';

/**
 * Points down, with its tip at 48,98. The light stroke in the arrow's rule follows the left inner
 * edge by its own coordinates, so change both together.
 */
const ARROW = 'M30 6h36v42h24L48 98 6 48h24Z';

/** What the tutorial points with. */
export const rules: RuleSet = {
  common: [
    [
      /^guide\/hand$/,
      async () => svg(140, 140, group('rotate(-45 70 70)', await icon('backhand-index-pointing-up', 70, 70, 116, 4))),
    ],
    [
      /^guide\/arrow$/,
      () =>
        svg(
          96,
          104,
          path(ARROW, { fill: tones.yellow.main, line: color.ink, width: 6 }) +
            path('M39 15v40H25', { line: tones.yellow.light, width: 6 }),
        ),
    ],
    [
      /^guide\/ring$/,
      () =>
        svg(
          260,
          260,
          circle(130, 130, 118, { fill: color.white, opacity: 0.22 }) +
            circle(130, 130, 118, { line: color.white, width: 18 }) +
            circle(130, 130, 118, { line: color.gold, width: 10 }),
        ),
    ],
    [
      /^guide\/frame$/,
      () =>
        svg(
          96,
          96,
          rect(12, 12, 72, 72, 22, { line: color.gold, width: 20, opacity: 0.35 }) +
            rect(12, 12, 72, 72, 22, { line: tones.yellow.light, width: 7 }),
          [40, 40, 40, 40],
        ),
    ],
  ],
};
