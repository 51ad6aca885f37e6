/*
 * Answers a skeleton's path with its data as encoded JSON. A table pairs patterns with makers;
 * `read` tries them from the top and hands the captured word to the first that fits. Nothing is
 * kept between reads here, so a repeated path is made and encoded again.
 */
import type { SkeletonData } from '../../src/engine/prefab/SkeletonData';
import { encodeJson } from '../source/bundles';
import type { Supplier } from '../source/Supplier';
import { burstSkeleton, kickerSkeleton } from './overlord';
import { floatSkeleton, propSkeleton } from './propSkeleton';
import { puppetSkeleton } from './puppetSkeleton';

/** A box wears the skin that is named like its animation. */
const boxSkins = (pictureOf: (word: string, grade: number) => string) =>
  Object.fromEntries(
    ['lv', 'lan', 'zi', 'huang', 'hong'].map((word, i) => [word, { picture: pictureOf(word, i + 1) }]),
  );

/**
 * Keyed by the five words, which also end the picture's path: 'lan' wears
 * `textures/city/chest/lan`.
 */
const CHEST_GRADES = boxSkins(word => `textures/city/chest/${word}`);
/**
 * Here the word is only the key and its place in the list, counted from 1, picks the picture: 'zi'
 * is third and gets `textures/sprite_icon_expressbox03`.
 */
const PARCELS = boxSkins((_word, grade) => `textures/sprite_icon_expressbox0${grade}`);

/** Skeletons by the paths under which the game asks for them. */
const names: [pattern: RegExp, make: (word: string) => SkeletonData][] = [
  [
    /^spine\/city\/chest$/,
    () => ({ ...propSkeleton('chest', 'textures/city/things/plainChest'), skins: CHEST_GRADES }),
  ],
  [/^spine\/express\/box$/, () => ({ ...propSkeleton('parcel', 'textures/sprite_icon_expressbox01'), skins: PARCELS })],
  [/^spine\/delivery\/(car|plane)$/, kind => propSkeleton(kind as 'car' | 'plane', `textures/sprite_${kind}`)],
  [/^spine\/offer\/gift$/, () => propSkeleton('gift', 'textures/sprite_gift')],
  [/^spine\/delivery\/star$/, () => propSkeleton('effect', 'textures/sprite_star')],
  [/^spine\/draw\/([\w-]+)$/, icon => propSkeleton('draw', `ui/bigIcon/${icon}`)],
  [/^spine\/bazhu\/kicker$/, kickerSkeleton],
  [/^spine\/bazhu\/burst$/, burstSkeleton],
  [/^spine\/city\/ride\/(\w+)$/, kind => propSkeleton('ride', `textures/city/things/${kind}`)],
  [/^spine\/guide\/hand$/, () => propSkeleton('hand', 'guide/hand')],
  [/^spine\/plaza\/float$/, floatSkeleton],
  [/^spine\/machine\/(\w+)$/, name => propSkeleton('speaker', `machines/${name}`)],
  [/^spine\/city\/speaker$/, () => propSkeleton('speaker', 'textures/city/things/speaker')],
  [/^spine\/user_body_avatar\/player$/, () => puppetSkeleton('avatar')],
  [/^spine\/city_body_changxiu\/player$/, () => puppetSkeleton('longSleeves')],
  [/^spine\/city_body_\w+\/player$/, () => puppetSkeleton('shortSleeves')],
  [/^spine\/(?:country_)?keeper_body\w*\/player$/, () => puppetSkeleton('keeper')],
  [/^spine\/(?:football_body|country_player_body)\w*\/player$/, () => puppetSkeleton('player')],
  [/^spine\/(\w+)\/spine$/, pet => propSkeleton('pet', `prop/${pet}`)],
  [/^spine\/emblem\/(\w+)$/, emblem => propSkeleton('emblem', `prop/${emblem}`)],
  [/^spine\/effect\/\w+\/(\w+)$/, effect => propSkeleton('effect', `prop/${effect}`)],
  [/^spine\/feidie\/(\w+)$/, saucer => propSkeleton('saucer', `prop/${saucer}`)],
  [/^spine\/(?:wing|tianma|tianma_ma)\/(\w+)$/, effect => propSkeleton('effect', `prop/${effect}`)],
];

export default {
  kind: 'skeleton',
  // Several patterns take any word, so the paths cannot be counted out from the table.
  list: () => [],
  read(_module, path) {
    // Order decides where patterns overlap: `spine/city_body_changxiu/player` also fits the wider
    // `city_body_\w+` below it, and would get short sleeves if that came first.
    for (const [pattern, make] of names) {
      const found = pattern.exec(path);
      // Only the first captured group reaches the maker, which is why groups that merely offer a
      // choice are written `(?:…)`. Patterns without a capture pass an empty word.
      if (found) return encodeJson(make(found[1] ?? ''));
    }
    return undefined;
  },
} satisfies Supplier;
