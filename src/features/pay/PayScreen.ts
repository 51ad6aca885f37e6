import type { BaseView } from '../../core/view/BaseView';
import type { PayInfo } from '../../model/records/money/PayInfo';

export const CONTENT = 'mid_bot/sprite_bg/content';

/** What the tabs of the recharge screen ask of it. */
export interface PayScreen extends BaseView {
  /** Fetches the tab that is current by then. */
  readonly refresh: () => void;
  /** `afterReward` runs when the player has closed what he has bought. */
  buy(goods: PayInfo, afterReward?: () => void, forceMoney?: boolean): void;
}
