import { Config } from '../../../core/config/Config';
import { Platform } from '../../../core/config/Platform';
import { core } from '../../../core/core';
import { User } from '../../../model/User';

const seenKey = () => `club_leader_upqr_tips_${User.Instance.playerId}`;

/** Whether the host has chat groups that are joined by a code. */
export const hasGroupCodes = (): boolean => Config.Instance.platform === Platform.Wechat;

/** A captain is led there once; the others whenever there is a new code. */
export const hasCodeNews = (isCaptain: boolean): boolean =>
  hasGroupCodes() &&
  (isCaptain ? core.storage.getNumber(seenKey(), 0) === 0 : !!User.Instance.TipsMap.clubQrCode?.hasTips);

export const noteCaptainHasSeen = (): void => core.storage.set(seenKey(), 1);
