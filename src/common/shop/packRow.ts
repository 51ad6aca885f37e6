import { getText } from '../../core/text/LanguageMgr';
import { setClick, setLabel, setPressable, setRichText, setShown } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { Node } from '../../engine/scene/Node';
import { type PackRecord, PayType } from '../../model/records/money/PackRecord';
import { fillSlots } from '../claim/fillSlots';
import { isForAdvert } from './buyPack';
import { isSoldOut } from './offer';
import { showMoneyPrice, showPriceText } from './prices';

const FULL_PRICE = 100;
/** In place of a discount: nobody should miss this one. */
const MUST = -1;
const NO_LIMIT = 3;

/** How the packs of one shelf differ from the others. */
export interface PackStyle {
  /** The words for a limit; those of most shelves when absent. */
  limitText?(kind: number, max: number): string | undefined;
  /** Which packs don't say how many are left: those without a limit, or all. */
  hidesCount?: 'endless' | 'all';
  /** The button follows `canBuy`. */
  locks?: boolean;
}

/** By the kind of a pack's limit. */
const LIMITS: Record<number, string> = { 1: 'text00241', 2: 'text00242', [NO_LIMIT]: 'text00243', 4: 'text02009' };

const PRICES: Partial<Record<PayType, string>> = { [PayType.diamonds]: 'text00247', [PayType.bricks]: 'pack.bricks' };

const limitTextOf = (kind: number, max: number) => (LIMITS[kind] ? getText(LIMITS[kind], max) : undefined);

/** Sold-out packs last; otherwise in the server's order. */
export const sortPacks = <Pack extends Pick<PackRecord, 'max' | 'buyTimes'>>(packs: readonly Pack[]): Pack[] =>
  [...packs].sort((a, b) => Number(isSoldOut(a)) - Number(isSoldOut(b)));

/** It can be had now without paying, which is worth a red dot. */
export const isFreePack = (pack: PackRecord): boolean =>
  !isSoldOut(pack) && (isForAdvert(pack) || (pack.payType === PayType.diamonds && pack.cost === 0));

/** Fills a `packRow` of the kit. `onBuy` is as a rule `buyPack`. */
export function fillPackRow(row: Node, pack: PackRecord, onBuy: () => void, style: PackStyle = {}): void {
  const { limitText = limitTextOf, hidesCount, locks } = style;
  const { name, type, max, buyTimes, reward } = pack;
  const isGone = isSoldOut(pack);
  const hasCount = hidesCount !== 'all' && (hidesCount !== 'endless' || type !== NO_LIMIT);
  setLabel(row.find('label_name'), name);
  setLabel(row.find('label_limit'), limitText(type, max) ?? '');
  setLabel(row.find('label_buyTimes'), hasCount ? getText('text00244', max - buyTimes, max) : '');
  fillSlots(row.find('rewards'), reward);
  showDiscount(row, pack.discount, isGone);
  showPrice(row.find('btn_buy')!, pack);
  setClick(row.find('btn_buy'), () => onBuy());
  setShown(row.find('btn_buy'), !isGone);
  setPressable(row.find('btn_buy'), !locks || pack.canBuy !== false);
  setShown(row.find('sprite_tip'), isFreePack(pack));
  for (const part of ['sprite_mask', 'label_buy']) setShown(row.find(part), isGone);
}

function showDiscount(row: Node, discount: number, isGone: boolean): void {
  for (const part of ['sprite_discard', 'rich_discard'])
    setShown(row.find(part), discount > 0 && discount < FULL_PRICE);
  setRichText(row.find('rich_discard'), getText('text00245', discount / 10));
  setShown(row.find('must'), discount === MUST);
  row.find('sprite_discard')!.get(Sprite)!.color = isGone ? '#888888' : '#ffffff';
}

function showPrice(button: Node, pack: PackRecord): void {
  const label = button.find('label_btn');
  const inCurrency = pack.cost > 0 && !isForAdvert(pack) ? PRICES[pack.payType] : undefined;
  setShown(button.find('diam'), !!inCurrency);
  setShown(label, !inCurrency);
  showPriceText(label, '');
  if (inCurrency) setRichText(button.find('diam/rich_cost'), getText(inCurrency, pack.cost));
  else if (isForAdvert(pack)) showPriceText(label, getText('text00279'));
  else if (pack.payType === PayType.money) showMoneyPrice(label, pack.cost, pack.payInfo);
  else if (pack.payType in PRICES) showPriceText(label, getText('text00246'));
}
