import type { ActivityId } from '../../names/activities/ActivityId';
import type { ActivitySettings } from '../frame/ActivityWindow';
import { onHeader } from '../frame/timeLine';

/** The settings of a holiday's days and ladders. */
export const holiday = (id: ActivityId): ActivitySettings => ({
  id,
  grows: true,
  time: onHeader('text00218', { fromList: true }),
});
