/*
 * Builds the league's announcement from the shared kit, with its own background.
 */
import { announcement } from '../../kit/tournament';

export default announcement('prefab_kfmatchTip', 'KfMatchTip', '跨服联赛', 'blue', 'kfmach-dialog-tip:bg');
