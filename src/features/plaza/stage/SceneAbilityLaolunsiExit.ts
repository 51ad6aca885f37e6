import { toast } from '../../../common/tips/toast';
import { Door } from '../field/Door';
import type { StageField } from './StageField';

/** The way out of the hall, which is shut during the tutorial's show. */
export class SceneAbilityLaolunsiExit extends Door<StageField> {
  protected enter(): void {
    if (this.field.inGuide) toast('text00905');
    else this.field.leave(...this.field.userPlace);
  }
}
