import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { SdkConfig } from '../../core/config/SdkConfig';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { StringUtil } from '../../core/util/texts/StringUtil';
import { guarded } from '../../engine/errors';
import { platform } from '../../engine/platform/current';
import { modelSlots } from '../../model/modelSlots';
import type { PayConfirmation, PayInfo } from '../../model/records/money/PayInfo';
import { User } from '../../model/User';
import { Actions, Network } from '../../net/Network';
import { SdkManager } from '../sdk/SdkManager';
import { Buyers, type OnPaid } from './Buyers';
import { factsOf, orderRecord, reportPurchase } from './orderRecord';
import { PayOrder } from './PayOrder';
import { StoredOrders } from './StoredOrders';
import { StoreProducts } from './StoreProducts';

interface Purchase {
  offer: PayInfo;
  onPaid?: OnPaid | null;
  /** Who gets it as a gift. */
  friendId?: string;
}

/** The Douyin host under iOS sells its own coins, so many for one unit of money. */
const COINS_PER_UNIT = 10;
/** Seconds after an order in which a press still belongs to the one before: many tap twice. */
const SECOND_TAP = 0.4;
const WITH_PAY_POINTS = 1;
const PAY_POINT_REPORT = 4;
/** The offer for money paid so far, which shows once a day after a purchase. */
const RECHARGE_OFFER = 'prefab_leichong';

const isOnIos = (host: Platform): boolean => Config.Instance.platform === host && platform().system.os === 'ios';

/** The one door for all purchases. Only the server's push completes one; a cancelled or failed one calls nobody. */
export class Pay {
  private static instance?: Pay;

  static get Instance(): Pay {
    Pay.instance ??= new Pay();
    return Pay.instance;
  }

  private readonly payOrders = new Map<string, PayOrder>();
  private readonly buyers = new Buyers();
  private readonly products = new StoreProducts();
  private hasJustOrdered = false;
  readonly requestProductIdList = this.products.requestProductIdList;
  readonly getSdkInfoByProductId = this.products.getSdkInfoByProductId;

  private constructor() {
    Network.Instance.addPushListener(Actions.PushPay, ({ data }) => this.confirm(unified(data ?? {})));
  }

  /** By which prices are multiplied where they are shown. */
  get payRatio(): number {
    return isOnIos(Platform.Douyin) ? COINS_PER_UNIT : 1;
  }

  /** With money, or after a question with pay points where they suffice. */
  pay(offer: PayInfo, onPaid?: OnPaid | null, forceMoney = false): void {
    if (forceMoney || offer.mustRmb) this.payByMoney({ offer, onPaid });
    else this.choose({ offer, onPaid }, () => this.shownPrice(offer));
  }

  payForSendFriend(offer: PayInfo, friendId: string, onPaid?: OnPaid | null): void {
    this.choose({ offer, onPaid, friendId }, () => offer.costNum);
  }

  /** Takes up the orders that an earlier run has left open. */
  queryPayInit(): void {
    for (const order of this.payOrders.values()) order.stop();
    this.payOrders.clear();
    for (const facts of new StoredOrders(User.Instance.playerId).read()) this.watch(facts).startPayStateCheck();
  }

  removeOrder(orderId: string): void {
    this.payOrders.get(orderId)?.clear();
    this.payOrders.delete(orderId);
  }

  private shownPrice({ costNum, productId }: PayInfo): number {
    const product = SdkConfig.isBR ? this.getSdkInfoByProductId(productId) : undefined;
    return product ? Math.round(product.priceNumber * 100) : costNum;
  }

  private choose(purchase: Purchase, price: () => number): void {
    const { payPoint, limitPayPoint } = User.Instance;
    const extra = Math.max(0, Number(limitPayPoint) || 0);
    if (!(payPoint + extra >= purchase.offer.costNum)) return this.payByMoney(purchase);
    modelSlots.showWindow?.(
      extra ? getText('text18601', price(), payPoint, extra) : getText('text01683', price(), payPoint),
      getText('text01684'),
      getText('text01685'),
      () => this.payByMoney(purchase),
      () => this.payByPayPoint(purchase),
    );
  }

  private payByMoney({ offer, onPaid, friendId }: Purchase): void {
    const address = SdkManager.Instance.aliPC_gameUrl;
    if (address && isOnIos(Platform.Ali)) return offerAddress(address);
    if (this.hasJustOrdered) return;
    const buyer = this.buyers.add(onPaid);
    const { playerId } = User.Instance;
    const created = (orderId: string) => {
      buyer.orderId = orderId;
      this.ignoreSecondTap();
      if (isOnIos(Platform.Ali)) return gcore.uiMgr.toast(getText('text00003'));
      const facts = factsOf(orderId, offer);
      core.log.info('[pay] order {}', JSON.stringify(facts));
      this.watch(facts).pay(
        result => paySucc(result, playerId),
        error => core.log.info('[pay] failed {}', JSON.stringify(error)),
      );
    };
    // No order has a type; servers know these two words in its place.
    const type = friendId ? 'null' : 'undefined';
    Network.Instance.send(
      Actions.PayCreateOrder,
      ({ data }) => created(data.orderId),
      offer.goodsId,
      type,
      friendId ?? '',
    );
  }

  private payByPayPoint({ offer, onPaid, friendId = '' }: Purchase): void {
    const buyer = this.buyers.add(onPaid);
    const paid = (orderId: string) => {
      buyer.orderId = orderId;
      this.ignoreSecondTap();
      reportPurchase(orderRecord(factsOf(orderId, offer), { paymentType: '' }), PAY_POINT_REPORT);
    };
    Network.Instance.send(Actions.PayTest, ({ data }) => paid(data.orderId), offer.goodsId, WITH_PAY_POINTS, friendId);
  }

  private ignoreSecondTap(): void {
    this.hasJustOrdered = true;
    core.scheduler.delayTask(() => {
      this.hasJustOrdered = false;
    }, SECOND_TAP);
  }

  private watch(facts: PayOrder['facts']): PayOrder {
    const order = new PayOrder(facts, orderId => this.removeOrder(orderId));
    this.payOrders.set(facts.orderId, order);
    return order;
  }

  private confirm(confirmation: PayConfirmation): void {
    guarded('paid callback', () => this.buyers.confirm(confirmation, orderId => this.payOrders.has(orderId)));
    core.log.info('[pay] confirmed {}', JSON.stringify(confirmation.pay));
    const user = User.Instance;
    if (!user.hasExctueToday('firstPay')) user.setEnterSheQuMap(RECHARGE_OFFER, true);
    this.payOrders.get(confirmation.pay?.orderId ?? '')?.report();
  }
}

/** Some servers send the rewards without the record around them. */
const unified = ({ reward, ...rest }: PayConfirmation): PayConfirmation => ({
  ...rest,
  reward: Array.isArray(reward) ? { reward } : reward,
});

/** Only the overseas gateway is told: elsewhere the publisher tells the server. The player may have left the game meanwhile. */
function paySucc(result: unknown, playerId: string): void {
  core.log.info('[pay] the host has taken the payment {}', JSON.stringify(result));
  const orderId = (result as { orderId?: string } | undefined)?.orderId;
  if (orderId) SdkManager.Instance.paySdk(orderId, playerId);
}

/** Where the host takes no money, the game can be played and paid for at another address. */
function offerAddress(address: string): void {
  const copy = () => void StringUtil.copyTextToClipboard(address);
  modelSlots.showWindow?.(getText('text01681', address), getText('text01682'), getText('text01222'), copy);
}
