/**
 * What every host is told when the game runs against the local server. Addresses are below the page's own.
 * Replies travel as they are, and nothing is reported to anybody.
 */
export const HOST_CONFIG = {
  serverUrl: '/%s',
  gameUrl: '/gateway.action?command={0}&{1}',
  mlistUrl: '/update',
  teamSpriteUrl: '/content/team/',
  ipUrl: '/ip?ip=',
  gameId: 'football',
  channelId: 'local',
  log: { logLevel: 'info' },
  traceAsset: false,
  compress: false,
  enableReport: false,
  language: 'zh',
  /** Where developers' accounts log in. */
  gateways: [{ name: '本地服务器', url: '/root/gateway.action' }],
  defaultGateway: '本地服务器',
};

export const hostConfigNames = [
  'config_comm',
  'config_win',
  'config_android',
  'config_android_br',
  'config_ios',
  'config_ios_br',
  'config_harmonyos',
  'config_h5_android',
  'config_hupu_android',
  'config_huawei_android',
  'config_vivo_android',
  ...['wechat', 'zfb', 'dy', 'ks', 'bili'].flatMap(host => [`config_${host}_ios`, `config_${host}_android`]),
];
