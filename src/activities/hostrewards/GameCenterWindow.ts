import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { core } from '../../core/core';
import { TaskState } from '../../names/TaskState';
import { hostApi } from '../../platform/hosts/mini/HostApi';
import { HostRewardWindow } from './HostRewardWindow';
import type { HostReward } from './records';

/** Tells Alipay what the player does with its game centre's rewards. */
export function reportToGameCenter(event: string, line: string): void {
  const reports = hostApi('my').gameBiz;
  if (Config.Instance.platform !== Platform.Ali || !reports?.reportCustomEvent) return;
  core.log.info('[支付宝] {}', line);
  reports.reportCustomEvent(event, {});
}

/** A reward of Alipay's game centre: one button leads there, the other claims. */
export abstract class GameCenterWindow extends HostRewardWindow {
  protected onOpen(): void {
    this.onClickNode('window/btn_goto', this.goto);
    this.onClickNode('window/btn_get', this.clickGet);
  }

  protected draw(info: HostReward): void {
    this.setShown('window/btn_goto', info.state === TaskState.running);
    this.setShown('window/btn_get', info.state === TaskState.done);
    this.showRewards(info);
  }

  protected override hasTip(): boolean {
    return false;
  }

  protected claimAndClose(onReply?: () => void): void {
    this.claim('', { onReply, onDone: () => this.handleClose() });
  }

  protected abstract goto(): void;

  protected abstract clickGet(): void;
}
