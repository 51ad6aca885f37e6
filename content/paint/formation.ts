import { formations, slotsOf } from '../catalogue/squad/formations';
import { color, tones } from './palette';
import { circle, group, path, rect, svg } from './svg';

const CHALK = { line: color.white, width: 2, opacity: 0.55 };

/** A small pitch, 136 by 146 from (7, 7), with a dot for each slot. */
function board(name: string): string {
  const shape = formations.find(other => other.name === name) ?? formations[0]!;
  const dots = slotsOf(shape).map(({ line, x }) =>
    circle(75 - (x === 9 ? 0 : (x - 8.5) * 7.4), 138 - line * 28, 7.5, {
      fill: line === 0 ? tones.yellow.main : color.white,
      line: color.ink,
      width: 2.5,
    }),
  );
  return (
    rect(7, 7, 136, 146, 13, { fill: color.pitch, line: color.ink, width: 3 }) +
    path('M7 80H143M45 153V124H105V153M45 7V36H105V7', CHALK) +
    circle(75, 80, 17, CHALK) +
    dots.join('')
  );
}

/** A formation by its name, with room for that below. */
export const formationCard = (name: string): string =>
  svg(150, 190, rect(2, 2, 146, 186, 18, { fill: color.night, line: color.ink }) + board(name));

export const formationIcon = (name: string): string =>
  svg(100, 100, group('translate(3.5 0.4) scale(0.62)', board(name)));
