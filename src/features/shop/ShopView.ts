import { ActivityManager } from '../../common/activity/ActivityManager';
import { anyDot, hasTransportDot } from '../../common/bars/dots';
import { afterLostAnswer } from '../../common/screen/afterLostAnswer';
import { FullPanel } from '../../common/screen/FullPanel';
import { RecordList } from '../../common/screen/RecordList';
import { TabHost } from '../../common/screen/TabHost';
import { openBuyDialog } from '../../common/shop/offer';
import { core } from '../../core/core';
import { registerComponent } from '../../engine/scene/registry';
import { GameConst } from '../../model/const/GameConst';
import { triggerGuide } from '../../model/guideEvents';
import { branchGuide } from '../../model/guides';
import type { ShopGoods } from '../../model/records/money/ShopGoods';
import { User } from '../../model/User';
import { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';
import { FuncId } from '../../names/FuncId';
import { TopUILayout } from '../../names/screens/topBar';
import { ShopKind } from '../../names/shop';
import { Actions, Network } from '../../net/Network';
import { fillArticle } from './goodsCell';
import { RefreshBar } from './RefreshBar';
import type { DailyShop, Transports } from './records';
import { TransportList } from './TransportList';

const BOARD = 'shop_content/bg';
const TABS = ['btn_daily', 'btn_transport', 'btn_kf'] as const;
type TabName = (typeof TABS)[number];
const OPEN_AT_TRANSPORT = 0;
const GUIDE_DELAY = 0.2;

const isKfOpen = () => User.Instance.isFuncOpen(FuncId.kfMatch);
const isSeasonEnding = () => ActivityManager.Instance.getActivity(ActivityId.SeasonResults) !== null;

/** The daily shop, the vehicles and the cross-server shop. */
export class ShopView extends FullPanel {
  declare args: [initShowType?: number];
  protected readonly settings = {
    name: 'Shop',
    layout: isKfOpen() ? TopUILayout.shop2 : TopUILayout.shop1,
  };
  private readonly transports = new TransportList(this);
  private tabs!: TabHost<TabName>;
  private goods!: RecordList<ShopGoods>;
  private refreshBar!: RefreshBar;

  /** Fetches the current tab anew. */
  readonly refresh = this.whileOpen(() => this.tabs.refresh());

  protected onOpen(): void {
    const user = User.Instance;
    const buy = (goods: ShopGoods) => openBuyDialog(goods, Actions.BuyDailyItem, this.refresh);
    this.goods = new RecordList(this, `${BOARD}/dailyList`, 'prefab_shop_item', (cell, goods) =>
      fillArticle(this, cell, goods, { buy }),
    );
    this.refreshBar = new RefreshBar(this, this.refresh);
    this.tabs = this.makeTabs();
    const hasChoice = user.isOutOfGuide() && user.isFuncOpen(FuncId.DailyShop);
    for (const tab of TABS) this.setShown(`${BOARD}/${tab}`, hasChoice && (tab !== 'btn_kf' || isKfOpen()));
    this.setShown(`${BOARD}/label_hint`, !hasChoice);
    this.tabs.select(hasChoice && this.args[0] !== OPEN_AT_TRANSPORT ? 'btn_daily' : 'btn_transport');
    // A new offer whose answer has got lost may have been the free one.
    afterLostAnswer(this, this.refresh);
    if (isSeasonEnding() && isKfOpen() && !branchGuide.checkGuideDown(GameConst.guide_branch_seasonEndShopTip))
      triggerGuide(Events.Event_Guide_Trigger_SeasonEndShopTip_trigger);
  }

  protected override onLeave(): void {
    core.message.dispatchEvent(Events.Event_TipsPushInfoHasInit);
  }

  private makeTabs(): TabHost<TabName> {
    const net = Network.Instance;
    const goodsTab = { page: `${BOARD}/dailyList`, onEnter: () => this.goods.showFromStart([]) };
    return new TabHost<TabName>(this, BOARD, {
      btn_daily: {
        ...goodsTab,
        fetch: ready => net.send(Actions.GetShopDailyInfo, ({ data }) => ready(() => this.displayDaily(data))),
      },
      btn_transport: {
        page: `${BOARD}/transportList`,
        fetch: ready =>
          net.send(Actions.TransportGetTransportList, ({ data }) => ready(() => this.displayTransport(data))),
      },
      btn_kf: {
        ...goodsTab,
        fetch: ready =>
          net.send(Actions.GetShopInfo, ({ data }) => ready(() => this.displayKf(data.shopInfo)), ShopKind.crossServer),
      },
    });
  }

  private displayDaily(shop: DailyShop): void {
    this.showGoods(shop.shopInfo);
    this.refreshBar.show(shop);
    User.Instance.removeTipsChildKey('dailyShop', 'refreshTips');
    this.delayTask(() => triggerGuide(Events.Event_Guide_Trigger_EnterShop), GUIDE_DELAY);
  }

  private displayKf(goods: ShopGoods[]): void {
    this.showGoods(goods);
    this.refreshBar.hide();
  }

  private displayTransport(transports: Transports): void {
    this.showFrame();
    this.transports.show(transports);
  }

  private showGoods(goods: ShopGoods[]): void {
    this.showFrame();
    this.goods.show([...goods].sort((a, b) => a.index - b.index));
  }

  private showFrame(): void {
    const { current } = this.tabs;
    this.setShown('transport_head', current === 'btn_transport');
    this.setShown('daily_head', current !== 'btn_transport');
    this.setShown('daily_head/sprite_talk', current === 'btn_kf' && isSeasonEnding());
    this.tabs.setDot('btn_daily', current !== 'btn_daily' && anyDot('dailyShop'));
    this.tabs.setDot('btn_transport', current !== 'btn_transport' && hasTransportDot());
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'shop:Shop': ShopView['args'];
  }
}
registerComponent('ShopView', ShopView);
