import { button, pictureButton } from '../../kit';
import { renameBox } from '../../kit/dialogs/rename';

/** New names for the player's team and for the association. */
export const prefabs = {
  prefab_rename: renameBox(
    'prefab_rename',
    '球队改名',
    -46,
    pictureButton('sprite_sz', 'ui/icon/game-die', { at: [206, 56], size: [76, 76] }),
    // Lies over the button that it locks.
    button('btn_riskcontrolmode', '暂停改名', { at: [0, -124], tone: 'gray', hidden: true }),
  ),
  prefab_rename_union: renameBox('prefab_rename_union', '足协改名', 0),
};
