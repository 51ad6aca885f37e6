import type { Contracts } from '.';

/** Tutorials point at these. The tables of buttons are checked by playing them. */
export const contracts: Contracts = {
  common: {
    'topui/prefab_toparound': [
      ...['left_bot/btn_shop', 'left_bot/btn_club', 'left_bot/elasticBtnGroup/btn_appoint'],
      ...['btn_drop', 'btn_equip', 'btn_mrt', 'btn_huache'].map(name => `right_bot/${name}`),
      ...['btn_buildteam', 'btn_leagueopen', 'btn_vip'].map(name => `right_top/btn_list/${name}`),
    ],
    'dialog/prefab_dialog_node': ['label_content', 'sprite_type'],
  },
};
