/*
 * Stretches a picture between the user and a target, frame by frame, until he is near it or the
 * time is up. `show` loads the prefab and starts a frame task; `follow` measures and turns the
 * picture, and ends by `hide`, which stops the task and forgets the target.
 */
import { core } from '../../core/core';
import { setShown } from '../../core/view/widgets';
import type { PointData } from '../../engine/pixi';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';
import { CityLayer } from '../city/CityConst';
import type { CityView } from '../city/CityView';

const ARRIVED = 75;
const BREADTH = 75;
const LONGEST = 10;

/** A row of arrows on the ground, from the user to where he is to go. */
export class CityRoadPoint {
  private ui?: Node;
  private targetPos?: PointData;
  private secondsLeft = 0;
  private taskId?: number;

  constructor(private readonly town: CityView) {}

  /** It goes when he has arrived, or after so many seconds. */
  show(target: PointData, seconds = LONGEST): void {
    this.hide();
    this.targetPos = target;
    this.secondsLeft = seconds;
    this.town.loadPrefab('guide/prefab_common_road_point', GameModule.Common, prefab => {
      // A `hide` or a newer target during loading changes `targetPos`, so a late prefab does not
      // bring back an old goal.
      if (this.targetPos !== target) return;
      // Placed once and kept through later hides.
      this.ui ??= this.town.place(prefab, CityLayer.mid_back);
      this.ui.active = true;
      this.ui.setPosition(target.x, target.y);
      this.taskId ??= core.scheduler.frameTask(dt => this.follow(dt));
      // Fits the row at once instead of a frame later; 0 uses up no time.
      this.follow(0);
    });
  }

  hide(): void {
    core.scheduler.removeTask(this.taskId);
    this.taskId = undefined;
    this.targetPos = undefined;
    setShown(this.ui, false);
  }

  private follow(dt: number): void {
    const { ui } = this;
    if (!ui) return;
    const user = this.town.user.node;
    const [dx, dy] = [ui.x - user.x, ui.y - user.y];
    const way = Math.hypot(dx, dy);
    this.secondsLeft -= dt;
    if (way < ARRIVED || this.secondsLeft < 0) return this.hide();
    ui.find('sprite_road_point')!.setSize(way, BREADTH);
    // For `dx` 100 and `dy` 0 this gives -90, for `dx` 0 and `dy` 100 it gives 0.
    ui.angle = (-Math.atan2(dx, dy) * 180) / Math.PI;
  }
}
