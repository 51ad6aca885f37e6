import { codeBundles, loadCodeBundle } from '../../core/assets/codeBundles';
import { Platform } from '../../core/config/Platform';
import { SdkConfig } from '../../core/config/SdkConfig';
import { fetchCode } from '../../engine/platform/download';
import { loadHostSettings } from '../sdk/hostSettings';

const overseas = () => import('./shell/overseas');
const quickGames = () => import('./mini/quickGames');

/** Each chunk puts its adapter into `adapters`. */
const CHUNKS: Partial<Record<Platform, () => Promise<unknown>>> = {
  [Platform.Android]: () => (SdkConfig.isBR ? overseas() : import('./shell/AndSdk')),
  [Platform.iOS]: () => (SdkConfig.isBR ? overseas() : import('./shell/IosSdk')),
  [Platform.HarmonyOS]: () => import('./shell/HarmonySdk'),
  [Platform.Wechat]: () => import('./mini/MiniSdk'),
  [Platform.Douyin]: () => import('./mini/DouyinSdk'),
  [Platform.Ali]: () => import('./mini/ZFBSdk'),
  [Platform.Kuaishou]: () => import('./mini/KuaishouSDK'),
  [Platform.BiliBili]: () => import('./mini/BiliSDK'),
  [Platform.Huawei]: quickGames,
  [Platform.Oppo]: quickGames,
  [Platform.Vivo]: quickGames,
  [Platform.Xiaomi]: quickGames,
  [Platform.Honor]: quickGames,
  [Platform.Hupu]: () => import('./page/HupuSDK'),
  [Platform.H5Game]: () => import('./page/H5SDK'),
};

const bundleOf = (host: string): string => `host-${host}-native`;

/** Tells the loader where the code of each host lies. */
export function listAdapters(): void {
  for (const [host, load] of Object.entries(CHUNKS)) codeBundles.set(bundleOf(host), () => fetchCode(load));
}

/** Fetches a host's adapter and its settings; rejects when one of them can't be had. */
export const loadAdapter = (host: Platform): Promise<unknown> =>
  Promise.all([loadCodeBundle(bundleOf(host)), loadHostSettings(host)]);
