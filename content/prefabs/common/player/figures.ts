import { node, skeleton, slot, sprite, use } from '../../../kit';

/** Figures stand with their feet at the origin; code gives them their skeletons. */
export const prefabs = {
  'player/player_avatar_spine': node('player_avatar_spine', {}, skeleton('spine', null)),
  'player/prefab_common_player': node(
    'prefab_common_player',
    { components: [use('Box', { width: 50, height: 24, moving: true })] },
    sprite('shadow', 'ui/shadow', { size: [76, 24] }),
    node('body', {}, skeleton('spine', null)),
    node('hold_huanhu', { hidden: true }, slot('sprite_hold', [120, 80])),
  ),
};
