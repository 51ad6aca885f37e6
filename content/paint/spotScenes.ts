import { differencesOf, SPOT_PICTURE } from '../../src/names/spotLevels';
import { hash } from './hash';
import { icon } from './icon';
import { color } from './palette';
import { pitchMarkings } from './scenes';
import { circle, ellipse, path, rect, svg } from './svg';

const { width, height } = SPOT_PICTURE;
const LARGEST = 56;
const FILLER_TRIES = 160;

/** A ground seen from above, and what lies about on it; no two of these things look alike. */
interface Theme {
  ground(): string;
  things: string;
}

const sheet = (fill: string) => rect(0, 0, width, height, 0, { fill });
const stripes = (fill: string) => [0, 1, 2, 3, 4].map(i => rect(i * 160, 0, 80, height, 0, { fill })).join('');

const THEMES: Theme[] = [
  {
    ground: () => sheet(color.pitch) + stripes(color.pitchLight) + pitchMarkings(24, 24, width - 48, height - 48),
    things:
      'soccer-ball running-shoe gloves trophy bell megaphone triangular-flag stopwatch sports-medal billed-cap drum socks camera backpack',
  },
  {
    ground: () =>
      sheet('#f7e2ac') +
      path('M0 0H724V90Q600 160 470 110T220 130T0 100Z', { fill: '#7fd3f0', line: color.white, width: 10 }),
    things:
      'crab spiral-shell beach-with-umbrella watermelon sunglasses tropical-drink turtle thong-sandal palm-tree ring-buoy soft-ice-cream bucket sailboat kite',
  },
  {
    ground: () =>
      sheet('#a5dd86') +
      path('M-20 380Q200 330 330 220T760 110', { line: '#f0d6a0', width: 64 }) +
      ellipse(590, 360, 110, 56, { fill: '#8fd8f5' }),
    things:
      'deciduous-tree tulip mushroom duck dog bicycle butterfly sunflower rabbit lady-beetle balloon tent snail chipmunk',
  },
  {
    ground: () =>
      sheet('#fff4e0') +
      stripes('#ffd9d0') +
      [1, 3, 5].map(i => rect(0, i * 75 - 38, width, 75, 0, { fill: '#f4614e', opacity: 0.14 })).join(''),
    things:
      'pizza hamburger red-apple banana grapes doughnut cup-with-straw popcorn hot-dog cheese-wedge cupcake broccoli teapot lollipop',
  },
  {
    ground: () =>
      sheet('#2a3570') +
      Array.from({ length: 70 }, (_, i) =>
        circle(hash(`${i} x`) % width, hash(`y ${i * 3}`) % height, 1.6, { fill: color.white }),
      ).join(''),
    things:
      'rocket flying-saucer ringed-planet crescent-moon glowing-star satellite comet alien robot globe-showing-americas telescope gem-stone sun alien-monster',
  },
];

interface Place {
  x: number;
  y: number;
}

const gapTo = (places: Place[], { x, y }: Place) =>
  Math.min(...places.map(other => Math.hypot(other.x - x, other.y - y) || Number.POSITIVE_INFINITY));

/** Places between the differences, for the things that are the same in both pictures. */
function fillersOf(level: number, taken: Place[], count: number): Place[] {
  const fillers: Place[] = [];
  for (let i = 0; i < FILLER_TRIES && fillers.length < count; i++) {
    const place = {
      x: 34 + (hash(`${i * 7919} across ${level}`) % (width - 68)),
      y: 34 + (hash(`down ${level} ${i * 104_729}`) % (height - 68)),
    };
    if (gapTo([...taken, ...fillers], place) > LARGEST + 6) fillers.push(place);
  }
  return fillers;
}

/** One picture of a level. At each difference one of the two has another thing, or none; all else is the same. */
export async function spotScene(level: number, half: string): Promise<string> {
  const theme = THEMES[(level - 1) % THEMES.length]!;
  const things = theme.things.split(' ');
  const differences = differencesOf(level);
  const places = [...differences, ...fillersOf(level, differences, 18 + level)];
  const drawn = places.map((place, index) => {
    const luck = hash(`${index * 31} thing ${level}`);
    const differs = index < differences.length && half === (index % 2 ? 'top' : 'bot');
    if (differs && index % 3 === 0) return '';
    const name = things[(luck + (differs ? 1 + (index % 7) : 0)) % things.length]!;
    return icon(name, place.x, height - place.y, Math.min(LARGEST - (luck % 9), gapTo(places, place)), 1.5);
  });
  return svg(width, height, theme.ground() + (await Promise.all(drawn)).join(''));
}
