import { SdkConfig } from '../../core/config/SdkConfig';
import { getText } from '../../core/text/LanguageMgr';
import type { MaybeNode } from '../../core/view/widgets';
import type { PayInfo } from '../../model/records/money/PayInfo';
import { ColorAuto } from '../../names/ColorAuto';
import { Pay } from '../../platform/pay/Pay';
import { PayCostCompt } from '../pay/PayCostCompt';
import { isShort } from './offer';

/** The picture of a currency, in the module `Common`. */
export const currencyPicture = (pic: string): string => `texture/res/sprite_${pic}/spriteFrame`;

/** Writes a word on the label of a `moneyButton`. */
export function showPriceText(label: MaybeNode, text: string): void {
  const price = label?.get(PayCostCompt);
  if (price) price.string = text;
}

/** Writes a price in money on it. Overseas that is the store's, and the label stays as it is when the store has none. */
export function showMoneyPrice(label: MaybeNode, cost: number, offer?: Pick<PayInfo, 'productId'> | null): void {
  const price = label?.get(PayCostCompt);
  if (!price) return;
  if (SdkConfig.isCN) price.costNumber = cost;
  else {
    const product = offer && Pay.Instance.getSdkInfoByProductId(offer.productId);
    if (product) price.string = product.price;
  }
}

/** The same where the label must not stay empty: overseas the cost stands in for a price that the store lacks. */
export function showStorePrice(label: MaybeNode, cost: number, offer?: Pick<PayInfo, 'productId'> | null): void {
  const price = label?.get(PayCostCompt);
  if (price) price.costNumber = cost;
  showMoneyPrice(label, cost, offer);
}

/** The same as a sum of real money, also where the host has coins of its own. */
export function showYuanPrice(
  label: MaybeNode,
  cost: number,
  offer?: Pick<PayInfo, 'productId'> | null,
  textKey = 'shop.yuan',
): void {
  if (SdkConfig.isCN) showPriceText(label, getText(textKey, cost));
  else showStorePrice(label, cost, offer);
}

/** What packs cost together in an overseas store, with two decimals, in the currency of the first that it has. */
export function storeTotal(packs: readonly { cost: number; payInfo?: PayInfo | null }[]): {
  currency: string;
  amount: string;
} {
  const products = packs.flatMap(
    ({ cost, payInfo }) => (cost && payInfo && Pay.Instance.getSdkInfoByProductId(payInfo.productId)) || [],
  );
  const sum = products.reduce((total, { priceNumber }) => total + Number(priceNumber), 0);
  return { currency: products[0]?.price.replace(/[\d.]/g, '') ?? '', amount: sum.toFixed(2) };
}

/** Of a price on a dark ground: red when the player can't pay it. */
export const priceColor = (price: Parameters<typeof isShort>[0]): string =>
  isShort(price) ? ColorAuto.Red : ColorAuto.White;
