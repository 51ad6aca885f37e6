import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { Tool } from '../../core/util/Tool';
import type { RewardRecord } from '../../model/records/RewardRecord';
import { SubscribeType } from '../../names/hosts/host';
import { Actions, Network } from '../../net/Network';
import { hostSettings } from './hostSettings';

interface Subscription {
  subType: SubscribeType;
  /** 1 when the player has agreed. */
  subFlag: number;
  /** What the host calls this message. */
  templateId: string;
}

interface SubscriptionData {
  subscribeList?: Subscription[];
  /** What the first subscription gives, and whether it has. */
  reward?: RewardRecord[] | null;
  rewardState?: number;
}

type Done = () => void;

const REFUSALS = 'SubscribeRefuseCount';
const SHOWN = 'SubscribeType_';
const GUIDE_SHOWN = 'SubscribeViewPop';
const MAX_REFUSALS = 2;

const KINDS = Object.values(SubscribeType).filter((kind): kind is SubscribeType => typeof kind === 'number');

const today = (): string => Tool.getCurrDay();

/**
 * The host's messages that a player has agreed to get, and how often the game may ask: once a day for each kind, and no more
 * after two refusals, until the game is started on another day.
 */
export class SubcribeData {
  readonly subcribeStrs: Record<SubscribeType, string> = {
    [SubscribeType.Energy]: '体力恢复至上限提醒',
    [SubscribeType.LeagueTimes]: '联赛挑战次数回满提醒',
    [SubscribeType.EquipCoinHangUp]: '球迷商店挂机满额提醒',
    [SubscribeType.CoffeeAndCarTime]: '咖啡馆、花车功能开启提醒',
    [SubscribeType.EnergyActivity]: '免费体力可领取提醒',
    [SubscribeType.LaurensOpen]: '大舞台开启提醒',
    [SubscribeType.Activity]: '福利活动提醒',
  };
  /** The host's names of the messages on activities, which are asked for together. */
  readonly activityIds = hostSettings.activityTemplates;
  readonly subcribeStates = new Map<SubscribeType, Subscription>();
  detailData?: SubscriptionData;
  /** The day on which each kind was last asked for. */
  private readonly subcribeDayCache = new Map<SubscribeType, string>();
  private refuseCount = 0;

  init(): void {
    if (Config.Instance.platform !== Platform.Wechat) return;
    const { date, refuseCount = 0 } = core.storage.getJson<{ date?: string; refuseCount?: number }>(REFUSALS, {});
    if (date === today()) this.refuseCount = refuseCount;
    for (const kind of KINDS) this.subcribeDayCache.set(kind, core.storage.get(SHOWN + kind) ?? '');
  }

  canSubcribe(kind: SubscribeType): boolean {
    return this.refuseCount < MAX_REFUSALS && this.subcribeDayCache.get(kind) !== today();
  }

  recordHasShow(kind: SubscribeType): void {
    this.subcribeDayCache.set(kind, today());
    core.storage.set(SHOWN + kind, today());
  }

  recordRefuseCount(): void {
    this.refuseCount++;
    core.storage.set(REFUSALS, { date: today(), refuseCount: this.refuseCount });
  }

  /** The window that explains these messages has been shown on this device. */
  get hasSubscribeViewPos(): boolean {
    return core.storage.get(GUIDE_SHOWN) === '1';
  }

  set hasSubscribeViewPos(isShown: boolean) {
    core.storage.set(GUIDE_SHOWN, isShown ? '1' : '0');
  }

  /** It is shown once. */
  canShowsubscribeGuide(): boolean {
    return !this.hasSubscribeViewPos;
  }

  isSubcribe(kind: SubscribeType): boolean {
    return this.subcribeStates.get(kind)?.subFlag === 1;
  }

  getSubcribeId(kind: SubscribeType): string | undefined {
    return this.subcribeStates.get(kind)?.templateId;
  }

  getSubcribeStr(kind: SubscribeType): string {
    return this.subcribeStrs[kind] ?? '';
  }

  getSubcribeInfo(done?: Done): void {
    const take = ({ data }: { data: SubscriptionData }) => {
      this.detailData = data;
      this.subcribeStates.clear();
      for (const entry of data.subscribeList ?? []) this.subcribeStates.set(entry.subType, entry);
      done?.();
    };
    Network.Instance.send(Actions.scribe_getInfo, take, Platform.Wechat);
  }

  acceptSubscribe(kind: SubscribeType, done?: Done): void {
    const thank = ({ data }: { data: { reward?: RewardRecord[] } }) => {
      gcore.uiMgr.showDropReward(data.reward);
      this.getSubcribeInfo(done);
    };
    Network.Instance.send(Actions.scribe_subscribe, thank, Platform.Wechat, kind);
  }

  cancelSubscribe(kind: SubscribeType, done?: Done): void {
    Network.Instance.send(Actions.scribe_cancel, () => this.getSubcribeInfo(done), Platform.Wechat, kind);
  }
}

declare module '../../net/Replies' {
  interface Replies {
    'scribe@getInfo': SubscriptionData;
    'scribe@subscribe': { reward?: RewardRecord[] };
  }
}
