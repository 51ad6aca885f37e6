import type { QualifierStep } from '../../../common/tournament/qualifierRow';
import { Logger } from '../../../core/log/Logger';
import type { QualifierMatch } from '../../../model/records/competitions/tournament';
import { LadderState, SelectionStep } from '../../../names/competitions/worldCup';
import type { SelectionRound } from '../records';

const RUNNING = [SelectionStep.signUp, SelectionStep.listed, SelectionStep.playing];

/** The round to open on: the first that runs, or else the last that is over. */
export function firstRound(rounds: readonly Pick<SelectionRound, 'round' | 'step'>[]): number {
  const finished = rounds.filter(({ step }) => step === SelectionStep.finished);
  const chosen = rounds.find(({ step }) => RUNNING.includes(step)) ?? finished.at(-1);
  return chosen?.round ?? Math.max(1, rounds.length - 1);
}

/** What a rank must win to come first: against the rank below it, if there is one, and then against each above. */
export function wayUp(myRank: number, total: number): QualifierStep[] {
  if (total <= 1) return [];
  const first = myRank < total ? myRank : myRank - 1;
  const steps: QualifierStep[] = [];
  Logger.info('[选拔赛排赛] totalPlayerNum:{}  myrank:{} targetRank:{}', total, myRank, first);
  for (let target = first, rank = myRank; target > 0; rank = target--) {
    const enemyRank = rank <= target ? rank + 1 : target;
    Logger.info('[选拔赛排赛]排赛：myRank:{} targetRank:{} enemyRank:{}', rank, target, enemyRank);
    steps.push({ myRank: rank, enemyRank });
  }
  return steps;
}

/** The user's matches, and after them those that he has ahead of him as long as he wins. */
export function pathOf({
  matchList,
  state,
  myRank,
  totalPlayerNum,
}: SelectionRound): (QualifierMatch | QualifierStep)[] {
  const matches = [...(matchList ?? [])].sort((a, b) => a.round - b.round);
  if (state >= LadderState.out) return matches;
  return [...matches, ...wayUp(myRank ?? 0, totalPlayerNum).slice(matches.length)];
}
