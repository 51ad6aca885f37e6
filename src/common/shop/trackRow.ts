import type { Node } from '../../engine/scene/Node';
import type { TrackRow } from '../../model/records/activities/TrackRow';
import { TrackLock } from '../../names/shop';
import { TaskState } from '../../names/TaskState';
import { fillStateCard } from '../claim/fillSlots';

const STATES: Record<TrackLock, TaskState | 'locked'> = {
  [TrackLock.locked]: 'locked',
  [TrackLock.waiting]: TaskState.running,
  [TrackLock.claimable]: TaskState.done,
  [TrackLock.claimed]: TaskState.claimed,
};

/** Fills the cards of a `twoTrackRow` of the kit. A tap on either claims, when it can be claimed. */
export function fillTrackRow(row: Node, step: TrackRow, onClaim: () => void): void {
  fillStateCard(row.find('lowCard')!, step.lowReward[0], STATES[step.lowLock], onClaim);
  fillStateCard(row.find('hightCard')!, step.highReward[0], STATES[step.highLock], onClaim);
}
