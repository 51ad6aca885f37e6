import type { ActivityId } from '../../names/activities/ActivityId';
import type { GameModule } from '../../names/GameModule';
import { activityEntries } from '../activity/entries';

/** The module whose views show an activity; of the others nothing is fetched ahead. */
export const activityId2GameModule: Partial<Record<ActivityId, GameModule>> = {};

for (const { id, opens, ahead = opens?.module } of activityEntries) if (ahead) activityId2GameModule[id] = ahead;
