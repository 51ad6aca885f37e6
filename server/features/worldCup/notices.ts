import { FINAL_CALL, GuessStep } from '../../../src/names/tournament';
import type { Account } from '../../world/Account';
import { defineSlice } from '../../world/Owner';
import { HOUR } from '../../world/time/periods';
import { defineTip } from '../../world/tips';
import { betOn } from '../../world/tournament/bets';
import { book } from './bets';
import { calendar } from './calendar';
import { ownMeeting } from './matches';
import { hasSignedUp, openRound } from './selection';

/** As the home screen counts them. */
const NOTICE_STEP = { waiting: 1, running: 2 };

/** Only those who have looked in once are told of the event. */
export const interest = defineSlice('worldCupInterest', () => ({ hasLooked: false }));

/** A notice that is over is told as null. */
function defineNotice(key: string, notice: (account: Account) => Record<string, unknown> | false | undefined): void {
  defineTip(key, account => (interest(account).hasLooked && notice(account)) || null);
}

// An open entry fetches anew whenever this changes, so it names the phase. The time is shown in hours.
defineNotice('worldCup', account => {
  const { step, round, cd } = calendar.phase(account.world);
  const open = openRound(account);
  return {
    ...(step === 'signUp'
      ? { step: NOTICE_STEP.waiting, cd: Math.floor(cd / HOUR) * HOUR }
      : { step: NOTICE_STEP.running }),
    phase: `${step} ${round}`,
    canSignUp: !!open,
    hasSignUp: hasSignedUp(account, open),
  };
});

defineNotice('worldCupMatch', account => {
  const meeting = ownMeeting(account);
  return !!meeting && meeting.kickoff - account.world.clock.now() <= FINAL_CALL && { id: meeting.id };
});

defineNotice('worldCupGuess', account => {
  const { step, meeting } = book.offer(account.world);
  return step === GuessStep.open && meeting && !betOn(account, meeting.id) && { id: meeting.id };
});

defineNotice('worldCupGuessReward', account => book.claimable(account) && { hasTips: true });
