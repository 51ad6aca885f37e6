import { core } from '../../../core/core';
import { Events } from '../../../names/Events';
import { SdkManager } from '../../sdk/SdkManager';
import type { HostApi } from './HostApi';

const SIDEBAR = { scene: 'sidebar' };

/** Callbacks for a request whose outcome nobody waits for. */
export const logged = (what: string) => ({
  success: () => core.log.info('{} success', what),
  fail: (error: unknown) => core.log.info('{} fail {}', what, JSON.stringify(error)),
});

/** Asks whether the host lists games in a sidebar. */
export function checkSidebar(host: HostApi): void {
  const success = ({ isExist }: { isExist: boolean }) => {
    SdkManager.Instance.minGameSidebarCanShow = isExist;
  };
  host.checkScene?.({ ...SIDEBAR, ...logged('check scene'), success });
}

export function openSidebar(host: HostApi): void {
  host.navigateToScene?.({ ...SIDEBAR, ...logged('navigateToSidebar') });
}

export function cameFromSidebar(): void {
  SdkManager.Instance.isBackGameFromSidebar = true;
  core.message.dispatchEvent(Events.Event_MiniGameBackFromSidebar);
}
