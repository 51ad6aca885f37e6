import { fillSlots } from '../../common/claim/fillSlots';
import { registerComponent } from '../../engine/scene/registry';
import type { RewardRow, Timed } from '../../model/records/activities/ActivityRows';
import { ActivityId } from '../../names/activities/ActivityId';
import { TaskState } from '../../names/TaskState';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import { showClaimButton } from '../frame/rows';

/** A gift that comes with the first payment. */
export class FirstChargeGift extends ActivityWindow<Timed & RewardRow> {
  protected readonly settings: ActivitySettings = { id: ActivityId.FirstChargeGift, opening: 'dialogFirst' };

  protected onOpen(): void {
    this.onClickNode('window/btnBuy', () => this.claim('', { onReply: () => this.model.setTip(false) }));
  }

  protected draw({ reward, state }: RewardRow): void {
    fillSlots(this.getNode('window/rewards'), reward, state === TaskState.claimed);
    showClaimButton(this.getNode('window/btnBuy')!, state);
  }
}

registerComponent('FirstChargeGift', FirstChargeGift);
