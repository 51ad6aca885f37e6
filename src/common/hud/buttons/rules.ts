import { Config } from '../../../core/config/Config';
import type { Platform } from '../../../core/config/Platform';
import type { BaseView } from '../../../core/view/BaseView';
import { popMgr } from '../../../core/view/popup/popMgr';
import type { Node } from '../../../engine/scene/Node';
import { User } from '../../../model/User';
import type { ActivityId } from '../../../names/activities/ActivityId';
import type { FuncId } from '../../../names/FuncId';
import { GameModule } from '../../../names/GameModule';
import type { AdType } from '../../../names/hosts/AdType';
import type { popType, popWeight } from '../../../names/screens/popups';
import { ActivityManager } from '../../activity/ActivityManager';
import { anyDot } from '../../bars/dots';
import type { Rule } from './HudButton';

// The words in which the tables of buttons are written. Where a rule takes several things, any of them will do.

export const activity = (id: ActivityId) => ActivityManager.Instance.getActivity(id);

export const either =
  (...rules: Rule[]): Rule =>
  () =>
    rules.some(rule => rule());

export const both =
  (...rules: Rule[]): Rule =>
  () =>
    rules.every(rule => rule());

export const not =
  (rule: Rule): Rule =>
  () =>
    !rule();

export const isOpen =
  (...ids: FuncId[]): Rule =>
  () =>
    ids.some(id => User.Instance.isFuncOpen(id));

export const runs =
  (...ids: ActivityId[]): Rule =>
  () =>
    ids.some(id => activity(id) !== null);

/** It runs, and the server does not hide it. */
export const isOnShow = (id: ActivityId): Rule => both(runs(id), () => !activity(id)?.data.isHide);

export const hasTip =
  (...ids: ActivityId[]): Rule =>
  () =>
    ids.some(id => ActivityManager.Instance.getActivityTip(id));

export const isUnseenToday =
  (id: ActivityId): Rule =>
  () =>
    activity(id)?.getDailyOpen() ?? false;

/** The server's red dots, named as for `anyDot`. */
export const told =
  (...dots: string[]): Rule =>
  () =>
    anyDot(...dots);

export const hasAdvert =
  (type: AdType): Rule =>
  () =>
    User.Instance.hasAdvertips(type);

export const isHost =
  (...hosts: Platform[]): Rule =>
  () =>
    hosts.includes(Config.Instance.platform);

/** Opens when the windows before it have closed. */
export const queued = (type: popType, weight: popWeight, open: () => unknown) => () =>
  popMgr.Instance.addPopup(type, weight, open);

export function setIcon(hud: BaseView, button: Node, icon: string): void {
  hud.setSpriteNode(button.find('sprite_btn'), `texture/func/${icon}/spriteFrame`, GameModule.Common, false);
}
