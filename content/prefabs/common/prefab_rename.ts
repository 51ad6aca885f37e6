import { pictureButton } from '../../kit';
import { renameBox } from '../../kit/rename';

/** Renames the player's club. */
export default renameBox(
  'prefab_rename',
  '俱乐部改名',
  pictureButton('sprite_sz', 'ui/icon/game-die', { at: [216, 56], size: [76, 76] }),
  pictureButton('btn_riskcontrolmode', 'ui/round/blue/info', { at: [250, 140], size: [52, 55] }),
);
