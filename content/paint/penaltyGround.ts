import { hash } from './hash';
import { color, tones } from './palette';
import { circle, ellipse, group, path, rect, svg } from './svg';

/** Where the penalty spot's world stands on the screen, and how large. */
export const PENALTY_VIEW = { x: -130, y: -50, scale: 1.55 };

const [WIDTH, HEIGHT] = [750, 1670];
const TOUCHLINE = 560;
const SHIRTS = [tones.red, tones.blue, tones.yellow, tones.cream, tones.green].map(({ main }) => main);
const FACES = ['#f6c9a0', '#d9a273', '#9a6440'];

function crowd(): string {
  const tiers = Array.from({ length: 11 }, (_, tier) => {
    const y = 30 + tier * 44;
    const fans = Array.from({ length: 21 }, (_, seat) => {
      const [x, look] = [seat * 38 + (tier % 2) * 19 - 10, hash(`${seat * 7} fan ${tier}`)];
      const shirt = rect(x - 14, y + 6, 28, 30, 11, { fill: SHIRTS[look % SHIRTS.length] });
      return shirt + circle(x, y, 10, { fill: FACES[look % FACES.length] });
    });
    return fans.join('') + rect(0, y + 28, WIDTH, 10, 0, { fill: '#2b3f63' });
  });
  return `${rect(0, 0, WIDTH, TOUCHLINE, 0, { fill: '#1c2b48' })}<g opacity="0.8">${tiers.join('')}</g>`;
}

const boards = (): string =>
  [0, 1, 2, 3].map(i => rect(i * 190 - 4, TOUCHLINE - 56, 190, 56, 6, { fill: SHIRTS[i], line: color.ink })).join('');

/** One end of a pitch before a full stand, seen from the side. */
export function penaltyGround(): string {
  const { x, y, scale } = PENALTY_VIEW;
  const chalk = { line: color.white, width: 4, opacity: 0.85 };
  const stripes = Array.from({ length: 7 }, (_, i) =>
    rect(0, TOUCHLINE + i * 170, WIDTH, 85, 0, { fill: color.pitchLight }),
  );
  const lines = [
    path('M192 205L272 -520', chalk),
    path('M197 165H-105L-135 -215H238', chalk),
    path('M203 115H110L112 -125H230', chalk),
    ellipse(0, 2, 9, 4, { fill: color.white }),
  ];
  const world = group(`translate(${WIDTH / 2 + x} ${HEIGHT / 2 - y}) scale(${scale} ${-scale})`, ...lines);
  return svg(
    WIDTH,
    HEIGHT,
    rect(0, 0, WIDTH, HEIGHT, 0, { fill: color.pitch }) + stripes.join('') + world + crowd() + boards(),
  );
}
