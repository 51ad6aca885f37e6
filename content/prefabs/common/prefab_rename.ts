import { button, pictureButton } from '../../kit';
import { renameBox } from '../../kit/dialogs/rename';

/** Renames the player's club. */
export default renameBox(
  'prefab_rename',
  '球队改名',
  -46,
  pictureButton('sprite_sz', 'ui/icon/game-die', { at: [206, 56], size: [76, 76] }),
  // Lies over the button that it locks.
  button('btn_riskcontrolmode', '暂停改名', { at: [0, -124], tone: 'gray', hidden: true }),
);
