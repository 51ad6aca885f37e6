import { fillStateCard } from '../../common/claim/fillSlots';
import { RecordList } from '../../common/screen/RecordList';
import { MathUtil } from '../../core/util/MathUtil';
import type { BaseView } from '../../core/view/BaseView';
import { setLabel } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { PointStep } from '../../model/records/activities/ActivityRows';
import { TableView3 } from '../../widgets/tables/TableView3';
import { firstOpenStep, pointsOf } from '../frame/tracks/pointSteps';

/** Rewards for so many draws, side by side. Each cell has the piece of the bar that leads to it. */
export class DrawTrack<Step extends PointStep = PointStep> extends RecordList<Step> {
  constructor(
    private readonly view: BaseView,
    private readonly path: string,
    onClaim: (step: Step) => void,
  ) {
    super(view, `${path}/tableview`, 'prefab_activity_mingrentang_reward', (cell, step, index) => {
      const from = this.records[index - 1]?.request.target ?? 0;
      const share = MathUtil.shareOfWay(pointsOf(this.records), from, step.request.target);
      cell.find('bar/sprite_progress')!.get(Sprite)!.fillRange = share;
      setLabel(cell.find('label_num'), step.request.target);
      fillStateCard(cell.find('reward')!, step.reward[0], step.state, () => onClaim(step));
    });
  }

  /** Without steps it hides. */
  draw(steps: readonly Step[] | null | undefined, draws = pointsOf(steps ?? [])): void {
    const { view, path } = this;
    const isFirst = this.records.length === 0;
    view.setShown(path, !!steps?.length);
    if (!steps?.length) return;
    this.show(steps);
    view.setLabel(`${path}/label_dropnum`, draws);
    if (isFirst) view.delayTask(() => this.scroll(), 0.3);
    else this.scroll();
  }

  private scroll(): void {
    const step = firstOpenStep(this.records);
    if (step !== undefined) this.view.findComponent(`${this.path}/tableview`, TableView3)!.setScrollHorizontal(step);
  }
}
