/*
 * Fills the result window of a changed number with the old and the new one, and with the first
 * suit effect of the piece as it is now. Its `before` is a whole record, because no attribute step
 * is shown here.
 */
import { NUMBER_EFFECT, showSuitBlock, suitLine } from '../../../common/growth/suitLines';
import { registerComponent } from '../../../engine/scene/registry';
import type { EquipRecord } from '../../../model/records/squad/EquipRecord';
import { twoDigits } from '../twoDigits';
import { ForgeResult } from './ForgeResult';

/** Shows a piece's new number, with the effect that is bound to it. */
export class EquipNumResult extends ForgeResult<EquipRecord> {
  protected draw(before: EquipRecord, after: EquipRecord): void {
    const effect = after.suitInfo?.[0];
    this.setLabel('step/old', twoDigits(before.numFlag));
    this.setLabel('step/new', twoDigits(after.numFlag));
    // Without suit info the block gets an empty list. Otherwise the line is built with the new
    // number, not the old.
    showSuitBlock(this.getNode('mid/suit')!, '', effect ? [suitLine(effect, after.numFlag, NUMBER_EFFECT)] : []);
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'equip:prefab_equipNumResult': EquipNumResult['args'];
  }
}
registerComponent('EquipNumResult', EquipNumResult);
