import { WindowDialog } from '../../common/screen/WindowDialog';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import { popMgr } from '../../core/view/popup/popMgr';
import { setLabel } from '../../core/view/widgets';
import { registerComponent } from '../../engine/scene/registry';
import type { BannerRecord } from '../../model/records/BannerRecord';
import { ColorAuto } from '../../names/ColorAuto';
import { GameModule } from '../../names/GameModule';
import { WorldStep } from '../../names/worldCup';
import { Actions, Network } from '../../net/Network';

/** Tells whether the world event takes sign-ups, and leads to it. */
export class WorldCupTip extends WindowDialog {
  private data?: BannerRecord;

  override onClose(): void {
    super.onClose();
    popMgr.Instance.closePopup();
  }

  protected onOpen(): void {
    this.onClickNode('window/btn', () => {
      this.handleClose();
      void gcore.uiMgr.openPanel('prefab_worldcup_enter', GameModule.WorldCup_Enter, this.data);
    });
    Network.Instance.send(
      Actions.WorldCupGetBannerInfo,
      this.whileOpen(({ data }) => this.updateView(data)),
    );
  }

  private updateView(data: BannerRecord): void {
    const label = this.getNode('window/txt');
    this.data = data;
    if (data.step === WorldStep.signUp)
      setLabel(label, getText('text00763', Tool.ms2DH(data.cd)), `#${ColorAuto.Yellow}`);
    else setLabel(label, getText('text00526'), `#${ColorAuto.Green}`);
  }
}
registerComponent('WorldCupTip', WorldCupTip);
