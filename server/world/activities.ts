import type { ActivityRecord } from '../../src/model/records/ActivityRecord';
import type { ActivityId } from '../../src/names/ActivityId';
import type { ActivityInfos } from '../../src/net/Replies';
import { demand } from '../net/Refusal';
import type { Account } from './Account';
import type { World } from './World';

/** How an activity stands for one player. */
type Standing = Pick<ActivityRecord, 'leftTime'> & Partial<Omit<ActivityRecord, 'id' | 'currentTime'>>;

type InfoOf<Id> = Id extends keyof ActivityInfos ? ActivityInfos[Id] : object;

/** What the server knows of one activity. */
export interface Activity<Info = object> {
  /** Its entry in the player's list, or nothing while it does not run for them. Asked after every request. */
  standing(account: Account, world: World): Standing | undefined;
  /** All that its window shows. */
  info(account: Account, world: World, param: string): Info;
}

const activities = new Map<number, Activity>();

/** Clients hear by themselves when it begins or ends for them, and when its red dot comes. */
export function defineActivity<Id extends ActivityId>(id: Id, activity: Activity<NoInfer<InfoOf<Id>>>): void {
  if (activities.has(id)) throw new Error(`Activity ${id} is defined twice.`);
  activities.set(id, activity as Activity);
}

/** The player's list, with those that they have finished. */
export function activitiesOf(account: Account, world: World): ActivityRecord[] {
  const currentTime = world.clock.now();
  return [...activities].flatMap(([id, activity]) => {
    const standing = activity.standing(account, world);
    return standing ? [{ id, currentTime, isFinish: false, hasTip: false, ...standing }] : [];
  });
}

/** The activity that a request names. Refuses unless it is on the player's list. */
export function listedActivity(account: Account, world: World, id: number): Activity {
  const activity = activities.get(id);
  demand(activity?.standing(account, world), '活动未开启或已结束');
  return activity!;
}

/** The running activities, and whether each has a red dot. */
export type ActivityDots = ReadonlyMap<ActivityId, boolean>;

export const activityDots = (account: Account, world: World): ActivityDots =>
  new Map(activitiesOf(account, world).flatMap(({ id, isFinish, hasTip }) => (isFinish ? [] : [[id, hasTip]])));

/** What a client must hear to get from one state to the other. Its windows put red dots out by themselves. */
export function activityNews(before: ActivityDots, now: ActivityDots) {
  const ids = [...now.keys()];
  if (before.size !== now.size || ids.some(id => !before.has(id))) return { update: true };
  const hasTip = ids.filter(id => now.get(id) && !before.get(id));
  return hasTip.length > 0 ? { hasTip } : undefined;
}
