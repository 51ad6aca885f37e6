/** The block with the user's rank. */
export const COMMON = 'bg/sprite_ground_bg/common';

export const pagePath = (name: 'competitor' | 'shop' | 'rank' | 'record'): string =>
  `bg/sprite_ground_bg/content/prefab_${name}View`;
