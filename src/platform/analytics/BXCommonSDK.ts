import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { platform } from '../../engine/platform/current';
import { screen } from '../../engine/scene/Screen';
import { hostSettings } from '../sdk/hostSettings';
import { type AnalyticsOptions, BXAnalytics, type Properties } from './BXAnalyticsManager';

/** Milliseconds between two looks whether the analytics are ready. */
const PAUSE = 100;
const MAX_LOOKS = 20;
const START_DELAY = 100;
const ROLE_FIELDS = ['dsid', 'dsname', 'drid', 'drname', 'drlevel', 'refer', 'cid', 'openid'];

export const sceneName = (): string => gcore.uiMgr.sceneName ?? 'unknown';

/** Starts the publisher's analytics, and tells them who plays. */
export class BXCommonSDK {
  private static instance?: BXCommonSDK;

  static getInstance(): BXCommonSDK {
    BXCommonSDK.instance ??= new BXCommonSDK();
    return BXCommonSDK.instance;
  }

  gameProperties: Properties = {};
  private isInitialized = false;

  /** Once a run. Without a project in the host's settings nothing is ever sent. */
  init(): void {
    const { appId, serverUrl } = hostSettings.analytics;
    this.initWithConfig({ appId, serverUrl, autoTrack: true });
  }

  initWithConfig(config: AnalyticsOptions): void {
    if (this.isInitialized) return;
    this.isInitialized = true;
    if (!config.appId) return core.log.info('[analytics] no project is set');
    BXAnalytics.init(config);
    this.greet(MAX_LOOKS);
  }

  isAnalyticsReady(): boolean {
    return BXAnalytics.isSDKInitialized();
  }

  /** Dropped when the analytics are not ready. Empty fields, and a 0, are left out. */
  login(record: Properties): void {
    if (!this.isAnalyticsReady()) return;
    if (!record.uid) return core.log.error('[analytics] a login without an account');
    const uid = String(record.uid);
    BXAnalytics.login(uid);
    const role = ROLE_FIELDS.filter(name => record[name]).map(name => [name, String(record[name])]);
    this.gameProperties = { uid, ...Object.fromEntries(role) };
    BXAnalytics.setSuperProperties(this.gameProperties);
    BXAnalytics.track('user_login', { login_method: 'game_login', user_id: uid, ...this.gameProperties });
  }

  logout(): void {
    BXAnalytics.logout();
  }

  setUserProperties(properties: Properties): void {
    if (!this.isAnalyticsReady()) return;
    BXAnalytics.userSet(properties);
    this.gameProperties = properties;
  }

  trackEvent(event: string, properties?: Properties): void {
    BXAnalytics.track(event, properties);
  }

  /** Analytics that are ready too late hear nothing of the start. */
  private greet(looksLeft: number): void {
    const { clock } = platform();
    if (this.isAnalyticsReady()) {
      BXAnalytics.setSuperProperties(hostSettings.analytics.superProperties);
      clock.setTimeout(reportStart, START_DELAY);
    } else if (looksLeft > 0) clock.setTimeout(() => this.greet(looksLeft - 1), PAUSE);
  }
}

function reportStart(): void {
  const { pixelRatio, width, height } = screen;
  BXAnalytics.track('app_start', {
    scene_name: sceneName(),
    device_pixel_ratio: pixelRatio,
    design_resolution: { width, height },
  });
}
