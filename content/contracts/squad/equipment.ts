import type { Contracts } from '..';
import { below } from '../below';

/** Nodes of equipment, jerseys, posts and collectibles that tutorials point at, or that are filled only now and then. */
export const contracts: Contracts = {
  equip: {
    'equipShop/equipShopMain': ['btnBack', 'content', 'odds/window/rows/prp6/txtPrp'],
    'equipShop/prefab_equipDrop': [
      ...below('bg', 'purple/btn_dropNum', 'yellow/btn_dropNum', 'yellow/advert'),
      ...[50, 56, 57, 101].map(id => `tags/view/content/activity_${id}/btn`),
    ],
    'equipShop/prefab_equipForge': ['bgTop/fail', 'bgTop/content/num/detail', 'bgBottom/list/empty/btnGoDrop'],
  },
  common: {
    'role/cloth/prefab_clothTotalView': ['window/ItemList/view/content'],
    'role/cloth/prefab_clothUpStarNode': below(
      'sprite_cloth',
      'sprite_tip',
      'chuanqi/sprite_jiesuo',
      'chuanqi/sprite_tag',
    ),
    'role/clothchuanqi/prefab_clothchaunqiDetail': below('window/chuanqi', 'btn_all', 'content'),
    'role/clothchuanqi/prefab_clothqianghua': ['xiangqin', 'slider', 'fenzhi'],
  },
  appoint: {
    prefab_appoint: below(
      'window',
      'appoint/ItemList/view/content',
      'btn_close',
      'platformAppoint/layout/appointItem3',
    ),
    prefab_appoint_lineNode: ['card1'],
    prefab_appointMember: below('window', 'memberList/view/content', 'grids/grid1/skill', 'btn_close'),
    prefab_appointSkill: ['window/bg/btn_close'],
  },
  cangpin: { prefab_fhlx: ['passive/attrs'] },
};
