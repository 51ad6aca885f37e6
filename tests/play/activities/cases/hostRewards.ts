import type { Account } from '../../../../server/world/Account';
import { activityOf, listedRun } from '../../../../server/world/activities/registry';
import { Config } from '../../../../src/core/config/Config';
import { Platform } from '../../../../src/core/config/Platform';
import { ActivityId } from '../../../../src/names/activities/ActivityId';
import { GameModule } from '../../../../src/names/GameModule';
import type { Move } from '../../harness/moves';
import type { ActivityCase } from '../ActivityCase';

/** Opens a window as that host would. */
const on =
  (platform: Platform, window: string, module: string): Move =>
  async game => {
    const own = Config.Instance.platform;
    Object.assign(Config.Instance, { platform, isAliPc: platform === Platform.Ali });
    await game.open(window, module);
    Object.assign(Config.Instance, { platform: own, isAliPc: false });
  };

/** The host has confirmed the deed, and a client has told of it. */
function confirmed(
  id: ActivityId,
  host: Platform,
  [window, module]: [string, string],
  taps: string[],
  param = '',
): ActivityCase {
  const progress = (account: Account) => {
    const run = listedRun(account, id);
    activityOf(run).markFinish?.(run, param);
  };
  const take = taps.map(path => `${window}/window/${path}`);
  return { id, way: [on(host, window, module)], window, progress, hasDot: true, take, afterwards: 'closes', again: '' };
}

const DESK: [string, string] = ['prefab_douyinaddtodesk', GameModule.Douyin];
const HUB: [string, string] = ['prefab_wechatOperations', GameModule.Wechatoperations];

/** The page of a developer grants each shortcut that is asked for. */
const shortcut = (id: ActivityId, host: Platform): ActivityCase => ({
  ...confirmed(id, host, DESK, []),
  progress: undefined,
  hasDot: false,
  take: ['添加到桌面', '领取奖励'].map(text => game => game.tapText(`${DESK[0]}/window/btn_add`, text)),
});

const sidebar = (id: ActivityId, host: Platform) =>
  confirmed(id, host, ['prefab_douyinsidebar', GameModule.Douyin], ['btn_enter']);

const clubTask = (id: ActivityId, host: Platform, view: [string, string], tab: string): ActivityCase => ({
  ...confirmed(id, host, view, [tab, 'content_day/taskItem2/btn_get'], '7,'),
  afterwards: ['window/content_day/taskItem2', /1\/1$/],
  again: 2,
  outlasts: true,
});

export const cases: ActivityCase[] = [
  shortcut(ActivityId.DouyinAddToDesktop, Platform.Douyin),
  shortcut(ActivityId.KuaishouAddToDesktop, Platform.Kuaishou),
  shortcut(ActivityId.HuaweiAddDesk, Platform.Huawei),
  shortcut(ActivityId.VivoAddDesk, Platform.Vivo),
  shortcut(ActivityId.OppoAddDesk, Platform.Oppo),
  shortcut(ActivityId.XiaomiAddDesk, Platform.Xiaomi),
  shortcut(ActivityId.HonorAddDesk, Platform.Honor),
  {
    ...shortcut(ActivityId.BilibiliAddDesk, Platform.BiliBili),
    afterwards: ['window/label_intro_every', '每天'],
    again: 1,
  },
  sidebar(ActivityId.DouyinEnter, Platform.Douyin),
  sidebar(ActivityId.KuaishouSideEnter, Platform.Kuaishou),
  sidebar(ActivityId.BilibiliSideEnter, Platform.BiliBili),
  confirmed(ActivityId.DouyinFeed, Platform.Douyin, ['prefab_douyinSubscribe', GameModule.Douyin], ['btn_subscribe']),
  confirmed(ActivityId.ZfbHomePage, Platform.Ali, ['prefab_zfbhomepage', GameModule.Activity_SetHomePage], ['btn_get']),
  confirmed(ActivityId.ZfbRevisit, Platform.Ali, ['prefab_zfbrevisit', GameModule.Activity_Revisit], ['btn_get']),
  {
    ...confirmed(ActivityId.AlipayPCImport, Platform.Ali, ['prefab_zfbpc_import', GameModule.GameClub], ['btn_get']),
    progress: undefined,
    hasDot: false,
    afterwards: ['window/btn_get', '领取奖励'],
  },
  clubTask(ActivityId.AlipayClubDayTask, Platform.Ali, ['prefab_gameclub', GameModule.GameClub], 'tabGroup/btn_task'),
  clubTask(ActivityId.WxGameClubDayTask, Platform.Wechat, HUB, 'btnGroup/btn_day'),
  {
    ...confirmed(
      ActivityId.WxFuliActivity,
      Platform.Wechat,
      HUB,
      ['btnGroup/btn_fuli', 'content_fuli/btnGroup/btn_adddesk', 'content_fuli/deskInfo/btn_get'],
      '2',
    ),
    afterwards: ['window/content_fuli/deskInfo', /^(?![\s\S]*领取奖励)/],
    again: 2,
    outlasts: true,
  },
];
