import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { core } from '../../core/core';
import { DateUtil } from '../../core/util/DateUtil';
import { platform } from '../../engine/platform/current';
import { FuncId } from '../../names/FuncId';
import { modelSlots } from '../modelSlots';
import type { User } from '../User';

const NOT_ASKED = '1';
const ASKED = '2';

/** What a player is shown once a day, or once. */
export class DailyFlags {
  constructor(private readonly user: User) {}

  startDay(): void {
    this.user.curDate = DateUtil.format(now(), 'yyyy-MM-d');
  }

  /** False at the first call of a day for a view, true after it. */
  readonly hasExctueToday = (view: string): boolean => {
    const key = `TodayHasOpen_view_${view}_${this.user.playerId}_${this.user.curDate}`;
    if (core.storage.getBoolean(key)) return true;
    core.storage.set(key, true);
    return false;
  };

  /** The ladder has a red dot until it is opened for the first time in a day. Days are told apart by their weekday. */
  readonly setDailyTipFunc = (): void => {
    if (!this.user.isFuncOpen(FuncId.Pipei)) return;
    const isPending = core.storage.getNumber(this.tipKey(FuncId.Pipei)) !== now().getDay();
    this.user.dailyOpenFuncMap.set(FuncId.Pipei, isPending);
  };

  readonly getFuncDailyTip = (id: FuncId): boolean => this.user.dailyOpenFuncMap.get(id) ?? false;

  readonly openFuncDaily = (id: FuncId): void => {
    this.user.dailyOpenFuncMap.set(id, false);
    core.storage.set(this.tipKey(id), now().getDay());
  };

  /** Asks the player once to subscribe to the game's messages, where the host has them. */
  readonly order = (): void => {
    const { hostSdk } = modelSlots;
    if (!hostSdk || Config.Instance.platform !== Platform.Wechat || this.user.autoLogin) return;
    const key = `sdk_order_${this.user.playerId}`;
    if (core.storage.get(key, NOT_ASKED) !== NOT_ASKED) return;
    core.storage.set(key, ASKED);
    hostSdk.requestSubscribeSystemMessage();
  };

  /** Takes the server's time, in milliseconds. */
  readonly handleLogDay = (time: number): void => {
    this.user.logDay = Math.floor(time / DateUtil.DAY_MS);
  };

  private tipKey(id: FuncId): string {
    return `dialy_tip_${id}_${this.user.playerId}`;
  }
}

const now = (): Date => new Date(platform().clock.now());
