import { hash } from '../paint/hash';

/** Pets whose keys say what they are. */
const known: [RegExp, string][] = [
  [/tuolu|camel/i, 'two-hump-camel'],
  [/swan/, 'swan'],
  [/tiger/, 'tiger'],
  [/bear/, 'polar-bear'],
  [/fox/, 'fox'],
  [/gou|dog/i, 'dog'],
  [/mao|cat/i, 'cat'],
  [/tu|rabbit/i, 'rabbit'],
  [/ji|chick/i, 'front-facing-baby-chick'],
  [/qie|penguin/i, 'penguin'],
];

const others = ['dog', 'penguin', 'poodle', 'rabbit', 'hatching-chick', 'cat', 'duck', 'hedgehog', 'turtle', 'otter'];

/** The icon of the animal behind a pet's key. */
export const animalOf = (pet: string): string =>
  known.find(([pattern]) => pattern.test(pet))?.[1] ?? others[hash(pet) % others.length]!;
