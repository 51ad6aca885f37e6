import { claim } from '../../common/claim/claim';
import { fillSlots } from '../../common/claim/fillSlots';
import { getText } from '../../core/text/LanguageMgr';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { RewardRow } from '../../model/records/activities/ActivityRows';
import { TaskState } from '../../names/TaskState';
import { Actions, Network } from '../../net/Network';
import { ActivityWindow } from '../frame/ActivityWindow';
import type { HostReward } from './records';

/** The window of a reward for something that only the host can confirm. */
export abstract class HostRewardWindow extends ActivityWindow<HostReward> {
  /** Tells the server that the host has confirmed it, and fetches anew. */
  protected markFinish(param: string | number = ''): void {
    Network.Instance.send(Actions.ActivityMarkFinish, this.refresh, this.settings.id, param);
  }

  /** For a window that closes without waiting for the reply. */
  protected claimAndForget(): void {
    claim(Actions.ActivityGetReward, [this.settings.id, '']);
  }

  protected showRewards({ state, reward }: RewardRow): void {
    fillSlots(this.getNode('window/rewards'), reward, state === TaskState.claimed);
  }

  /** `undone` is the key of what the button says until the deed is done. */
  protected showAction(button: string, row: RewardRow, undone: string): void {
    const texts: Record<number, string> = { [TaskState.running]: undone, [TaskState.done]: 'text00617' };
    this.setLabel(`${button}/text`, getText(texts[row.state] ?? 'text00227'));
    this.showRewards(row);
  }

  /** It can still be pressed. */
  protected setGray(button: string, isGray: boolean): void {
    this.findComponent(button, Sprite)!.gray = isGray;
  }
}
