import { DailyActivity } from './DailyActivity';

/** Has its red dot only until its window is opened; on that day nothing brings it back. */
export class DailyDotActivity extends DailyActivity {
  override setTip(tip: boolean): void {
    this.tip = tip && this.dailyOpen;
  }

  protected override onSetData(): void {
    this.dailyOpen = this.getDailyOpen();
    this.setTip(this.tip);
  }
}
