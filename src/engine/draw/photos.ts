import type { View } from './cameras';

/** A picture as pixels: red, green, blue and alpha, row by row from the top. */
export interface Photo {
  width: number;
  height: number;
  pixels: Uint8ClampedArray<ArrayBuffer>;
}

/** A rectangle of a world, from its lower left corner. */
export interface PhotoArea {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Draws what a view sees of an area, one pixel for each unit. Filled while the engine draws; absent without a screen. */
export const photos: { take?: (view: View, area: PhotoArea) => Photo } = {};
