import { Platform } from '../../../core/config/Platform';
import { core } from '../../../core/core';
import type { NativeMessage } from '../../../core/services/NativeBridge';
import { slots } from '../../../core/slots';
import { Pay } from '../../pay/Pay';
import { adapters } from '../../sdk/adapters';
import { BaseSdk } from '../../sdk/BaseSdk';
import { hostSettings } from '../../sdk/hostSettings';
import { Native } from '../../sdk/Native';
import type { LoginParams, PayInfo } from '../../sdk/records';
import type { Result } from '../page/pageSdk';
import type { Fields } from '../reports';
import { logoutSucc } from './ShellSdk';
import { readFields } from './ShellWrapper';
import { shellHasAdverts } from './versionGate';

const PAY = 'payBRSdk';

/** Sends an action to the shell and hears its answer, in which "1" says that it has worked. Stores answer late, and once for each order. */
function ask(action: string, record: Fields, onOk?: Result<NativeMessage>, onFail?: Result, outcome = 'state'): void {
  Native.addCallbackListener(action, answer => {
    if (action !== PAY) Native.removeCallbackListener(action);
    const isOk = answer[outcome] === '1';
    core.log.info('[sdk] {} {}', action, isOk ? 'success' : 'fail');
    (isOk ? onOk : onFail)?.(answer);
  });
  Native.callNative(action, record);
}

/** The apps of the overseas edition, whose shells have an SDK of their own. */
abstract class OverseasSdk extends BaseSdk {
  override login(_params?: LoginParams, onOk?: Result, onFail?: Result): void {
    ask('loginBRSdk', {}, onOk, onFail);
  }

  override logout(onOk?: () => void, onFail?: Result): void {
    const leave = () => {
      onOk?.();
      logoutSucc();
    };
    ask('logoutBRSdk', {}, leave, onFail);
  }

  override getUserInfo(onOk?: Result, onFail?: Result): void {
    ask('getUserInfoBRSdk', {}, ({ userName, avatarUrl }) => onOk?.({ name: userName, avatarUrl }), onFail);
  }

  override deleteAccount(onOk?: () => void, onFail?: Result): void {
    ask('deleteAccountBRSdk', {}, onOk, onFail);
  }

  override pay({ orderId, productId }: PayInfo, onOk?: Result, onFail?: Result): void {
    const product = Pay.Instance.getSdkInfoByProductId(productId);
    if (!product) return onFail?.(`the store has no product ${productId}`);
    const { currency, priceNumber: price, productDescription, productName } = product;
    const words = { description: productDescription ?? '', title: productName ?? '' };
    ask(PAY, { orderId, currency, price, sku: productId, ...words }, onOk, onFail);
  }

  override getSkuList({ productIds }: { productIds: string }, onOk?: Result, onFail?: Result): void {
    ask('getSkuListBRSdk', { productIds }, onOk, onFail);
  }

  override showRewardedVideoAd(_adType: number, onResult?: Result<boolean>): void {
    ask(
      'showRewardedAdBRSdk',
      {},
      () => onResult?.(true),
      () => onResult?.(false),
    );
  }

  override isSupportShare(): boolean {
    return false;
  }
}

export class AndbrSdk extends OverseasSdk {
  override init(onOk?: Result, onFail?: Result): void {
    ask('initBRSdk', { sdk_url: hostSettings.overseasSdkUrl }, onOk, onFail);
  }

  override canShowAdvertisement(): boolean {
    return shellHasAdverts();
  }
}

export class IosbrSdk extends OverseasSdk {
  constructor() {
    super();
    slots.shell?.onResult?.((name, text) => {
      if (name === 'callByNative' && readFields(text).action) Native.callByNative(text);
    });
  }

  override init(onOk?: Result, onFail?: Result): void {
    ask('initBRSdk', {}, onOk, onFail, 'initState');
  }
}

adapters[Platform.Android] = () => new AndbrSdk();
adapters[Platform.iOS] = () => new IosbrSdk();
