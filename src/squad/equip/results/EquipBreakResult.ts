/*
 * Fills the result window of a break with the break level before and after, the new level cap and
 * the change of the attribute. `ForgeResult` calls `draw` on opening, once the card is shown and
 * before the motions start.
 */
import { getText } from '../../../core/text/LanguageMgr';
import { registerComponent } from '../../../engine/scene/registry';
import type { EquipRecord } from '../../../model/records/squad/EquipRecord';
import { GameModule } from '../../../names/GameModule';
import { type Before, ForgeResult } from './ForgeResult';

/** Celebrates a break that has succeeded. */
export class EquipBreakResult extends ForgeResult<Before> {
  protected draw(before: Before, after: EquipRecord): void {
    // The level is part of the picture's name: 2 asks for `numIcon/_2`.
    this.setSpriteNode('step/old', `numIcon/_${before.info.breakLv}`, GameModule.Equip, false);
    this.setSpriteNode('step/new/badge', `numIcon/_${after.breakLv}`, GameModule.Equip, false);
    this.setLabel('mid/label_cap', getText('text00675', after.currMaxLv));
    this.showAttr(before);
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'equip:prefab_equipBreakResult': EquipBreakResult['args'];
  }
}
registerComponent('EquipBreakResult', EquipBreakResult);
