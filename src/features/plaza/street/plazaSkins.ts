import { GameModule } from '../../../names/GameModule';
import { type Decoration, springScenery } from '../../../town/walk/Decorations';
import { WalkLayer } from '../../../town/walk/WalkLayer';

const festive = (name: string, x: number, y: number, layer: string = WalkLayer.mid_mid): Decoration => ({
  building: `city/mods/spring/prefab_${name}`,
  module: GameModule.Main,
  layer,
  pos: [x, y],
  scale: 1,
});

/** The plaza wears the town's street skin, with the town's ornaments. */
export const plazaSkins = new Map([
  [
    '1',
    [
      ...springScenery,
      festive('spring_floor', 0, 0, WalkLayer.mid_back),
      festive('mod_denglong2', 2851, 212),
      festive('mod_denglong2', -1444, 155),
      festive('mod_denglong2', -3456, 155),
      festive('mod_xueren1', 858, 187),
      festive('mod_xueren3', 2842, 209),
    ],
  ],
]);
