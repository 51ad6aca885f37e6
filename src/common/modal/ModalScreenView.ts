import { gcore } from '../../core/gcore';
import { BaseView } from '../../core/view/BaseView';
import { LayerName } from '../../core/view/Layer';
import { registerComponent } from '../../engine/scene/registry';

/** Keeps the player from touching anything while the host's own keyboard is up. */
export class ModalScreenView extends BaseView {
  override onCreate(): void {
    gcore.uiMgr.modalScreen = this;
    this.showToLayer(LayerName.Modal);
  }

  override onClose(): void {
    this.hide();
  }
}

registerComponent('ModalScreenView', ModalScreenView);
