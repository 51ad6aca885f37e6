import { BaseView } from '../BaseView';
import type { LayerName } from '../Layer';

/** A waiting screen. Showing it twice, or closing it unshown, changes nothing. */
export class BaseLoading extends BaseView {
  showFlag = false;

  override showToLayer(layer: LayerName): void {
    if (this.showFlag) return;
    super.showToLayer(layer);
    this.showFlag = true;
  }

  override close(): void {
    if (!this.showFlag) return;
    super.close();
    this.showFlag = false;
  }
}
