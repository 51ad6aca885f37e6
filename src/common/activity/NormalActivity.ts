import type { ActivityRecord } from '../../model/records/activities/ActivityRecord';
import type { ActivityId } from '../../names/activities/ActivityId';
import { Actions, Network } from '../../net/Network';
import type { ActivityInfos } from '../../net/Replies';

/** What the window of an activity shows, where its feature has declared it. */
export type DetailOf<Id> = Id extends keyof ActivityInfos ? ActivityInfos[Id] : unknown;

/** A running activity with its red dot. Kinds that remember being opened extend it. */
export class NormalActivity<Detail = unknown> {
  id!: ActivityId;
  data!: ActivityRecord;
  /** What `getDetailData` brought last. */
  detailData?: Detail;
  tip = false;
  /** Its window may open by itself. */
  autoOpen = false;
  /** Its window has not been opened on this day of the server; `lifeOpen`: not ever. */
  dailyOpen = false;
  lifeOpen = false;

  setData(record: ActivityRecord): void {
    this.data = record;
    this.id = record.id;
    this.handleTip();
    this.onSetData();
  }

  /** One of the two runs; `onFailed` after a refusal, or when the player waits no longer. */
  getDetailData(callback?: (detail: Detail) => void, onFailed?: () => void, param: string | number = ''): void {
    const take = ({ data }: { data: unknown }) => {
      this.detailData = data as Detail;
      callback?.(this.detailData);
    };
    Network.Instance.ask(Actions.ActivityGetInfo, take, onFailed, this.id, param);
  }

  setTip(tip: boolean): void {
    this.tip = tip;
  }

  canAutoOpen(): boolean {
    return this.autoOpen;
  }

  getDailyOpen(): boolean {
    return false;
  }

  getLifeOpen(): boolean {
    return false;
  }

  /** Every activity's window calls these two when it opens; only some kinds remember it. */
  setDailyOpen(): void {}

  setLifeOpen(): void {}

  protected onSetData(): void {}

  private handleTip(): void {
    this.tip = Boolean(this.data.hasTip);
  }
}
