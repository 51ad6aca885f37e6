/*
 * Spawns one gauge, places it where `show` says and tweens its fill as the work goes on. The spawn
 * answers through a callback that hides the gauge, so a `show` made before then leaves nothing
 * visible; `onReady` tells when calls begin to count.
 */
import { setShown } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { tween } from '../../engine/motion/tween/Tween';
import type { PointData } from '../../engine/pixi';
import type { Node } from '../../engine/scene/Node';
import { CityLayer } from '../city/CityConst';
import type { WalkField } from '../walk/WalkField';

const STEP_SECONDS = 0.1;
const SHRINK_SECONDS = 0.5;

/** A small gauge over the place where the user is at work. */
export class CityActionProgress {
  private ui?: Node;
  private town?: WalkField;

  init(town: WalkField, onReady?: () => void): void {
    this.town = town;
    town.spawn('city/ui/prefab_city_action_progress', CityLayer.mid_front, undefined, ui => {
      this.ui = ui;
      this.hide();
      onReady?.();
    });
  }

  show({ x, y }: PointData): void {
    this.ui?.setPosition(x, y);
    setShown(this.ui, true);
  }

  update(value: number, maximum: number): void {
    const gauge = this.ui?.find('sprite_slide_progress')?.get(Sprite);
    // The fill runs below zero: 3 of 4 becomes -0.75, reached in a tenth of a second. `maximum`
    // must not be 0, since the quotient goes to the tween unchecked.
    if (gauge)
      this.town?.addTween(
        tween(gauge)
          .to(STEP_SECONDS, { fillRange: -value / maximum })
          .start(),
      );
  }

  hide(): void {
    setShown(this.ui, false);
  }

  destroy(): void {
    const { ui } = this;
    if (ui) this.town?.discardAfter(tween(ui).to(SHRINK_SECONDS, { scale: 0 }), ui);
  }
}
