import { getText } from '../../core/text/LanguageMgr';
import { type MaybeNode, setLabel, setShown } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { Node } from '../../engine/scene/Node';
import { type GotoEntry, gotoTextOf } from '../../model/records/GotoEntry';
import { type TaskRecord, TaskState } from '../../model/records/TaskRecord';
import { GotoUtil } from '../goto/GotoUtil';
import { CommonUtil } from '../ui/CommonUtil';
import { fillSlots } from './fillSlots';

/** What a row shows of a task, an achievement or a goal of an activity. */
export type Goal = Pick<TaskRecord, 'state' | 'intro' | 'reward'> & Partial<Pick<TaskRecord, 'request'>> & GotoEntry;

const ORDER = [TaskState.done, TaskState.running, TaskState.claimed];

/** What can be claimed first, what has been last; otherwise in the server's order. */
export const sortByState = <T extends { state: TaskState }>(goals: readonly T[]): T[] =>
  [...goals].sort((a, b) => ORDER.indexOf(a.state) - ORDER.indexOf(b.state));

/** Whether any of these goals waits to be claimed, which is worth a red dot. */
export const hasClaimable = (goals: readonly { state: TaskState }[] | null | undefined): boolean =>
  !!goals?.some(({ state }) => state === TaskState.done);

/** Fills a `progressBar` of the kit, and writes both numbers on it. */
export function showProgress(bar: MaybeNode, { curr, target }: TaskRecord['request']): void {
  const filling = bar?.find('sprite_progress')?.get(Sprite);
  if (filling) filling.fillRange = target > 0 ? Math.min(1, curr / target) : 1;
  setLabel(bar?.find('label_progress'), getText('text00217', curr, target));
}

/** How the tasks of one list differ from the others. */
export interface TaskStyle {
  /** Keys of what the claim button says, for a list that has texts of its own. */
  undone?: string;
  ready?: string;
  /** Leads to where the task is done, in place of its own words for that. */
  lead?(): void;
}

/** Sets a `claimButton` of the kit: it leads to where the goal is reached, claims, or says that it has. */
export function showClaimState(
  button: Node,
  goal: Pick<Goal, 'state'> & GotoEntry,
  onClaim: () => void,
  { undone = 'claim.undone', ready = 'claim.ready', lead }: TaskStyle = {},
): void {
  const { state } = goal;
  const go = lead ?? (() => GotoUtil.Instance.simGoTo(goal));
  CommonUtil.setBtnState(
    button,
    { meet: state === TaskState.running, txt: getText(undone), goto: lead ?? gotoTextOf(goal), func: go },
    { meet: state === TaskState.done, txt: getText(ready), func: onClaim },
    { meet: state === TaskState.claimed, txt: getText('claim.claimed') },
  );
}

/** Shows or hides the `claimedCover` of a row or a cell. */
export function showClaimedCover(cell: Node, isClaimed: boolean): void {
  for (const part of ['mask', 'hasGet']) setShown(cell.find(part), isClaimed);
}

/**
 * Fills a `taskRow` of the kit. Some goals don't say how far they are. Where the row has a "btn_goto", that leads to the goal,
 * and the other button only claims. A claimed task lies under a shade in place of its button.
 */
export function fillTaskRow(row: Node, goal: Goal, onClaim: () => void, style: TaskStyle = {}): void {
  const { state } = goal;
  const way = row.find('btn_goto');
  const isClaimed = state === TaskState.claimed;
  setLabel(row.find('label_task'), goal.intro);
  fillSlots(row.find('rewards'), goal.reward, isClaimed);
  setShown(row.find('slider'), !!goal.request);
  if (goal.request) showProgress(row.find('slider'), goal.request);
  showClaimState(row.find('btn_get')!, way ? { state } : goal, onClaim, style);
  showClaimedCover(row, isClaimed);
  setShown(row.find('btn_get'), !isClaimed);
  setShown(way, state === TaskState.running && !!gotoTextOf(goal));
  if (way) CommonUtil.onClick(way, () => GotoUtil.Instance.simGoTo(goal));
}
