import { getText } from '../../../core/text/LanguageMgr';
import { setLabel } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import type { QuizInfo } from '../records';

/** Rounded upwards, but for the error of a share such as 0.55. */
export const percentOf = (share: number): number => Math.ceil(share * 100 - 1e-9);

export const accuracyOf = ({ correctNum, maxNum }: QuizInfo): number => (maxNum ? correctNum / maxNum : 0);

/** What both the entry and the result show of a day's points. */
export function showPoints(sheet: Node, { baseReward, correctReward, processReward, star }: QuizInfo): void {
  setLabel(sheet.find('label_base'), baseReward);
  setLabel(sheet.find('label_correct'), correctReward);
  setLabel(sheet.find('label_star'), getText('text01898', processReward, star));
  setLabel(sheet.find('label_total'), getText('text01899', baseReward + correctReward + processReward));
}
