import { core } from '../../core/core';
import { platform } from '../../engine/platform/current';
import { GameConst } from '../../model/const/GameConst';
import { mainGuide } from '../../model/guides';
import type { ActivityRecord } from '../../model/records/activities/ActivityRecord';
import { User } from '../../model/User';
import type { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';
import { Actions, Network } from '../../net/Network';
import { PreloadManager } from '../preload/PreloadManager';
import { activityKinds } from './activityKinds';
import { type DetailOf, NormalActivity } from './NormalActivity';

/** Pushes and guides name activities by number or by text. */
type LooseId = ActivityId | string;

/** A list stays for hours, in which its times run on. */
function runsOn(record: ActivityRecord): ActivityRecord {
  const { clock } = platform();
  const end = clock.now() + record.leftTime;
  return record.leftTime
    ? Object.defineProperty(record, 'leftTime', { get: () => Math.max(0, end - clock.now()) })
    : record;
}

/** Knows which activities run, which are finished, and which have a red dot. */
export class ActivityManager {
  private static instance?: ActivityManager;

  static get Instance(): ActivityManager {
    ActivityManager.instance ??= new ActivityManager();
    return ActivityManager.instance;
  }

  /** The server's last list, whole and in its order. */
  activityData: ActivityRecord[] = [];
  private readonly activity_map = new Map<ActivityId, NormalActivity>();
  private readonly finishActivity_map = new Set<ActivityId>();

  constructor() {
    core.message.keepOn(Events.Event_Activity_ManagerUpdateTip, this.updatePushTip, this);
    core.message.keepOn(Events.Event_Activity_ManagerRefresh, this.refresh, this);
    core.message.keepOn(Events.Event_ChangeAccount, this.clear, this);
    core.message.keepOn(Events.Event_Activity_GetActivityData, this.GetActivityData, this);
    mainGuide.addGuideFunc(GameConst.Guide_Check_HasActivity, ({ activityId }: { activityId: LooseId }) =>
      this.activity_map.has(Number(activityId)),
    );
  }

  /**
   * Fetches the list. Activities that it no longer names stay until `clear`; with `anew`, they go when it comes. A player
   * who doesn't wait for it goes on with what he has, until it comes.
   */
  getInfo(callback?: (() => void) | null, anew = false): void {
    let done = callback;
    const take = ({ data }: { data: { activities?: ActivityRecord[] } }) => {
      if (anew) this.clear();
      this.activityData = (data.activities ?? []).map(runsOn);
      PreloadManager.Instance.loadActivity(this.activityData);
      for (const record of this.activityData) this.take(record);
      done?.();
      core.message.dispatchEvent(Events.Event_Activity_Refresh);
    };
    Network.Instance.ask(Actions.ActivityGetList, take, isDropped => {
      done?.();
      done = null;
      if (isDropped) Network.Instance.sendWithoutModal(Actions.ActivityGetList, take);
    });
  }

  getActivity<Id extends ActivityId>(id: Id): NormalActivity<DetailOf<Id>> | null {
    return (this.activity_map.get(id) as NormalActivity<DetailOf<Id>> | undefined) ?? null;
  }

  getActivityTip(id: ActivityId): boolean {
    return this.activity_map.get(id)?.tip ?? false;
  }

  updateActiviyTip(id: LooseId, tip: boolean): void {
    const activity = this.activity_map.get(Number(id));
    if (!activity) return;
    activity.setTip(tip);
    core.message.dispatchEvent(Events.Event_Activity_UpdateTip);
  }

  /** By the last list, which outlasts the moment in which a new one is on its way. */
  isListedAsRunning(id: ActivityId): boolean {
    return this.activityData.some(record => record.id === id && !record.isFinish);
  }

  /** Also true of one that the list never named. */
  isActivityFinish(id: ActivityId): boolean {
    const activity = this.activity_map.get(id);
    return this.finishActivity_map.has(id) || !activity || Boolean(activity.data.isFinish);
  }

  clear(): void {
    this.activity_map.clear();
    this.finishActivity_map.clear();
  }

  create(record: ActivityRecord): NormalActivity {
    const activity = activityKinds[record.id]?.() ?? new NormalActivity();
    activity.setData(record);
    return activity;
  }

  private take(record: ActivityRecord): void {
    const id = Number(record.id);
    record.id = id;
    if (record.isFinish) return void this.finishActivity_map.add(id);
    const known = this.activity_map.get(id);
    if (known) known.setData(record);
    else this.activity_map.set(id, this.create(record));
    this.finishActivity_map.delete(id);
  }

  private updatePushTip(_event: string, ids: LooseId[]): void {
    for (const id of ids) this.activity_map.get(Number(id))?.setTip(true);
    core.message.dispatchEvent(Events.Event_Activity_UpdateTip);
  }

  private refresh(_event: string, callback?: (() => void) | null): void {
    this.getInfo(callback, true);
  }

  /** A branch guide reads the record from the player. */
  private GetActivityData(_event: string, id: LooseId): void {
    const activity = this.activity_map.get(Number(id));
    if (activity) User.Instance.setActivityData(activity.data);
  }
}
