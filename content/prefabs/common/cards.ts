import { badge, fameCard, itemCard, itemCell, label, node, playerCard, slot, smallPlayerCard } from '../../kit';

/** The cards that factories make copies of. */
export const prefabs = {
  prefab_card_node: itemCard('prefab_card_node'),
  prefab_card_node2: itemCell('prefab_card_node2'),
  prefab_itemCard_node: itemCard('prefab_itemCard_node'),
  prefab_head_item: badge('prefab_head_item'),
  prefab_reward_node: node(
    'prefab_reward_node',
    { size: [160, 50] },
    slot('sprite_reward', [46, 46], { at: [-54, 0] }),
    label('label_num', '', { at: [-24, 0], anchor: [0, 0.5], style: 'light', fontSize: 28 }),
  ),
  'role/prefab_commonNormalRoleCard': smallPlayerCard('prefab_commonNormalRoleCard'),
  'role/prefab_commonRoleCard': playerCard('prefab_commonRoleCard'),
  'role/mingrentang/prefab_commonRoleMingRenCard': fameCard('prefab_commonRoleMingRenCard'),
};
