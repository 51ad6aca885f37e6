import type { Account } from '../../Account';
import { lessonOf } from '../../tutorial/progress';
import { liveMatches } from './LiveMatch';
import { advance, informAbsentee } from './liveClock';
import { leave } from './liveMatches';
import { finishUnseen, ownMatchOf } from './ownMatch';

/**
 * For a new login: its client knows of no match that the one before has begun, and finds back only into a live one. The
 * tutorial begins its own anew.
 */
export function forsakeMatches(account: Account): void {
  const { world, playerId } = account;
  const own = ownMatchOf(account);
  if (own && !lessonOf(account)) finishUnseen(account, own);
  leave(account);
  for (const live of Object.values(liveMatches(world.shared))) {
    if (!live.entered.includes(playerId)) continue;
    advance(world, live);
    informAbsentee(account, live);
  }
}
