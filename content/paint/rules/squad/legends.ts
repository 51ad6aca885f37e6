import { icon } from '../../icon';
import { color, type Tone, tones } from '../../palette';
import type { Painter, RuleSet } from '../../rules';
import { group, path, star, svg } from '../../svg';
import { numberShirt } from '../items';

/** The colour of a legend's jersey in each of its three branches. */
export const branchTone = (branch: string): Tone => [tones.yellow, tones.purple][Number(branch) - 1] ?? tones.red;

/** A crowned jersey before a star. */
const crowned: Painter = async (number, branch) =>
  svg(
    200,
    200,
    path(star(100, 108, 92, 62), { fill: color.gold, opacity: 0.55 }) +
      group('translate(16 26) scale(1.68)', await numberShirt(number, branchTone(branch))) +
      (await icon('crown', 100, 32, 60, 3)),
  );

export const rules: RuleSet = {
  common: [[/^texture\/iconcqnumber\/sprite_icon_number(\d+)_(\d)$/, crowned]],
};
