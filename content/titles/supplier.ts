/*
 * Builds one skeleton in memory, with a slot, a clip and an animation for each champion, and
 * serves it at a single path of the module `title`. Slots, clips and animations follow the order
 * of `CHAMPIONS`, so one index ties them together.
 */
import type { SkeletonClip, SkeletonData } from '../../src/engine/prefab/SkeletonData';
import { encodeJson } from '../source/bundles';
import type { Supplier } from '../source/Supplier';

const RATE = 30;
const FRAMES = 48;
const CHAMPIONS = ['super_cup_champion', 'world_cup_champion'];

/**
 * Holds 49 values: 1 at both ends, so the loop closes without a jump, 1.04 at frame 12 and 0.96 at
 * frame 36.
 */
const breath = Array.from({ length: FRAMES + 1 }, (_, i) => 1 + 0.04 * Math.sin((2 * Math.PI * i) / FRAMES));
const clip = (slot: number): SkeletonClip => ({
  frames: FRAMES,
  bones: { 0: { scaleX: breath, scaleY: breath } },
  shows: [slot],
});

/** One banner for each champion; the animation of its name shows it. */
const champions: SkeletonData = {
  bones: [{ name: 'root', parent: -1, x: 0, y: 0 }],
  slots: CHAMPIONS.map(name => ({
    name,
    bone: 0,
    x: 0,
    y: 0,
    width: 260,
    height: 80,
    picture: `banner/${name}`,
    extra: true,
  })),
  skins: {},
  rate: RATE,
  clips: CHAMPIONS.map((_, i) => clip(i)),
  animations: Object.fromEntries(CHAMPIONS.map((name, i) => [name, i])),
};

/** The titles that move. */
export default {
  kind: 'skeleton',
  list: () => [],
  read: (module, path) => (module === 'title' && path === 'spine/title/champions' ? encodeJson(champions) : undefined),
} satisfies Supplier;
