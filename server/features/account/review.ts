/*
 * Asks players now and then whether they like the game, and remembers a rating. Visits decide when
 * to push the question, and like@mark takes the answer.
 */
import { ReviewAnswer } from '../../../src/names/hosts/ReviewAnswer';
import { register } from '../../net/registry';
import { onEveryVisit } from '../../world/accounts/visits';
import { defineCommand } from '../../world/commands';
import { defineSlice } from '../../world/Owner';
import { counted } from '../../world/progress/counters';
import { DAY } from '../../world/time/periods';

/** Nobody is asked before so many draws, and nobody twice in a week. */
const DRAWS = 50;
const PAUSE = 7 * DAY;

/**
 * An account with the veteran start counts as having rated and isn't asked on visits.
 */
const reviewData = defineSlice('review', ({ start }) => ({ hasRated: start === 'veteran', askFrom: 0 }));

onEveryVisit((account, world) => {
  const review = reviewData(account);
  const now = world.clock.now();
  if (review.hasRated || now < review.askFrom || !account.told || counted(account, 'playerDrawn') < DRAWS) return;
  // Set on asking, not on answering, so a question left open also pauses for a week.
  review.askFrom = now + PAUSE;
  world.push(account, 'push@like', {});
});

register('like@mark', ({ account, args }) => {
  // Once true it stays true: a later "later" can't take it back.
  reviewData(account).hasRated ||=
    args.int('type', { min: ReviewAnswer.now, max: ReviewAnswer.later }) === ReviewAnswer.now;
  return {};
});

// The question comes after the next draw.
defineCommand('review', (account, world) => world.push(account, 'push@like', {}));
