import { differencesOf, SPOT_PICTURE } from '../../../src/names/activities/spotLevels';
import { hash } from '../hash';
import { icon } from '../icon';
import { group, svg } from '../svg';
import { THEMES, type Theme } from './themes';

const { width, height } = SPOT_PICTURE;
const THING = { side: 56, reach: 29 };
const LANDMARK = { side: 104, reach: 52 };
const TRIES = 400;
const MOST_TILT = 18;

/** A place with the room that is kept free around it. */
interface Place {
  x: number;
  y: number;
  reach: number;
}

/** One icon as it lies in a picture. */
export interface Thing {
  name: string;
  x: number;
  y: number;
  side: number;
  angle: number;
  isRecoloured?: boolean;
}

type Change = (thing: Thing, theme: Theme) => Thing | undefined;

const nameIn = (names: string, index: number) => names.split(' ').at(index % names.split(' ').length)!;

const missing: Change = () => undefined;
const swapped: Change = (thing, { others }) => ({ ...thing, name: nameIn(others, thing.x + thing.y) });
const recoloured: Change = thing => ({ ...thing, isRecoloured: true });
const shrunk: Change = thing => ({ ...thing, side: thing.side * 0.55 });
const turned: Change = thing => ({ ...thing, angle: thing.angle + 110 });

/** By the level from which they are used: what is easy to see comes first. */
const CHANGES: [from: number, Change[]][] = [
  [15, [recoloured, turned, shrunk, swapped, turned, recoloured, missing]],
  [8, [recoloured, swapped, turned, missing, shrunk]],
  [3, [swapped, recoloured, missing, shrunk]],
  [1, [missing, swapped, recoloured]],
];

const distance = (a: Place, b: Place) => Math.hypot(a.x - b.x, a.y - b.y);

/** Up to so many places that keep clear of those taken, and of each other. */
function freePlaces(seed: string, taken: Place[], reach: number, count: number): Place[] {
  const found: Place[] = [];
  for (let i = 0; i < TRIES && found.length < count; i++) {
    const along = (axis: string, length: number) =>
      reach + (hash(`${i * 7919} ${axis} ${seed}.`) % (length - 2 * reach));
    const place = { x: along('across', width), y: along('down', height), reach };
    if ([...taken, ...found].every(other => distance(other, place) > other.reach + reach)) found.push(place);
  }
  return found;
}

const themeOf = (level: number) => THEMES[(level - 1) % THEMES.length]!;

/** What one picture of a level shows. At each difference one of the two has its thing changed; all else is the same. */
export function thingsOf(level: number, half: string): Thing[] {
  const theme = themeOf(level);
  const changes = CHANGES.find(([from]) => level >= from)![1];
  const differences = differencesOf(level).map(({ x, y }) => ({ x, y: height - y, reach: THING.reach }));
  const landmarks = freePlaces(`landmark ${level}`, differences, LANDMARK.reach, 3);
  const fillers = freePlaces(`filler ${level}`, [...differences, ...landmarks], THING.reach, 18 + level);

  const lay = (name: string, place: Place): Thing => {
    const luck = hash(`${place.x} ${place.y} thing`);
    const room = differences.map(other => distance(other, place) || THING.side);
    const side = Math.min(THING.side - (luck % 7), ...room);
    return { name, x: place.x, y: place.y, side, angle: (luck % (2 * MOST_TILT)) - MOST_TILT };
  };
  const differing = differences.flatMap((place, index) => {
    const thing = lay(nameIn(theme.telling, level + index), place);
    const isChanged = half === (hash(`${index} half ${level}.`) % 2 ? 'top' : 'bot');
    return (isChanged ? changes[index % changes.length]!(thing, theme) : thing) ?? [];
  });
  return [
    ...landmarks.map(({ x, y }, i) => ({ name: nameIn(theme.landmarks, i), x, y, side: LANDMARK.side, angle: 0 })),
    ...fillers.map((place, index) => lay(nameIn(`${theme.others} ${theme.telling}`, index), place)),
    ...differing,
  ];
}

async function draw({ name, x, y, side, angle, isRecoloured }: Thing): Promise<string> {
  const drawing = await icon(name, x, y, side, 1.5);
  // Red, green and blue move on by one.
  const coloured = isRecoloured ? drawing.replace(/fill="#(\w\w)(\w\w)(\w\w)"/g, 'fill="#$2$3$1"') : drawing;
  return group(`rotate(${angle} ${x} ${y})`, coloured);
}

export async function spotScene(level: number, half: string): Promise<string> {
  const things = await Promise.all(thingsOf(level, half).map(draw));
  return svg(width, height, themeOf(level).ground() + things.join(''));
}
