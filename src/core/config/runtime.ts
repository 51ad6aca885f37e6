import { platform } from '../../engine/platform/current';
import type { SystemInfo } from '../../engine/platform/Platform';

/** The runtime that the build is made for. A mini game's start flag "miniGame" names its own. */
export type Runtime =
  'android' | 'ios' | 'openHarmony' | 'wechat' | 'alipay' | 'douyin' | 'huawei' | 'vivo' | 'oppo' | 'xiaomi' | 'page';

const NATIVE: Partial<Record<SystemInfo['os'], Runtime>> = { android: 'android', ios: 'ios', harmony: 'openHarmony' };

export function runtime(): Runtime {
  const { kind, os } = platform().system;
  if (kind === 'native') return NATIVE[os] ?? 'page';
  return kind === 'miniGame' ? ((pageFlag('miniGame') || 'page') as Runtime) : 'page';
}

/** A flag that the host page sets; an empty text when it is unset or says no. */
export function pageFlag(name: string): string {
  const value = platform().system.flag(name);
  return value === undefined || value === 'false' || value === '0' ? '' : value || 'true';
}
