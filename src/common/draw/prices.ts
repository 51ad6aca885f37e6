import { getText } from '../../core/text/LanguageMgr';
import type { BaseView } from '../../core/view/BaseView';
import { setLabel } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import type { DrawTerms } from '../../model/records/DrawRecord';
import { GameModule } from '../../names/GameModule';
import type { Price } from '../shop/offer';
import { currencyPicture, priceColor } from '../shop/prices';
import { askThen } from '../tips/askThen';
import { toast } from '../tips/toast';

type Kinds = DrawTerms['drawTypes'];

export const TEN = 10;

export const ticketsHeld = ([single]: Kinds): number => single.itemCost.currNum;

/** What a draw button says: tickets as soon as the player has one, else the currency. */
export function shownPrice(kinds: Kinds, kind: Kinds[number]): Price {
  const currNum = ticketsHeld(kinds);
  return currNum > 0 ? { ...kind.itemCost, currNum } : kind.resCost;
}

/** The tickets that a draw lacks, each at the price of a single draw. */
export function shortfall(kinds: Kinds, kind: Kinds[number]): Price {
  const { resCost } = kinds[0];
  return { ...resCost, num: Math.max(0, kind.itemCost.num - ticketsHeld(kinds)) * resCost.num };
}

/** Writes a price on a `drawButton` of the kit, in red when the player can't pay it. */
export function showDrawPrice(view: BaseView, button: Node, price: Price): void {
  const { pic, num } = price;
  view.setSpriteNode(button.find('cost/sprite_res'), currencyPicture(pic), GameModule.Common, false);
  setLabel(button.find('cost/label_num'), getText('text00303', num), `#${priceColor(price)}`);
}

/** Draws at once where no diamonds are due, else after the question with this key, which gets their picture and number. */
export function payToDraw({ pic, num, currNum }: Price, question: string, draw: () => void): void {
  if (num === 0) draw();
  else if (num > currNum) toast('text00248');
  else askThen(getText(question, pic, num), draw);
}
