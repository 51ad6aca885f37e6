import type { Timed } from '../../model/records/activities/ActivityRows';
import type { PackRecord } from '../../model/records/money/PackRecord';
import type { PayInfo } from '../../model/records/money/PayInfo';
import type { RewardRecord } from '../../model/records/RewardRecord';
import { ActivityId } from '../../names/activities/ActivityId';
import type { SendGiftState } from '../../names/activities/activity';

/** Somebody who may be given a gift. */
export interface Receiver {
  playerId: string;
  playerName: string;
  lv: number;
  avatar: string;
  /** He has the gift already. */
  hasAvatar: boolean;
  onlineState: number;
  /** Milliseconds. */
  lastLoginTime: number;
}

export interface GivenGift {
  sendPlayerName: string;
  receivePlayerName: string;
  time: number;
  optionId?: number;
}

export type ValentinePack = Pick<PackRecord, 'reward' | 'max' | 'buyTimes' | 'cost' | 'payInfo'>;

/** Its first reward is the gift itself. */
export interface ValentineSendPack {
  reward: RewardRecord[];
  sendGiftState: SendGiftState;
}

export interface GiftSkill {
  pic: string;
  skillName: string;
  intro: string;
}

export interface ValentineInfo extends Timed {
  packList: readonly [buy: ValentinePack, send: ValentineSendPack];
  skillInfo: GiftSkill;
  record: GivenGift[];
}

export interface GiftOption {
  optionId: number;
  reward: RewardRecord[];
  payInfo: PayInfo;
  buffIntro: string;
  hasAvatar?: boolean;
}

/** One of three gifts; `reward` comes with each of them. */
export interface OptionPack extends Pick<PackRecord, 'reward' | 'max' | 'buyTimes' | 'cost'> {
  optionPack: GiftOption[];
  lastBuyOptionId?: number | null;
}

export interface NewYearGiftInfo extends Timed {
  packList: readonly [buy: OptionPack, send: OptionPack];
  record: GivenGift[];
}

declare module '../../net/Replies' {
  interface ActivityInfos {
    [ActivityId.ValentineSendGift]: ValentineInfo;
    [ActivityId.yuandan_gift]: NewYearGiftInfo;
  }
}
