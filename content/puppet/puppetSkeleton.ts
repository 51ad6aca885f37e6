/*
 * Builds the skeleton data of the puppet for one kind of body. Bones, pieces, rate and baked
 * movements are the same for all bodies; the slots, the head's skin and the slots that a clip
 * shows come from that body's places.
 */
import type { SkeletonClip, SkeletonData, SlotData } from '../../src/engine/prefab/SkeletonData';
import { otherNames, poses } from './animations';
import { bake, RATE } from './bake';
import { type BodyName, bodies, type Place } from './bodies';
import { frameOf } from './parts';
import { boneIndex, bones } from './rig';
import { piecePath, pieces } from './sheets';

/**
 * The offsets run from the bone to the picture's middle, and y changes its sign: a width of 20
 * with x 5 gives 5, a height of 20 with y 5 gives -5.
 */
function slotOf({ slot, bone, part, empty, extra }: Place): SlotData {
  const { width, height, x, y } = frameOf(part);
  return {
    name: slot,
    bone: boneIndex(bone),
    x: width / 2 - x,
    y: y - height / 2,
    width,
    height,
    ...(empty ? {} : { picture: piecePath(part) }),
    ...(extra ? { extra: true } : {}),
  };
}

/** The one puppet with the slots of one kind of body. All of them move alike. */
export function puppetSkeleton(name: BodyName): SkeletonData {
  const { places, byHead } = bodies[name];
  const ofHead = places.filter(place => byHead.includes(place.slot));
  const names = Object.keys(poses);
  const clips = names.map((pose): SkeletonClip => {
    // Holds positions in `places`, which are slot numbers because `slots` is mapped from the same
    // list in the same order.
    const shows = places.flatMap((place, i) =>
      place.extra && poses[pose]!.shows?.includes(place.extra as never) ? i : [],
    );
    return { ...baked(pose), ...(shows.length ? { shows } : {}) };
  });
  return {
    bones,
    slots: places.map(slotOf),
    skins: { 'tou/*': Object.fromEntries(ofHead.map(({ slot, part }) => [slot, piecePath(part, '*')])) },
    pieces,
    rate: RATE,
    clips,
    animations: Object.fromEntries([
      ...names.map((pose, i) => [pose, i]),
      ...Object.entries(otherNames).map(([other, pose]) => [other, names.indexOf(pose)]),
    ]),
  };
}

/**
 * Bodies share these clips, so `shows` must go into a spread copy, not into the clip itself.
 */
const made = new Map<string, SkeletonClip>();

function baked(pose: string): SkeletonClip {
  const clip = made.get(pose) ?? bake(poses[pose]!);
  made.set(pose, clip);
  return clip;
}
