import { tween } from '../../engine/motion/tween/Tween';
import type { PointData } from '../../engine/pixi';
import type { Node } from '../../engine/scene/Node';
import { GameConst } from '../../model/const/GameConst';
import { GuideWidget } from './GuideWidget';

const DIP = -20;
const LEG_SECONDS = 0.25;

/** An arrow that bounces over a place. */
export class GuideArrow extends GuideWidget {
  constructor() {
    super('GuideArrow', 'guide/prefab_common_guide_arrow');
  }

  show(parent: Node, at: PointData): void {
    this.use(ui => {
      const bounce = tween(ui.find('sprite_arrow')!)
        .set({ x: 0, y: 0 })
        .to(LEG_SECONDS, { y: DIP })
        .to(LEG_SECONDS, { y: 0 });
      this.tweenContainer.stopAllTween();
      this.addTween(bounce.repeat().tag(GameConst.tween_tag_guide_arrow_down).start());
      this.place(ui, at, parent);
    });
  }
}
