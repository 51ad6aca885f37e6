/*
 * Sets out the node paths expected in each prefab, as arrays filed under a module and then under
 * the prefab's own path. A path uses slashes to step from parent to child. Numbered nodes are
 * generated, so i from 1 to 3 gives status/status1/sprite_status up to status3. One key is the
 * imported AGAINST_PREFAB, so that entry follows the constant if its value changes.
 */
import { AGAINST_PREFAB } from '../../../src/names/match/pitch';
import type { Contracts } from '..';

/**
 * The left and the right HUD prefabs share this one array, so a node added or renamed here is
 * expected of both.
 */
const hpBar = ['sprite_slider', 'sprite_slider_middle', 'sprite_white', 'label_name'];

/** Nodes that the field of a match, its actors and their skills look up. */
export const contracts: Contracts = {
  player: {
    prefab_player: [
      ...['body/spine', 'shadow', 'ball', 'hud', 'top_layer', 'effect/sprite_effect'],
      ...[1, 2, 3].map(i => `status/status${i}/sprite_status`),
    ],
  },
  battle: {
    prefab_battle_canvas: ['bg', 'grid', 'actors', 'hud', 'factory', 'camera'],
    prefab_battle_bg: ['sprite_bg'],
    prefab_battle_football: [
      'sprite_football_shadow',
      'ball/mask/sprite_football_mat',
      'ball/effect_back/spine',
      'ball/effect_front/spine',
    ],
    prefab_door_top: ['body/spine'],
    prefab_door_floor: ['sprite_floor'],
    prefab_battle_effect: ['effect'],
    prefab_battle_pet: ['spine'],
    prefab_battle_hud_left: hpBar,
    prefab_battle_hud_right: hpBar,
    prefab_battle_dam_normal: ['label_font'],
    prefab_battle_recover_normal: ['label_font'],
    prefab_battle_hud_fly: ['label_content'],
    prefab_battle_hud_equip: ['label_name'],
    prefab_battle_hud_vedio: ['label_name'],
    prefab_battle_hud_mrt: ['label_name'],
    [AGAINST_PREFAB]: ['sprite_bg', 'label_num', 'label_add_opt'],
    'utils/prefab_battle_grid': ['label_id'],
  },
};
