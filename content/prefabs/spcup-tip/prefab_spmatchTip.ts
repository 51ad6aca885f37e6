/*
 * Builds the announcement for the cup.
 */
import { announcement } from '../../kit/tournament';

/**
 * The last value names the background as bundle and path.
 */
export default announcement('prefab_spmatchTip', 'SpMatchTip', '跨服杯赛', 'purple', 'spcup-tip:bg');
