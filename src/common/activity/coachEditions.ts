import { ActivityId } from '../../names/ActivityId';
import { ActivityManager } from './ActivityManager';

/** The coach event runs under one of these ids. */
export const COACH_EDITIONS = [ActivityId.Coach, ActivityId.Coach2, ActivityId.Coach3];

export const runningCoachEdition = (): ActivityId | undefined =>
  COACH_EDITIONS.find(id => ActivityManager.Instance.getActivity(id));
