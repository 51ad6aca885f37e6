/**
 * What every host is told when the game runs against the local server. Addresses are below the page's own.
 * Replies travel as they are, and nothing is reported to anybody.
 */
export const HOST_CONFIG = {
  serverUrl: '/%s',
  gameUrl: '/gateway.action?command={0}&{1}',
  mlistUrl: '/update',
  teamSpriteUrl: '/content/module-common-res/picture/texture/team/',
  ipUrl: '/ip?ip=',
  gameId: 'football',
  channelId: 'local',
  /** At 'info' a match writes dozens of lines in a frame. `showlog` in the developer console switches to it. */
  log: { logLevel: 'warn' },
  traceAsset: false,
  compress: false,
  enableReport: false,
  language: 'zh',
  /** Where developers' accounts log in. */
  gateways: [{ name: '本地服务器', url: '/root/gateway.action' }],
  defaultGateway: '本地服务器',
  /** What the login has to say about the game. A publisher fills in its own. */
  publication: {
    title: '绿茵经理人',
    approval: '国新出审〔0000〕0000号',
    isbn: '978-7-0000-0000-0',
    owner: '绿茵工作室',
    publisher: '绿茵电子出版社',
    filing: '绿ICP备00000000号-1A',
    otherFiling: { number: '绿ICP备00000000号-2A', gids: [], pid: '' },
    software: '0000SR0000000',
    operator: '绿茵工作室',
  },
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
