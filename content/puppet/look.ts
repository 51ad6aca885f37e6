import { kitOf, kitSeed } from '../catalogue/kits';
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

const shoes = ['#ff7a3c', '#35c4e8', '#ffd23f', '#f66ca5', '#5fcb55', '#4a4a5a'];

const at = <T>(list: readonly T[], number: number): T => list[number % list.length]!;

function clothesOf(key: string): Pick<PuppetLook, 'shirt' | 'trim' | 'shorts' | 'socks' | 'shoes' | 'pattern'> {
  const kit = kitOf(key);
  return { ...kit, socks: kit.trim, shoes: at(shoes, kitSeed(key)) };
}

/** A look for any key, the same on every run. */
export function puppetLook(key: string, given: Partial<PuppetLook> = {}): PuppetLook {
  const seed = (of: string) => hash(`${of} of ${key}`);
  return {
    skin: at(skins, seed('skin')),
    hair: at(hairs, seed('hair')),
    hairStyle: seed('style'),
    face: seed('face'),
    ...clothesOf(key),
    ...given,
  };
}
