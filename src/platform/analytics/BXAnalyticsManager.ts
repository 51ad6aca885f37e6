import { core } from '../../core/core';
import { toError } from '../../core/log/stackText';
import { platform } from '../../engine/platform/current';

export type Properties = Record<string, unknown>;

export interface AnalyticsOptions {
  appId: string;
  serverUrl: string;
  autoTrack?: boolean | { appShow: boolean; appHide: boolean };
}

/** The analytics SDK that a host's page may bring, as `analyticsSdk`. */
export interface AnalyticsSdk {
  init(options: AnalyticsOptions & { enableLog: boolean }): void;
  track(event: string, properties: Properties): void;
  login(accountId: string): void;
  logout(): void;
  userSet(properties: Properties): void;
  setSuperProperties(properties: Properties): void;
}

const APP_VERSION = '1.0.0';
/** Milliseconds between two looks for an SDK that the page loads beside the game. */
const PAUSE = 500;

const analyticsSdk = (): AnalyticsSdk | undefined => Reflect.get(globalThis, 'analyticsSdk');

/** Sends the publisher's events. None is kept: what comes before the SDK is ready, or makes it throw, is lost. */
export class BXAnalyticsManager {
  private isInitialized = false;

  /** Waits for the SDK, however long it takes to come. One that throws is left alone. */
  init(options: AnalyticsOptions): void {
    if (this.isInitialized) return;
    const sdk = analyticsSdk();
    if (!sdk) return void platform().clock.setTimeout(() => this.init(options), PAUSE);
    attempt(() => {
      sdk.init({ autoTrack: { appShow: true, appHide: true }, ...options, enableLog: false });
      this.isInitialized = true;
    });
  }

  isSDKInitialized(): boolean {
    return this.isInitialized && analyticsSdk() !== undefined;
  }

  track(event: string, properties: Properties = {}): void {
    this.use(sdk => sdk.track(event, { ...this.getCommonProperties(), ...properties }));
  }

  login(accountId: string): void {
    this.use(sdk => sdk.login(accountId));
  }

  logout(): void {
    this.use(sdk => sdk.logout());
  }

  userSet(properties: Properties): void {
    this.use(sdk => sdk.userSet(properties));
  }

  /** The SDK adds them to every later event. */
  setSuperProperties(properties: Properties): void {
    this.use(sdk => sdk.setSuperProperties(properties));
  }

  trackButtonClick(button_name: string, properties?: Properties): void {
    this.track('button_click', { button_name, ...properties });
  }

  trackDialogOpen(dialog_name: string, properties?: Properties): void {
    this.track('dialog_open', { dialog_name, ...properties });
  }

  trackDialogClose(dialog_name: string, properties?: Properties): void {
    this.track('dialog_close', { dialog_name, ...properties });
  }

  trackGameAction(action_name: string, properties?: Properties): void {
    this.track('game_action', { action_name, ...properties });
  }

  trackPageView(): void {
    const { location, document } = globalThis;
    this.track('page_view', {
      page_url: location?.href,
      page_title: document?.title,
      page_referrer: document?.referrer,
    });
  }

  trackBannerEntranceClick(): void {
    this.track('banner_entrance_click');
  }

  trackBannerPageShow(): void {
    this.track('banner_page_show');
  }

  trackBannerPageClick(banner_id?: string): void {
    this.track('banner_page_click', { banner_id });
  }

  getCommonProperties(): Properties {
    const now = new Date(platform().clock.now());
    const { width, height } = platform().system.windowSize();
    const display = globalThis.screen ?? { width, height };
    return {
      app_version: APP_VERSION,
      timestamp: now.toISOString(),
      timezone_offset: now.getTimezoneOffset(),
      user_agent: globalThis.navigator?.userAgent ?? '',
      screen_resolution: `${display.width}x${display.height}`,
      viewport_size: `${width}x${height}`,
    };
  }

  private use(act: (sdk: AnalyticsSdk) => void): void {
    if (this.isSDKInitialized()) attempt(() => act(analyticsSdk()!));
  }
}

function attempt(act: () => void): void {
  try {
    act();
  } catch (error) {
    core.log.error(toError(error), '[analytics] the SDK has failed');
  }
}

export const BXAnalytics = new BXAnalyticsManager();
