import type { RecordList } from '../../common/screen/RecordList';
import { setClick, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import type { ItemRecord } from '../../model/records/ItemRecord';
import { TaskState } from '../../model/records/TaskRecord';
import { CardFactory } from '../../widgets/cards/CardFactory';

export const hasClaimable = (rows: readonly { state: TaskState }[] | null | undefined): boolean =>
  !!rows?.some(({ state }) => state === TaskState.done);

/** Shows a reward in an `itemCell` of the kit with the mark of its state. With `onClaim`, a tap claims what can be claimed. */
export function fillStateCard(
  card: Node,
  reward: ItemRecord | undefined,
  state: TaskState | 'locked',
  onClaim?: () => void,
): void {
  card.active = reward !== undefined;
  if (!reward) return;
  CardFactory.Instance.setCard(card, reward, null, true, true);
  setShown(card.find('lock'), state === 'locked');
  for (const mark of ['light', 'redTip']) setShown(card.find(mark), state === TaskState.done);
  setShown(card.find('hasGet'), state === TaskState.claimed);
  if (onClaim && state === TaskState.done) setClick(card, () => onClaim());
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
