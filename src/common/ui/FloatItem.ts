import { BaseView } from '../../core/view/BaseView';
import { LayerName } from '../../core/view/Layer';
import { Tween } from '../../engine/motion/tween/Tween';
import type { PointData } from '../../engine/pixi';
import { registerComponent } from '../../engine/scene/registry';

const FLIGHT_SECONDS = 0.3;

/** A view whose child "item" flies once. Opened with the start and the target of the flight. */
export class FloatItem extends BaseView {
  override onCreate(): void {
    this.showToLayer(LayerName.UI);
  }

  /** From where the item stands; then the view closes. */
  AnimFloat(): void {
    const [, target] = this.args as [start: PointData, target: PointData];
    const item = this.getNode('item')!;
    const { x, y } = item;
    item.active = true;
    const flight = new Tween(item).to(FLIGHT_SECONDS, { x: target.x, y: target.y }).call(() => {
      item.active = false;
      item.setPosition(x, y);
      this.close();
    });
    this.addTween(flight.start());
  }
}

registerComponent('FloatItem', FloatItem);
