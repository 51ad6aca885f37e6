import { GotoUtil } from '../../common/goto/GotoUtil';
import type { Tour } from '../../common/goto/tours';
import { guideWidgets } from '../../common/guide/guideWidgets';
import { GameConst } from '../../model/const/GameConst';
import { finishGuideAction } from '../../model/guideEvents';
import type { MainTaskRecord } from '../../model/records/TaskRecord';
import { CityLayer } from '../city/CityConst';
import type { CityView } from '../city/CityView';

const TOUR_SECONDS = 3;
/** From this main task on, tours go by the task's goto word and not by its id. */
const FIRST_FREE_TASK = 4002;

/** Shows the player where in the street his task is to be done. */
export class TaskTour {
  specialTask?: number;
  /** A tour has taken the controls. */
  private inAnim = false;

  constructor(private readonly town: CityView) {}

  show(task: MainTaskRecord): void {
    const { town } = this;
    const tour = this.tourOf(task);
    if (this.inAnim) return;
    town.cityUI.closeRoadPoint();
    if (!tour) return;
    if (tour.roadEndPos) town.cityUI.showRoadPoint(tour.roadEndPos);
    if (!tour.needMove) {
      this.inAnim = true;
      town.joystick.stop();
      town.showFullScreenMaskWithTime(TOUR_SECONDS);
    }
    if (tour.cameraPos) town.cityCamera.focus(tour.cameraPos);
    this.mark(tour);
    town.delay(() => this.end(), TOUR_SECONDS);
  }

  private tourOf({ id, gotoStr }: MainTaskRecord): Tour | undefined {
    const { taskIdConfig, taskGotoConfig } = GotoUtil.Instance;
    if (this.specialTask === undefined && id >= FIRST_FREE_TASK) return taskGotoConfig[gotoStr ?? ''];
    return taskIdConfig[this.specialTask ?? id];
  }

  /** The circle stays until the task is done. */
  private mark({ noArrow, arrowPos, noCircle, circlePos, circleSize, circleLayer }: Tour): void {
    const { town } = this;
    guideWidgets.closeHand();
    if (!noArrow && arrowPos) guideWidgets.arrow.show(town.layer(CityLayer.mid_front), arrowPos);
    if (!noCircle && circlePos && circleSize)
      guideWidgets.circle.show(town.layer(`mid/${circleLayer}`), circlePos, circleSize);
  }

  private end(): void {
    this.inAnim = false;
    guideWidgets.arrow.close();
    // First: the step that follows may stop the joystick again.
    this.town.joystick.resume();
    finishGuideAction(GameConst.MainView_Func_CityTask_RoadGuide_Finish);
  }
}
