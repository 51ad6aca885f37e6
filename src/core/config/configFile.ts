import { platform } from '../../engine/platform/current';
import { pageFlag, runtime } from './runtime';
import { SdkConfig } from './SdkConfig';

/** Where the client finds its configuration, and what the same test says of the host. */
export interface ConfigChoice {
  file: string;
  /** The mini-game host, or the app around the page, as the file's name has it. */
  host: string | undefined;
}

interface Row {
  holds: () => boolean;
  /** The part of the name that stands for the host. */
  host: string;
  /** Hosts with one file for each system; the others have one for Android only. */
  bySystem?: boolean;
}

const ANY_ALLIANCE = ['isVivoPlatform', 'isOppoPlatform', 'isXiaomiPlatform', 'isHonorPlatform'];

const MINI_HOSTS: Row[] = [
  { holds: () => hostFlag() === 'wechat', host: 'wechat', bySystem: true },
  { holds: () => runtime() === 'alipay', host: 'zfb', bySystem: true },
  { holds: () => runtime() === 'douyin', host: 'dy', bySystem: true },
  { holds: () => hostFlag() === 'kuaishou', host: 'ks', bySystem: true },
  { holds: () => runtime() === 'huawei', host: 'huawei' },
  { holds: () => ANY_ALLIANCE.some(pageFlag), host: 'vivo' },
  { holds: () => pageFlag('isH5Platform') !== '', host: 'h5' },
  { holds: () => pageFlag('isHupuPlatform') !== '', host: 'hupu' },
  { holds: () => hostFlag() === 'biliBili', host: 'bili', bySystem: true },
];

/** Hosts that exclude each other: the first that is claimed counts. */
export function hostFlag(): 'kuaishou' | 'biliBili' | 'wechat' | 'honor' | '' {
  if (pageFlag('isKSGame')) return 'kuaishou';
  if (pageFlag('isBiliBiliPlatform')) return 'biliBili';
  if (runtime() === 'wechat') return 'wechat';
  return pageFlag('isHonorPlatform') ? 'honor' : '';
}

export function chooseConfigFile(): ConfigChoice {
  const mini = MINI_HOSTS.find(row => row.holds());
  const name = mini ? miniName(mini) : systemName();
  const file = pageFlag('isQuiloDebugMode') && !name.includes('debug') ? `${name}_debug` : name;
  return { file, host: mini?.host };
}

function miniName({ host, bySystem }: Row): string {
  return `config_${host}_${bySystem && platform().system.os === 'ios' ? 'ios' : 'android'}`;
}

function systemName(): string {
  const edition = SdkConfig.isCN ? '' : '_br';
  switch (platform().system.os) {
    case 'windows':
      return 'config_win';
    case 'android':
      return `config_android${edition}`;
    case 'ios':
      return `config_ios${edition}`;
    case 'harmony':
      return 'config_harmonyos';
    default:
      return 'config_comm';
  }
}
