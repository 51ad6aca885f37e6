import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { registerComponent } from '../../engine/scene/registry';
import { GameConst } from '../../model/const/GameConst';
import { mainGuide } from '../../model/guides';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { MusicRes } from '../../names/MusicRes';
import { RiseView } from './RiseView';

/** From this main task on, a new level no longer waits for a tap. */
const FIRST_HURRIED_TASK = 4005;
const SHOWN_SECONDS = 1;

/** The manager's new level. */
export class TeamLevelUpDialog extends RiseView {
  declare args: [oldLv: number, newLv: number, onEnd?: () => void];

  override onCreate(): void {
    const [oldLv, newLv, onEnd] = this.args;
    this.endFunction = onEnd;
    gcore.uiMgr.showToast(this);
    core.audioMgr.playEffect(MusicRes.TeamLvUp, GameModule.Music);
    this.setLabel('label_curNum', oldLv);
    this.setLabel('label_curNum/label_afterNum', newLv);
    this.onClickNode('mask', this.tapped);
    mainGuide.addGuideFunc(GameConst.Guide_Func_CloseTeamLevelUpDialog, () => this.end());
    if (User.Instance.getMainTaskId() >= FIRST_HURRIED_TASK) this.delayTask(() => this.end(), SHOWN_SECONDS);
  }

  override onClose(): void {
    mainGuide.removeGuideFunc(GameConst.Guide_Func_CloseTeamLevelUpDialog);
  }

  protected tellEnd(): void {
    core.message.dispatchEvent(Events.Event_ExitTeamUpLevel);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'common:prefab_teamLevelUp_popWindow': TeamLevelUpDialog['args'];
  }
}
registerComponent('TeamLevelUpDialog', TeamLevelUpDialog);
