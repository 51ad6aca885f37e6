import { registerComponent } from '../../engine/scene/registry';
import { CangPin } from './CangPin';
import type { CollectibleRecord } from './records';

/** The first collectible by itself. */
export class CangPinFHLX extends CangPin {
  protected override showList(list: CollectibleRecord[]): void {
    super.showList(list.slice(0, 1));
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'cangpin:prefab_cangPinFHLX': CangPinFHLX['args'];
  }
}
registerComponent('CangPinFHLX', CangPinFHLX);
