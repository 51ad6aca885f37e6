import { gcore } from '../gcore';
import { Platform } from './Platform';
import { pageFlag, runtime } from './runtime';

/** The first row that holds names the host; a page that no host claims is the editor. */
const HOSTS: [Platform, () => boolean][] = [
  [Platform.Android, () => runtime() === 'android'],
  [Platform.iOS, () => runtime() === 'ios'],
  [Platform.Wechat, () => gcore.config.isWechatPlatform],
  [Platform.Ali, () => runtime() === 'alipay'],
  [Platform.Douyin, () => runtime() === 'douyin'],
  [Platform.Kuaishou, () => gcore.config.isKuaishouPlatform],
  [Platform.Huawei, () => runtime() === 'huawei'],
  [Platform.Vivo, () => isAlliance('isVivoPlatform')],
  [Platform.Oppo, () => isAlliance('isOppoPlatform')],
  [Platform.Xiaomi, () => isAlliance('isXiaomiPlatform')],
  [Platform.Honor, () => gcore.config.isVIVO_QUICKGAME_Alliance],
  [Platform.Hupu, () => gcore.config.isHupuPlatform],
  [Platform.H5Game, () => gcore.config.isH5Platform],
  [Platform.BiliBili, () => gcore.config.isBiliBiliPlatform],
  [Platform.HarmonyOS, () => runtime() === 'openHarmony'],
];

export function detectHost(): Platform {
  return HOSTS.find(([, holds]) => holds())?.[0] ?? Platform.Editor;
}

function isAlliance(flag: string): boolean {
  return gcore.config.isVIVO_QUICKGAME_Alliance && pageFlag(flag) !== '';
}
