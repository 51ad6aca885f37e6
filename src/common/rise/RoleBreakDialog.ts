import { gcore } from '../../core/gcore';
import { BaseView } from '../../core/view/BaseView';
import { registerComponent } from '../../engine/scene/registry';

/** The last break raises only the skill's cap. */
const LAST_BREAK = { maxLv: 100, skillLv: 11 };

/** A football player's new caps of level and skill. */
export class RoleBreakDialog extends BaseView {
  declare args: [maxLv: number, skillLv: number];

  override onCreate(): void {
    const [maxLv, skillLv] = this.args;
    this.setLabel('content/label_lv/num', maxLv);
    this.setLabel('content/label_skill/num', skillLv);
    this.setShown('content/label_lv', maxLv !== LAST_BREAK.maxLv || skillLv !== LAST_BREAK.skillLv);
    this.onClickNode('mask', () => gcore.uiMgr.closeDialog(this));
    gcore.uiMgr.showDialog(this);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'common:prefab_roleBreak_popWindow': RoleBreakDialog['args'];
  }
}
registerComponent('RoleBreakDialog', RoleBreakDialog);
