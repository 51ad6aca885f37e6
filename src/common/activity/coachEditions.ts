import type { ActivityId } from '../../names/activities/ActivityId';
import { COACH_EDITIONS } from '../../names/activities/activity';
import { ActivityManager } from './ActivityManager';

/** The id under which the coach event runs, if it does. */
export const runningCoachEdition = (): ActivityId | undefined =>
  COACH_EDITIONS.find(id => ActivityManager.Instance.getActivity(id));
