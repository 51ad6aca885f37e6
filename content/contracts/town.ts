/*
 * Holds node paths for the town's canvases, the player and the things found in the streets, plus
 * the small widgets drawn over them. Three lists at the top carry what repeats, and the building
 * entries are generated from names and spread into the main module beside the handwritten ones.
 */
import type { Contracts } from './index';

/**
 * Shared by three city canvases, so each is expected to have all ten paths. A node found in just
 * one of them belongs in that prefab's own entry.
 */
const canvas = [
  'camera',
  'back/sprite_cao',
  'back/sprite_bg',
  'back/sprite_bg2',
  'front/sprite_bg',
  'mid/back',
  'mid/mid',
  'mid/front',
  'mid/border_top',
  'mid/border_bot',
];
/**
 * Each name completes a prefab path, so wall1 becomes city/mid/prefab_city_mid_building_wall1 with
 * sprite_building and collider under it. The keys are built at run time, so the compiler cannot
 * catch a misspelt name.
 */
const touched = [
  'wall1',
  'wall2',
  'wall3',
  'house1',
  'house2',
  'door_left',
  'door_right',
  'bus_station',
  'bus_station_guidetype1',
  'chinatown',
];
/**
 * Every reward has two sprites, the second with a 2 at its end: exp gives sprite_exp and
 * sprite_exp2, six names in all.
 */
const flying = ['exp', 'diamond', 'gold'].flatMap(name => [`sprite_${name}`, `sprite_${name}2`]);

/** Nodes that the town and its tutorials look up. */
export const contracts: Contracts = {
  common: { 'guide/prefab_common_road_point': ['sprite_road_point'] },
  main: {
    prefab_main_interlude: ['sprite_progress', 'sprite_frame', 'sprite_anim', 'label_tip'],
    'city/prefab_city_canvas': canvas,
    'city/prefab_city_guidetype1_canvas': canvas,
    'city/prefab_brazil_canvas': canvas,
    'city/prefab_city_full_screen_mask': ['btn'],
    'city/prefab_city_player': [
      'body/spine',
      'body/hold_back',
      'effectride1/spine',
      'effect1/spine',
      'effect2/spine',
      'shadow',
      'carShadow/left',
      'carShadow/right',
      'top',
      'hold_box/sprite_box',
      'hold_huanhu/sprite_hold',
      'hold_hand/fhlx',
    ],
    'city/prefab_city_player_res': ['sprite_base', 'bricks'],
    'city/prefab_city_dialog': ['label_content'],
    'city/prefab_city_fly_reward': ['sprite_drop', 'label_num'],
    'city/prefab_city_sprite_drop': ['sprite_drop'],
    'city/mid/prefab_city_box': ['spine'],
    'city/mid/prefab_city_car': ['sprite_car'],
    'city/mid/prefab_city_mid_grass': ['sprite_grass'],
    'city/mid/prefab_city_mid_enterbattle': ['sprite_icon2'],
    'city/ui/prefab_city_task': [
      'btn_task/label_task_name',
      'btn_task/label_task_content',
      'sprite_light',
      'finish',
      'grid',
      ...flying,
    ],
    'city/ui/prefab_city_res_fly': ['sprite_res'],
    'city/ui/prefab_cityUI_res_fly': ['sprite_res'],
    'city/ui/prefab_city_gecao_progress': ['label_progress', 'sprite_progress'],
    'city/ui/prefab_city_action_progress': ['sprite_slide_progress'],
    'city/ui/prefab_city_change_chapter': ['chapter/label_chapter', 'intro/label_intro'],
    ...Object.fromEntries(
      touched.map(name => [`city/mid/prefab_city_mid_building_${name}`, ['sprite_building', 'collider']]),
    ),
  },
};
