import { getText } from '../../core/text/LanguageMgr';
import type { BaseView } from '../../core/view/BaseView';
import type { BagItem } from '../../model/records/bag';
import { CardFactory } from '../../widgets/cards/CardFactory';

/** An item with what every dialog about it tells. */
export interface HeldItem extends BagItem {
  /** How many the player holds. */
  currNum?: number | null;
  dontShowNum?: boolean;
  /** Rich text. */
  intro?: string | null;
}

/** Fills the `itemHeading` "window/item" of a dialog, and the description below it. */
export function showItemHeading(view: BaseView, item: HeldItem): void {
  CardFactory.Instance.setCard(view.getNode('window/item/card')!, item, null, false, false);
  view.setLabel('window/item/label_name', item.name ?? '');
  view.setLabel('window/item/label_num', item.dontShowNum ? '' : getText('text00531', item.currNum ?? item.num));
  view.setRichText('window/rich_intro', getText('text00272', item.intro ?? ''));
}
