import { type MaybeNode, setClick, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import type { ItemRecord } from '../../model/records/ItemRecord';
import { TaskState } from '../../names/TaskState';
import { CardFactory } from '../../widgets/cards/CardFactory';

/**
 * Shows rewards in the children of a holder, in their order, and hides the children that are left. A slot is an item card, or
 * holds one as "item". `isClaimed` shows the slots' marks "hasGet".
 */
export function fillSlots(
  holder: MaybeNode,
  rewards: readonly ItemRecord[] | null | undefined,
  isClaimed = false,
): void {
  for (const [i, slot] of holder?.children.entries() ?? []) fillSlot(slot, rewards?.[i], isClaimed);
}

/** One such slot; a tap on its card opens the reward's detail. */
export function fillSlot(slot: Node, reward: ItemRecord | undefined, isClaimed = false): void {
  slot.active = reward !== undefined;
  if (!reward) return;
  CardFactory.Instance.setCard(slot.find('item') ?? slot, reward, null, true, true);
  setShown(slot.find('hasGet'), isClaimed);
}

/** Shows a reward in an `itemCell` of the kit with the mark of its state. With `onClaim`, a tap claims what can be claimed. */
export function fillStateCard(
  card: Node,
  reward: ItemRecord | undefined,
  state: TaskState | 'locked',
  onClaim?: () => void,
): void {
  fillSlot(card, reward, state === TaskState.claimed);
  if (!reward) return;
  setShown(card.find('lock'), state === 'locked');
  for (const mark of ['light', 'redTip']) setShown(card.find(mark), state === TaskState.done);

  if (onClaim && state === TaskState.done) setClick(card, () => onClaim());
}
