/*
 * Fills a popup from one AppointRise and offers a button that leads to the posts. The frame
 * follows from the level through bandOf: level 7 gives ceil(7 / 3) + 1 = 4, so the sign uses
 * sprite_bigBgSkill_4.
 */
import { WindowDialog } from '../../common/screen/WindowDialog';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { registerComponent } from '../../engine/scene/registry';
import { GameModule } from '../../names/GameModule';
import { showBonusSign } from './postHead';
import type { AppointRise } from './records';
import { bandOf } from './rules';

/** Tells that the bonus of a seated player has risen. */
export class AppointUpLv extends WindowDialog {
  declare args: [rise: AppointRise];
  protected override readonly settings = { isPopup: true };

  protected onOpen(): void {
    const [{ lv, pic, upgradeIntro }] = this.args;
    showBonusSign(this, this.getNode('sign')!, `sprite_bigBgSkill_${bandOf(lv)}`, pic);
    this.setLabel('label_lv', getText('text00348', lv));
    this.setLabel('label_intro', upgradeIntro);
    this.onClickNode('btn_go', () => {
      // The dialogs are closed before the panel is opened; in the other order, this call could
      // take the new panel away as well.
      gcore.uiMgr.closeAllDialog();
      gcore.uiMgr.topNav?.clickShequ();
      void gcore.uiMgr.openPanel('prefab_appoint', GameModule.Appoint);
    });
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'appoint:prefab_appointUpLv': AppointUpLv['args'];
  }
}
registerComponent('AppointUpLv', AppointUpLv);
