/** The page of a chapter. */
export const PAGE: [width: number, height: number] = [710, 880];

/** Where its nine stages stand, from the page's middle, y upwards. The road is drawn through them. */
export const STAGE_PLACES: readonly [x: number, y: number][] = [
  [-205, -270],
  [-20, -305],
  [165, -255],
  [205, -35],
  [10, -55],
  [-185, -15],
  [-150, 205],
  [35, 185],
  [220, 245],
];
