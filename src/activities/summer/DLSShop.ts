import { GoodsList } from '../../common/shop/GoodsList';
import { currencyPicture } from '../../common/shop/prices';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { GameModule } from '../../names/GameModule';
import { Actions } from '../../net/Network';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import type { SummerGoods, SummerShopInfo } from './records';

const NEVER = -1;

/** Goods for the summer's own currency. */
export class DLSShop extends ActivityWindow<SummerShopInfo> {
  protected readonly settings: ActivitySettings = { id: ActivityId.DLS_Shop, opening: 'dialogFirst' };
  private goods!: GoodsList<SummerGoods>;

  protected onOpen(): void {
    this.goods = new GoodsList<SummerGoods>(this, 'window/tableview', {
      buy: goods => this.offer(goods),
      renewal: goods => this.renewalOf(goods),
    });
  }

  protected draw({ item: [currency], shopList }: SummerShopInfo): void {
    this.setLabel('window/res/label_num', currency!.currNum);
    this.setSpriteNode('window/res/sprite_res', currencyPicture(currency!.pic), GameModule.Common);
    this.goods.show(shopList);
  }

  private renewalOf({ nextRefreshTime }: SummerGoods): string {
    if (!nextRefreshTime) return '';
    return nextRefreshTime === NEVER
      ? getText('text00732')
      : getText('text01890', Tool.ms2DHM2(nextRefreshTime - this.info!.now));
  }

  private offer(goods: SummerGoods): void {
    const buy = (count: number) => this.claim(`${goods.id}:${count}`);
    void gcore.uiMgr.openCommUI('buy/prefab_buyDetail', null, goods, Actions.ActivityGetReward, null, null, null, buy);
  }
}
registerComponent('DLSShop', DLSShop);
