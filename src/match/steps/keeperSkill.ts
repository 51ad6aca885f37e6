import { Choice } from '../../names/match/battle';
import type { BattleEngine } from '../BattleEngine';

/** Plays the keeper's skill, if he has used it against this shot, and goes on. */
export function playKeeperSkill({ blackBoard: { shootResult, doorKeeper }, workflow }: BattleEngine, then: () => void) {
  const hasUsedIt =
    shootResult?.defOpt === Choice.skill && shootResult.skills.some(({ id }) => id === doorKeeper?.data.id);
  if (hasUsedIt) workflow.playGoalKeeperSkill(then);
  else then();
}
