import { registerComponent } from '../../../engine/scene/registry';
import { perUseOf } from '../../../model/records/bag';
import type { Usage } from '../UseDialog';
import { ChooseBoxDialog } from './ChooseBoxDialog';

/** This box is too precious to be used up by one tap. */
const PRECIOUS_BOX = 650001;

/** A choose box of which one use takes several. */
export class itemManualMixDetail extends ChooseBoxDialog {
  protected showUseBar(usage: Omit<Usage, 'count'>): void {
    const [, box] = this.args;
    const uses = Math.floor((box.num ?? 0) / perUseOf(box));
    this.offerUse({ ...usage, count: [box.itemId === PRECIOUS_BOX ? 1 : uses, uses] });
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'common:item/prefab_itemManualMixDetail': itemManualMixDetail['args'];
  }
}
registerComponent('itemManualMixDetail', itemManualMixDetail);
