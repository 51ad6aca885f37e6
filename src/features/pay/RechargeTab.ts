import { showGranted } from '../../common/claim/claim';
import type { PaidOffer } from '../../common/shop/BuyCommonList';
import { showPriceText, showStorePrice } from '../../common/shop/prices';
import { SdkConfig } from '../../core/config/SdkConfig';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { setLabel, setRichText, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import type { PayConfirmation } from '../../model/records/money/PayInfo';
import { User } from '../../model/User';
import { FuncId } from '../../names/FuncId';
import { popType } from '../../names/screens/popups';
import { Actions, Network } from '../../net/Network';
import type { DataOf } from '../../net/Replies';
import { CONTENT, type PayScreen } from './PayScreen';
import type { RechargeGoods } from './records';

export const RECHARGE_PAGE = `${CONTENT}/prefab_chongzhi`;
const WITH_LIST = 1;

/** Diamonds for money and, behind a switch, pay points. */
export class RechargeTab {
  private list: 'pay' | 'paypoint' = 'pay';

  constructor(private readonly screen: PayScreen) {
    const user = User.Instance;
    screen.setShown(`${RECHARGE_PAGE}/btn_switch`, user.isFuncOpen(FuncId.PayPoint) && !user.isReviewMode());
    screen.onClickNode(`${RECHARGE_PAGE}/btn_switch`, () => {
      this.list = this.list === 'pay' ? 'paypoint' : 'pay';
      this.showList();
    });
  }

  updateChongzhiUI({ goods, arraignmentGoods }: DataOf<'pay@info'>): void {
    const offered = User.Instance.isReviewMode() ? [...goods, ...(arraignmentGoods ?? [])] : goods;
    this.fillSlots('pay', offered, (slot, one) => this.fillDiamonds(slot, one));
    this.showList();
  }

  private showList(): void {
    for (const name of ['pay', 'paypoint']) {
      this.screen.setShown(`${RECHARGE_PAGE}/${name}`, name === this.list);
      this.screen.setShown(`${RECHARGE_PAGE}/btn_switch/sprite_${name}_switch`, name !== this.list);
    }
    if (this.list === 'paypoint')
      Network.Instance.send(Actions.Pay_payPointInfo, ({ data }) =>
        this.fillSlots('paypoint', data.goods, (slot, one) => this.fillPoints(slot, one)),
      );
  }

  private fillSlots(list: string, goods: RechargeGoods[], fill: (slot: Node, one: RechargeGoods) => void): void {
    for (const [i, slot] of this.screen.getNode(`${RECHARGE_PAGE}/${list}/view/content`)?.children.entries() ?? []) {
      slot.active = i < goods.length;
      if (slot.active) fill(slot, goods[i]!);
    }
  }

  private fillDiamonds(slot: Node, goods: RechargeGoods): void {
    const { num, bonus, quizPoints, name, type, costNum } = goods;
    setShown(slot.find('label_num'), type !== WITH_LIST);
    setRichText(slot.find('label_num'), getText('shop.diamonds', num));
    setShown(slot.find('sprite_double'), !!bonus);
    setShown(slot.find('free'), !!quizPoints);
    setLabel(slot.find('free/label_num'), getText('text00303', quizPoints ?? 0));
    if (name) showPriceText(slot.find('label_cost'), name);
    else showStorePrice(slot.find('label_cost'), costNum, goods);
    this.screen.onClickNode(slot, () => (type === WITH_LIST ? this.offerList(goods) : this.screen.buy(goods)));
  }

  private fillPoints(slot: Node, goods: RechargeGoods): void {
    setRichText(slot.find('label_num'), getText(SdkConfig.isBR ? 'text00878' : 'shop.payPoints', goods.num));
    showStorePrice(slot.find('label_cost'), goods.costNum, goods);
    this.screen.onClickNode(slot, () => this.screen.buy(goods, undefined, true));
  }

  private offerList(goods: RechargeGoods): void {
    const offer: PaidOffer = {
      titleTxt: goods.name ?? '',
      txtTip: getText('text01520'),
      itemInfo: goods.reward ?? [],
      costInfo: goods,
      costNum: goods.costNum,
      btnTxt: getText('text00296', goods.costNum),
    };
    const paid = ({ reward }: PayConfirmation) =>
      showGranted(reward?.reward, { queue: popType.payReward, refetch: this.screen.refresh });
    void gcore.uiMgr.openCommUI('buy/prefab_commonList_buyWindow', null, offer, paid);
  }
}
