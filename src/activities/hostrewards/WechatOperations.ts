import { ActivityManager } from '../../common/activity/ActivityManager';
import { isClubUnseenToday } from '../../common/hud/buttons/hostDots';
import { TabHost } from '../../common/screen/TabHost';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { toast } from '../../common/tips/toast';
import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { SubscribeType } from '../../names/hosts/host';
import { SdkManager } from '../../platform/sdk/SdkManager';
import { DAY_PAGE, GameClubTaskPanel } from './GameClubTaskPanel';
import { noteClubVisit, wantsLook } from './visits';
import { FULI_PAGE, FULI_SEEN, Wechat_fuliView } from './Wechat_fuliView';

const LINKS = 'window/content_jingxuan';
const DAY_SEEN = 'wechat_game_dayTask';

/** The publisher's services on WeChat: links, the game club's tasks, and rewards for the ways into the game. */
export class WechatOperations extends WindowDialog {
  protected override readonly settings = { closers: ['window/btn_close'] };
  private tabs!: TabHost<'btn_jingxuan' | 'btn_day' | 'btn_fuli'>;
  private dayTask!: GameClubTaskPanel;
  private fuliView?: Wechat_fuliView;

  override handleClose(): void {
    super.handleClose();
    SdkManager.Instance.subscribe(SubscribeType.Activity);
  }

  protected onOpen(): void {
    const { sdk } = SdkManager.Instance;
    const tab = { onEnter: () => this.showTab(), reenters: true };
    const links = {
      footballHelperBtn: () => gcore.uiMgr.openUI('prefab_xiaozhushou', this.module),
      weChatAccountBtn: () => toast('text01146'),
      gameClubBtn: () => this.openGameClub(),
      serverSpriteBtn: () => sdk.gotoWechat_serverSpritePage(),
      activityBtn() {
        const activity = ActivityManager.Instance.getActivity(ActivityId.WxGameClubDayTask);
        if (activity) sdk.gotoWechat_activityPage(undefined, activity.data.wxAddress);
      },
    };
    for (const [name, open] of Object.entries(links)) this.onClickNode(`${LINKS}/${name}`, open);
    this.dayTask = new GameClubTaskPanel(this, ActivityId.WxGameClubDayTask, DAY_SEEN);
    this.tabs = new TabHost(this, 'window/btnGroup', {
      btn_jingxuan: { page: LINKS, ...tab },
      btn_day: { page: DAY_PAGE, ...tab },
      btn_fuli: { page: FULI_PAGE, ...tab },
    });
    this.tabs.select('btn_jingxuan');
  }

  protected override onLeave(): void {
    this.dayTask.hide();
    core.message.dispatchEvent(Events.Event_cpWindows_update);
  }

  private showTab(): void {
    const { current } = this.tabs;
    this.showDots();
    if (current === 'btn_day') this.dayTask.show();
    else this.dayTask.hide();
    if (current !== 'btn_fuli') return;
    this.fuliView ??= new Wechat_fuliView(this);
    this.fuliView.show();
  }

  private showDots(): void {
    const { tabs } = this;
    tabs.setDot('btn_day', tabs.current !== 'btn_day' && wantsLook(ActivityId.WxGameClubDayTask, DAY_SEEN));
    tabs.setDot('btn_fuli', tabs.current !== 'btn_fuli' && wantsLook(ActivityId.WxFuliActivity, FULI_SEEN));
    this.setShown(`${LINKS}/gameClubBtn/redTip`, Config.Instance.platform === Platform.Wechat && isClubUnseenToday());
  }

  private openGameClub(): void {
    void gcore.uiMgr.openUI('prefab_gameclub', GameModule.GameClub);
    noteClubVisit();
    this.showDots();
  }
}

registerComponent('WechatOperations', WechatOperations);
