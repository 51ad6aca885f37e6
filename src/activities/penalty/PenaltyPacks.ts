import { fillSlots } from '../../common/claim/fillSlots';
import { payForRewards, watchForRewards } from '../../common/shop/buyPack';
import { isSoldOut } from '../../common/shop/offer';
import { showMoneyPrice, showPriceText, storeTotal } from '../../common/shop/prices';
import { toast } from '../../common/tips/toast';
import { SdkConfig } from '../../core/config/SdkConfig';
import { getText } from '../../core/text/LanguageMgr';
import type { BaseView } from '../../core/view/BaseView';
import { setLabel } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { type PackRecord, PayType } from '../../model/records/money/PackRecord';
import { ONE_KEY_PACK } from '../../names/activities/penalty';
import { AdType } from '../../names/hosts/AdType';

/** Such a pack is had for an advert here, whatever its `advertType`. */
const costsNothing = ({ payType, cost }: PackRecord) => payType === PayType.diamonds && cost === 0;

function getTotalPrice(packs: PackRecord[]): string {
  const { currency, amount } = storeTotal(packs);
  return currency.trim() + amount;
}

/** The four packs of the penalty window, and the offer to buy them at once. */
export class PenaltyPacks {
  constructor(
    private readonly view: BaseView,
    private readonly refetch: () => void,
  ) {}

  show(packList: PackRecord[]): void {
    const singles = packList.filter(({ type }) => type !== ONE_KEY_PACK);
    const oneKey = packList.find(({ type }) => type === ONE_KEY_PACK);
    const forMoney = singles.filter(({ payType }) => payType === PayType.money);
    const isOffered = !!oneKey && forMoney.every(({ buyTimes }) => buyTimes === 0);
    for (const [index, slot] of this.view.getNode('window/products')!.children.entries())
      this.fillPack(slot, singles[index]);
    this.view.setShown('window/oneKey', isOffered);
    if (isOffered) this.showOneKey(oneKey, forMoney);
  }

  private fillPack(slot: Node, pack: PackRecord | undefined): void {
    slot.active = !!pack;
    if (!pack) return;
    const price = slot.find('label_cost');
    setLabel(slot.find('label_tip'), getText('text00241', pack.max));
    fillSlots(slot.find('rewards'), pack.reward, isSoldOut(pack));
    if (isSoldOut(pack)) showPriceText(price, getText('text00278'));
    else if (costsNothing(pack)) showPriceText(price, getText('text00279'));
    else showMoneyPrice(price, pack.cost, pack.payInfo);
    this.view.onClickNode(slot, () => this.buy(pack));
  }

  private showOneKey(oneKey: PackRecord, singles: PackRecord[]): void {
    const { view } = this;
    const oldPrice = view.getNode('window/oneKey/label_price_old');
    if (SdkConfig.isCN)
      showMoneyPrice(
        oldPrice,
        singles.reduce((sum, { cost }) => sum + cost, 0),
      );
    else showPriceText(oldPrice, getTotalPrice(singles));
    showMoneyPrice(view.getNode('window/oneKey/label_price_new'), oneKey.cost, oneKey.payInfo);
    view.setLabel('window/oneKey/label_tip', getText('text00280', oneKey.reward[0]?.num ?? 0));
    view.onClickNode('window/oneKey/btn_buy', () => this.buy(oneKey));
  }

  private buy(pack: PackRecord): void {
    const { refetch } = this;
    if (isSoldOut(pack)) toast('text00278');
    else if (costsNothing(pack)) watchForRewards(AdType.Activity_DianQiu, { refetch });
    else if (pack.payInfo) payForRewards(pack.payInfo, { refetch });
  }
}
