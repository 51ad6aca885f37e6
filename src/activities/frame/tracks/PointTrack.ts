import { fillStateCard } from '../../../common/claim/fillSlots';
import { type CellPrefab, RecordList } from '../../../common/screen/RecordList';
import type { BaseView } from '../../../core/view/BaseView';
import { setLabel, setPressable, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import type { PointStep } from '../../../model/records/activities/ActivityRows';
import { TaskState } from '../../../names/TaskState';
import { firstOpenStep, pointLine, pointsOf } from './pointSteps';
import { showLineLengths } from './trackLine';

/** Steps of rising scores in a table of the kit's `pointRow`s. Each button claims all that is due. */
export class PointTrack extends RecordList<PointStep> {
  constructor(view: BaseView, tablePath: string, cell: CellPrefab, onClaim: () => void, dress?: (row: Node) => void) {
    super(view, tablePath, cell, (row, { state, request, reward }, index) => {
      const targets = this.records.map(step => step.request.target);
      setLabel(row.find('label_score'), request.target);
      for (const [slot, card] of row.find('reward')!.children.entries()) fillStateCard(card, reward[slot], state);
      showLineLengths(row, pointLine(targets, index, pointsOf(this.records)), index < targets.length - 1);
      setPressable(row.find('btn_use'), state === TaskState.done);
      setShown(row.find('btn_use'), state !== TaskState.claimed);
      setShown(row.find('lb_use'), state === TaskState.claimed);
      view.onClickNode(row.find('btn_use'), () => onClaim());
      dress?.(row);
    });
  }

  scrollToOpenStep(): void {
    const step = firstOpenStep(this.records);
    if (step !== undefined) this.scrollToLine(step);
  }
}
