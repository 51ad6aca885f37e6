/*
 * Fills in the level, break level and number of a piece of equipment. One entry point switches the
 * extension on and hands each value to its own helper, which also covers the case that the value
 * is missing, so a reused card loses its old marks. The break mark is searched for under the
 * extension's parent, so the extension has to be attached to its card beforehand.
 */
import { getText } from '../../../core/text/LanguageMgr';
import { pad2 } from '../../../core/util/texts/durationTexts';
import type { BaseNode } from '../../../core/view/BaseNode';
import { setLabel, setShown } from '../../../core/view/widgets';
import { Sprite } from '../../../engine/draw/sprite/Sprite';
import type { Node } from '../../../engine/scene/Node';
import type { ItemRecord } from '../../../model/records/ItemRecord';
import { GameModule } from '../../../names/GameModule';
import { hide } from '../pictures';

/** Level and jersey number on a card's `extendEquip`, and the break level beside it. */
export function showEquipmentMarks(cards: BaseNode, extension: Node, record: ItemRecord): void {
  extension.active = true;
  showLevel(extension, record.lv);
  showBreak(cards, extension.parent?.find('equipBreak'), record.breakLv);
  showNumber(extension.find('numBg'), record);
}

function showLevel(extension: Node, level: number | undefined): void {
  // Level 0 counts as no level: the tag is hidden and the label emptied.
  setShown(extension.find('sprite_tag'), !!level);
  setLabel(extension.find('label_level'), level ? getText('text00011', level) : '');
}

function showBreak(cards: BaseNode, mark: Node | undefined, level = 0): void {
  // The negated test also catches NaN, which `level <= 0` would let through.
  if (!(level > 0)) return hide(mark);
  const path = `numIcon/_${level}`;
  cards.setSpriteFrame(mark, path, GameModule.Equip);
  const mask = mark?.find('mask');
  if (!mask) return;
  // Screens let the mask flash over the mark; it wears the same picture.
  mask.active = false;
  cards.setSpriteFrame2(mask, path, GameModule.Equip);
}

function showNumber(slot: Node | undefined, record: ItemRecord): void {
  if (!slot) return;
  // 0 is a real number here and is shown; a missing one becomes -1, which hides the slot.
  const numFlag = record.numFlag ?? -1;
  slot.active = numFlag >= 0;
  const counts = !!record.numState;
  const sprite = slot.get(Sprite);
  if (sprite) sprite.gray = !counts;
  for (const [name, isShown] of [
    ['txt', !counts],
    ['txtActive', counts],
  ] as const) {
    const text = slot.find(name);
    setLabel(text, numFlag >= 0 ? pad2(numFlag) : '00');
    setShown(text, isShown);
  }
}
