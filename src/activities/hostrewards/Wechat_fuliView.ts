import { anyRecord } from '../../common/bars/dots';
import { fillSlots } from '../../common/claim/fillSlots';
import { TabHost } from '../../common/screen/TabHost';
import { toast } from '../../common/tips/toast';
import { core } from '../../core/core';
import type { BaseView } from '../../core/view/BaseView';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';
import { TaskState } from '../../names/TaskState';
import { Actions, Network } from '../../net/Network';
import { SdkManager } from '../../platform/sdk/SdkManager';
import { ActivityModel } from '../frame/ActivityModel';
import type { WelfareInfo } from './records';
import { noteSeen } from './visits';

export const FULI_PAGE = 'window/content_fuli';
export const FULI_SEEN = 'wechat_game_fuli';

const WAYS = {
  btn_addpro: { part: 'miniprogram', param: 1, scene: 'myProgram', page: `${FULI_PAGE}/proInfo`, undone: 'text01147' },
  btn_adddesk: { part: 'desktop', param: 2, scene: 'desk', page: `${FULI_PAGE}/deskInfo`, undone: 'text01148' },
} as const;

/** Rewards for entering from the player's mini programs and from the desktop. */
export class Wechat_fuliView {
  private readonly model: ActivityModel<WelfareInfo>;
  private readonly tabs: TabHost<keyof typeof WAYS>;

  constructor(private readonly parentView: BaseView) {
    const onEnter = () => this.model.info && this.draw(this.model.info);
    this.model = new ActivityModel<WelfareInfo>(parentView, ActivityId.WxFuliActivity, {
      onInfo: info => this.draw(info),
    });
    this.tabs = new TabHost(parentView, `${FULI_PAGE}/btnGroup`, {
      btn_addpro: { page: WAYS.btn_addpro.page, onEnter },
      btn_adddesk: { page: WAYS.btn_adddesk.page, onEnter },
    });
    this.tabs.select('btn_addpro');
    core.message.on(Events.Event_miniGame_BackGame, () => this.reportEntry(), parentView);
  }

  show(): void {
    if (!this.reportEntry()) this.model.fetch();
  }

  /** Answers whether the game was entered in one of the two ways. */
  private reportEntry(): boolean {
    const way = Object.values(WAYS).find(({ scene }) => scene === SdkManager.Instance.sdk.wxEnterGameFromScene);
    if (way) Network.Instance.send(Actions.ActivityMarkFinish, () => this.model.fetch(), this.model.id, way.param);
    return !!way;
  }

  private draw(info: WelfareInfo): void {
    const { parentView: view, tabs } = this;
    const { current = 'btn_addpro' } = tabs;
    const { part, page, param, undone } = WAYS[current];
    const { state, reward } = info[part];
    const isDeskNew = !anyRecord(FULI_SEEN) && current === 'btn_addpro' && info.desktop.state === TaskState.running;
    fillSlots(view.getNode(`${page}/rewards`), reward, state === TaskState.claimed);
    view.setShown(`${page}/btn_get`, state === TaskState.running || state === TaskState.done);
    view.findComponent(`${page}/btn_get`, Sprite)!.gray = state !== TaskState.done;
    view.onClickNode(`${page}/btn_get`, () => (state === TaskState.done ? this.model.claim(param) : toast(undone)));
    tabs.setDot('btn_adddesk', info.desktop.state === TaskState.done || isDeskNew);
    tabs.setDot('btn_addpro', current !== 'btn_addpro' && info.miniprogram.state === TaskState.done);
    noteSeen(FULI_SEEN);
  }
}
