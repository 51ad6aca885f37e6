import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { node, use } from '../node';
import { sprite } from '../sprite';
import { far } from './street';

/** Where a street's height 0 lies, from the middle of the screen. */
export const STREET: [number, number] = [0, -330];

/** How a street differs from its sisters, apart from what stands in it. */
interface Scenery {
  /** The folder of its pictures "sky", "distance", "ground" and "front". */
  pictures: string;
  length: number;
  /** The lower edge of each picture, and the share of the camera's way that it goes. */
  sky: [y: number, follow: number];
  distance: [y: number, follow: number];
  front: [y: number, follow: number];
  ground: [y: number, height: number];
}

/** The camera of a world that is walked. Worlds of a higher `order` are drawn over the others. */
export const fieldCamera = (layer: number, order: number): NodeData =>
  node('camera', { components: [use('Camera', { mask: layer, order })] });

/** What lies behind and before all else of a street. Street skins find these nodes by their names. */
export function scenery({ pictures, length, sky, distance, ground, front }: Scenery) {
  const strip = (name: string, picture: string, height: number, [y, follow]: [number, number]) =>
    sprite(name, `${pictures}/${picture}`, {
      at: [0, y],
      anchor: [0.5, 0],
      size: [length, height],
      mode: 'tiled',
      components: far(follow),
    });
  const halfSky = (name: string, x: number) =>
    sprite(name, `${pictures}/sky`, { at: [x, sky[0]], anchor: [0.5, 0], size: [1502, 760], components: far(sky[1]) });
  return {
    back: [
      halfSky('sprite_bg', -750),
      halfSky('sprite_bg2', 750),
      strip('sprite_cao', 'distance', 280, distance),
      strip('sprite_road', 'ground', ground[1], [ground[0], 0]),
    ],
    front: node('front', { at: STREET }, strip('sprite_bg', 'front', 540, front)),
  };
}
