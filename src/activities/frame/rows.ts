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
