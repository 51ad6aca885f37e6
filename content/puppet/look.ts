import { hash } from '../paint/hash';

/** Everything that the painters of the pieces need to know. */
export interface PuppetLook {
  skin: string;
  hair: string;
  hairStyle: number;
  face: number;
  shirt: string;
  /** Stripes, sleeve ends and collar. */
  trim: string;
  pattern: number;
  shorts: string;
  socks: string;
  shoes: string;
}

export const skins = ['#ffd9b0', '#f4bd8c', '#e2a06c', '#b97a4a', '#8a5633', '#6d4328'];
const hairs = ['#33251f', '#4a3226', '#7a4a2a', '#b8692f', '#e0a84a', '#2a2a35', '#8f3f2a'];

const kits: [shirt: string, trim: string, shorts: string][] = [
  ['#f0594a', '#ffffff', '#ffffff'],
  ['#3f8fe0', '#ffffff', '#2a5fa8'],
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

const shoes = ['#ff7a3c', '#35c4e8', '#ffd23f', '#f66ca5', '#5fcb55', '#4a4a5a'];

const at = <T>(list: readonly T[], number: number): T => list[number % list.length]!;

/** The clothes behind a key: numbers walk through the list of kits, words get one of their own. */
function kitOf(key: string): Pick<PuppetLook, 'shirt' | 'trim' | 'shorts' | 'socks' | 'shoes' | 'pattern'> {
  const number = /(\d+)$/.exec(key);
  const seed = number ? Number(number[1]) - 1 + kits.length : hash(key);
  const [shirt, trim, shorts] = at(kits, seed);
  return { shirt, trim, shorts, socks: trim, shoes: at(shoes, seed), pattern: number ? seed % 5 : (seed >>> 5) % 5 };
}

/** A look for any key, the same on every run. */
export function puppetLook(key: string, given: Partial<PuppetLook> = {}): PuppetLook {
  const seed = (of: string) => hash(`${of} of ${key}`);
  return {
    skin: at(skins, seed('skin')),
    hair: at(hairs, seed('hair')),
    hairStyle: seed('style'),
    face: seed('face'),
    ...kitOf(key),
    ...given,
  };
}
