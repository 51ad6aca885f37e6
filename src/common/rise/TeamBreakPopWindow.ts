import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { BaseView } from '../../core/view/BaseView';
import { registerComponent } from '../../engine/scene/registry';
import { Events } from '../../names/Events';

/** The manager's new level cap. */
export class TeamBreakPopWindow extends BaseView {
  declare args: [maxLv: number];

  override onCreate(): void {
    const [maxLv] = this.args;
    this.setLabel('label_Num', maxLv);
    this.onClickNode('mask', () => {
      gcore.uiMgr.closeDialog(this);
      core.message.dispatchEvent(Events.Event_ExitTeamBreak);
    });
    gcore.uiMgr.showDialog(this);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'common:prefab_teamBreak_popWindow': TeamBreakPopWindow['args'];
  }
}
registerComponent('TeamBreakPopWindow', TeamBreakPopWindow);
