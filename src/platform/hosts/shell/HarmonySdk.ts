import { Platform } from '../../../core/config/Platform';
import { adapters } from '../../sdk/adapters';
import type { LoginParams, PayInfo } from '../../sdk/records';
import type { Result } from '../page/pageSdk';
import type { Fields } from '../reports';
import { BXPlatformSDK } from './BXHarmonySDK';
import { ShellSdk } from './ShellSdk';

/** The HarmonyOS app, whose shell knows the game's ids and key by itself. */
export class HarmonySdk extends ShellSdk {
  override init(onOk?: Result, onFail?: Result): void {
    this.sdk.call('init', null, onOk, onFail);
  }

  override login(_params?: LoginParams, onOk?: Result, onFail?: Result): void {
    super.login(undefined, onOk, onFail);
  }

  protected override order(info: PayInfo): Fields {
    return { ...super.order(info), ratio: info.radio };
  }

  override showGoodReview(onResult?: Result<number>): void {
    this.sdk.call(
      'jumpComment',
      null,
      text => onResult?.(text ? 2 : 1),
      () => onResult?.(2),
    );
  }

  protected override isWatched(audioEvent: number): boolean {
    return audioEvent === 0;
  }
}

adapters[Platform.HarmonyOS] = () => new HarmonySdk(new BXPlatformSDK());
