import { AdType } from '../../src/names/hosts/AdType';
import type { HostSettings } from '../../src/names/hosts/HostSettings';

const RETURN_LINK =
  'alipays://platformapi/startapp?appId={appId}&url=%2Freturn%3FcaprMode%3Dsync&chInfo=returnvisit&sms=YES&appClearTop=false';
const encoded = (link: string) => encodeURIComponent(link).replace(encodeURIComponent('{appId}'), '{appId}');

/** The local server stands in for the publisher's services below this address, and holds requests against this key. */
export const PUBLISHER_ADDRESS = '/publisher';
export const PUBLISHER_KEY = 'local-publisher-key';

/**
 * The ids of the game with its publisher and its hosts, as the local server knows them. The hosts' keys are left out: a publisher
 * gives its own, one file for each host.
 */
export const sdkSettings = (host: string): Partial<HostSettings> => ({
  gid: 'local',
  pid: host,
  normalKey: PUBLISHER_KEY,
  services: { window: PUBLISHER_ADDRESS, userInfo: PUBLISHER_ADDRESS, miniGame: PUBLISHER_ADDRESS },
  appId: '0000000000000001',
  adIds: { [AdType.Draw]: 'unit-draw', [AdType.Chest_num]: 'unit-chest' },
  extendIds: ['unit-spare'],
  activityTemplates: ['activity-start', 'activity-reward', 'activity-end'],
  programs: { assistant: 'assistant', serverSprite: 'server-sprite', gameClub: 'game-club' },
  links: {
    review: 'review',
    gameClub: 'game-club',
    returnVisit: RETURN_LINK,
    gameCenter: `alipays://platformapi/startapp?appId=0000000000000002&url=%2Fcenter%3FcaprMode%3Dsync&sourceAppId={appId}&sourceUrl=${encoded(RETURN_LINK)}`,
  },
});

/** Every host, by the name that the login gateway is told. */
export const sdkHosts = [
  ...['editor', 'android', 'ios', 'harmonyOS', 'h5Game', 'hupu'],
  ...['wechat', 'douyin', 'ali', 'kuaishou', 'biliBili', 'huawei', 'oppo', 'vivo', 'xiaomi', 'honor'],
];
