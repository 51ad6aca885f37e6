import { Platform } from '../../../core/config/Platform';
import { core } from '../../../core/core';
import { platform } from '../../../engine/platform/current';
import { User } from '../../../model/User';
import { ActivityId } from '../../../names/activities/ActivityId';
import { ActivityManager } from '../../activity/ActivityManager';
import { anyRecord } from '../../bars/dots';
import { both, either, hasTip, isHost } from './rules';

/** The game club's screen notes the weekday of each visit. */
export const isClubUnseenToday = () =>
  core.storage.getNumber(`GameClub_Day_${User.Instance.playerId}`) !== new Date(platform().clock.now()).getDay();

/** A host's task has something to claim, or runs and has not been looked at: its screen leaves a record under the key. */
const hasHostTask = (id: ActivityId, key: string) =>
  either(hasTip(id), () => !anyRecord(key) && !ActivityManager.Instance.isActivityFinish(id));

export const hasGameClubDot = either(
  both(isHost(Platform.Wechat, Platform.Ali), isClubUnseenToday),
  both(isHost(Platform.Ali), hasHostTask(ActivityId.AlipayClubDayTask, 'ali_game_dayTask')),
);

export const hasWechatOperationsDot = either(
  hasHostTask(ActivityId.WxGameClubDayTask, 'wechat_game_dayTask'),
  hasHostTask(ActivityId.WxFuliActivity, 'wechat_game_fuli'),
  both(isHost(Platform.Wechat), isClubUnseenToday),
);
