import { Platform } from '../../../core/config/Platform';
import { adapters } from '../../sdk/adapters';
import type { Result } from '../page/pageSdk';
import { BXPlatformSDK } from './BXAndroidSDK';
import { ShellSdk } from './ShellSdk';
import { shellHasAdverts } from './versionGate';

/** The Android app. */
export class AndSdk extends ShellSdk {
  override init(onOk?: Result, onFail?: Result): void {
    this.sdk.call('init', { appKey: this.normalKey }, onOk, onFail);
  }

  override showGoodReview(onResult?: Result<number>): void {
    this.sdk.call('performFeature', { type: 'showGoodReview' }, text => onResult?.(text ? 2 : 1));
  }

  override canShowAdvertisement(): boolean {
    return shellHasAdverts();
  }
}

adapters[Platform.Android] = () => new AndSdk(new BXPlatformSDK());
