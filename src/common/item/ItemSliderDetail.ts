import { getText } from '../../core/text/LanguageMgr';
import { registerComponent } from '../../engine/scene/registry';
import { QualityTagStr } from '../../model/const/display/QualityTagStr';
import { PIECES_A_MERGE } from '../../names/bag';
import { DropTypes } from '../../names/DropTypes';
import { Actions } from '../../net/Network';
import { claim } from '../claim/claim';
import { type HeldItem, showItemHeading } from './itemHeading';
import { UseDialog } from './UseDialog';

/** What the pieces make. */
function tipFor({ dropType, quality = 0, sp = 0, intro }: HeldItem): string {
  const plainTag = QualityTagStr.getQualityTagStr(quality) ?? '';
  if (dropType === DropTypes.MemberPiece)
    return getText('text01338', QualityTagStr.getQualityTagWithSpStr(quality, sp) ?? plainTag);
  if (dropType === DropTypes.casualPiece) return getText('text01338', plainTag);
  return dropType === DropTypes.equipPiece ? `<b>(${intro ?? ''})</b>` : '';
}

/** Merges pieces into wholes. */
export class ItemSliderDetail extends UseDialog {
  declare args: [piece: HeldItem, refresh?: () => void];

  protected onOpen(): void {
    const [piece, refresh] = this.args;
    const merges = Math.floor((piece.num ?? 0) / PIECES_A_MERGE);
    showItemHeading(this, { ...piece, intro: tipFor(piece) });
    this.setLabel('window/use/btn_use/txt', getText('text00597'));
    this.offerUse({
      count: [merges, merges],
      send: (count, after) => claim(Actions.MergeMemberPiece, [piece.itemId, count, piece.memberId], after),
      refresh,
    });
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'common:item/prefab_itemSliderDetail': ItemSliderDetail['args'];
  }
}
registerComponent('ItemSliderDetail', ItemSliderDetail);
