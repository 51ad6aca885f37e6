import { Platform } from '../../../core/config/Platform';
import { AdType } from '../../../names/hosts/AdType';
import { adapters } from '../../sdk/adapters';
import type { Fields } from '../reports';
import { keptAdvert } from './adverts';
import { QuickGameSdk } from './QuickGameSdk';

export class HuaweiSDK extends QuickGameSdk {
  protected override readonly packageName = 'com.pnok.clubgame.huawei';

  protected override shareFields(summary?: string): Fields {
    return { ...super.shareFields(), summary };
  }
}

export class OppoSDK extends QuickGameSdk {}

export class VivoSDK extends QuickGameSdk {
  override isSupportShare(): boolean {
    return false;
  }
}

export class HonorSDK extends VivoSDK {}

/** One advert of one unit serves all kinds. */
export class XiaomiSDK extends QuickGameSdk {
  protected override readonly playAdvert = keptAdvert(this.sdk);

  override getAdId(): string | undefined {
    return super.getAdId(AdType.Chest_num);
  }
}

adapters[Platform.Huawei] = () => new HuaweiSDK();
adapters[Platform.Oppo] = () => new OppoSDK();
adapters[Platform.Vivo] = () => new VivoSDK();
adapters[Platform.Honor] = () => new HonorSDK();
adapters[Platform.Xiaomi] = () => new XiaomiSDK();
