import { GameModule } from '../../names/GameModule';
import { CityLayer } from '../city/CityConst';
import { type Decoration, Decorations, springScenery } from '../walk/Decorations';
import type { WalkField } from '../walk/WalkField';

const festive = (name: string, x: number, y: number, layer: string = CityLayer.mid_mid, scale = 2): Decoration => ({
  building: `city/mods/spring/prefab_${name}`,
  module: GameModule.Main,
  layer,
  pos: [x, y],
  scale,
});

const SPRING: Decoration[] = [
  ...springScenery,
  { node: 'back/sprite_road', bg: 'textures/city/street/spring/ground/spriteFrame' },
  { hide: 'back/prefab_city_back_entity' },
  festive('spring_floor', 0, 0, CityLayer.mid_back, 1),
  festive('mod_xueren1', 1111, 111),
  festive('mod_xueren2', 2368, 159),
  festive('mod_xueren3', -1929, 169),
  festive('mod_xueren4', -2915, 228),
  festive('mod_zhongguojie', -2055, 401),
  festive('mod_denglong1', -149, 185),
  festive('mod_denglong2', 3240, 212),
  festive('mod_denglong2', -2816, 155),
];

/** The town's street skins. */
export class CityMods extends Decorations {
  constructor(town: WalkField) {
    super(town, new Map([['1', SPRING]]));
  }
}
