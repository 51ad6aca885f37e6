import { fillSlot, fillSlots } from '../../common/claim/fillSlots';
import { showClaimedCover } from '../../common/claim/taskRow';
import type { BaseView } from '../../core/view/BaseView';
import { tween } from '../../engine/motion/tween/Tween';
import type { Node } from '../../engine/scene/Node';
import type { RewardRow } from '../../model/records/activities/ActivityRows';
import { TaskState } from '../../model/records/TaskRecord';
import type { ActivityModel } from './ActivityModel';

const EVERY_DAY = -1;

/** The `dayCell`s below a node, which claim by themselves what can be claimed, and stamp it. */
export class DayRow {
  /** Each day is asked for once, whatever the server makes of it. */
  private readonly asked = new Set<number>();

  constructor(
    private readonly view: BaseView,
    private readonly path: string,
    private readonly model: Pick<ActivityModel<unknown>, 'claim'>,
  ) {}

  show(days: readonly RewardRow[]): void {
    const cells = this.view.getNode(this.path)?.children ?? [];
    for (const [index, cell] of cells.entries()) fillDay(cell, days[index]);
    const due = [...days.keys()].filter(index => days[index]!.state === TaskState.done);
    if (due.every(index => this.asked.has(index))) return;
    for (const index of due) this.asked.add(index);
    const onReply = () => {
      for (const index of due) this.stamp(cells[index]);
    };
    this.model.claim(EVERY_DAY, { order: 'popupFirst', onReply });
  }

  private stamp(cell: Node | undefined): void {
    const stamp = cell?.find('hasGet');
    if (!cell || !stamp) return;
    showClaimedCover(cell, true);
    this.view.addTween(tween(stamp).set({ scale: 1.5 }).to(0.2, { scale: 1 }, { easing: 'quartOut' }).start());
  }
}

/** A cell has one card, "cardNode", or slots for several, "rewards"; with neither its window fills it. */
export function fillDay(cell: Node, day: RewardRow | undefined): void {
  cell.active = day !== undefined;
  if (!day) return;
  const card = cell.find('cardNode');
  if (card) fillSlot(card, day.reward[0]);
  fillSlots(cell.find('rewards'), day.reward);
  showClaimedCover(cell, day.state === TaskState.claimed);
}
