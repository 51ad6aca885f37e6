import type { RecordList } from '../../common/screen/RecordList';
import { getText } from '../../core/text/LanguageMgr';
import { setLabel, setPressable } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { TaskState } from '../../model/records/TaskRecord';

/** For a button that leads nowhere: it can be pressed while there is something to claim. */
export function showClaimButton(button: Node, state: TaskState): void {
  setPressable(button, state === TaskState.done);
  setLabel(button.find('txt'), getText(state === TaskState.claimed ? 'text00227' : 'text00275'));
}

/** The lines above this one are in sight anyway. */
const FIRST_SCROLLED = 2;

/** The first row that is still open, but none behind the first of the `lastRows`; nothing where a list stays at its start. */
export function openLineOf<T>(
  records: readonly T[],
  isOpen: (record: T) => boolean,
  lastRows: number,
): number | undefined {
  const last = records.length - lastRows;
  const first = records.findIndex(isOpen);
  const line = first < 0 ? last : Math.min(first, last);
  return line >= FIRST_SCROLLED ? line : undefined;
}

/** Brings that row to the top of a list. */
export function scrollToOpenLine<T>(list: RecordList<T>, isOpen: (record: T) => boolean, lastRows = 3): void {
  const line = openLineOf(list.records, isOpen, lastRows);
  if (line !== undefined) list.scrollToLine(line);
}
