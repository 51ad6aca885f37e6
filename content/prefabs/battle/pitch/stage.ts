import { Effect, effectPath } from '../../../../src/names/match/Effect';
import { GoalPlace, GROUND_SIZE, PITCH_LAYER } from '../../../../src/names/match/pitch';
import { area, label, node, SCREEN, skeleton, slot, sprite, use } from '../../../kit';
import { GOAL_VIEW } from '../../../paint/stadium/goal';

const BALL: [number, number] = [30, 30];
/** The ball's middle above the place where it lies. */
const RESTING: [number, number] = [0, 14];

/** The camera's leads on the ball count from the left edge of the screen: the pitch's centre stands at its middle. */
const canvas = node(
  'prefab_battle_canvas',
  { at: [SCREEN[0] / 2, SCREEN[1] / 2], layer: PITCH_LAYER },
  node('bg'),
  node('grid'),
  node('actors'),
  node('hud'),
  node('factory', { hidden: true }),
  // Over the plaza and its scenes, from which a replay may be opened.
  node('camera', { components: [use('Camera', { mask: PITCH_LAYER, order: 50 })] }),
);

const effectSlot = (name: string) => node(name, { at: RESTING }, skeleton('spine', null));

const football = node(
  'prefab_battle_football',
  {},
  sprite('sprite_football_shadow', 'battle:texture/shadow', { size: [34, 13] }),
  node(
    'ball',
    {},
    effectSlot('effect_back'),
    node(
      'mask',
      { at: RESTING },
      sprite('sprite_football_mat', 'battle:texture/ball/mat', { size: BALL }),
      sprite('sprite_light', 'battle:texture/ball/light', { size: BALL }),
    ),
    effectSlot('effect_front'),
  ),
);

const doorFloor = node(
  'prefab_door_floor',
  {},
  slot('sprite_floor', [GOAL_VIEW.width, GOAL_VIEW.height], {
    anchor: [0, 1],
    at: [GOAL_VIEW.left - GoalPlace.floor.x, GOAL_VIEW.top - GoalPlace.floor.y],
  }),
);

const gridCell = node(
  'prefab_battle_grid',
  {},
  area('sprite_cell', '#000000', { size: [38, 38], alpha: 50 }),
  label('label_id', '', { style: 'light', fontSize: 14, lineHeight: 16, outlineWidth: 0 }),
);

export const prefabs = {
  prefab_battle_canvas: canvas,
  prefab_battle_bg: node('prefab_battle_bg', {}, slot('sprite_bg', [GROUND_SIZE.width, GROUND_SIZE.height])),
  prefab_battle_football: football,
  prefab_door_top: node('prefab_door_top', {}, node('body', {}, skeleton('spine', null))),
  prefab_door_floor: doorFloor,
  prefab_battle_pet: node(
    'prefab_battle_pet',
    {},
    sprite('shadow', 'battle:texture/shadow', { size: [70, 20] }),
    skeleton('spine', null),
  ),
  prefab_battle_effect: node('prefab_battle_effect', {}, skeleton('effect', null)),
  [`effect/${Effect.keeper_adddef}`]: node(
    Effect.keeper_adddef,
    {},
    skeleton('effect', `battle:${effectPath(Effect.keeper_adddef)}`),
  ),
  'utils/prefab_battle_grid': gridCell,
};
