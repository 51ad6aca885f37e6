/*
 * Lists the pictures, props and hidden nodes that make up the spring look, on top of the shared
 * spring scenery, and hands them to `Decorations`.
 */
import { type Decoration, Decorations, festive, springScenery } from '../walk/Decorations';
import type { WalkField } from '../walk/WalkField';

const SPRING: Decoration[] = [
  ...springScenery,
  { node: 'back/sprite_road', bg: 'textures/city/street/spring/ground/spriteFrame' },
  { hide: 'back/prefab_city_back_entity' },
  festive('mod_xueren1', 1111, 111, 2),
  festive('mod_xueren2', 2368, 159, 2),
  festive('mod_xueren3', -1929, 169, 2),
  festive('mod_xueren4', -2915, 228, 2),
  festive('mod_zhongguojie', -2055, 401, 2),
  festive('mod_denglong1', -149, 185, 2),
  festive('mod_denglong2', 3240, 212, 2),
  festive('mod_denglong2', -2816, 155, 2),
];

/** The town's street skins. */
export class CityMods extends Decorations {
  constructor(town: WalkField) {
    // Skins are keyed by strings: a lookup with the number 1 would miss this entry.
    super(town, new Map([['1', SPRING]]));
  }
}
