import { seenFirst } from '../../common/screen/secondTap';
import { isSoldOut } from '../../common/shop/offer';
import { askThen } from '../../common/tips/askThen';
import { getText } from '../../core/text/LanguageMgr';
import type { BaseView } from '../../core/view/BaseView';
import { User } from '../../model/User';
import { ColorAuto } from '../../names/ColorAuto';
import { BARGAIN_ID, ShopKind } from '../../names/shop';
import { Actions, Network } from '../../net/Network';
import { AdvertCompt } from '../../platform/advert/AdvertCompt';
import type { DailyShop } from './records';

const OWN_PARTS = ['daily_head/btn_refresh', 'daily_head/richText_times'];

function timesText(left: number, most: number): string {
  if (left <= 0) return getText('text00940', ColorAuto.Red, 0, most);
  return left === most ? getText('text00941', ColorAuto.Green, left, most) : getText('text00942', left, most);
}

/** The two ways to a new daily offer: for diamonds, and for an advert. */
export class RefreshBar {
  private readonly advert: AdvertCompt;

  constructor(
    private readonly view: BaseView,
    private readonly refetch: () => void,
  ) {
    this.advert = view.findComponent('daily_head/prefab_advert', AdvertCompt)!;
  }

  show({ shopInfo, refreshNum, maxRefreshNum, refreshCost: [cost] }: DailyShop): void {
    const { view, refetch } = this;
    const hasBargain = shopInfo.some(goods => goods.id === BARGAIN_ID && !isSoldOut(goods));
    const check = (proceed: () => void) => (hasBargain ? askThen(getText('text01792'), proceed) : proceed());
    const price = cost ? getText('text00943', cost.pic, cost.num) : getText('text00944');
    for (const part of OWN_PARTS) view.setShown(part, true);
    view.setRichText('daily_head/richText_times', timesText(maxRefreshNum - refreshNum, maxRefreshNum));
    view.setRichText('daily_head/btn_refresh/richText_txt', price);
    // Another press pays for the next goods, and these have not been seen.
    view.onClickNode('daily_head/btn_refresh', () =>
      check(() => Network.Instance.send(Actions.RefreshShop, seenFirst(refetch), ShopKind.daily)),
    );
    if (User.Instance.TipsMap.dailyShop?.refreshTips || refreshNum > 0)
      view.setShown('daily_head/btn_refresh/sprite_tip', refreshNum === 0);
    this.advert.checkAdShow(0, isWatched => isWatched && refetch(), check);
  }

  hide(): void {
    for (const part of OWN_PARTS) this.view.setShown(part, false);
    this.advert.hideTempAdNode();
  }
}
