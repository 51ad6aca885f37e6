/*
 * Builds the club champions dialog, passing a function that makes a new emblem per call.
 */
import { championsDialog, emblem } from '../../kit/tournament';

export default championsDialog('KfMatchChampion', 'blue', '超级联赛与甲级联赛的冠军俱乐部', () =>
  emblem('pic', [0, 64], 136),
);
