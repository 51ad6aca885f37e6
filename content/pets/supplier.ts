import type { SkeletonClip, SkeletonData } from '../../src/engine/prefab/SkeletonData';
import { encodeJson } from '../source/bundles';
import type { Supplier } from '../source/Supplier';

const RATE = 30;
const SIDE = 84;
/** The one bone that moves: it stands on the ground between the pet's feet. */
const BODY = 1;

const wave = (frames: number, at: (turn: number) => number): number[] =>
  Array.from({ length: frames + 1 }, (_, i) => Number(at((2 * Math.PI * i) / frames).toFixed(3)));

/** Breathing, hopping and swinging, each as one round. */
const clips: SkeletonClip[] = [
  { frames: 42, bones: { [BODY]: { scaleY: wave(42, t => 0.975 + 0.025 * Math.cos(t)) } } },
  {
    frames: 12,
    bones: {
      [BODY]: { y: wave(12, t => 12 * Math.abs(Math.sin(t / 2))), scaleY: wave(12, t => 0.97 - 0.05 * Math.cos(t)) },
    },
  },
  {
    frames: 30,
    bones: { [BODY]: { angle: wave(30, t => 14 * Math.sin(t)), y: wave(30, t => 9 * Math.abs(Math.sin(t))) } },
  },
];

const skeleton = (pet: string): SkeletonData => ({
  bones: [
    { name: 'root', parent: -1, x: 0, y: 0 },
    { name: 'body', parent: 0, x: 0, y: 0 },
  ],
  slots: [{ name: 'body', bone: BODY, x: 0, y: SIDE / 2, width: SIDE, height: SIDE, picture: `pet/${pet}` }],
  skins: {},
  rate: RATE,
  clips,
  animations: { idle: 0, move: 1, dance: 2, 'dance*': 2 },
});

/** Pets: an animal for every key. */
export default {
  kind: 'skeleton',
  list: () => [],
  read(module, path) {
    const pet = module === 'pet' && /^spine\/(.+)\/spine$/.exec(path)?.[1];
    return pet ? encodeJson(skeleton(pet)) : undefined;
  },
} satisfies Supplier;
