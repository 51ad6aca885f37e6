/*
 * Generates the long, regular node lists of the top bars and item windows, and joins them with the
 * irregular paths written out by hand. The detail and buy windows are put together from shared
 * pieces, so a change to a piece reaches each window that spreads it.
 */
import type { Contracts } from '.';

/**
 * Four slots counted from 0, with five parts each, make 20 paths, from res/res0/sprite_icon to
 * res/res3/tip/btn_goto.
 */
const slots = [0, 1, 2, 3].flatMap(i =>
  ['sprite_icon', 'label_num', 'btn_add', 'btn_tip', 'tip/btn_goto'].map(part => `res/res${i}/${part}`),
);
/**
 * Holds just the four parts that all six tabs have; the extra specTip of btn_shequ is listed with
 * the prefab.
 */
const tabs = ['btn_union', 'btn_qiuyuan', 'btn_shequ', 'btn_bisai', 'btn_fuben', 'btn_kuaidi'].flatMap(tab =>
  ['sprite_icon', 'sprite_lock', 'sprite_choose', 'tip'].map(part => `${tab}/${part}`),
);
/**
 * These lines count from 1, unlike the resource slots.
 */
const ways = [1, 2, 3, 4, 5].flatMap(i =>
  ['label_task', 'btn_goto/txt'].map(part => `window/taskGroup/view/content/line${i}/${part}`),
);
/**
 * Used by the item detail and both buyDetail windows; the list purchase window has no item card
 * among its paths and spells out its own.
 */
const item = ['mask', 'window/btn_close', 'window/item/card', 'window/item/label_name', 'window/item/label_num'];
const cost = ['window/cost/sprite_res', 'window/cost/rich_cost'];

export const contracts: Contracts = {
  common: {
    'topui/prefab_topui': [
      ...slots,
      ...['role/userhead/prefab_headAvatar', 'role/userhead/label_lv', 'role/power/label_power'],
      ...['role/username/label_username', 'role/exp/sprite_exp', 'role/sprite_tip'],
      ...['union/unionname/label_name', 'union/level/label_lv', 'union/exp/sprite_exp'],
      ...['union/unionhead/sprite_head', 'union/sprite_tip'],
    ],
    'topui/prefab_topnav': [...tabs, 'btn_shequ/specTip', 'chestNumTip/txt', 'block'],
    'topui/prefab_res_tip': ['sprite_btn', 'sprite_bg', 'content/tip1/label_tip', 'content/tip2/label_tip'],
    'item/prefab_itemDetail': [
      ...item,
      ...ways,
      'window/rich_intro',
      'window/attrs/attr3/rich_attr',
      'window/item/btn_use',
    ],
    'buy/prefab_buyDetail': [
      ...item,
      ...cost,
      'window/count/btn_add',
      'window/buttons/btn_buy',
      'window/buttons/prefab_advert',
    ],
    'buy/prefab_buyDetail2': [...item, ...cost, 'window/label_tip', 'window/btn_buy'],
    'buy/prefab_commonList_buyWindow': [
      'mask',
      'window/btn_close',
      'window/rich_tip',
      'window/ItemList',
      'window/btn_buy/txt',
    ],
  },
};
