import { WindowDialog } from '../../common/screen/WindowDialog';
import { gcore } from '../../core/gcore';
import { registerComponent } from '../../engine/scene/registry';
import { User } from '../../model/User';
import { GameModule } from '../../names/GameModule';
import { BRAZIL } from '../../names/town';

/** Explains the market, and leads to its special players. */
export class MarketDetail extends WindowDialog {
  protected onOpen(): void {
    const isAbroad = User.Instance.dlcVersion === BRAZIL;
    this.setShown('window/content', !isAbroad);
    this.setShown('window/content_dlc1', isAbroad);
    this.onClickNode('window/btn', () => {
      void gcore.uiMgr.openUI('prefab_marketSpMember', GameModule.Market);
      this.handleClose();
    });
  }
}
registerComponent('MarketDetailView', MarketDetail);
