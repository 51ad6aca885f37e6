import type { LaunchOptions } from './HostPage';

/** The publisher's SDK on this host, as far as the start of the game needs it. `done` runs only on success, `onFail` otherwise. */
export interface HostSdk {
  /** The host's adapter; absent until the SDK has made it. */
  readonly sdk?: { gid: string; pid: string; isFromFeedAd?: boolean };
  /** An SDK login has succeeded. */
  readonly loginSdkFinish: boolean;
  initMiniSDK(done: () => void, onFail?: () => void): void;
  loginSdk(done: () => void, onFail?: () => void): void;
  reportCustomEvent(name: string, id: number): void;
  checkDouyinFeedScene(launchOptions: LaunchOptions, done: () => void): void;
}

/** Logs in, chooses a server and enters the main scene, or opens the login scene when it can't. */
export interface AutoLogin {
  start(splashView?: unknown, isDirectPlay?: boolean): void;
}
