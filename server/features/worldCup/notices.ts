import { FINAL_CALL } from '../../../src/names/competitions/tournament';
import { FuncId } from '../../../src/names/FuncId';
import type { Account } from '../../world/Account';
import { hasSuspended } from '../../world/squad/lineups';
import { defineTip } from '../../world/tips';
import { isToldOf } from '../../world/tournament';
import { book } from './bets';
import { calendar } from './calendar';
import { LINEUP } from './cup';
import { ownMeeting } from './matches';
import { hasSignedUp, openRound } from './selection';

/** As the home screen counts them. */
const NOTICE_STEP = { waiting: 1, running: 2 };

/** A notice that is over is told as null. */
function defineNotice(key: string, notice: (account: Account) => Record<string, unknown> | false | undefined): void {
  defineTip(key, account => (isToldOf(account, FuncId.WorldCup) && notice(account)) || null);
}

// An open entry fetches anew whenever this changes, so it names the phase.
defineNotice('worldCup', account => {
  const { step, round, cd } = calendar.phase(account.world);
  const open = openRound(account);
  return {
    step: step === 'signUp' ? NOTICE_STEP.waiting : NOTICE_STEP.running,
    cd,
    phase: `${step} ${round}`,
    canSignUp: !!open,
    hasSignUp: hasSignedUp(account, open),
  };
});

defineNotice('worldCupMatch', account => {
  const meeting = ownMeeting(account);
  return !!meeting && meeting.kickoff - account.world.clock.now() <= FINAL_CALL && { id: meeting.id };
});

defineNotice('worldCupFormation', account => hasSuspended(account, LINEUP) && ownMeeting(account) && { hasTips: true });

defineNotice('worldCupGuess', account => {
  const round = book.awaitsBet(account);
  return !!round && { round };
});

defineNotice('worldCupGuessReward', account => book.hasFreeTickets(account) && { hasTips: true });
