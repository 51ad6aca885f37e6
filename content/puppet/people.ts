import { kitOf, STORY_KITS } from '../catalogue/kits';
import { playerByPic } from '../catalogue/players';
import { type Haircut, traitsOf } from '../paint/figure';
import { hash } from '../paint/hash';
import { lookOf } from '../paint/looks';
import { type PuppetLook, puppetLook } from './look';

/** The puppet's haircuts that come nearest to those of the portraits. */
const haircuts: Record<Haircut, number> = {
  shortFlat: 3,
  shortRound: 5,
  shortWaved: 0,
  shortCurly: 2,
  theCaesar: 5,
  theCaesarAndSidePart: 0,
  dreads01: 1,
  dreads02: 2,
  frizzle: 2,
  shaggyMullet: 4,
  sides: 7,
  bob: 6,
};

/** A player in another skin, whose key is his own, '_' and the skin's, is known by his hair. */
const dyes = ['#e8eef5', '#f0594a', '#4db4f2', '#ffc93c', '#a86ae6'];

/** People of the town who look like what they are. */
const known: Record<string, Partial<PuppetLook>> = {
  user: {
    skin: '#ffd9b0',
    hair: '#7a4a2a',
    hairStyle: 1,
    face: 0,
    shirt: '#4cb85a',
    trim: '#fff1a8',
    shorts: '#ffffff',
    pattern: 2,
  },
  bsuser: { skin: '#ffd9b0', hair: '#33251f', hairStyle: 3, face: 0, shirt: '#4cb85a', trim: '#ffffff', pattern: 0 },
  mimei: {
    skin: '#ffd9b0',
    hairStyle: 6,
    hair: '#b8692f',
    shirt: '#f67aa8',
    trim: '#ffffff',
    shorts: '#c8447a',
    face: 0,
  },
  qiumi: { hairStyle: 4, shirt: '#f0594a', trim: '#ffffff', shorts: '#3a4356', pattern: 1 },
  laoban: { hairStyle: 7, shirt: '#3a4356', trim: '#ffc93c', shorts: '#3a4356', pattern: 0 },
  saiyaren: { hairStyle: 1, hair: '#ffd23f', shirt: '#a86ae6', trim: '#ffd23f', shorts: '#3a4356', pattern: 2 },
  shijiebei: { hairStyle: 0, hair: '#e0a84a', shirt: '#ffffff', trim: '#ffc93c', shorts: '#38c0c8', pattern: 1 },
  tianma1: { skin: '#ffd9b0', face: 1 },
  tianma2: { hairStyle: 0, hair: '#e8eef5' },
  tianma: { shirt: '#ffffff', trim: '#f0594a', shorts: '#f0594a', pattern: 2 },
  caishen: { hairStyle: 5, hair: '#33251f', shirt: '#e03a32', trim: '#ffd23f', shorts: '#e03a32', pattern: 2 },
  jizhe: { hairStyle: 0, shirt: '#9fd8f5', trim: '#ffffff', shorts: '#6a5240', pattern: 0 },
};

const CHEF = { shirt: '#ffffff', trim: '#f0594a', shorts: '#3a4356', pattern: 0 };

/** What those of the story wear who have their faces from their portraits. */
const outfits: Record<string, Partial<PuppetLook>> = {
  folmet: CHEF,
  pirwalt: CHEF,
  voridudi: kitOf(STORY_KITS.kids),
  nubrik: kitOf(STORY_KITS.brothers),
  sevtan: kitOf(STORY_KITS.brothers),
  hesmar: kitOf(STORY_KITS.ironGate),
};

/** The look of a person by the key of his portraits, so that he is known again. An empty key is the user. */
export function personLook(key: string): PuppetLook {
  const word = key || 'user';
  if (known[word]) return puppetLook(word, known[word]);
  const [pic = '', variant] = key.split('_');
  const isPlayer = playerByPic(pic) !== undefined;
  const { skin, hair, top } = traitsOf(lookOf(isPlayer ? pic : key));
  return puppetLook(key, {
    skin: `#${skin}`,
    hair: isPlayer && variant ? dyes[hash(variant) % dyes.length]! : `#${hair}`,
    hairStyle: haircuts[top],
    // A player's socks come with his head, and must go with any kit.
    ...(isPlayer && { socks: '#ffffff' }),
    ...outfits[key],
  });
}
