import { getText } from '../../core/text/LanguageMgr';
import { registerComponent } from '../../engine/scene/registry';
import type { ItemRecord } from '../../model/records/ItemRecord';
import type { PayConfirmation, PayInfo } from '../../model/records/money/PayInfo';
import { Pay } from '../../platform/pay/Pay';
import { fillSlot } from '../claim/fillSlots';
import { commonCells, RecordList } from '../screen/RecordList';
import { WindowDialog } from '../screen/WindowDialog';
import { showMoneyPrice, showPriceText } from './prices';

/** A pack or a pass that costs money. */
export interface PaidOffer {
  titleTxt: string;
  /** Rich text. */
  txtTip: string;
  itemInfo: ItemRecord[];
  costInfo: PayInfo;
  costNum?: number | null;
  /** Stands on the button where there is no price. */
  btnTxt?: string;
}

/** Lists all that an offer holds, and buys it with money. It stays open until the payment is through. */
export class BuyCommonList extends WindowDialog {
  declare args: [offer: PaidOffer, onPaid?: ((confirmation: PayConfirmation) => void) | null];

  protected onOpen(): void {
    const [{ titleTxt, txtTip, itemInfo, costInfo, costNum, btnTxt }, onPaid] = this.args;
    this.setLabel('window/label_title', titleTxt);
    this.setRichText('window/rich_tip', getText('text00014', txtTip));
    new RecordList<ItemRecord>(this, 'window/ItemList', commonCells.card, (cell, item) => fillSlot(cell, item)).show(
      itemInfo,
    );

    const price = this.getNode('window/btn_buy/txt');
    showPriceText(price, btnTxt ?? '');
    if (costNum && costNum > 0) showMoneyPrice(price, costNum, costInfo);

    const paid = (confirmation: PayConfirmation) => {
      onPaid?.(confirmation);
      if (!this.markClose) this.handleClose();
    };
    this.onClickNode('window/btn_buy', () => Pay.Instance.pay(costInfo, paid));
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'common:buy/prefab_commonList_buyWindow': BuyCommonList['args'];
  }
}
registerComponent('BuyCommonList', BuyCommonList);
