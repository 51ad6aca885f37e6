import type { QualifierStep } from '../../../common/tournament/qualifierRow';
import { Logger } from '../../../core/log/Logger';
import { QualifierKind, QualifierState } from '../../../names/competitions/cup';
import type { CupQualifier, QualifierRecord } from '../records';

/** The border between two groups across which two ranks meet: the last rank of the upper one. */
const borderOf = (one: number, other: number) => (one + other - 1) / 2;

/** The matches of who wins them all: he defends his rank against the group below, if there is one, and then climbs. */
export function arrange(myRank: number, totalPlayerNum: number, fightNum: number): QualifierStep[] {
  const groupNum = Math.ceil(totalPlayerNum / fightNum);
  const myGroup = Math.ceil(myRank / fightNum);
  const steps: QualifierStep[] = [];
  let rank = myRank;
  for (let group = Math.min(myGroup, groupNum - 1); group > 0; group--) {
    const enemyRank = 2 * group * fightNum + 1 - rank;
    steps.push({ myRank: rank, enemyRank });
    rank = Math.min(rank, enemyRank);
  }
  Logger.info('[入围赛排赛] groupNum:{} myGroup:{} steps:{}', groupNum, myGroup, JSON.stringify(steps));
  return steps;
}

/** The user's ladder matches in their order, followed by those that lie ahead of them. */
export function ladderOf(record: QualifierRecord, fightNum: number): (CupQualifier | QualifierStep)[] {
  const { matchList, state, myRank, totalPlayerNum } = record;
  const matches = (matchList ?? [])
    .filter(({ matchType }) => matchType === QualifierKind.ladder)
    .sort((a, b) => a.round - b.round);
  const isRunning = state === QualifierState.ladder || state === QualifierState.swaps;
  if (!isRunning || !myRank || myRank < 0) return matches;
  const reached = Math.min(...matches.map(({ hostRank, guestRank }) => borderOf(hostRank, guestRank)));
  return [
    ...matches,
    ...arrange(myRank, totalPlayerNum, fightNum).filter(step => borderOf(step.myRank, step.enemyRank) < reached),
  ];
}
