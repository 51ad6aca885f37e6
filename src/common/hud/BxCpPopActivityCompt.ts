/*
 * Shows the campaign button and, in the apps, keeps the panel behind it up to date. Campaigns from
 * `User` are merged by id into a map of the view's own, those whose time is over are dropped, and
 * the button, the panel and the red dots are redrawn from what is left. A timer then runs the same
 * update again at the first end to come. On the hosts that have a screen for it, the button opens
 * that instead, and neither map nor timer is used.
 */
import { Platform } from '../../core/config/Platform';
import { core } from '../../core/core';
import { DateUtil } from '../../core/util/DateUtil';
import { BaseView } from '../../core/view/BaseView';
import { platform } from '../../engine/platform/current';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import type { CampaignWindow } from '../../model/records/PlayerUpdate';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import { hostGroups } from '../../platform/sdk/hostGroups';
import { SdkManager } from '../../platform/sdk/SdkManager';
import { view } from '../goto/openers';
import { dotOf } from './buttons/HudButton';
import { hasWechatOperationsDot } from './buttons/hostDots';
import { isHost } from './buttons/rules';

/**
 * The panel's nodes are looked up as `btn1` to `btn6`, so the prefab must have all of them.
 */
const PLACES = 6;

const isApp = isHost(...hostGroups.apps);
const hasOperationsScreen = isHost(Platform.Wechat, Platform.Editor);

/** The button of the publisher's campaigns. In the apps it unfolds a panel of them; on WeChat they have a screen. */
export class BxCpPopActivityCompt extends BaseView {
  /** These three are set by the prefab. */
  btnActivity!: Node;
  maskBtn!: Node;
  cpBtnsView!: Node;
  /** One that a later push leaves out stays until its time is over. */
  private readonly cpWindows = new Map<string, CampaignWindow>();
  private readonly redTipMap = User.Instance.cpRedTipsMap;
  private delayTaskId = 0;

  override start(): void {
    this.create();
    core.message.on(Events.Event_cpWindows_update, this.cpWindowsUpdate, this);
    core.message.on(Events.Event_UpdateOpenFunc, this.cpWindowsUpdate, this);
    this.cpWindowsUpdate();
    this.onClickNode(this.btnActivity, this.onClick_btnCP);
    this.onClickNode(this.maskBtn, () => this.setShown(this.cpBtnsView, false));
  }

  override onClose(): void {
    core.scheduler.removeTask(this.delayTaskId);
  }

  private cpWindowsUpdate(): void {
    // Nothing is touched until the function is open; `Event_UpdateOpenFunc` brings another try.
    if (!User.Instance.isFuncOpen(FuncId.BXFun)) return;
    if (isApp()) return this.updateCampaigns();
    this.btnActivity.active = hasOperationsScreen();
    this.setShown(dotOf(this.btnActivity), hasWechatOperationsDot());
  }

  private updateCampaigns(): void {
    const { cpWindows, redTipMap } = this;
    const now = platform().clock.now();
    for (const campaign of User.Instance.cpWindows ?? []) cpWindows.set(campaign.buttonId, campaign);
    for (const [id, { cd, red }] of cpWindows) {
      // Only the first sight of a campaign sets its dot. Once a tap has put it out, a later push
      // with `red` doesn't light it again while the campaign runs.
      if (!redTipMap.has(id)) redTipMap.set(id, red);
      // An end that equals `now` is over, so the delay computed below is above zero. A finished
      // campaign that `User` still lists is added above and dropped here again at each update.
      if (cd > now) continue;
      cpWindows.delete(id);
      redTipMap.delete(id);
    }
    // Updates also come from events and taps; without this, each would leave one more timer
    // running.
    core.scheduler.removeTask(this.delayTaskId);
    this.btnActivity.active = cpWindows.size > 0;
    this.updateCPView();
    if (cpWindows.size === 0) return this.setShown(this.cpBtnsView, false);
    // The map can't be empty here, where the minimum would be infinite. If the timer comes
    // slightly early, the campaign stays and a short new timer is set.
    const firstEnd = Math.min(...[...cpWindows.values()].map(({ cd }) => cd));
    this.delayTaskId = this.delayTask(this.cpWindowsUpdate, (firstEnd - now) / DateUtil.SEC_MS);
  }

  private updateCPView(): void {
    const campaigns = [...this.cpWindows.values()];
    for (let i = 0; i < PLACES; i++) this.fill(this.cpBtnsView.find(`cp_btnList/btn${i + 1}`)!, campaigns[i]);
    this.setShown(dotOf(this.btnActivity), [...this.redTipMap.values()].some(Boolean));
  }

  private fill(button: Node, campaign?: CampaignWindow): void {
    button.active = campaign !== undefined;
    if (!campaign) return;
    const { buttonId, name, type, url } = campaign;
    this.setLabel(button.find('text'), name);
    this.setShown(dotOf(button), Boolean(this.redTipMap.get(buttonId)));
    this.setSpriteNode(button.find('icon'), `texture/func/sprite_cp_type${type}/spriteFrame`, GameModule.Common);
    this.onClickNode(button, () => {
      // Other kinds of addresses could run scripts or start apps.
      if (/^https?:\/\//i.test(url)) SdkManager.Instance.openWebUrl(url);
      // The redraw also works out the main button's dot anew, which stays lit while another
      // campaign has one.
      this.redTipMap.set(buttonId, false);
      this.updateCPView();
    });
  }

  private onClick_btnCP(): void {
    if (hasOperationsScreen()) return void view('prefab_wechatOperations', GameModule.Wechatoperations)();
    this.cpBtnsView.active = !this.cpBtnsView.active;
    // Adding the parent's `y` gives the button's height one level further up, where the panel is
    // lined up with it.
    this.cpBtnsView.y = this.btnActivity.y + this.btnActivity.parent!.y;
    // Comes after the toggle, so that a panel just unfolded is hidden again if no campaign is
    // left.
    this.updateCampaigns();
  }
}

registerComponent('BxCpPopActivityCompt', BxCpPopActivityCompt);
