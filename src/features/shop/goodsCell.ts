import { fillGoodsCell, type GoodsSettings } from '../../common/shop/GoodsList';
import { pad2 } from '../../core/util/texts/durationTexts';
import type { BaseView } from '../../core/view/BaseView';
import { setLabel, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import type { ShopGoods } from '../../model/records/money/ShopGoods';
import type { RewardRecord } from '../../model/records/RewardRecord';
import { DropTypes } from '../../names/DropTypes';
import { GameModule } from '../../names/GameModule';

type Article = RewardRecord & { numFlag?: number | null; equipType?: number | null };

/** Fills the cell of a shop that sells equipment too: with its jersey number, or the slot that a piece is for. */
export function fillArticle(view: BaseView, cell: Node, goods: ShopGoods, settings: GoodsSettings<ShopGoods>): void {
  fillGoodsCell(cell, goods, settings);
  const { dropType, numFlag, equipType }: Article = goods.reward[0]!;
  const hasNumber = dropType === DropTypes.Equip && numFlag != null && numFlag >= 0;
  setShown(cell.find('numBg'), hasNumber);
  if (hasNumber) setLabel(cell.find('numBg/txt'), pad2(numFlag));
  const isPiece = dropType === DropTypes.equipPiece && !!equipType;
  setShown(cell.find('equipPiece'), isPiece);
  if (isPiece)
    view.setSpriteNode(cell.find('equipPiece'), `texture/equip/icon_equipNum${equipType}`, GameModule.Common, false);
}
