import { color } from './palette';
import { findRule } from './rules';
import { path, rect, svg } from './svg';

/** Paths carry the texts of letterings, and anybody may ask for any. */
const LONGEST_PATH = 200;
/** Of SVG text, about a byte each. */
const CACHED_CHARACTERS = 32_000_000;

/** By module and path, the one that was asked for last at the end. */
const drawn = new Map<string, string>();
let cachedCharacters = 0;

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
export async function paint(module: string, picture: string): Promise<string> {
  if (picture.length > LONGEST_PATH) throw new Error(`No picture has a path of more than ${LONGEST_PATH} characters.`);
  const key = `${module}:${picture}`;
  const text = drawn.get(key) ?? (await draw(module, picture));
  forget(key);
  drawn.set(key, text);
  cachedCharacters += text.length;
  while (cachedCharacters > CACHED_CHARACTERS) forget(drawn.keys().next().value!);
  return text;
}

function forget(key: string): void {
  cachedCharacters -= drawn.get(key)?.length ?? 0;
  drawn.delete(key);
}
