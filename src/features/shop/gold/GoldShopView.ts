import { ActivityManager } from '../../../common/activity/ActivityManager';
import { anyDot } from '../../../common/bars/dots';
import { FullPanel } from '../../../common/screen/FullPanel';
import { RecordList } from '../../../common/screen/RecordList';
import { TabHost } from '../../../common/screen/TabHost';
import { payForRewards } from '../../../common/shop/buyPack';
import { openBuyDialog } from '../../../common/shop/offer';
import { showPriceText, showStorePrice } from '../../../common/shop/prices';
import { getText } from '../../../core/text/LanguageMgr';
import { Tool } from '../../../core/util/Tool';
import { setLabel, setRichText, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import type { ShopGoods } from '../../../model/records/money/ShopGoods';
import { ActivityId } from '../../../names/activities/ActivityId';
import { GameModule } from '../../../names/GameModule';
import { popType } from '../../../names/screens/popups';
import { TopUILayout } from '../../../names/screens/topBar';
import { Actions, Network } from '../../../net/Network';
import { fillArticle } from '../goodsCell';
import { FundTab } from './FundTab';
import type { BrickProduct, BrickShop } from './records';

const shopTag = { shop: 'btn_goldshop', jijing: 'btn_goldjijing', goldpay: 'btn_goldpay' } as const;
type ShopTag = (typeof shopTag)[keyof typeof shopTag];
/** A product of this kind shows no amount. */
const BUNDLE = 1;

/** All about gold bricks: their shop, their growth fund, and buying them. */
export class GoldShopView extends FullPanel {
  protected readonly settings = {
    name: 'GoldShopView',
    layout: TopUILayout.Brick,
  };
  private tabs!: TabHost<ShopTag>;
  private goods!: RecordList<ShopGoods>;
  private shopleftTime = 0;

  private readonly refresh = this.whileOpen(() => {
    this.tabs.renew();
    if (this.tabs.current !== shopTag.jijing) this.fetchShop();
  });

  protected onOpen(): void {
    const net = Network.Instance;
    const fund = new FundTab(this, this.refresh);
    const onEnter = () => this.showDots();
    this.goods = new RecordList(this, 'goldshop/scroll', 'prefab_goldshop_item', (cell, one) =>
      this.fillGoods(cell, one),
    );
    this.tabs = new TabHost<ShopTag>(this, 'tabgroup', {
      [shopTag.shop]: {
        page: 'goldshop',
        onEnter: () => {
          onEnter();
          this.fetchShop();
        },
      },
      [shopTag.goldpay]: { page: 'goldpay', onEnter },
      [shopTag.jijing]: {
        page: 'goldjijing',
        once: true,
        onEnter: () => {
          onEnter();
          fund.redraw();
        },
        fetch: ready =>
          net.send(
            Actions.ActivityGetInfo,
            ({ data }) => ready(() => fund.show(data.roundInfo)),
            ActivityId.jinzhuanjijin,
            '',
          ),
      },
    });
    this.showProducts([]);
    this.tabs.select(shopTag.shop);
    this.tabs.prepare(shopTag.jijing);
  }

  /** Bricks for money come with the same reply. */
  private fetchShop(): void {
    Network.Instance.send(
      Actions.BrickShopGetInfo,
      this.whileOpen(({ data }) => this.showShop(data)),
    );
  }

  private showDots(): void {
    const { tabs } = this;
    const isFundDue = ActivityManager.Instance.getActivityTip(ActivityId.jinzhuanjijin);
    tabs.setDot(shopTag.jijing, tabs.current !== shopTag.jijing && isFundDue);
    tabs.setDot(shopTag.shop, tabs.current !== shopTag.shop && anyDot('brickShop'));
  }

  private showShop({ shopInfo, goods, leftTime }: BrickShop): void {
    this.shopleftTime = leftTime ?? 0;
    this.goods.show(shopInfo);
    this.showProducts(goods);
  }

  private showProducts(goods: BrickProduct[]): void {
    for (const [i, slot] of this.getNode('goldpay/scroll/view/content')!.children.entries())
      this.fillProduct(slot, goods[i]);
  }

  private fillGoods(cell: Node, goods: ShopGoods): void {
    fillArticle(this, cell, goods, {
      buy: () => openBuyDialog(goods, Actions.BrickShopBuy, this.refresh),
      renewal: () => (this.shopleftTime ? getText('text01890', Tool.ms2DHM2(this.shopleftTime)) : ''),
    });
    if (goods.max > 0) setLabel(cell.find('node/label_remain'), getText('text00823', goods.max - goods.buyTimes));
  }

  private fillProduct(slot: Node, product?: BrickProduct): void {
    slot.active = !!product;
    if (!product) return;
    const { num, quizPoints, type, name, costNum } = product;
    setShown(slot.find('label_num'), type !== BUNDLE);
    setRichText(slot.find('label_num'), getText(quizPoints ? 'shop.bricksAndTickets' : 'shop.bricks', num, quizPoints));
    if (name) showPriceText(slot.find('label_cost'), name);
    else showStorePrice(slot.find('label_cost'), costNum, product);
    this.setSpriteNode(slot.find('sprite_item'), `sprite_gold${num / 10}`, GameModule.GoldShop);
    this.onClickNode(slot, () => payForRewards(product, { queue: popType.payReward, refetch: this.refresh }));
  }
}
registerComponent('GoldShopView', GoldShopView);
