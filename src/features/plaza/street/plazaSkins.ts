import { festive, springScenery } from '../../../town/walk/Decorations';

/** The plaza wears the town's street skin, with the town's ornaments. */
export const plazaSkins = new Map([
  [
    '1',
    [
      ...springScenery,
      festive('mod_denglong2', 2851, 212, 2),
      festive('mod_denglong2', -1444, 155, 2),
      festive('mod_denglong2', -3456, 155, 2),
      festive('mod_xueren1', 858, 187, 2),
      festive('mod_xueren3', 2842, 209, 2),
    ],
  ],
]);
