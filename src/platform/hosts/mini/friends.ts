import type { AppointShare, PlatformUserInfo, ShareQuery } from '../../sdk/records';
import type { Result } from '../page/pageSdk';
import type { HostApi, HostUserInfo } from './HostApi';

export const USER_INFO = 'scope.userInfo';

/** The invitation that a share carries, if any. */
export function invitationIn(query: ShareQuery = {}): AppointShare | undefined {
  const { parevent, parname = '', parplayerid = '', parindex = '', paruserId = '' } = query;
  return parevent === 'appoint'
    ? { name: parname, playerId: parplayerid, index: parindex, userId: paruserId }
    : undefined;
}

export const profileIn = ({ userInfo }: HostUserInfo = {}): PlatformUserInfo | undefined =>
  userInfo && { name: userInfo.nickName, avatarUrl: userInfo.avatarUrl };

/** To the part of the game that the host lets see the player's friends. */
export function postToFriendsPage(host: HostApi, event: string, payload: object = {}): void {
  host.getOpenDataContext?.()?.postMessage({ ...payload, type: 'engine', event });
}

/** Reads the player's profile, after `askConsent` has called `agreed` unless the host has the consent already. */
export function readProfile(
  host: HostApi,
  askConsent: (agreed: () => void) => void,
  success: Result<HostUserInfo>,
  fail: Result = () => {},
): void {
  if (!host.getSetting) return fail('the host has no profiles');
  const read = () => host.getUserInfo?.({ success, fail });
  host.getSetting({ success: ({ authSetting }) => (authSetting?.[USER_INFO] ? read() : askConsent(read)), fail });
}
