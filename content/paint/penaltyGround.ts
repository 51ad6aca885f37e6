/*
 * Draws the upright ground of a penalty as one SVG text. The pitch and its chalk come first, then
 * the stand, whose backdrop covers everything above the touch line, and last the boards over the
 * stand's lowest edge. The chalk is given in the coordinates of the penalty's world, which
 * `PENALTY_VIEW` maps to the screen.
 */
import { hash } from './hash';
import { color, tones } from './palette';
import { circle, ellipse, group, path, rect, star, svg } from './svg';

/** Where the penalty spot's world stands on the screen, and how large. */
export const PENALTY_VIEW = { x: -130, y: -50, scale: 1.55 };

const [WIDTH, HEIGHT] = [750, 1670];
const TOUCHLINE = 560;
const SHIRTS = [tones.red, tones.blue, tones.yellow, tones.cream, tones.green].map(({ main }) => main);
const FACES = ['#f6c9a0', '#d9a273', '#9a6440'];

/**
 * The opacity of a tier grows with its index but never falls below 0.25: tier 5 would get 0.15 and
 * is raised, tier 6 gets 0.29 and tier 10 gets 0.85.
 */
function crowd(): string {
  const tiers = Array.from({ length: 11 }, (_, tier) => {
    const y = 30 + tier * 44;
    // Seats run from -10 to 750, so each row fills the whole width.
    const fans = Array.from({ length: 21 }, (_, seat) => {
      const [x, look] = [seat * 38 + (tier % 2) * 19 - 10, hash(`${seat * 7} fan ${tier}`)];
      const shirt = rect(x - 14, y + 6, 28, 30, 11, { fill: SHIRTS[look % SHIRTS.length] });
      return shirt + circle(x, y, 10, { fill: FACES[look % FACES.length] });
    });
    return fans.join('') + rect(0, y + 28, WIDTH, 10, 0, { fill: '#2b3f63' });
  });
  // The upper tiers lie in the shade, where the counts are read.
  const lit = tiers.map((tier, index) => `<g opacity="${Math.max(0.25, 0.14 * index - 0.55)}">${tier}</g>`);
  return rect(0, 0, WIDTH, TOUCHLINE, 0, { fill: '#1c2b48' }) + lit.join('');
}

function board(index: number): string {
  // Four boards of 190 start at -4 and end at 756, which covers both edges of the picture.
  const [x, y] = [index * 190 - 4, TOUCHLINE - 56];
  const stars = [45, 95, 145].map(along => path(star(x + along, y + 29, 16), { fill: color.white, opacity: 0.85 }));
  return rect(x, y, 190, 56, 6, { fill: SHIRTS[index % 3], line: color.ink }) + stars.join('');
}

/** One end of a pitch before a full stand, seen from the side. */
export function penaltyGround(): string {
  const { x, y, scale } = PENALTY_VIEW;
  const chalk = { line: color.white, width: 4, opacity: 0.85 };
  const stripes = Array.from({ length: 7 }, (_, i) =>
    rect(0, TOUCHLINE + i * 170, WIDTH, 85, 0, { fill: color.pitchLight }),
  );
  const lines = [
    path('M134 205L283 -520', chalk),
    path('M142 165H-125V-215H220', chalk),
    path('M150 125H80L118 -125H202', chalk),
    ellipse(0, 2, 9, 4, { fill: color.white }),
  ];
  // The negative scale turns the y axis, as y grows upwards in the world. Its 0, 0, the penalty
  // spot, lands at 245, 885, and the far end of the goal line at 134, 205 lands near 453, 567,
  // just below the touch line.
  const world = group(`translate(${WIDTH / 2 + x} ${HEIGHT / 2 - y}) scale(${scale} ${-scale})`, ...lines);
  return svg(
    WIDTH,
    HEIGHT,
    rect(0, 0, WIDTH, HEIGHT, 0, { fill: color.pitch }) +
      stripes.join('') +
      world +
      crowd() +
      [0, 1, 2, 3].map(board).join(''),
  );
}
