import type { FormationRecord } from '../../../../src/model/records/squad/FormationRecord';
import { refuse } from '../../../net/Refusal';
import type { Account } from '../../Account';
import { breakLineup, openBreakLineup } from './breakLineup';
import { saveLiveLineup, watcherOf } from './liveRequests';
import { sideOf } from './Running';

/** The reply to a competition's "getHalfFormation". */
export function halfTimeFormation(account: Account): FormationRecord {
  const { match, seat } = watcherOf(account) ?? refuse('比赛已经结束');
  return openBreakLineup(account, match, seat, sideOf(match, account.playerId));
}

/** What a competition's "saveHalfFormation" does. Answers false when it comes too late, or nothing was edited. */
export function saveHalfTimeFormation(account: Account): boolean {
  const watcher = watcherOf(account);
  const team = watcher && breakLineup(account, watcher.seat);
  return team !== undefined && saveLiveLineup(watcher!, team);
}
