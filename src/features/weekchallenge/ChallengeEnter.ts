import { ActivityManager } from '../../common/activity/ActivityManager';
import { FullPanel } from '../../common/screen/FullPanel';
import { CommonUtil } from '../../common/ui/CommonUtil';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { registerComponent } from '../../engine/scene/registry';
import { triggerGuide } from '../../model/guideEvents';
import { User } from '../../model/User';
import { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import { TopUILayout } from '../../names/screens/topBar';
import { WeekChallengeView } from './WeekChallengeView';

const CHALLENGE_TAB = 1;

/** The screen of the weekly challenges, with their rules and the way to their pass. */
export class ChallengeEnter extends FullPanel {
  protected readonly settings = { name: 'Challenge', layout: TopUILayout.challenge };

  protected onOpen(): void {
    const user = User.Instance;
    const openPass = () =>
      void gcore.uiMgr.openUI('prefab_pass', GameModule.Activity_ChallengePass, null, CHALLENGE_TAB);
    this.setShown('botBg/btnPass', user.isFuncOpen(FuncId.ChallengePass) && !user.isReviewMode());
    this.onClickNode('botBg/btnPass', () => CommonUtil.clickFuncBtn(FuncId.ChallengePass, openPass));
    this.onClickNode('botBg/btn_tip', () => void gcore.uiMgr.openUI('prefab_rules', GameModule.BiSaiChallenge));
    this.showPassDot();
    core.message.on(Events.Event_Activity_UpdateTip, this.showPassDot, this);
    new WeekChallengeView(this).GetWeekPowerInfo();
    User.Instance.removeTipsMap('weekPower');
  }

  protected override onLeave(): void {
    triggerGuide(Events.Event_Guide_Trigger_CloseChallengeEnter);
  }

  private showPassDot(): void {
    this.setShown('botBg/btnPass/redTip', ActivityManager.Instance.getActivityTip(ActivityId.ChallengePass));
  }
}
registerComponent('Challenge', ChallengeEnter);
