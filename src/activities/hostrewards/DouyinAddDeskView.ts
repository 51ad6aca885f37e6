import { shortcutActivity } from '../../common/activity/hostActivities';
import { toast } from '../../common/tips/toast';
import { core } from '../../core/core';
import { registerComponent } from '../../engine/scene/registry';
import type { RewardRow } from '../../model/records/activities/ActivityRows';
import { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';
import { TaskState } from '../../names/TaskState';
import { SdkManager } from '../../platform/sdk/SdkManager';
import type { ActivitySettings } from '../frame/ActivityWindow';
import { HostRewardWindow } from './HostRewardWindow';
import type { HostReward } from './records';

const BUTTON = 'window/btn_add';
const SHORTCUT = '1';
const ADDED = 1;
/** By then the HUD has told the server of the return. */
const REFETCH_DELAY = 0.5;

/** The only stage on most hosts, or one of two: the shortcut, then each day's entry by it. */
type Stage = 'only' | 'shortcut' | 'entry';

/** Rewards a shortcut on the phone's desktop. */
export class DouyinAddDeskView extends HostRewardWindow {
  protected readonly settings: ActivitySettings = {
    id: shortcutActivity() ?? ActivityId.DouyinAddToDesktop,
    opening: 'dialogFirst',
    grows: true,
  };

  protected onOpen(): void {
    const refetch = () => {
      if (SdkManager.Instance.isBackGameFromDesk && this.info?.state === TaskState.running)
        this.delayTask(this.refresh, REFETCH_DELAY);
    };
    this.onClickNode(BUTTON, () => this.info && this.press(...this.stageOf(this.info)));
    core.message.on(Events.Event_MiniGameBackFromDesk, refetch, this);
  }

  protected draw(info: HostReward): void {
    const [stage, row] = this.stageOf(info);
    const isIdle = stage === 'entry' && row.state !== TaskState.done;
    this.showAction(BUTTON, row, stage === 'entry' ? 'text00617' : 'text00616');
    this.setShown('window/label_intro_every', stage === 'entry');
    this.setGray(BUTTON, isIdle);
    if (isIdle) this.model.setTip(false);
  }

  private stageOf(info: HostReward): [Stage, RewardRow] {
    if (this.settings.id !== ActivityId.BilibiliAddDesk) return ['only', info];
    if (info.favoriteState === TaskState.claimed) return ['entry', info];
    return ['shortcut', { state: info.favoriteState ?? TaskState.running, reward: info.favoriteReward ?? [] }];
  }

  private press(stage: Stage, { state }: RewardRow): void {
    if (state === TaskState.done) {
      if (stage === 'shortcut') this.claim(SHORTCUT);
      else this.claim('', { onReply: () => this.handleClose() });
    } else if (state !== TaskState.running) this.handleClose();
    else if (stage === 'entry') toast('text00618');
    else SdkManager.Instance.addShortcut(result => result?.state === ADDED && this.markFinish(SHORTCUT));
  }
}

registerComponent('DouyinAddDeskView', DouyinAddDeskView);
