import { getText } from '../../core/text/LanguageMgr';
import { NumberUtil } from '../../core/util/NumberUtil';
import { Tool } from '../../core/util/Tool';
import type { BaseView } from '../../core/view/BaseView';
import { setClick, setLabel, setShown } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { Node } from '../../engine/scene/Node';
import { Button } from '../../engine/widgets/Button';
import type { Article } from '../../model/records/money/ShopGoods';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { type CellPrefab, commonCells, RecordList } from '../screen/RecordList';
import { isSoldOut } from './offer';

/** How one shop differs from the others. */
export interface GoodsSettings<Goods> {
  /** A tap on an article that can be bought; as a rule `openBuyDialog`. */
  buy(goods: Goods): void;
  /** A tap on one that is sold out; without this it takes none. */
  onSoldOut?(): void;
  /** What stands on the price tag, in place of the number. */
  price?(goods: Goods): string;
  /** When its stock comes back; see `renewalText`. */
  renewal?(goods: Goods): string;
  /** Why it can't be bought yet. */
  lock?(goods: Goods): string | undefined;
  /** A `shopCell` of the shop's own. */
  cell?: CellPrefab;
}

/** The days until goods come back; without a time they never do. */
export const renewalText = (msLeft?: number): string =>
  msLeft === undefined ? getText('text00732') : getText('text00733', Tool.ms2D(msLeft, true));

/** Fills a `shopCell` of the kit. */
export function fillGoodsCell<Goods extends Article>(cell: Node, goods: Goods, settings: GoodsSettings<Goods>): void {
  const cards = CardFactory.Instance;
  const [good, price] = [goods.reward[0]!, goods.cost[0]!];
  const hasLimit = goods.max > 0;
  const left = hasLimit ? Math.max(0, goods.max - goods.buyTimes) : Number.POSITIVE_INFINITY;
  const number = price.num ? NumberUtil.formatNumber1(price.num) : getText('text00274');
  const priceText = settings.price?.(goods) ?? number;
  cards.setShopCardCommon(cell, good, left, priceText, () => settings.buy(goods), price.pic);
  cards.setIcon(cell.find('node/sprite_card')?.get(Sprite), good);
  // It was hidden for the picture whose place this one has taken.
  setShown(cell.find('node/sprite_card'), true);
  if (!hasLimit) setLabel(cell.find('node/label_remain'), getText('text00243'));
  setLabel(cell.find('txtTime'), settings.renewal?.(goods) ?? '');

  const lock = settings.lock?.(goods);
  const isOnSale = !lock && !isSoldOut(goods);
  setShown(cell.find('node/lock'), !!lock);
  setLabel(cell.find('node/lock/lb1'), lock ?? '');
  setShown(cell.find('node/tip'), isOnSale && price.num === 0);
  cards.setDiscount(cell, isOnSale ? goods : {});
  const onSoldOut = isSoldOut(goods) ? settings.onSoldOut : undefined;
  if (onSoldOut) setClick(cell.find('node'), onSoldOut);
  cell.find('node')!.get(Button)!.interactable = isOnSale || !!onSoldOut;
}

/** The articles of a shop in a table, in the order in which they are given. */
export class GoodsList<Goods extends Article = Article> extends RecordList<Goods> {
  constructor(view: BaseView, tablePath: string, settings: GoodsSettings<Goods>) {
    super(view, tablePath, settings.cell ?? commonCells.goods, (cell, goods) => fillGoodsCell(cell, goods, settings));
  }
}
