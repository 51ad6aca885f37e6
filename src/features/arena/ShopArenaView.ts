import { afterLostAnswer } from '../../common/screen/afterLostAnswer';
import { seenFirst } from '../../common/screen/secondTap';
import { GoodsList, renewalText } from '../../common/shop/GoodsList';
import { openBuyDialog } from '../../common/shop/offer';
import { currencyPicture } from '../../common/shop/prices';
import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import type { BaseView } from '../../core/view/BaseView';
import type { ShopGoods } from '../../model/records/money/ShopGoods';
import { NEVER_RENEWED } from '../../names/competitions/ladders';
import { GameModule } from '../../names/GameModule';
import { Actions, Network } from '../../net/Network';
import { pagePath } from './paths';
import type { ArenaShop } from './records';

const PAGE = pagePath('shop');
/** Seconds after a renewal at which the shop is read again. */
const LATER = 0.5;

/** The arena's shop: the goods of all its groups in one list. */
export class ShopArenaView {
  private readonly goods: GoodsList<ShopGoods & { renewsIn?: number }>;
  private taskId?: number;

  constructor(private readonly view: BaseView) {
    this.goods = new GoodsList(view, `${PAGE}/ItemList`, {
      buy: article => openBuyDialog(article, Actions.BuyArenaShopItem, () => this.fetch()),
      renewal: ({ renewsIn }) => renewalText(renewsIn),
    });
    // Another press pays for the next goods, and these have not been seen.
    view.onClickNode(`${PAGE}/btn_refresh`, () =>
      Network.Instance.send(Actions.RefreshArenaShopItem, view.whileOpen(seenFirst(({ data }) => this.show(data)))),
    );
    afterLostAnswer(view, () => view.getNode(PAGE)?.active && this.fetch());
  }

  fetch(ready = this.view.whileOpen((show: () => void) => show())): void {
    Network.Instance.send(Actions.GetArenaShopInfo, ({ data }) => ready(() => this.show(data)));
  }

  private show({ now, refreshShopCost: [cost], refreshShopMaxTimes: most, ...shop }: ArenaShop): void {
    const { view } = this;
    const articles = shop.playerArenaShopInfo.flatMap(({ shopType, nextRefreshTime, items }) =>
      items.map(item => ({ ...item, renewsIn: shopType === NEVER_RENEWED ? undefined : nextRefreshTime - now })),
    );
    this.goods.show(articles.sort((a, b) => a.index - b.index));
    view.setLabel(`${PAGE}/refresh/txt`, getText('text00364', most - shop.dailyRefreshTimes, most));
    view.setLabel(`${PAGE}/btn_refresh/label_num`, getText('text00303', cost.num));
    view.setSpriteNode(`${PAGE}/btn_refresh/sprite_res`, currencyPicture(cost.pic), GameModule.Common, false);

    const soonest = Math.min(...articles.flatMap(({ renewsIn }) => renewsIn ?? []));
    core.scheduler.removeTask(this.taskId);
    if (soonest >= 0 && Number.isFinite(soonest))
      this.taskId = view.delayTask(() => this.fetch(), soonest / 1000 + LATER);
  }
}
