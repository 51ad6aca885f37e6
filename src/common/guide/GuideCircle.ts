import type { PointData } from '../../engine/pixi';
import type { Node } from '../../engine/scene/Node';
import { GuideWidget } from './GuideWidget';

/** A ring around a place. */
export class GuideCircle extends GuideWidget {
  constructor() {
    super('GuideCircle', 'guide/prefab_common_guide_circle');
  }

  show(parent: Node, at: PointData, size: { width: number; height: number }): void {
    this.use(ui => {
      ui.find('sprite_circle')!.setSize(size.width, size.height);
      this.place(ui, at, parent);
    });
  }
}
