import { core } from '../../core/core';
import { Tool } from '../../core/util/Tool';
import { User } from '../../model/User';
import { NormalActivity } from './NormalActivity';

/** Remembers on which day its window was last opened. The day is that of its record, whatever the device's clock says. */
export abstract class DailyActivity extends NormalActivity {
  /** @param dailyKey is stored with the player's id behind it */
  constructor(private readonly dailyKey: string) {
    super();
  }

  override getDailyOpen(): boolean {
    const opened = core.storage.getNumber(this.dailyKey + User.Instance.playerId);
    return opened === 0 || opened !== this.today;
  }

  override setDailyOpen(): void {
    core.storage.set(this.dailyKey + User.Instance.playerId, this.today);
    this.onSetData();
  }

  private get today(): number {
    return Tool.ms2D(this.data.currentTime);
  }
}
