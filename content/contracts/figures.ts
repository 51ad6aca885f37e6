import type { Contracts } from './index';

/** Nodes that figures, pets and titles look up. */
export const contracts: Contracts = {
  common: {
    'player/player_avatar_spine': ['spine'],
    'player/prefab_common_player': ['body/spine', 'hold_huanhu/sprite_hold'],
  },
  pet: { prefab_pet_node: ['body/spine'] },
  title: { prefab_title: ['pic', 'spine/sp', 'spine/starGroup/star5', 'spine/specStar/txt'] },
};
