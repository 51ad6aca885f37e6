/*
 * Lists the node paths that guide steps need on the role screens and the skill video list, with
 * the numbered and prefixed ones generated.
 */
import type { Contracts } from '..';

/**
 * Counts from 1 to 8, as the node names do.
 */
const toggles = [1, 2, 3, 4, 5, 6, 7, 8].map(k => `ToggleGroup/Toggle${k}`);
/**
 * Each name gets the btn_ prefix, so coach gives btnGroup/btn_coach.
 */
const buttons = ['tujian', 'autoUp', 'formation', 'coach', 'qiuyi', 'skillVideo'].map(name => `btnGroup/btn_${name}`);

/** What tutorials point at. */
export const contracts: Contracts = {
  common: {
    'role/prefab_commonRoleDetail': [
      'mask',
      'window/btn_close',
      'window/btn_star_tag',
      'window/upLevel/btn_upLevel',
      'window/top/detail/equip',
      'window/top/detail/btn_skillVideo',
      'window/upStar/cost1',
    ],
  },
  skillvideo: { prefab_skillvideo: ['btn_back', 'content/videoList/view/content'] },
  role: {
    prefab_role: [...toggles, ...buttons, 'table_view/view/content'],
    'upStar/prefab_upStarList': ['window/ItemList/view/content', 'window/btn_confirm'],
  },
};
