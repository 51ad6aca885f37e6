import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { modelSlots } from '../../model/modelSlots';
import type { AdvertInfo, AdvertResult } from '../../model/records/money/AdvertInfo';
import { User } from '../../model/User';
import { type AdType, ALWAYS_SKIPPED } from '../../names/hosts/AdType';
import { Actions, Network } from '../../net/Network';
import { SdkManager } from '../sdk/SdkManager';

export type OnAdvertDone = (isWatched: true, result: AdvertResult) => void;

/** One advert that a player has asked for. `id` is that of the stage or pack that it is for, or 0. */
export interface Viewing {
  adType: AdType;
  id: number;
  onDone?: OnAdvertDone | null;
}

export enum Seen {
  watched = 0,
  skipped = 1,
}

const RETRY_SECONDS = 2;

/** Lets the player watch or skip, as the server allows. Whoever declines is not heard of again. */
export function offerAdvert(viewing: Viewing, { canSkipAdvert, maxSkipTimes, leftSkipTimes }: AdvertInfo): void {
  const watch = () => playAdvert(viewing);
  if (!canSkipAdvert) return modelSlots.showAdAlert?.(getText('text01771'), watch);
  if (maxSkipTimes === ALWAYS_SKIPPED) return reportAdvert(viewing, Seen.skipped);
  const skip = () =>
    leftSkipTimes > 0 ? reportAdvert(viewing, Seen.skipped) : gcore.uiMgr.toast(getText('text01770'));
  const question = getText('text01767', leftSkipTimes, maxSkipTimes);
  modelSlots.showWindow?.(question, getText('text01768'), getText('text01769'), skip, watch);
}

function playAdvert(viewing: Viewing): void {
  if (Config.Instance.platform === Platform.Editor) return reportAdvert(viewing, Seen.watched);
  const { playerId } = User.Instance;
  SdkManager.Instance.showRewardedVideoAd(
    viewing.adType,
    isWatched => isWatched && reportAdvert(viewing, Seen.watched, playerId),
  );
}

/**
 * Waits for the connection, which often drops while an advert plays, and for a viewer who has to log in again; but not for
 * another player.
 */
export function reportAdvert(viewing: Viewing, seen: Seen, viewer = User.Instance.playerId): void {
  const { adType, id, onDone } = viewing;
  const { playerId } = User.Instance;
  if (playerId && playerId !== viewer) return;
  if (playerId === viewer && Network.Instance.connMgr.isConnected())
    Network.Instance.send(Actions.advert_viewAdvert, ({ data }) => onDone?.(true, data), adType, seen, id);
  else core.scheduler.delayTask(() => reportAdvert(viewing, seen, viewer), RETRY_SECONDS);
}
