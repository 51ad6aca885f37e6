import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { Ability } from '../field/Ability';
import type { StageField } from './StageField';

/** The way out of the hall, which is shut during the tutorial's show. */
export class SceneAbilityLaolunsiExit extends Ability<StageField> {
  override excuteTrigger(): void {
    if (this.field.inGuide) gcore.uiMgr.toast(getText('text00905'));
    else this.field.leave(...this.field.userPlace);
  }
}
