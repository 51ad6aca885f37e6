import { GoodsList, renewalText } from '../../common/shop/GoodsList';
import { isSoldOut, openBuyDialog } from '../../common/shop/offer';
import { toast } from '../../common/tips/toast';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import { Refresh } from '../../names/competitions/quiz';
import { Actions } from '../../net/Network';
import type { Guess } from './Guess';
import type { QuizGoods } from './records';

/** The tab on which what was won is spent. */
export class GuessShop {
  private readonly list: GoodsList<QuizGoods>;

  constructor(private readonly root: Guess) {
    this.list = new GoodsList(root, 'window/shop/table', {
      buy: goods => openBuyDialog(goods, Actions.QuizBuyShop, root.whileOpen(this.refresh)),
      onSoldOut: () => toast('text00278'),
      price: goods =>
        isSoldOut(goods) ? getText('text00730') : getText('text00731', Tool.numberFormat(goods.cost[0].num)),
      renewal: goods => this.renewalOf(goods),
    });
  }

  updateView(): void {
    this.list.show(this.root.data.shopData?.shopList ?? []);
  }

  private readonly refresh = (): void => {
    this.root.refreshRes();
    this.root.data.refreshShopData(this.root.whileOpen(() => this.updateView()));
  };

  private renewalOf({ refreshType, nextRefreshTime }: QuizGoods): string {
    if (refreshType === Refresh.untold) return '';
    return renewalText(refreshType === Refresh.never ? undefined : nextRefreshTime - this.root.data.shopData!.now);
  }
}
