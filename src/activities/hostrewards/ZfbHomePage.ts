import { core } from '../../core/core';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { MiniGameUtil } from '../../platform/hosts/MiniGameUtil';
import { hostApi } from '../../platform/hosts/mini/HostApi';
import { GameCenterWindow, reportToGameCenter } from './GameCenterWindow';

/** Rewards adding the game centre to the host's home page. */
export class ZfbHomePage extends GameCenterWindow {
  protected readonly settings = { id: ActivityId.ZfbHomePage, grows: true };

  protected override onFirstDraw(): void {
    reportToGameCenter('center_setappc_panel_expo', '汇报游戏弹出设首面板');
  }

  protected goto(): void {
    MiniGameUtil.alipayMiniGameCanShowFirstVisit(() =>
      hostApi('my').addGameCenterToMyApps?.({
        success: ({ addAppToMyApps }) => {
          if (!addAppToMyApps) return;
          core.log.info('游戏中心成功添加到首页, 给用户发奖');
          this.markFinish();
        },
        fail: error => core.log.warn('游戏中心添加首页失败, 提示用户重试. error: {}', JSON.stringify(error)),
      }),
    );
  }

  protected clickGet(): void {
    this.claimAndClose(() => reportToGameCenter('center_setappc_prize_receive', '汇报游戏领取设首奖励'));
  }
}

registerComponent('ZfbHomePage', ZfbHomePage);
