/*
 * Turns a client's requests about the match it is playing into calls on the running match, which
 * is looked up afresh from the account each time. Frames, countdown, half-time lineup and ending
 * all act on that one match. Where none is running, the frame requests and the skip answer with
 * the NO_MATCH reply, while the others refuse through matchOf.
 */
import { FuncId } from '../../../src/names/FuncId';
import { AttSide } from '../../../src/names/match/BattleConst';
import { MatchForm } from '../../../src/names/match/battle';
import { refuse } from '../../net/Refusal';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { isFunctionOpen } from '../../world/functions';
import { breakLineup, closeBreakLineup, openBreakLineup } from '../../world/match/running/breakLineup';
import {
  endOwnBreak,
  finishOwnMatch,
  ownCountdown,
  ownMatchOf,
  serveOwnFrame,
} from '../../world/match/running/ownMatch';
import { choiceOf, frameNumOf, NO_MATCH, replyOf } from './requests';

const matchOf = (account: Account) => ownMatchOf(account) ?? refuse('比赛已经结束');

register('match@startRound', ({ account, args }) => {
  // A missing match passes through && as undefined, which replyOf answers just like a frame that
  // was not served.
  const match = ownMatchOf(account);
  return replyOf(match && serveOwnFrame(account, match, { frameNum: frameNumOf(args), opens: true }));
});

register('match@doUpdate', ({ account, args }) => {
  const match = ownMatchOf(account);
  return replyOf(match && serveOwnFrame(account, match, { frameNum: frameNumOf(args), opens: false }, choiceOf(args)));
});

register('match@getCd', ({ account }) => ({ cd: ownCountdown(account, matchOf(account)) }));

register('formation@getCacheFormationInfo', ({ account }) => {
  const match = matchOf(account);
  return openBreakLineup(account, match, match.seat, AttSide.left);
});

register('match@halfReady', ({ account }) => {
  const match = matchOf(account);
  // The lineup is handed to the end of the break first and closed only afterwards, because closing
  // it earlier could lose the changes.
  endOwnBreak(account, match, breakLineup(account, match.seat));
  closeBreakLineup(account);
  return {};
});

/** The result follows the reply; pushed any earlier it would open over the running play. */
function end(account: Account) {
  const result = finishOwnMatch(account, matchOf(account));
  account.world.push(account, 'push@match', { result });
  return result;
}

register('match@endMatch', ({ account }) => end(account));

register('match@oneKeyOver', ({ account }) => {
  const match = ownMatchOf(account);
  if (!match) return NO_MATCH;
  // A fixture that names no form counts as a full match, so it can be skipped once the function is
  // open.
  const { form = MatchForm.full } = match.fixture;
  if (form !== MatchForm.full || !isFunctionOpen(account, FuncId.BattleJump))
    return { succ: 0, msg: '这场比赛不能跳过' };
  end(account);
  return { succ: 1 };
});
