import { color } from './palette';
import { findRule } from './rules';
import { path, rect, svg } from './svg';

const drawn = new Map<string, Promise<string>>();
const CACHED = 2000;

/** A calm tile: it stops no flow and shows an author that something is missing here. */
const neutralTile = () =>
  svg(
    96,
    96,
    rect(3, 3, 90, 90, 18, { fill: color.paper, line: color.sand }) +
      path('M30 66 66 30M30 30l36 36', { line: color.sand, width: 6 }),
    [24, 24, 24, 24],
  );

async function draw(module: string, picture: string): Promise<string> {
  const rule = findRule(module, picture);
  if (rule) return rule.painter(...rule.parts);
  console.warn(`No rule draws the picture "${picture}" of the module "${module}".`);
  return neutralTile();
}

/** The picture behind a path as SVG text. The same path always gives the same picture. */
export function paint(module: string, picture: string): Promise<string> {
  const key = `${module}:${picture}`;
  const known = drawn.get(key) ?? draw(module, picture);
  drawn.delete(key);
  drawn.set(key, known);
  if (drawn.size > CACHED) drawn.delete(drawn.keys().next().value!);
  return known;
}
