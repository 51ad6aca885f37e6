import { icon } from '../../icon';
import type { Rule, RuleSet } from '../../rules';
import { ellipse, group, svg } from '../../svg';

/** A ball that bounces on the spot, one turn in twelve pictures. */
async function ball(frame: string): Promise<string> {
  const turn = Number(frame) / 12;
  const height = 70 * Math.abs(Math.sin(2 * Math.PI * turn));
  const drawn = group(`rotate(${360 * turn} 80 0)`, await icon('soccer-ball', 80, 0, 84, 4));
  return svg(
    160,
    200,
    ellipse(80, 182, 44 - height * 0.25, 9, { fill: '#17241c', opacity: 0.3 }) +
      group(`translate(0 ${138 - height})`, drawn),
  );
}

const rule: Rule[] = [[/^textures?\/interlude\/\w+\/(\d+)$/, ball]];

export const rules: RuleSet = { main: rule, battle: rule };
