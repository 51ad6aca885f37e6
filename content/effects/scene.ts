import type { BoneMoves, SkeletonClip, SkeletonData, SlotData } from '../../src/engine/prefab/SkeletonData';
import { motifPieces } from './motifs';

/** Where a picture is at one moment, and how much of it is seen. */
export interface Moment {
  x?: number;
  y?: number;
  angle?: number;
  scale?: number;
  /** On top of `scale`. */
  wide?: number;
  tall?: number;
  alpha?: number;
}

/** One picture that moves. */
export interface Layer {
  picture: string;
  size: [width: number, height: number];
  tint?: string;
  /** `time` runs from 0 to 1. */
  at: (time: number) => Moment;
}

/** One animation: its layers from the back to the front. */
export interface Scene {
  seconds: number;
  layers: Layer[];
}

/** The animations of a skeleton by their names. The first also stands in for any other name. */
export type Design = Record<string, Scene>;

/** Small things fly fast: they need more frames a second than figures do. */
const RATE = 30;

/** Layers may be given in lists, and in lists of lists. */
export const scene = (seconds: number, ...layers: (Layer | Layer[] | Layer[][])[]): Scene => ({
  seconds,
  layers: layers.flat(2),
});

/** A row of a clip: nothing where all is as it stands, one number where that holds all the time. */
function row(values: number[], standing: number): number[] | undefined {
  const rounded = values.map(value => Math.round(value * 100) / 100);
  if (rounded.some(value => value !== rounded[0])) return rounded;
  return rounded[0] === standing ? undefined : rounded.slice(0, 1);
}

function bake({ seconds, layers }: Scene, firstSlot: number): SkeletonClip {
  const frames = Math.max(1, Math.round(seconds * RATE));
  const bones: Record<number, BoneMoves> = {};
  const fades: Record<number, number[]> = {};
  for (const [i, layer] of layers.entries()) {
    const moments = Array.from({ length: frames + 1 }, (_, frame) => layer.at(frame / frames));
    const of = (value: (moment: Moment) => number, standing: number) => row(moments.map(value), standing);
    bones[firstSlot + i] = {
      x: of(({ x = 0 }) => x, 0),
      y: of(({ y = 0 }) => y, 0),
      angle: of(({ angle = 0 }) => angle, 0),
      scaleX: of(({ scale = 1, wide = 1 }) => scale * wide, 1),
      scaleY: of(({ scale = 1, tall = 1 }) => scale * tall, 1),
    };
    const fade = of(({ alpha = 1 }) => Math.min(1, Math.max(0, alpha)), 1);
    if (fade) fades[firstSlot + i] = fade;
  }
  return { frames, bones, fades, shows: layers.map((_, i) => firstSlot + i) };
}

const slotOf = ({ picture, size: [width, height], tint }: Layer, i: number): SlotData => ({
  name: `${i}`,
  bone: i,
  x: 0,
  y: 0,
  width,
  height,
  picture,
  extra: true,
  ...(tint && { tint: Number.parseInt(tint.slice(1), 16) }),
});

/** A skeleton with a bone and a slot for every layer. `pieces` are those of pictures beside the sheet of motifs. */
export function skeletonOf(design: Design, pieces: SkeletonData['pieces'] = {}): SkeletonData {
  const scenes = Object.values(design);
  const slots = scenes.flatMap(({ layers }) => layers).map(slotOf);
  const firstSlotOf = (at: number) => scenes.slice(0, at).reduce((count, { layers }) => count + layers.length, 0);
  return {
    bones: slots.map(({ name }) => ({ name, parent: -1, x: 0, y: 0 })),
    slots,
    skins: {},
    pieces: { ...motifPieces, ...pieces },
    rate: RATE,
    clips: scenes.map((each, at) => bake(each, firstSlotOf(at))),
    animations: { ...Object.fromEntries(Object.keys(design).map((name, at) => [name, at])), '*': 0 },
  };
}
