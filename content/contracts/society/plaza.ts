/*
 * Lists node paths for the union's canvas and buildings, the coffee and laolunsi scenes, and the
 * modules coffeeinvite and unionhuache. The entries are plain literals with no shared lists, so a
 * node renamed in several prefabs must be changed in each of them: collider_trigger, for one,
 * stands in all four building prefabs.
 */
import type { Contracts } from '../index';

/**
 * Where nodes are numbered, an entry may name a single one, as with line3 in the coffee menu, so
 * its siblings are not covered by it.
 */
export const contracts: Contracts = {
  union: {
    prefab_union_canvas: [
      'camera',
      'back/sprite_cao',
      'back/sprite_bg',
      'back/sprite_bg2',
      'front/sprite_bg',
      'mid/back',
      'mid/mid',
      'mid/front',
    ],
    prefab_union_dialog: ['label_content'],
    'buildings/prefab_union_building_sign': ['collider_trigger', 'collider_pretrigger', 'dialog', 'slider/progress'],
    'buildings/prefab_union_building_donate': [
      'collider_trigger',
      'collider_pretrigger',
      'sprite_close',
      'tip/label_money',
      'tip/label_point',
    ],
    'buildings/prefab_union_building_stage': [
      'collider_trigger',
      'sprite_close',
      'baobiao1/baobiao',
      'baobiao2/baobiao',
    ],
  },
  'scene-coffee': {
    'ui/prefab_menu': ['btn_close', 'window/btnPick', 'window/line3/btnGrid/selected'],
    'buildings/prefab_coffee_building_table': [
      'collider_trigger',
      'slider/progress',
      'slot1/sprite_cup',
      'slot2/sprite_cup',
    ],
  },
  coffeeinvite: { prefab_coffeeInvite: ['window/union/tableview/view/content'], prefab_lineNode: ['btnInvite/txt'] },
  'scene-laolunsi': { 'ui/prefab_laolunsi': ['btn_flower/label_num', 'btn_box/sprite_progress', 'btn_auto/sprite_bg'] },
  unionhuache: {
    prefab_huache: ['window/tableview/view/content', 'window/ScrollView/view/content/path2/btn_goto'],
    prefab_huache_node: ['btn_send'],
  },
};
