import type { ActivityId } from '../../../src/names/activities/ActivityId';
import { onEveryVisit } from '../accounts/visits';
import { defineSlice } from '../Owner';
import { heaped } from '../rewards';
import { sendMail } from '../society/mail';
import type { Span } from '../time/periods';
import { Run } from './Run';
import { activityIds, activityOf, runOf } from './registry';

/** The run of each activity that was under way at the last visit. */
const lastRuns = defineSlice<Partial<Record<ActivityId, Span>>>('lastRuns', () => ({}));

// No request of the player has come since the end, so a run that is over still stands as he left it.
onEveryVisit(account => {
  const known = lastRuns(account);
  for (const id of activityIds()) {
    const { owed } = activityOf({ id });
    if (!owed) continue;
    const last = known[id];
    const span = runOf(account, id)?.span;
    if (last?.start === span?.start) continue;
    const items = last ? heaped(owed(new Run(id, account, last))) : [];
    if (items.length > 0)
      sendMail(account, { title: '活动奖励补发', content: '活动已经结束，这是您尚未领取的奖励，请查收。', items });
    if (span) known[id] = { ...span };
    else delete known[id];
  }
});
