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

/** So many rows stay in sight at the end of a list; a line above this one is in sight anyway. */
const SCROLLING = { lastRows: 3, firstLine: 2 };

/** Brings the first row that is still open to the top of a list. */
export function scrollToOpenLine<T>(list: RecordList<T>, isOpen: (record: T) => boolean): void {
  const last = list.records.length - SCROLLING.lastRows;
  const first = list.records.findIndex(isOpen);
  const line = first < 0 ? last : Math.min(first, last);
  if (line >= SCROLLING.firstLine) list.scrollToLine(line);
}
