import { ActivityManager } from '../../common/activity/ActivityManager';
import type { NormalActivity } from '../../common/activity/NormalActivity';
import { showGranted } from '../../common/claim/claim';
import { toast } from '../../common/tips/toast';
import type { BaseView } from '../../core/view/BaseView';
import type { RewardRecord } from '../../model/records/RewardRecord';
import type { ActivityId } from '../../names/activities/ActivityId';
import { Actions, Network } from '../../net/Network';

/** When the details are fetched anew: while the rewards show, once they are closed, or before they show. */
export type ClaimOrder = 'together' | 'popupFirst' | 'fetchFirst';

/** The reply to a claim. The two prizes follow the rest, in a window of their own. */
export interface ClaimReply {
  reward?: RewardRecord[] | null;
  bigPackReward?: RewardRecord[] | null;
  bigReward?: RewardRecord[] | null;
}

export interface ClaimOptions<Reply = ClaimReply> {
  order?: ClaimOrder;
  /** Runs with the reply, before anything shows. */
  onReply?(reply: Reply): void;
  /** Runs when the rewards are closed and the details are drawn anew, if the view is still open. */
  onDone?(): void;
}

/** Who shows an activity. */
export interface ActivityListener<Info> {
  onInfo(info: Info): void;
  /** Of the request for the details. */
  param?: string | number;
}

/** The details of one activity for as long as a view is open: it fetches and claims. */
export class ActivityModel<Info> {
  /** Absent until the first reply. */
  info?: Info;

  constructor(
    private readonly view: BaseView,
    readonly id: ActivityId,
    private readonly listener: ActivityListener<Info>,
  ) {}

  /** Ask for it anew each time: a new list brings new objects. One that the player has finished is still found. */
  get activity(): NormalActivity<Info> | null {
    const manager = ActivityManager.Instance;
    const record = manager.activityData.find(({ id }) => id === this.id);
    return (manager.getActivity(this.id) ?? (record ? manager.create(record) : null)) as NormalActivity<Info> | null;
  }

  /** `done` follows the drawing, and `otherwise` a refusal. After the view has closed, nothing is asked or drawn. */
  fetch(done?: () => void, otherwise?: () => void): void {
    const { activity, view, listener } = this;
    if (view.markClose) return otherwise?.();
    if (!activity) {
      toast('activity.over');
      return otherwise?.();
    }
    const take = (info: Info) => {
      if (view.markClose) return otherwise?.();
      this.info = info;
      listener.onInfo(info);
      done?.();
    };
    activity.getDetailData(take, otherwise, listener.param);
  }

  /** Sends "activity@getReward". After a refusal nothing follows. */
  claim<Reply extends ClaimReply = ClaimReply>(param: string | number = '', options: ClaimOptions<Reply> = {}): void {
    const take = ({ data }: { data: unknown }) => this.grant((data ?? {}) as Reply, options);
    Network.Instance.send(Actions.ActivityGetReward, take, this.id, param);
  }

  /** Shows what a reply gives and fetches anew, in one of the three orders. */
  grant<Reply extends ClaimReply>(
    reply: Reply,
    { order = 'together', onReply, onDone }: ClaimOptions<Reply> = {},
  ): void {
    const done = this.view.whileOpen(() => onDone?.());
    const show = (onClosed: () => void) =>
      showGranted(reply.reward, { onClosed }, reply.bigPackReward ?? reply.bigReward);
    if (!this.view.markClose) onReply?.(reply);
    if (order === 'popupFirst') return show(() => this.fetch(done));
    const showThenDone = () => show(done);
    if (order === 'fetchFirst') return this.fetch(showThenDone, showThenDone);
    showThenDone();
    this.fetch();
  }

  setTip(tip: boolean): void {
    ActivityManager.Instance.updateActiviyTip(this.id, tip);
  }

  /** Notes that the window was opened, today and at all, for the activities that remember it. */
  markOpened(): void {
    this.activity?.setDailyOpen();
    this.activity?.setLifeOpen();
  }
}
