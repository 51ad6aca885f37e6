import { getText } from '../../core/text/LanguageMgr';
import { NumberUtil } from '../../core/util/NumberUtil';
import { registerComponent } from '../../engine/scene/registry';
import type { ItemRecord } from '../../model/records/ItemRecord';
import { ColorAuto } from '../../names/ColorAuto';
import { GameModule } from '../../names/GameModule';
import type { ActionRecord } from '../../net/actions/ActionRecord';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { claim } from '../claim/claim';
import { WindowDialog } from '../screen/WindowDialog';
import { toast } from '../tips/toast';
import type { Price } from './offer';
import { currencyPicture } from './prices';

type MarketItem = ItemRecord & { marketShopId: number; intro?: string | null };

/** Buys one item that the transfer market offers. */
export class BuyDetail2 extends WindowDialog {
  declare args: [item: MarketItem, price: Price, action: ActionRecord, refresh?: (() => void) | null];

  protected onOpen(): void {
    const [item, price] = this.args;
    const canPay = price.currNum >= price.num;
    const color = canPay ? ColorAuto.black : ColorAuto.red;
    CardFactory.Instance.setCard(this.getNode('window/item/card')!, item, null, false, true);
    this.setLabel('window/item/label_name', item.name ?? '');
    this.setLabel('window/item/label_num', getText('text00539'));
    this.setLabel('window/label_tip', item.intro ?? '');
    this.setSpriteNode('window/cost/sprite_res', currencyPicture(price.pic), GameModule.Common);
    this.setRichText('window/cost/rich_cost', getText('text00540', color, NumberUtil.formatNumber1(price.num)));
    this.onClickNode('window/btn_buy', () => (canPay ? this.buy() : toast('text00541')));
  }

  private buy(): void {
    const [item, , action, refresh] = this.args;
    const refetch = () => {
      refresh?.();
      this.handleClose();
    };
    claim(action, [item.marketShopId, ''], { refetch });
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'common:buy/prefab_buyDetail2': BuyDetail2['args'];
  }
}
registerComponent('BuyDetailView2', BuyDetail2);
