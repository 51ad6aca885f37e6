/*
 * Picks a reward activity by the platform that `Config` holds at the moment of the call. The two
 * tables are independent and partial, so a caller must be ready for undefined.
 */
import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { ActivityId } from '../../names/activities/ActivityId';

const SHORTCUTS: Partial<Record<Platform, ActivityId>> = {
  [Platform.Douyin]: ActivityId.DouyinAddToDesktop,
  [Platform.Kuaishou]: ActivityId.KuaishouAddToDesktop,
  [Platform.Huawei]: ActivityId.HuaweiAddDesk,
  [Platform.Vivo]: ActivityId.VivoAddDesk,
  [Platform.Oppo]: ActivityId.OppoAddDesk,
  [Platform.Xiaomi]: ActivityId.XiaomiAddDesk,
  [Platform.Honor]: ActivityId.HonorAddDesk,
  [Platform.BiliBili]: ActivityId.BilibiliAddDesk,
};

/**
 * Shorter than the table above: on Huawei `shortcutActivity` gives `HuaweiAddDesk`, while
 * `sidebarActivity` gives undefined.
 */
const SIDEBARS: Partial<Record<Platform, ActivityId>> = {
  [Platform.Douyin]: ActivityId.DouyinEnter,
  [Platform.Kuaishou]: ActivityId.KuaishouSideEnter,
  [Platform.BiliBili]: ActivityId.BilibiliSideEnter,
};

/** This host's reward for a shortcut on the desktop, if it has one. */
export const shortcutActivity = (): ActivityId | undefined => SHORTCUTS[Config.Instance.platform];

/** The same for entering through its sidebar. */
export const sidebarActivity = (): ActivityId | undefined => SIDEBARS[Config.Instance.platform];
