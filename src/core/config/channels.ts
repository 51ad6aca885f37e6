import { platform } from '../../engine/platform/current';
import { Platform } from './Platform';
import { SdkConfig } from './SdkConfig';

/** The channel that a client was published through. Its name selects the gateway's commands. */
export interface ChannelRecord {
  readonly name: string;
}

interface ChannelNames {
  name: string;
  /** Where iOS has a channel of its own. */
  ios?: string;
  /** The name in the overseas edition. */
  br?: string;
}

const CHANNELS: Record<Platform, ChannelNames | null> = {
  [Platform.Android]: { name: 'and_banshu', br: 'and_br' },
  [Platform.iOS]: { name: 'ios', br: 'ios_br' },
  [Platform.HarmonyOS]: { name: 'and_banshu' },
  [Platform.Wechat]: { name: 'wechat_and' },
  [Platform.Ali]: { name: 'zfb' },
  [Platform.Douyin]: { name: 'douyin_and' },
  [Platform.Kuaishou]: { name: 'kuaishou_and' },
  [Platform.Huawei]: { name: 'huawei_and', ios: 'huawei_ios' },
  [Platform.Vivo]: { name: 'vivo_and' },
  [Platform.Oppo]: { name: 'oppo_and' },
  [Platform.Xiaomi]: { name: 'xiaomi_and' },
  [Platform.Honor]: { name: 'honor_and' },
  [Platform.Hupu]: { name: 'hupu_and' },
  [Platform.H5Game]: { name: 'h5_and' },
  [Platform.BiliBili]: { name: 'bili_and', ios: 'bili_ios' },
  [Platform.Editor]: null,
};

/** The record of the running build's channel; the editor has none. */
export function channelOf(host: Platform): ChannelRecord | undefined {
  const names = CHANNELS[host];
  if (!names) return undefined;
  const own = platform().system.os === 'ios' ? names.ios : undefined;
  return { name: own ?? (SdkConfig.isCN ? names.name : (names.br ?? names.name)) };
}
