import { register } from '../../net/registry';
import { defineSlice } from '../../world/Owner';

const LONGEST_REPORT = 2_000_000;

/** The log of the last match in which a user's client stood still, encoded as it was sent. */
const stuckReport = defineSlice('stuckReport', () => ({ time: 0, report: '' }));

register('uploadReport', ({ account, world, args }) => {
  const report = args.text('report', { min: 1, max: LONGEST_REPORT });
  Object.assign(stuckReport(account), { time: world.clock.now(), report });
  console.warn(`Player ${account.playerId} reports a match that stood still; its log is saved with the account.`);
  return {};
});
