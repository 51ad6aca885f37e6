import type { Reward } from '../../../../content/catalogue/rewards';
import type { PayInfo } from '../../../../src/model/records/money/PayInfo';
import type { RewardRecord } from '../../../../src/model/records/RewardRecord';
import type { ActivityId } from '../../../../src/names/activities/ActivityId';
import { demand } from '../../../net/Refusal';
import { defineRunState, Goals, type Run, sell, steps } from '../../../world/activities';

/** A purchase that gives its first reward at once, and one more on each of the next days. */
export class ThreeDayOffer {
  readonly payInfo: PayInfo;
  readonly days: Goals;
  /** The day of the run on which it was bought; 0 before. */
  private readonly purchase: (run: Run) => { day: number };

  constructor(id: ActivityId, key: string, { name, price, rewards, isOffered, onBought }: OfferRules) {
    this.purchase = defineRunState(key, () => ({ day: 0 }));
    this.days = new Goals(
      key,
      steps(
        run => this.today(run),
        rewards.map((reward, index) => [index + 1, reward]),
      ),
    );
    this.payInfo = sell(id, key, {
      name,
      price,
      check: run => demand(!this.today(run) && (isOffered?.(run) ?? true), '该礼包现在不能购买'),
      grant: run => {
        this.purchase(run).day = run.day;
        const reward = this.days.claimAll(run);
        onBought?.(run, reward);
        return reward;
      },
    });
  }

  /** 0 until it is bought, then the day of its rewards; it stays on the last one. */
  today(run: Run): number {
    const { day } = this.purchase(run);
    return day && Math.min(this.days.goals.length, run.day - day + 1);
  }

  /** All days that are paid for, also those that would have come after the run's end. */
  readonly owed = (run: Run): Reward[] => (this.today(run) ? this.days.settleAll(run) : []);

  dayReward(run: Run) {
    return this.days.list(run).map(({ id: day, state, reward }) => ({ day, state, reward }));
  }
}

interface OfferRules {
  name: string;
  price: number;
  rewards: Reward[][];
  isOffered?(run: Run): boolean;
  onBought?(run: Run, reward: RewardRecord[]): void;
}
