import type { Result } from '../page/pageSdk';
import type { Fields } from '../reports';

/** A request to a host: its values, and who hears how it went. */
type Ask<Answer = unknown> = (request: Fields & { success?: Result<Answer>; fail?: Result }) => void;

/** How the game was started, or brought back to the front. */
export interface Entry {
  scene?: string | number;
  from?: string;
  location?: string;
  query?: Record<string, string | number | undefined>;
}

/** In the host's pixels. The safe area names the places of its edges. */
export interface HostWindow {
  screenWidth: number;
  screenHeight: number;
  windowWidth?: number;
  windowHeight?: number;
  pixelRatio?: number;
  statusBarHeight?: number;
  safeArea?: { top: number; bottom: number; left: number; right: number };
  platform?: string;
  model?: string;
  brand?: string;
}

export interface HostUserInfo {
  userInfo?: { nickName: string; avatarUrl: string };
}

/** One of the host's own buttons, which lies over the game. */
export interface HostButton {
  onTap(listener: Result<{ errMsg?: string; rawData?: string }>): void;
  show?(): void;
  destroy(): void;
}

export interface HostAdvert {
  onClose(listener: Result<{ isEnded?: boolean } | undefined>): void;
  onError(listener: Result): void;
  show(): Promise<unknown>;
}

/** Fetches a newer package of the game by itself. */
export interface HostUpdates {
  onCheckForUpdate(listener: Result<{ hasUpdate: boolean }>): void;
  onUpdateReady(listener: () => void): void;
  onUpdateFailed(listener: () => void): void;
  applyUpdate(): void;
}

/** What the game calls on the objects of the mini-game hosts. No host has all of it. */
export interface HostApi {
  openCustomerServiceConversation?(options: { type?: number; success?(): void; fail?(): void }): void;
  onShow?(listener: Result<Entry>): void;
  offShow?(listener: Result<Entry>): void;
  gameBiz?: { reportCustomEvent?(event: string, data: Fields): void; reportLoadingCompleted?(): void };
  getLaunchOptionsSync?(): Entry | undefined;
  getDeviceInfo?(): { platform?: string };
  getWindowInfo?(): HostWindow;
  getSystemInfoSync?(): HostWindow;
  launchSuccess?(): void;
  reportScene?: Ask;
  setKeepScreenOn?: Ask;
  onKeyboardComplete?(listener: Result<{ value: string }>): void;

  checkScene?: Ask<{ isExist: boolean }>;
  checkSliderBarIsAvailable?: Ask<{ available: boolean }>;
  navigateToScene?: Ask;
  navigateToMiniProgram?: Ask;
  createPageManager?(): { show(page: { openlink: string }): void };
  ap?: { openURL?: Ask };
  canAddGameCenterToMyApps?: Ask<{ canAddAppToMyApps?: boolean }>;
  addGameCenterToMyApps?: Ask<{ addAppToMyApps?: boolean }>;

  getSetting?: Ask<{ authSetting?: Record<string, boolean> }>;
  authorize?: Ask;
  getUserInfo?: Ask<HostUserInfo>;
  createUserInfoButton?(look: Fields): HostButton;
  getOpenDataContext?(): { postMessage(message: Fields): void } | undefined;

  createGameClubButton?(look: Fields): HostButton;
  getGameClubData?: Ask;
  createRewardedVideoAd?(unit: Fields): HostAdvert | undefined;

  getUpdateManager?(): HostUpdates;
  showModal?: Ask<{ confirm: boolean }>;
  showToast?: Ask;

  onFeedStatusChange?(listener: Result<{ type: string }>): void;
  requestFeedSubscribe?: Ask<{ success?: boolean }>;
  canIUse?(feature: string): boolean;
}

/** A host's object, by the name that it has in the page. Empty where there is none. */
export const hostApi = (name: 'wx' | 'tt' | 'my' | 'ks' | 'bl'): HostApi => Reflect.get(globalThis, name) ?? {};
