import { core } from '../../../core/core';
import type { Result } from '../page/pageSdk';
import type { BXPlatformSDK } from './BXMiniGameSDK';
import type { HostApi } from './HostApi';

/**
 * Plays the advert of a unit. `done` hears at each close whether it was watched to its end. An error is only logged: the advert
 * may play all the same.
 */
export type AdvertPlayer = (adUnitId: string | undefined, done: Result<boolean>) => void;

type Unit = Parameters<AdvertPlayer>[0];

function show(sdk: BXPlatformSDK, adUnitId: Unit): void {
  sdk.call('showRewardedVideoAd', { adUnitId }, answer => core.log.info('[ad]播放结果 {}', JSON.stringify(answer)));
}

/** Makes an advert object, which plays when it is first loaded. */
function create(
  sdk: BXPlatformSDK,
  adUnitId: Unit,
  onEnd: Result<boolean>,
  onMade: Result<{ destroy?(): void }>,
): void {
  let isShown = false;
  const options = {
    adUnitId,
    multiton: true,
    onLoad: () => {
      if (!isShown) show(sdk, adUnitId);
      isShown = true;
    },
    onClose: (result?: { isEnded?: boolean }) => {
      core.log.info(result?.isEnded ? '[ad]看完广告了，发放奖励!' : '[ad]没有看完广告，无奖励!');
      onEnd(result?.isEnded === true);
    },
    onError: (error?: { errMsg?: string; errCode?: number }) =>
      core.log.info('[ad]广告报错：{} 错误码:{}', error?.errMsg, error?.errCode),
  };
  sdk.call('createRewardedVideoAd', options, ({ data }) => data && onMade(data));
}

/** Each advert has an object of its own, which ends with it. */
export const advertEachTime =
  (sdk: BXPlatformSDK): AdvertPlayer =>
  (adUnitId, done) => {
    let advert: { destroy?(): void } | undefined;
    const end = (isWatched: boolean) => {
      done(isWatched);
      advert?.destroy?.();
      advert = undefined;
    };
    create(sdk, adUnitId, end, made => {
      advert = made;
    });
  };

/** A player on one object that serves the whole run: its end belongs to the latest request. */
function latestOnly(play: (adUnitId: Unit, end: Result<boolean>) => void): AdvertPlayer {
  let latest: Result<boolean> | undefined;
  return (adUnitId, done) => {
    latest = done;
    play(adUnitId, isWatched => latest?.(isWatched));
  };
}

/** One object is made for the first advert, and shown again for the others. */
export function keptAdvert(sdk: BXPlatformSDK): AdvertPlayer {
  let isMade = false;
  return latestOnly((adUnitId, end) => {
    if (isMade) return show(sdk, adUnitId);
    create(sdk, adUnitId, end, () => {
      isMade = true;
    });
  });
}

/** Through the host's own object, which may hand out the same advert again. */
export function hostAdvert(host: HostApi): AdvertPlayer {
  const known = new WeakSet<object>();
  const fail = (reason: unknown) =>
    core.log.info('[ad]show rewarded video ad failed, error is {}', JSON.stringify(reason));
  return latestOnly((adUnitId, end) => {
    const advert = host.createRewardedVideoAd?.({ adUnitId, progressTip: false });
    if (!advert) return fail('创建激励视频组件失败');
    if (!known.has(advert)) {
      known.add(advert);
      advert.onClose(result => end(result?.isEnded === true));
      advert.onError(fail);
    }
    advert.show().catch(fail);
  });
}
