import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import type { BaseView } from '../../core/view/BaseView';
import { setLabel, setShown } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { Node } from '../../engine/scene/Node';
import { type BagItem, perUseOf } from '../../model/records/bag';
import { User } from '../../model/User';
import { PIECE_KINDS, PIECES_A_MERGE } from '../../names/bag';
import { DropTypes } from '../../names/DropTypes';
import { CardFactory } from '../../widgets/cards/CardFactory';

/** The boxes that are used in the bag: the dialog, and what it is opened with after the refresh and the item. */
const BOX_DIALOGS: Partial<Record<number, [path: string, mode: unknown]>> = {
  [DropTypes.casualBox]: ['item/prefab_itemCasualDetail', true],
  [DropTypes.manualBox]: ['item/prefab_itemManualDetail', 0],
  [DropTypes.manualMixBox]: ['item/prefab_itemManualMixDetail', 0],
};

const worthOf = ({ quality = 0, score = 0, equipMember }: BagItem) => (equipMember ? 1e9 : 0) + quality * 1e6 + score;

/** Worn pieces first, then by quality and score. */
export const byWorth = (a: BagItem, b: BagItem): number => worthOf(b) - worthOf(a);

const isPiece = ({ dropType = 0 }: BagItem) => PIECE_KINDS.includes(dropType);

/** How far something that is collected has come, and how many it takes. */
function progressOf(item: BagItem): [text: string, needed: number] | undefined {
  if (isPiece(item)) return [getText('text00365', item.num), PIECES_A_MERGE];
  if (item.dropType === DropTypes.manualMixBox) return [getText('text00217', item.num, perUseOf(item)), perUseOf(item)];
  return undefined;
}

/** `refresh` runs when a dialog that the cell opens has changed something. */
export function fillBagCell(view: BaseView, cell: Node, item: BagItem, refresh: () => void): void {
  const { dropType = 0, num = 0, season = 0 } = item;
  const { openCommUI } = gcore.uiMgr;
  const isEquipment = dropType === DropTypes.Equip;
  const [box, progress] = [BOX_DIALOGS[dropType], progressOf(item)];
  CardFactory.Instance.setCard(cell, item, null, true, !isEquipment, isEquipment);
  if (box) view.onClickNode(cell, () => openCommUI(box[0], null, refresh, item, box[1]));
  if (isPiece(item)) view.onClickNode(cell, () => openCommUI('item/prefab_itemSliderDetail', null, item, refresh));
  const isReady = progress ? num >= progress[1] : dropType === DropTypes.casualBox;
  const isForLater = !!item.itemId && season > User.Instance.gameSeason;
  setShown(cell.find('redTip'), isReady && !isForLater);
  setShown(cell.find('slider'), !!progress);
  if (!progress) return;
  setLabel(cell.find('slider/intro'), progress[0]);
  cell.find('slider/progress')!.get(Sprite)!.fillRange = Math.min(1, num / progress[1]);
}
