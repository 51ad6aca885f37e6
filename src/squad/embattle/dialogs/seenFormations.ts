import { core } from '../../../core/core';
import type { FormationCoach } from '../../../model/records/squad/FormationRecord';
import { User } from '../../../model/User';

const keyOf = ({ coachId }: FormationCoach) => `Formation_newCoach_${User.Instance.playerId}_${coachId}`;

/** Whether the user owns a formation that the picker has not shown him yet. */
export const hasUnseenFormation = (coaches: FormationCoach[]): boolean =>
  coaches.some(coach => coach.have && !core.storage.getBoolean(keyOf(coach)));

export function markFormationsSeen(coaches: FormationCoach[]): void {
  for (const coach of coaches) if (coach.have) core.storage.set(keyOf(coach), true);
}
