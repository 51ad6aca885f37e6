import { Platform } from '../../core/config/Platform';

const ALLIANCE = [Platform.Vivo, Platform.Oppo, Platform.Xiaomi, Platform.Honor];

/** Groups of hosts whose SDKs work alike. */
export const hostGroups = {
  /** Apps of their own, in a native shell. */
  apps: [Platform.Android, Platform.iOS, Platform.HarmonyOS],
  /** Mini games and pages, whose logins bring a record. */
  pages: [
    Platform.Wechat,
    Platform.Ali,
    Platform.Douyin,
    Platform.Kuaishou,
    Platform.Huawei,
    ...ALLIANCE,
    Platform.Hupu,
    Platform.BiliBili,
    Platform.H5Game,
  ],
  /** Their login scenes let nobody in who has not agreed to the terms. */
  consenting: [
    Platform.Wechat,
    Platform.Ali,
    Platform.Douyin,
    Platform.Kuaishou,
    Platform.Hupu,
    Platform.BiliBili,
    ...ALLIANCE,
  ],
  /** They are ready as soon as their SDK is, and may have been opened through a share. */
  sharing: [
    Platform.Wechat,
    Platform.Ali,
    Platform.Douyin,
    ...ALLIANCE,
    Platform.Hupu,
    Platform.BiliBili,
    Platform.H5Game,
  ],
};
