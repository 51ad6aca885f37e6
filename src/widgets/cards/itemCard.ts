import { numberFormat } from '../../core/util/texts/numberFormat';
import type { BaseNode } from '../../core/view/BaseNode';
import { setLabel, setShown } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { offClick, onClick } from '../../engine/input/clicks';
import type { Node } from '../../engine/scene/Node';
import { Button } from '../../engine/widgets/Button';
import { DropConst } from '../../model/const/reward/DropConst';
import type { ItemRecord } from '../../model/records/ItemRecord';
import { DropTypes } from '../../names/DropTypes';
import { GameModule } from '../../names/GameModule';
import { openEquipmentDetail, openItemDetail, openMemberDetail } from './detailDialogs';
import { showIcon } from './icons';
import { showEquipmentMarks } from './marks/equipmentMarks';
import { isPlayer, showMarks, showPositionTag, showProbability } from './marks/itemMarks';
import { showAllStars, showBadgeStars, showLitStars } from './marks/stars';
import { changePicture, hide, resetPicture } from './pictures';

/** How an item card is shown. */
export interface CardLook {
  /** Absent: the card's taps stay as they are. */
  clickable?: boolean;
  showNum?: boolean;
  showStar?: boolean;
  /** Leaves the empty stars out. */
  plainStar?: boolean;
  /** Players open as the user's own, not as those of the catalogue. */
  ownPlayer?: boolean;
  onIcon?: (record: ItemRecord) => void;
}

/** Some kinds decide themselves what can be shown of them. */
function lookOf({ dropType }: ItemRecord, look: CardLook): CardLook {
  if (dropType === DropTypes.randomEquip) return { ...look, clickable: false, showNum: false, showStar: false };
  if (dropType === DropTypes.badge) return { ...look, showNum: false, showStar: true };
  return look;
}

/** Replaces all that an earlier record has left on the card. */
export function fillItemCard(cards: BaseNode, card: Node, record: ItemRecord, wanted: CardLook): void {
  const look = lookOf(record, wanted);
  showPositionTag(cards, card, record);
  showProbability(card, record);
  showIcon(cards, card.find('sprite_card')?.get(Sprite), record, look.onIcon);
  showFrame(cards, card.find('sprite_bg')?.get(Sprite), record);
  const count = card.find('label_num');
  if (count) setLabel(count, look.showNum && record.num != null ? numberFormat(record.num) : '');
  setTap(card, record, look);
  showStars(cards, card.find('starGroup'), record, look);
  showMarks(cards, card, record);
  showExtension(cards, card, record);
}

function showFrame(cards: BaseNode, sprite: Sprite | undefined, record: ItemRecord): void {
  if (record.quality === undefined) return resetPicture(sprite);
  changePicture(cards, sprite, DropConst.getDropQualitySpritePath(record), GameModule.Common);
}

function setTap(card: Node, record: ItemRecord, { clickable, ownPlayer }: CardLook): void {
  if (clickable === undefined) return;
  const button = card.get(Button);
  // One that takes no taps leaves them to its row.
  if (button) Object.assign(button, { enabled: clickable, interactable: clickable });
  if (!clickable) offClick(card);
  if (clickable) onClick(card, () => (isPlayer(record) ? openMemberDetail(record, ownPlayer) : openItemDetail(record)));
}

function showStars(cards: BaseNode, group: Node | undefined, record: ItemRecord, look: CardLook): void {
  if (!group) return;
  const { dropType, star = 0 } = record;
  if (!look.showStar) group.active = false;
  else if (dropType === DropTypes.badge) showBadgeStars(cards, group, star);
  else if (look.plainStar || dropType === DropTypes.Equip) showLitStars(group, star);
  else showAllStars(group, star);
}

function showExtension(cards: BaseNode, card: Node, record: ItemRecord): void {
  const extension = card.find('extendEquip');
  const isEquipment = record.dropType === DropTypes.Equip;
  if (extension && isEquipment) return setEquipment(cards, extension, record);
  setShown(extension, false);
  hide(card.find('equipBreak'));
}

/** Level, number and break of a piece of equipment. Screens that want to hear when its dialog closes say so in the record. */
export function setEquipment(cards: BaseNode, extension: Node, record: ItemRecord, openOnTap?: boolean): void {
  showEquipmentMarks(cards, extension, record);
  const card = extension.parent;
  if (card && (openOnTap || record.gotoDetail)) onClick(card, () => openEquipmentDetail(record));
}
