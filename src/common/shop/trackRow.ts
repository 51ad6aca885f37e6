import { setClick, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import type { TrackRow } from '../../model/records/activities/TrackRow';
import type { RewardRecord } from '../../model/records/RewardRecord';
import { TrackLock } from '../../names/shop';
import { fillSlot } from '../claim/fillSlots';

function fillCard(card: Node, reward: RewardRecord | undefined, lock: TrackLock, onClaim: () => void): void {
  fillSlot(card, reward, lock === TrackLock.claimed);
  setShown(card.find('lock'), lock === TrackLock.locked);
  for (const mark of ['light', 'redTip']) setShown(card.find(mark), lock === TrackLock.claimable);
  if (lock === TrackLock.claimable) setClick(card, () => onClaim());
}

/** Fills the cards of a `twoTrackRow` of the kit. A tap on either claims, when it can be claimed. */
export function fillTrackRow(row: Node, step: TrackRow, onClaim: () => void): void {
  fillCard(row.find('lowCard')!, step.lowReward[0], step.lowLock, onClaim);
  fillCard(row.find('hightCard')!, step.highReward[0], step.highLock, onClaim);
}
