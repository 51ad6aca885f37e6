import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { core } from '../../core/core';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { MiniGameUtil } from '../../platform/hosts/MiniGameUtil';
import { type Entry, hostApi } from '../../platform/hosts/mini/HostApi';
import { SdkManager } from '../../platform/sdk/SdkManager';
import { GameCenterWindow, reportToGameCenter } from './GameCenterWindow';

const GAME_CENTER = 'gamecenter';

const log = (line: string) => core.log.info('[支付宝] {}', line);

function isFromGameCenter({ query }: Entry): boolean {
  log('onshow回调触发');
  const isShown = query?.sourceChannel === GAME_CENTER;
  log(isShown ? '满足完成条件1' : '不满足完成条件1 尝试getLaunchOptionsSync');
  if (isShown) return true;
  const isLaunched = MiniGameUtil.alipayMiniGameGetSourceChannel() === GAME_CENTER;
  log(isLaunched ? '满足完成条件2' : '不满足完成条件2');
  return isLaunched;
}

/** Rewards coming back through the game centre while the window is open. */
export class ZfbRevisit extends GameCenterWindow {
  protected readonly settings = { id: ActivityId.ZfbRevisit, grows: true };
  private readonly onHostShow = this.whileOpen((entry: Entry) => isFromGameCenter(entry) && this.markFinish());

  protected override onFirstDraw(): void {
    if (Config.Instance.platform === Platform.Ali) hostApi('my').onShow?.(this.onHostShow);
    reportToGameCenter('revisit_panel_expo', '汇报弹出复访面板');
  }

  protected override onLeave(): void {
    hostApi('my').offShow?.(this.onHostShow);
  }

  protected goto(): void {
    reportToGameCenter('revisit_panel_click', '汇报复访点击前往');
    MiniGameUtil.alipayMiniGameJumpToGameCenter(
      SdkManager.Instance.getAppId() ?? '',
      () => log('复访跳转成功'),
      () => log('复访跳转失败'),
    );
  }

  protected clickGet(): void {
    reportToGameCenter('revisit_prize_receive', '汇报复访领奖');
    this.claimAndClose();
  }
}

registerComponent('ZfbRevisit', ZfbRevisit);
