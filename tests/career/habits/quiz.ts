import { MatchReward } from '../../../src/names/competitions/quiz';
import { FuncId } from '../../../src/names/FuncId';
import type { Manager } from '../Manager';

/** He stakes his coupons on the favourite of the next match. */
export function guessResults(manager: Manager): void {
  if (!manager.isOpen(FuncId.Guess)) return;
  const { quiz, quizPoints1: points } = manager.ask('quiz@getInfo');
  for (const { id, rewardState } of quiz)
    if (rewardState === MatchReward.waiting) manager.attempt('quiz@getReward', { id });
  const { id: quizId, bwins } = quiz.at(-1)!;
  if (points > 0) manager.attempt('quiz@play', { quizId, bwinId: bwins.indexOf(Math.min(...bwins)), points });
}
