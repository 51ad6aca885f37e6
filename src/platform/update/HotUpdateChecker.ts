import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { core } from '../../core/core';
import { hostApi } from '../hosts/mini/HostApi';
import { hostGroups } from '../sdk/hostGroups';
import { askUpdateService, UpdateState } from './UpdateService';

const NEWER = [UpdateState.resources, UpdateState.offered, UpdateState.required];

/** Finds out, once and without fetching it, whether an update waits. WeChat sees to that by itself; other hosts have none. */
export class HotUpdateChecker {
  private isChecking = false;

  constructor(private readonly callback: (hasUpdate: boolean) => void) {}

  async checkUpdate(): Promise<void> {
    if (this.isChecking) return;
    this.isChecking = true;
    const host = Config.Instance.platform;
    if (host === Platform.Wechat) return this.checkWxUpdate();
    if (!hostGroups.apps.includes(host)) return;
    const { reply } = await askUpdateService('hotupdate-checker');
    this.callback(NEWER.some(state => state === reply?.state));
  }

  private checkWxUpdate(): void {
    const wx = hostApi('wx');
    const updates = wx.getUpdateManager?.();
    updates?.onCheckForUpdate(({ hasUpdate }) => {
      core.log.info('[Update]{}', hasUpdate ? '发现新版本' : '已是最新');
      this.isChecking = false;
    });
    updates?.onUpdateReady(() =>
      wx.showModal?.({
        title: '更新提示',
        content: '新版本已准备好，是否立即重启使用？',
        success: ({ confirm }) => confirm && updates.applyUpdate(),
      }),
    );
    updates?.onUpdateFailed(() => wx.showToast?.({ title: '新版本下载失败，请退出重进', icon: 'none' }));
  }
}
