import { getText } from '../../core/text/LanguageMgr';
import { type MaybeNode, setLabel } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { PenaltyInfo } from './records';

/** Fills a `progressBar` of the kit; the numbers stand as they are, also beyond its end. */
export function showBar(bar: MaybeNode, have: number, need: number): void {
  bar!.find('sprite_progress')!.get(Sprite)!.fillRange = have < need ? have / need : 1;
  setLabel(bar?.find('label_progress'), getText('text00217', have, need));
}

/** The same for what can't grow any more. */
export function showFullBar(bar: MaybeNode, textKey: string): void {
  showBar(bar, 1, 1);
  setLabel(bar?.find('label_progress'), getText(textKey));
}

export function showLevelBar(bar: MaybeNode, { lv, maxLv, exp, maxExp }: PenaltyInfo, topText: string): void {
  if (lv < maxLv) showBar(bar, exp, maxExp);
  else showFullBar(bar, topText);
}
