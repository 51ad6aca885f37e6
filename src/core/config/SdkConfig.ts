import { buildSettings } from './buildSettings';

/** The edition of this build. */
export const SDK_KEY = buildSettings.sdkKey;

/** Asks which edition the build is. */
export class SdkConfig {
  static get key(): string {
    return buildSettings.sdkKey;
  }

  static get isCN(): boolean {
    return SdkConfig.key === 'cn_1';
  }

  static get isBR(): boolean {
    return SdkConfig.key === 'br_1';
  }

  /** Throws for an edition that has no SDK, so that such a build never starts. */
  static assertImplemented(): void {
    if (SdkConfig.isCN || SdkConfig.isBR) return;
    if (SdkConfig.key === 'tw_1') throw new Error('[SDK] tw_1 繁体 SDK 尚未接入，请先实现该渠道。');
    throw new Error(`[SDK] 未知的 SDK_KEY: ${SdkConfig.key}`);
  }
}
