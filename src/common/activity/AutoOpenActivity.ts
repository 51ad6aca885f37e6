import { core } from '../../core/core';
import { User } from '../../model/User';
import { DailyActivity } from './DailyActivity';

/** Opens by itself once a day and, where it has a `lifeKey`, until it has been opened once. */
export class AutoOpenActivity extends DailyActivity {
  constructor(
    dailyKey: string,
    private readonly lifeKey?: string,
  ) {
    super(dailyKey);
  }

  override getLifeOpen(): boolean {
    return this.lifeKey !== undefined && core.storage.getNumber(this.lifeKey + User.Instance.playerId) === 0;
  }

  override setLifeOpen(): void {
    if (this.lifeKey === undefined) return;
    core.storage.set(this.lifeKey + User.Instance.playerId, 1);
    this.onSetData();
  }

  protected override onSetData(): void {
    this.dailyOpen = this.getDailyOpen();
    this.lifeOpen = this.getLifeOpen();
    this.autoOpen = this.dailyOpen || this.lifeOpen;
  }
}
