import { getText } from '../../core/text/LanguageMgr';
import { registerComponent } from '../../engine/scene/registry';
import type { RewardRecord } from '../../model/records/RewardRecord';
import { DropTypes } from '../../names/DropTypes';
import { GameModule } from '../../names/GameModule';
import { AdType } from '../../names/hosts/AdType';
import type { ActionRecord } from '../../net/actions/ActionRecord';
import { Actions, Network } from '../../net/Network';
import { advertBelow } from '../../platform/advert/AdvertCompt';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { openCoachDetail, openItemDetail } from '../../widgets/cards/detailDialogs';
import { claim } from '../claim/claim';
import { WindowDialog } from '../screen/WindowDialog';
import { toast } from '../tips/toast';
import { CountChooser } from './CountChooser';
import { affordableCount, highestCount, isSoldOut, type Offer, type Price } from './offer';
import { currencyPicture } from './prices';

type Opening = [
  offer: Offer,
  action: ActionRecord,
  refresh?: (() => void) | null,
  price?: Price | null,
  good?: RewardRecord | null,
  /** In place of the action. */
  buy?: ((count: number) => void) | null,
];

/** These buy attempts: they take the count alone, and give nothing to show. */
const BY_COUNT: ActionRecord[] = [Actions.BuyArenaFightTimes, Actions.PowerBuyWeekTimes];

/** Goods that have more to show than their card. */
const DETAILS: Partial<Record<number, (good: RewardRecord) => void>> = {
  [DropTypes.coach]: openCoachDetail,
  [DropTypes.manualBox]: openItemDetail,
};

/** Buys a chosen number of one article with a currency of the game. */
export class BuyDetail extends WindowDialog {
  declare args: Opening;
  private offer!: Offer;
  /** Of one; of all that are chosen once a preview has come. */
  private price!: Price;
  private chooser!: CountChooser;

  protected onOpen(): void {
    const [offer, action, , price, good] = this.args;
    this.offer = offer;
    this.price = price ?? offer.cost[0]!;
    this.showGood(good ?? offer.reward[0]!);
    this.showLimit(offer);
    this.showDetailButton(offer.reward[0]);
    if (action === Actions.PowerBuyWeekTimes) this.offerAdvert();
    this.chooser = new CountChooser(this, 'window/count', count => this.updatePrice(count));
    this.chooser.set(1, highestCount(offer));
    this.onClickNode('window/buttons/btn_buy', this.buy);
  }

  private showGood(good: RewardRecord): void {
    CardFactory.Instance.setCard(this.getNode('window/item/card')!, good, null, false, true);
    this.setLabel('window/item/label_name', good.name);
    this.setLabel('window/item/label_amount', getText('buy.amount', good.num));
    this.setLabel('window/item/label_num', getText('text00531', good.currNum ?? 0));
    this.setSpriteNode('window/cost/sprite_res', currencyPicture(this.price.pic), GameModule.Common);
  }

  private showLimit({ buyTimes, max }: Offer): void {
    const hasLimit = buyTimes != null && !!max && max > 0;
    this.setLabel('window/label_limit', hasLimit ? getText('text00535', buyTimes, max) : getText('text00536'));
  }

  private showDetailButton(good?: RewardRecord): void {
    const open = good && DETAILS[good.dropType];
    this.setShown('window/item/btn_detail', !!open);
    if (open) this.onClickNode('window/item/btn_detail', () => open(good));
  }

  /** An attempt can be had for an advert, too. */
  private offerAdvert(): void {
    const [, , refresh] = this.args;
    const advert = advertBelow(this.node);
    if (!advert) return;
    const watched = () => {
      advert.resumeShowAdNode();
      refresh?.();
    };
    advert.setAdType(AdType.Week_power_num);
    advert.checkAdShow(0, this.whileOpen(watched));
  }

  private updatePrice(count: number): void {
    const { previewCost, dontCheckPayNum } = this.offer;
    const { num, currNum } = this.price;
    const isTooMany = count > affordableCount(this.price);
    if (!previewCost || count === 0)
      return currNum < num ? this.showPrice(num, true) : this.showPrice(num * count, isTooMany);
    previewCost(count, ({ data }) => {
      const [total] = data.reward;
      if (!total || this.markClose || count !== this.chooser.count) return;
      this.price = total;
      this.showPrice(total.num, total.currNum < total.num || (isTooMany && !dontCheckPayNum));
    });
  }

  private showPrice(total: number, isShort: boolean): void {
    this.setRichText('window/cost/rich_cost', getText(isShort ? 'text00532' : 'text00533', total));
  }

  private buy(): void {
    const [offer, action, refresh, , , buy] = this.args;
    const { count } = this.chooser;
    if (isSoldOut(offer)) return toast('text00537');
    const isTooMany = !offer.dontCheckPayNum && count > affordableCount(this.price);
    if (count === 0 || isTooMany) return toast('text00538');

    const close = () => this.handleClose();
    if (buy) {
      buy(count);
      close();
    } else if (BY_COUNT.includes(action)) {
      const bought = () => {
        refresh?.();
        close();
      };
      Network.Instance.send(action, bought, count);
    } else claim(action, [offer.id, count], { onClosed: refresh ?? undefined, refetch: close });
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'common:buy/prefab_buyDetail': BuyDetail['args'];
  }
}
registerComponent('BuyDetail', BuyDetail);
