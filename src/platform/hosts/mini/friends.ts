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

type AskConsent = (agreed: () => void) => void;

/** Acts once `ask` has called `agreed`, or at once where the host has the consent already. */
export function withConsent(host: HostApi, scope: string, ask: AskConsent, act: () => void, fail: Result): void {
  if (!host.getSetting) return fail('the host knows of no consents');
  host.getSetting({ success: ({ authSetting }) => (authSetting?.[scope] ? act() : ask(act)), fail });
}

export function readProfile(
  host: HostApi,
  ask: AskConsent,
  success: Result<HostUserInfo>,
  fail: Result = () => {},
): void {
  withConsent(host, USER_INFO, ask, () => host.getUserInfo?.({ success, fail }), fail);
}
