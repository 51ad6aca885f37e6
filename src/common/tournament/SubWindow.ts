import { gcore } from '../../core/gcore';
import type { LayerName } from '../../core/view/Layer';
import { SubView } from './SubView';

/** A question that a view lays over itself, and keeps for the next time. */
export abstract class SubWindow extends SubView {
  protected abstract readonly layer: LayerName;

  protected abstract clickOk(): void;

  protected build(): void {
    gcore.uiMgr.addNodeToLayer(this.ui, this.layer);
    for (const path of ['sprite_bg', 'window/btn_close', 'window/btn_cancel']) this.onClick(path, () => this.hide());
    this.onClick('window/btn_ok', () => this.clickOk());
  }
}
