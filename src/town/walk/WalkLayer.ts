/** The layers of a field's canvas, from back to front, as paths below it. */
export const WalkLayer = {
  back: 'back',
  /** Buildings, stacked by their `SortIndex`. */
  mid_back: 'mid/back',
  /** Figures and what stands among them, stacked by depth. */
  mid_mid: 'mid/mid',
  /** Bubbles, bars and what flies. */
  mid_front: 'mid/front',
  front: 'front',
} as const;
