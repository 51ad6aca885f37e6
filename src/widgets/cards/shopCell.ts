import { getText } from '../../core/text/LanguageMgr';
import type { BaseNode } from '../../core/view/BaseNode';
import { setClick, setLabel, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { Button } from '../../engine/widgets/Button';
import { DropConst } from '../../model/const/reward/DropConst';
import type { ItemRecord } from '../../model/records/ItemRecord';
import { DropTypes } from '../../names/DropTypes';
import { GameModule } from '../../names/GameModule';
import { type Icon, iconOf } from './icons';
import { showOrHide } from './pictures';

/** Name, amount, frame and icon of an article. */
export function showGoods(cards: BaseNode, cell: Node, goods: ItemRecord, remaining: number): void {
  setLabel(cell.find('label_name'), goods.name ?? '');
  setLabel(cell.find('label_num'), goods.num ?? '');
  setLabel(cell.find('label_remain'), getText('text00012', remaining));
  cards.setSpriteFrame(cell.find('sprite_frame'), DropConst.getDropQualitySpritePath(goods), GameModule.Common);
  setShown(cell.find('sprite_spice'), goods.dropType === DropTypes.MemberPiece);
  const icon = goodsIcon(goods);
  showOrHide(cards, cell.find('sprite_card'), icon?.path, icon?.module ?? GameModule.Common);
}

/** Shops show pieces of players and coaches by their heads, and everything else as an item. */
function goodsIcon({ dropType, pic }: ItemRecord): Icon | undefined {
  const hasHead = dropType === DropTypes.MemberPiece || dropType === DropTypes.coach;
  return iconOf({ dropType: hasHead ? dropType : DropTypes.Gold, pic });
}

/** An article with its price, or sold out. A negative stock says nothing: the cell stays as it is. */
export function showStock(cell: Node, remaining: number, price: number | string, buy?: () => void): void {
  if (remaining < 0) return;
  const isThere = remaining > 0;
  for (const name of ['soldOut', 'sprite_bg_hasBuy']) setShown(cell.find(name), !isThere);
  for (const name of ['cost', 'label_remain']) setShown(cell.find(name), isThere);
  if (isThere) setLabel(cell.find('cost/label_num'), price);
  const button = cell.get(Button);
  if (button) button.interactable = isThere;
  if (isThere && buy) setClick(cell, () => buy());
}
