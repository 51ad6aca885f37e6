/*
 * Builds the red tournament announcement with its own background picture.
 */
import { announcement } from '../../kit/tournament';

export default announcement('prefab_worldCupTip', 'WorldCupTip', '世界大赛', 'red', 'worldcup-tip:bg');
