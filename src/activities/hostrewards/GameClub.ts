import { fillSlot } from '../../common/claim/fillSlots';
import { TabHost } from '../../common/screen/TabHost';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';
import { MiniGameUtil } from '../../platform/hosts/MiniGameUtil';
import type { HostButton } from '../../platform/hosts/mini/HostApi';
import { SdkManager } from '../../platform/sdk/SdkManager';
import { DAY_PAGE, GameClubTaskPanel } from './GameClubTaskPanel';
import { noteClubVisit, wantsLook } from './visits';

const GOTO = 'window/gameClub/btn_goto';
const SEEN = 'ali_game_dayTask';

/** The club gives it, and so the server does not know it. */
const clubReward = () => ({
  itemId: 330001,
  name: getText('text01410'),
  intro: getText('text01411'),
  pic: 'icon_storm',
  quality: 4,
  dropType: 33,
  gotostr: 'Arena:2',
  gotoType: '2',
  num: 2,
});

/** Leads into the host's game club; on Alipay it also has the club's tasks. */
export class GameClub extends WindowDialog {
  protected override readonly settings = { grows: true };
  private btn?: HostButton;
  private taskView!: GameClubTaskPanel;
  private tabs!: TabHost<'btn_club' | 'btn_task'>;
  private isGrown = false;

  protected onOpen(): void {
    const host = Config.Instance.platform;
    this.taskView = new GameClubTaskPanel(this, ActivityId.AlipayClubDayTask, SEEN);
    this.tabs = new TabHost(this, 'window/tabGroup', {
      btn_club: { page: 'window/gameClub', onEnter: () => this.showTab() },
      btn_task: { page: DAY_PAGE, onEnter: () => this.showTab() },
    });
    this.tabs.select('btn_club');
    this.setShown('window/tabGroup', host === Platform.Ali);
    fillSlot(this.getNode('window/gameClub/reward')!, clubReward());
    noteClubVisit();
    if (host !== Platform.Douyin) return;
    this.setLabel(`${GOTO}/label_btn`, getText('text00709'));
    this.onClickNode(GOTO, () => {
      core.log.info('点击游戏站>>>>>>>>>>>>>>>>>>>>>>>');
      SdkManager.Instance.sdk.gotoGameClub();
    });
  }

  protected override onGrown(): void {
    this.isGrown = true;
    this.addOnceTask(() => this.placeHostButton());
  }

  protected override onLeave(): void {
    this.taskView.hide();
    this.btn?.destroy();
    core.message.dispatchEvent(Events.Event_TipsPushInfoHasInit);
    core.message.dispatchEvent(Events.Event_Activity_FirstCharge_Close);
  }

  private showTab(): void {
    const isTask = this.tabs.current === 'btn_task';
    if (isTask) this.taskView.show();
    else this.taskView.hide();
    this.placeHostButton();
    this.tabs.setDot('btn_task', !isTask && wantsLook(ActivityId.AlipayClubDayTask, SEEN));
  }

  private placeHostButton(): void {
    this.btn?.destroy();
    this.btn =
      this.isGrown && this.tabs.current === 'btn_club'
        ? MiniGameUtil.wxSetGameClubButton(this.getNode(GOTO)!)
        : undefined;
  }
}

registerComponent('GameClub', GameClub);
