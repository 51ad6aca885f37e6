/*
 * Builds the node paths expected in reward popups, first as small shared lists and then as one
 * table by prefab. The rewards table is spread into the common module, while the one popup of the
 * match module reuses just the mask list.
 */
import type { Contracts } from '.';

/**
 * Spread into every prefab here whose name ends in popWindow, the one under match included.
 */
const popup = ['mask'];
/**
 * Each name becomes a path to its number, so hp gives attrGroup/hp/num.
 */
const attributes = ['hp', 'resist', 'kick', 'def', 'intercept', 'keep', 'pass', 'att'].map(
  name => `attrGroup/${name}/num`,
);
/**
 * The manual drop uses this list as it stands; the normal member drop adds season and btn_skip.
 */
const player = ['sprite_mask', 'sprite_member_icon', 'sprite_line', 'sprite_tag', 'label_name', ...attributes];
/**
 * Common to the small member and item cells, which each append their own extras.
 */
const cell = ['icon', 'label_name', 'num', 'tag', 'piece', 'season', 'season_2'];

/** Nodes that the views of rewards and rises look up. */
const rewards = {
  'drop/prefab_drop_common': ['mask', 'window/sprite_bg/ScrollView/view/content'],
  'drop/prefab_drop_member': [...player, 'season', 'btn_skip'],
  'drop/prefab_manual_drop_member': player,
  'drop/prefab_drop_cloth': ['sprite_mask', 'sprite_cloth_icon', 'label_name', 'label_title'],
  'drop/prefab_drop_equip': ['sprite_mask', 'sprite_equip_icon/numBg', 'label_name', 'label_title', 'sprite_pos'],
  'drop/prefab_member': [...cell, 'type'],
  'drop/prefab_equip': [
    'icon',
    'starGroup/star5/blank',
    'extendEquip/sprite_tag',
    'extendEquip/label_level',
    'extendEquip/numBg',
    'equipBreak',
  ],
  'drop/prefab_common': [...cell, 'line', 'equipPiece', 'starGroup/star1/light', 'sprite_trial', 'time/txt'],
  prefab_roleBreak_popWindow: [...popup, 'content/label_lv/num', 'content/label_skill/num'],
  prefab_teamBreak_popWindow: [...popup, 'label_Num'],
  prefab_teamLevelUp_popWindow: [...popup, 'label_curNum/label_afterNum'],
  prefab_teamBattleUp_popWindow: [
    ...popup,
    'window/textContent/label_curNum',
    'window/textContent/label_afterNum',
    'window/sprite_fire',
  ],
  prefab_vipLevelUp_popWindow: [...popup, 'tip/level/intro', 'sprite_bg'],
};

/**
 * Entries written after the rewards spread would replace a rewards entry with the same prefab
 * path, so keep the paths distinct.
 */
export const contracts: Contracts = {
  common: {
    ...rewards,
    prefab_tip_advert_window: ['label_intro', 'btn_close', 'btn_cancel', 'btn_ok', 'btn_goMonthCard'].map(
      name => `window/${name}`,
    ),
    'guide/prefab_guide_comic': ['sprite_light', 'sprite_mask', ...[1, 2, 3, 4].map(i => `sprite_comic${i}`)],
  },
  match: {
    prefab_matchLvUp_popWindow: [
      ...popup,
      ...['head', 'matchNode/sprite_old', 'matchNode/sprite_new', 'bot/table'],
      ...['lv', 'buff', 'fan'].map(line => `mid/${line}/txtNum`),
    ],
  },
};
