import { toast } from '../../common/tips/toast';
import { MatchForm } from '../../names/match/battle';
import type { BattleEngine } from '../BattleEngine';

/** Says before the first round what a newcomer would not expect of the match. */
export function openingWord({ data, blackBoard, isVedio }: BattleEngine): void {
  const { scoreLeft, scoreRight, maxRound } = blackBoard;
  if (isVedio || data.reenter) return;
  if (scoreLeft || scoreRight) toast('match_begins_at', scoreLeft, scoreRight);
  else if (data.attType === MatchForm.untilGoal) toast('match_one_goal', maxRound);
}
