import { WindowDialog } from '../../common/screen/WindowDialog';
import { registerComponent } from '../../engine/scene/registry';
import type { RewardRecord } from '../../model/records/RewardRecord';
import { CardFactory } from '../../widgets/cards/CardFactory';

/** Asks before an item is spent on a signing. */
export class MarketSignSuccTip extends WindowDialog {
  declare args: [prop: RewardRecord, agree: () => void];
  protected override readonly settings = { closers: ['mask', 'window/btn_close', 'window/btn_refuse'] };

  protected onOpen(): void {
    const [prop, agree] = this.args;
    CardFactory.Instance.setCard(this.getNode('window/card')!, prop);
    this.onClickNode('window/btn_agree', () => {
      agree();
      this.handleClose();
    });
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'market:prefab_signsucc': MarketSignSuccTip['args'];
  }
}
registerComponent('MarketSignSuccTip', MarketSignSuccTip);
