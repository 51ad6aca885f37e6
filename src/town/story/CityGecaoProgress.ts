/*
 * Shows a share of work as a percentage and as the width of a bar, staying hidden from its
 * creation until the first `updateUI`.
 */
import { getText } from '../../core/text/LanguageMgr';
import { WidgetUtil } from '../../core/util/WidgetUtil';
import { BaseView } from '../../core/view/BaseView';
import { LayerName } from '../../core/view/Layer';
import { registerComponent } from '../../engine/scene/registry';
import { PinnedEdges } from '../../engine/widgets/PinnedEdges';

const FULL_BAR = { width: 179, height: 15 };

/** How much of the ground is mown. It shows from the first tuft on. */
export class CityGecaoProgress extends BaseView {
  override onCreate(): void {
    WidgetUtil.padTop(this.node.get(PinnedEdges)!);
    this.showToLayer(LayerName.UI);
    this.hide();
  }

  updateUI(done: number, total: number): void {
    this.show();
    // Rounded down, so 100 appears only when all is done; the bar is not rounded. 5 of 24 reads 20
    // and is about 37.3 wide. `total` must be above 0.
    this.setLabel('label_progress', getText('text00013', Math.floor((100 * done) / total)));
    this.getNode('sprite_progress')?.setSize((FULL_BAR.width * done) / total, FULL_BAR.height);
  }
}

registerComponent('CityGecaoProgressView', CityGecaoProgress);
