import { guarded } from '../../engine/errors';
import type { PayInfo } from '../../model/records/money/PayInfo';
import { User } from '../../model/User';
import type { PayInfo as SdkOrder } from '../sdk/records';
import { SdkManager } from '../sdk/SdkManager';

/** What is known of an order, as it is also stored. */
export interface OrderFacts {
  orderId: string;
  cost: number;
  goodsId: string | number;
  productId: string;
  name: string;
  type?: number | null;
}

/** Diamonds for one unit of money, as the publisher counts. */
const DIAMOND_RATIO = 10;

export const factsOf = (orderId: string, offer: PayInfo): OrderFacts => ({
  orderId,
  cost: offer.costNum,
  goodsId: offer.goodsId,
  productId: offer.productId,
  name: offer.item?.name || offer.name || offer.productId || '商品',
  type: offer.type,
});

/** An order as the publisher's SDK takes it, with the player as he is now. */
export function orderRecord({ orderId, name, cost, productId }: OrderFacts, extra: Partial<SdkOrder>): SdkOrder {
  const { serverId, playerId, playerName, playerLv } = User.Instance;
  return {
    orderId,
    productName: name,
    serverId,
    serverName: SdkManager.Instance.serverName,
    roleId: playerId,
    roleName: playerName,
    roleLevel: String(playerLv),
    money: cost,
    radio: DIAMOND_RATIO,
    gameCurrencyName: '钻石',
    vipLevel: '',
    partyName: '',
    productId,
    productUnit: '',
    moneyCurrencyName: '',
    orderTime: '',
    orderSignature: '',
    ...extra,
  };
}

/** Tells the publisher of a purchase. On some hosts that throws, which must not undo the purchase. */
export function reportPurchase(record: SdkOrder, type: number | null | undefined): void {
  guarded('purchase report', () => SdkManager.Instance.performFeature(record, type ?? '', () => {}));
}
