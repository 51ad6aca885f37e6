import { badge, fameCard, itemCard, playerCard, smallPlayerCard } from '../../kit';

/** The cards that factories make copies of. */
export const prefabs = {
  prefab_card_node: itemCard('prefab_card_node'),
  prefab_card_node2: itemCard('prefab_card_node2'),
  prefab_itemCard_node: itemCard('prefab_itemCard_node'),
  prefab_head_item: badge('prefab_head_item'),
  'role/prefab_commonNormalRoleCard': smallPlayerCard('prefab_commonNormalRoleCard'),
  'role/prefab_commonRoleCard': playerCard('prefab_commonRoleCard'),
  'role/mingrentang/prefab_commonRoleMingRenCard': fameCard('prefab_commonRoleMingRenCard'),
};
