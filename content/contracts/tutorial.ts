import type { Contracts } from './index';

/** Nodes of the tutorials' own prefabs. Those that their steps point at are checked with the steps. */
export const contracts: Contracts = {
  common: {
    'guide/prefab_common_guide_handAnim': ['hand'],
    'guide/prefab_common_trigger_tip': ['label_title', 'rich_content', 'btn_ok', 'btn_never_trigger'].map(
      name => `dialog/${name}`,
    ),
  },
  main: {
    'city/guide/prefab_city_guide_car': ['car'],
    'city/guide/prefab_city_guide_car2': ['car', 'dialog/label_content'],
    'city/guide/prefab_city_guide_car3': ['car', 'gastow/label_content', 'brolund/label_content'],
    'city/guide/prefab_city_guide_laba_dialog': ['label_content'],
    'city/prefab_city_common_dialog': ['label_content'],
    'city/mid/prefab_city_ship': ['node_pos_1', 'node_pos_2'],
  },
};
