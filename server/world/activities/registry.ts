import type { ActivityRecord } from '../../../src/model/records/activities/ActivityRecord';
import type { ActivityId } from '../../../src/names/activities/ActivityId';
import type { ActivityInfos } from '../../../src/net/Replies';
import { demand, refuse } from '../../net/Refusal';
import type { Account } from '../Account';
import { onEveryVisit } from '../accounts/visits';
import { dayNumber, dayStart } from '../days';
import { isFunctionOpen } from '../functions';
import { mainTaskId } from '../mainTask';
import { defineSlice } from '../Owner';
import { DAY, type Span } from '../time/periods';
import type { Activity } from './Activity';
import { always, calendar } from './calendar';
import { Run } from './Run';

type InfoOf<Id> = Id extends keyof ActivityInfos ? ActivityInfos[Id] : object;

const activities = new Map<ActivityId, Activity>();

/** Clients hear by themselves when it begins or ends for them, and when its red dot comes. */
export function defineActivity<Id extends ActivityId>(id: Id, activity: Activity<NoInfer<InfoOf<Id>>>): void {
  if (activities.has(id)) throw new Error(`Activity ${id} is defined twice.`);
  activities.set(id, activity);
}

export const activityIds = (): ActivityId[] => [...activities.keys()];

/** By id: the day on which it was first open to the player, and what a developer has set in the calendar's place. */
const runs = defineSlice('activityRuns', () => ({
  begun: {} as Record<number, number>,
  forced: {} as Record<number, Span | 'stopped'>,
}));

const UNLISTED = always();
const scheduleOf = (id: ActivityId) => calendar.get(id) ?? UNLISTED;

function isOpenTo(account: Account, id: ActivityId): boolean {
  const { opens, isForNewcomers } = scheduleOf(id);
  if (isForNewcomers && account.start === 'veteran') return false;
  const isReached = typeof opens === 'object' ? mainTaskId(account) >= opens.task : isFunctionOpen(account, opens);
  return isReached && (activities.get(id)?.isOffered?.(account) ?? true);
}

onEveryVisit((account, world) => {
  const { begun } = runs(account);
  for (const id of activities.keys())
    if (!(id in begun) && isOpenTo(account, id)) begun[id] = dayStart(world.clock.now());
});

/** Nothing while the activity is not on the player's list. */
export function runOf(account: Account, id: ActivityId): Run | undefined {
  const now = account.world.clock.now();
  const { begun, forced } = runs(account);
  const set = forced[id];
  if (!activities.has(id) || set === 'stopped') return undefined;
  if (set && now < set.end) return new Run(id, account, set);
  const span = scheduleOf(id).runAt(now, begun[id] ?? dayStart(now));
  return span && isOpenTo(account, id) ? new Run(id, account, span) : undefined;
}

/** Refuses unless the activity is on the player's list. */
export const listedRun = (account: Account, id: ActivityId): Run => runOf(account, id) ?? refuse('活动未开启或已结束');

export const activityOf = ({ id }: Pick<Run, 'id'>): Activity => activities.get(id)!;

const FORCED_DAYS = 14;

/** For developers: begins a new run for one player, ends what runs, or leaves it to the calendar again. */
export function forceActivity(account: Account, id: ActivityId, order: 'start' | 'stop' | 'auto'): void {
  demand(activities.has(id), '没有这个活动');
  const { forced } = runs(account);
  const start = account.world.clock.now();
  if (order === 'auto') delete forced[id];
  else forced[id] = order === 'stop' ? 'stopped' : { start, end: dayStart(start) + FORCED_DAYS * DAY };
}

function recordOf(run: Run): ActivityRecord {
  const { isFinish, hasTip, entry } = activityOf(run);
  const { id, now: currentTime, leftTime } = run;
  return { id, currentTime, leftTime, isFinish: !!isFinish?.(run), hasTip: !!hasTip?.(run), ...entry?.(run) };
}

const runsOf = (account: Account): Run[] => activityIds().flatMap(id => runOf(account, id) ?? []);

/** The player's list, with those that they have finished. */
export const activitiesOf = (account: Account): ActivityRecord[] => runsOf(account).map(recordOf);

/** What a client knows of the list: the red dots, and a text that differs whenever the rest does. */
export interface ActivityDots {
  lit: readonly ActivityId[];
  list: string;
}

export const NO_ACTIVITIES: ActivityDots = { lit: [], list: '' };

export function activityDots(account: Account): ActivityDots {
  const lit: ActivityId[] = [];
  const entries = runsOf(account).map(run => {
    const { currentTime, leftTime: _, hasTip, ...entry } = recordOf(run);
    if (hasTip && !entry.isFinish) lit.push(run.id);
    return JSON.stringify([entry, dayNumber(currentTime), run.span.start, activityOf(run).leavesDotToList && hasTip]);
  });
  return { lit, list: entries.join() };
}

/** What a client must hear to get from one state to the other. Most windows put their red dots out by themselves. */
export function activityNews(before: ActivityDots, now: ActivityDots) {
  if (before.list !== now.list) return { update: true };
  const hasTip = now.lit.filter(id => !before.lit.includes(id));
  return hasTip.length > 0 ? { hasTip } : undefined;
}
