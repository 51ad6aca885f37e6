import { hash } from '../paint/hash';
import { countries } from './countries';

/** What a side wears. */
export interface Kit {
  shirt: string;
  /** Stripes, sleeve ends and collar. */
  trim: string;
  shorts: string;
  pattern: number;
}

type Colors = [shirt: string, trim: string, shorts: string];

/** The first two are the colours in which a match's panels show the left and the right side. */
const outfield: Colors[] = [
  ['#3f8fe0', '#ffffff', '#2a5fa8'],
  ['#f0594a', '#ffffff', '#ffffff'],
  ['#ffc93c', '#2f6fb5', '#2f6fb5'],
  ['#4cb85a', '#fff1a8', '#ffffff'],
  ['#ffffff', '#3b4a8f', '#3b4a8f'],
  ['#8a5ad0', '#ffd95c', '#5f3a9c'],
  ['#ff9138', '#3b2417', '#4a3a33'],
  ['#38c0c8', '#ffffff', '#20808a'],
  ['#f67aa8', '#ffffff', '#c8447a'],
  ['#3a4356', '#ffc93c', '#3a4356'],
  ['#a8303a', '#8fd0f0', '#ffffff'],
  ['#9fd8f5', '#ffffff', '#33445a'],
];

/** Colours that no outfield kit has. */
const inGoal: Colors[] = [
  ['#c6f21e', '#ff7a3c', '#23262e'],
  ['#ff3ee0', '#c6f21e', '#23262e'],
  ['#8b8f98', '#c6f21e', '#5d616b'],
];

/** A nation's home kit has the key of its flag and 1. The away kit, with 2, has shirt and trim the other way round. */
const national = new Map<string, Colors>([
  ['br', ['#ffd83c', '#2f9e4f', '#2f5fb5']],
  ['ar', ['#8fd0f5', '#ffffff', '#33384a']],
  ['fr', ['#2a4a9f', '#ffffff', '#ffffff']],
  ['de', ['#ffffff', '#33384a', '#33384a']],
  ['it', ['#2f7fe0', '#ffffff', '#ffffff']],
  ['nl', ['#ff8a2a', '#2a3a6f', '#ffffff']],
  ['pt', ['#c8303a', '#2f9e4f', '#1f7a41']],
  ['hr', ['#f0594a', '#ffffff', '#2f5fb5']],
]);

export const kitNations = countries.filter(({ code }) => national.has(code));

function nationalColors(key: string): Colors | undefined {
  const [, code = '', side] = /^([a-z]{2})([12])$/.exec(key) ?? [];
  const home = national.get(code);
  return home && side === '2' ? [home[1], home[0], home[2]] : home;
}

const PATTERNS = 5;
/** Shirts nearer to each other than this, as points of red, green and blue, are mistaken in play. */
const CLASH = 150;

/** The plain kits of the tutorial's opponents: orange, red, black and yellow. */
export const STORY_KITS = { kids: '19', brothers: '14', ironGate: '34', farmers: '39' };

/** What the armour of a skill looks like. */
export const ARMOUR: Kit = { shirt: '#b8c4d2', trim: '#ffc93c', shorts: '#6c7a8c', pattern: 2 };

const numberOf = (key: string): string | undefined => /(\d+)$/.exec(key)?.[1];

/** Keys that end in a number walk through the list of kits; words get a place of their own. */
export function kitSeed(key: string): number {
  const number = numberOf(key);
  return number ? Number(number) - 1 + outfield.length : hash(key);
}

/** The kit behind any key. */
export function kitOf(key: string): Kit {
  const seed = kitSeed(key);
  const [shirt, trim, shorts] = nationalColors(key) ?? outfield[seed % outfield.length]!;
  return { shirt, trim, shorts, pattern: (numberOf(key) ? seed : seed >>> 5) % PATTERNS };
}

/** What the goalkeeper of a side in that kit wears. */
export function keeperKitOf(key: string): Kit {
  const [shirt, trim, shorts] = inGoal[kitSeed(key) % inGoal.length]!;
  return { shirt, trim, shorts, pattern: 0 };
}

function distance(a: string, b: string): number {
  const channel = (key: string, at: number) => Number.parseInt(kitOf(key).shirt.slice(at, at + 2), 16);
  return Math.hypot(...[1, 3, 5].map(at => channel(a, at) - channel(b, at)));
}

/** Every shirt once, without a pattern: a broad one in the hosts' colour would undo the change. */
const PLAIN_KITS = Array.from({ length: outfield.length * PATTERNS }, (_, i) => `${i + 1}`).filter(
  key => kitOf(key).pattern === 0,
);

/** The kit in which guests play: their own, unless it would be taken for the hosts'. */
export function awayKit(host: string, guest: string): string {
  if (distance(host, guest) >= CLASH) return guest;
  return PLAIN_KITS.reduce((best, key) => (distance(host, key) > distance(host, best) ? key : best));
}
